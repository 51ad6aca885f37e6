import { editBox } from '../../kit';
import { tipWindow } from '../../kit/dialogs/tip';

/** Asks for a word to be typed before something is deleted for good. */
export default tipWindow(
  'prefab_tip_deleteID',
  { size: [640, 460], title: '删除账号', text: { y: 100, height: 130 } },
  editBox('input', { at: [0, -32], size: [420, 64], placeholder: '请输入确认文字' }),
);
