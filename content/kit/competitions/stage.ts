import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { pictureButton } from '../button';
import { type NodeOptions, node } from '../node';
import { sprite } from '../sprite';
import { leftLabel } from '../text';
import { TOP_BAR } from '../window';

export const REPAIR_ROW: [number, number] = [118, 54];

/** The title bar of the campaign's screens; their way back is no part of it. */
export const campaignTitle = (): NodeData =>
  sprite(
    'title',
    'ui/top/green',
    { at: [0, 612], size: [750, TOP_BAR], pin: { top: 0, left: 0, right: 0 } },
    leftLabel('label_txt', '', { at: [-264, 10], size: [264, 60], style: 'title' }),
  );

/** A way back that hangs below a screen's root, and stands where the title bar would have it. */
export const pinnedBack = (): NodeData =>
  pictureButton('btn_back', 'ui/round/yellow/back', { at: [-320, 620], size: [80, 84], pin: { top: 5 } });

/** The three stars of a stage; `blank` covers one that is not earned. */
export const stageStars = (side: number, options: NodeOptions): NodeData =>
  node(
    'starGroup',
    { size: [side * 3, side], ...options },
    [1, 2, 3].map(i =>
      sprite(
        `star${i}`,
        'texture/card/sprite_card_star_light',
        { at: [(i - 2) * side * 0.95, 0], size: [side, side] },
        sprite('blank', 'texture/card/sprite_card_star_dark', { size: [side, side] }),
      ),
    ),
  );

/** What storms are paid with, `strike_cardCost` and `strike_diamCost`: one of them shows at a time. */
export const stormCosts = (at: [number, number]): NodeData[] =>
  Object.entries({ strike_cardCost: 'icon_storm', strike_diamCost: 'icon_diam' }).map(([name, pic]) =>
    node(
      name,
      { at, hidden: true },
      sprite('icon', `texture/res/sprite_${pic}`, { at: [-36, 0], size: [42, 42] }),
      leftLabel('txtNum', '', { at: [-10, 0], size: [90, 34] }),
    ),
  );
