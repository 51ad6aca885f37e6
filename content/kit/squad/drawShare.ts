import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { button } from '../button';
import { banner, confetti, turningGlow } from '../dialogs/celebration';
import { script } from '../node';
import { shareOffer } from '../society/share';
import { sprite } from '../sprite';
import { label } from '../text';
import { mask, overlay } from '../window';

/** The screen of a `ShareDialog`; `prizes` holds its three slots. */
export const drawShare = (name: string, view: string, title: string, prizes: NodeData): NodeData =>
  overlay(
    name,
    { components: [script(view)] },
    mask('sprite_mask', 220),
    turningGlow([0, 100], 800),
    banner(title, 400),
    prizes,
    confetti([0, 330]),
    sprite(
      'tip',
      'ui/panel/dark',
      { at: [0, -170], size: [640, 64] },
      label('label_tip', '', { size: [600, 44], style: 'gold' }),
    ),
    button('btn_cancel', '下次再说', { at: [-150, -290], size: [250, 84], tone: 'gray' }),
    button('btn_share', '分享到世界', { at: [150, -290], size: [250, 84], tone: 'yellow' }),
    shareOffer([0, -520]),
  );
