import { editBox } from '../../kit';
import { tipWindow } from '../../kit/dialogs/tip';

export const prefabs = {
  /** Asks a question with one or two buttons. */
  prefab_tip_window: tipWindow('prefab_tip_window', { size: [620, 440], title: '提示' }),
  /** Asks for a word to be typed before something is deleted for good. */
  prefab_tip_deleteID: tipWindow(
    'prefab_tip_deleteID',
    { size: [640, 460], title: '删除账号', text: { y: 100, height: 130 } },
    editBox('input', { at: [0, -32], size: [420, 64], placeholder: '请输入确认文字' }),
  ),
};
