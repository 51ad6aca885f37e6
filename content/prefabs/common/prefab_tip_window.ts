import { tipWindow } from '../../kit/dialogs/tip';

/** Asks a question with one or two buttons. */
export default tipWindow('prefab_tip_window', { size: [620, 440], title: '提示' });
