import { TipManager } from '../../../common/tips/TipManager';
import { Config } from '../../../core/config/Config';
import { Platform } from '../../../core/config/Platform';
import { SdkConfig } from '../../../core/config/SdkConfig';
import { getText } from '../../../core/text/LanguageMgr';
import { User } from '../../../model/User';
import { returnToLogin } from '../../../net/connection/returnToLogin';
import { Actions, Network } from '../../../net/Network';
import { SdkManager } from '../../../platform/sdk/SdkManager';

function leaveAccount(): void {
  SdkManager.Instance.loginSdkFinish = false;
  returnToLogin();
}

/** Where the host changes the account, it also leads to the login. */
export function clickChangeAccount(): void {
  if (Config.Instance.platform === Platform.Editor) returnToLogin();
  else if (SdkConfig.isCN)
    SdkManager.Instance.changeAccount(
      () => User.changeAccount(),
      () => {},
      'Setting',
    );
  else SdkManager.Instance.logoutSdk(leaveAccount);
}

/** Asks three times, once for a typed word. */
export function clickDeleteAccount(): void {
  const tips = TipManager.Instance;
  const tellDone = () => tips.showWindow(getText('text01831'), getText('text01832'), null, leaveAccount);
  const remove = () => Network.Instance.send(Actions.DeletePlayer, () => SdkManager.Instance.deleteAccount(tellDone));
  const askLast = () => tips.showWindow(getText('text01830'), getText('text01822'), getText('text01820'), null, remove);
  const askWord = () =>
    tips.showDeleteId(
      getText('text01825'),
      getText('text01827'),
      getText('text01828'),
      null,
      getText('text01826'),
      null,
      askLast,
    );
  tips.showWindow(getText('text01821'), getText('text01822'), getText('text01823'), null, askWord);
}
