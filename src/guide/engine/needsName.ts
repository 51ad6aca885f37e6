import { getText } from '../../core/text/LanguageMgr';
import { User } from '../../model/User';

/** The club has only the name that every new one gets, and the server takes names now: without that, nobody could close the box. */
export const needsName = (): boolean =>
  User.Instance.playerName === getText('text18604') && !User.Instance.riskControlMode;
