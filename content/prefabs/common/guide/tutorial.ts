import { button, label, mask, node, richText, skeleton, sprite, WHOLE, windowFrame } from '../../../kit';

export const prefabs = {
  'guide/prefab_common_guide_handAnim': node(
    'prefab_common_guide_handAnim',
    { at: [0, -380] },
    sprite('ring', 'guide/ring', { size: [200, 200] }),
    skeleton('hand', 'spine/guide/hand'),
    label('txt', '按住屏幕拖动，就能走路', { at: [0, -150], style: 'light', fontSize: 30 }),
  ),
  'guide/prefab_common_trigger_tip': node(
    'prefab_common_trigger_tip',
    WHOLE,
    mask('mask', 120),
    windowFrame(
      'dialog',
      { size: [640, 500], title: '比赛小贴士', titleName: 'label_head', tone: 'blue', close: false },
      label('label_title', '', { at: [0, 150], size: [520, 48], style: 'strong', fontSize: 34 }),
      richText('rich_content', '', { at: [0, 14], size: [530, 190], fontSize: 28, lineHeight: 42, align: 'left' }),
      button('btn_never_trigger', '不再提示', { at: [-140, -170], tone: 'gray' }),
      button('btn_ok', '知道了', { at: [140, -170] }),
    ),
  ),
};
