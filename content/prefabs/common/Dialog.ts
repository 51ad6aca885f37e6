import { button, dialog, richText } from '../../kit';

/** The plain dialog with a title, a text and two buttons. */
export default dialog(
  'Dialog',
  { size: [600, 420], title: '提示', view: 'Dialog' },
  richText('label_content', '', { at: [0, 36], size: [500, 190], align: 'center', fontSize: 28, lineHeight: 40 }),
  button('btn_cancel', '取消', { at: [-130, -126], tone: 'red' }),
  button('btn_ok', '确定', { at: [130, -126] }),
);
