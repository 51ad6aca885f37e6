import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { pictureButton } from '../button';
import { rewardSlot } from '../card';
import { below, node, use } from '../node';
import { sprite } from '../sprite';
import { label } from '../text';

/** The button that shares a picture with friends; its bubble shows what the first shares of a day earn. */
export const shareOffer = (at: [number, number]): NodeData =>
  node(
    'share',
    { at, components: [use('SDKShareCompt', { btn_share: below('btn_share'), rewardsNode: below('bubble/rewards') })] },
    pictureButton(
      'btn_share',
      'ui/btn/blue',
      { size: [200, 78], hidden: true },
      sprite('icon', 'ui/icon/megaphone', { at: [-56, 4], size: [50, 50] }),
      label('txt', '分享', { at: [22, 4], style: 'button' }),
    ),
    sprite(
      'bubble',
      'ui/bubble',
      { at: [0, 104], size: [280, 116], hidden: true },
      node(
        'rewards',
        { at: [0, 8], scale: 0.62, components: [use('Layout', { flow: 'row', spacingX: 16, resize: true })] },
        ...[1, 2, 3].map(i => rewardSlot(`item${i}`)),
      ),
    ),
  );
