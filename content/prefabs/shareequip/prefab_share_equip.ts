import { node, skeleton, slot, sprite } from '../../kit';
import { drawShare } from '../../kit/squad/drawShare';

const piece = (k: number) =>
  node(
    `${k}`,
    { at: [(k - 2) * 235, 5], size: [190, 190] },
    skeleton('effect', 'spine/effect/ui/upStar', { scale: 1.2, loop: false }),
    // The offer does not say of what quality a piece is.
    sprite('sprite_bg', 'ui/panel/card', { size: [190, 190] }),
    slot('sprite_equip', [156, 156]),
  );

export default drawShare(
  'prefab_share_equip',
  'ShareEquip',
  '神装降临',
  node('equip', { at: [0, 90] }, [1, 2, 3].map(piece)),
);
