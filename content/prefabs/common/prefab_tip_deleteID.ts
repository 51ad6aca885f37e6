import { editBox } from '../../kit';
import { tipWindow } from '../../kit/tip';

/** Asks for a word to be typed before something is deleted for good. */
export default tipWindow(
  'prefab_tip_deleteID',
  { size: [640, 440], title: '删除账号' },
  editBox('input', { at: [0, -64], size: [420, 64], placeholder: '请输入确认文字' }),
);
