import { node, skeleton, slot, sprite } from '../../kit';

/** The places of markers and of the wall are made for figures about 130 high. */
const FIGURE_SCALE = 0.8;

const icon = (i: number) =>
  node(`status${i}`, { at: [0, (1 - i) * 32], hidden: true }, slot('sprite_status', [30, 30]));

/** A footballer, who stands at 0, 0. `ball` carries the ball while he has it; `effect` shows in place of his body. */
export default node(
  'prefab_player',
  {},
  sprite('shadow', 'battle:texture/shadow', { size: [62, 20], at: [2, 1] }),
  node('body', {}, skeleton('spine', null, { scale: FIGURE_SCALE })),
  node('effect', {}, slot('sprite_effect', [104, 133], { anchor: [0.5, 0.04], hidden: true })),
  node('ball', { at: [30, 0] }),
  node('status', { at: [-46, 104] }, [1, 2, 3].map(icon)),
  node('hud', { at: [0, 138] }),
  node('top_layer', { at: [0, 120] }),
);
