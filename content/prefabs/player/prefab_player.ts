import { node, skeleton, slot, sprite } from '../../kit';

const icon = (i: number) =>
  node(`status${i}`, { at: [0, (1 - i) * 32], hidden: true }, slot('sprite_status', [30, 30]));

/** A footballer, who stands at 0, 0. `ball` carries the ball while he has it; `effect` shows in place of his body. */
export default node(
  'prefab_player',
  {},
  sprite('shadow', 'battle:texture/shadow', { size: [74, 24], at: [2, 1] }),
  node('body', {}, skeleton('spine', null)),
  node('effect', {}, slot('sprite_effect', [122, 156], { anchor: [0.5, 0.04], hidden: true })),
  node('ball', { at: [30, 0] }),
  node('status', { at: [-52, 120] }, [1, 2, 3].map(icon)),
  node('hud', { at: [0, 174] }),
  node('top_layer', { at: [0, 120] }),
);
