import { button, checkBox, fill, label, mask, node, richText, SCREEN, script, windowFrame } from '../../kit';

/** A message with up to two buttons and a tick by which the player asks not to be reminded. */
export default node(
  'prefab_notice',
  { size: SCREEN, pin: fill, components: [script('NoticeView')] },
  mask(),
  windowFrame(
    'window',
    { size: [620, 460], title: '提示', close: false },
    richText('label_tip', '', { at: [0, 50], size: [520, 190], align: 'center', fontSize: 30, lineHeight: 42 }),
    node(
      'notice',
      { at: [0, -62], size: [300, 50] },
      checkBox('btn_notice', { at: [-86, 0] }),
      label('label_notice', '今日不再提醒', { at: [-50, 0], anchor: [0, 0.5], style: 'hint', fontSize: 25 }),
    ),
    button('btn_left', '', { at: [-148, -144], textName: 'label_tip' }),
    button('btn_right', '', { at: [148, -144], textName: 'label_tip', tone: 'yellow' }),
  ),
);
