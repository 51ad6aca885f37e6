import { button, dialog, editBox, label, node } from '../../kit';

/** Makes the player type a word before a special card is given away. */
export default dialog(
  'prefab_confirm_sp',
  { size: [640, 720], title: '珍贵球员', view: 'ConfirmSp' },
  node('cardParent', { at: [0, 130], size: [200, 270] }),
  label('label_hint', '这是一名特殊球员，请输入“确认”继续', { at: [0, -70], size: [560, 40], fontSize: 27 }),
  editBox('input', { at: [0, -144], size: [400, 72] }),
  button('btn_ok', '确定', { at: [0, -264] }),
);
