import { fill, mask, node, SCREEN } from '../../../kit';
import { agreementWindow } from '../../../kit/dialogs/agreement';

/** Asks for consent before the automatic login. */
export default node('prefab_userAgreementWindow', { size: SCREEN, pin: fill }, mask(), agreementWindow());
