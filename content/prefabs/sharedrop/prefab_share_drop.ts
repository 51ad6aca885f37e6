import { label, masked, node, slot, sprite } from '../../kit';
import { drawShare } from '../../kit/squad/drawShare';

const star = (k: number) =>
  node(
    `${k}`,
    { at: [(k - 2) * 225, 5], size: [214, 340] },
    sprite('sprite_bg', 'role/bg/sprite_quality_5', { size: [214, 340] }),
    masked('mask', { at: [0, 18], size: [196, 270] }, slot('sprite_role', [230, 345], { at: [0, -46] })),
    sprite('sprite_nameBg', 'ui/panel/dark', { at: [0, -136], size: [196, 48] }),
    slot('sprite_line', [62, 42], { at: [-70, 142] }),
    label('label_name', '', { at: [0, -136], size: [184, 40], style: 'gold', fontSize: 27 }),
  );

export default drawShare(
  'prefab_share_drop',
  'ShareDrop',
  '群星闪耀',
  node('role', { at: [0, 90] }, [1, 2, 3].map(star)),
);
