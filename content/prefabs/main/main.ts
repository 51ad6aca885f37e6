import { fill, label, node, SCREEN, screenBackground, script, slot, sprite } from '../../kit';

export const prefabs = {
  /** The main scene's view has nothing to show itself: the town is a world of its own. */
  main: node('main', { components: [script('Main')] }),

  prefab_main_interlude: node(
    'prefab_main_interlude',
    { size: SCREEN, pin: fill },
    screenBackground('stadium'),
    slot('sprite_anim', [160, 200], { at: [0, -260] }),
    sprite('sprite_frame', 'ui/bar/back', { at: [0, -390], size: [520, 40] }),
    sprite('sprite_progress', 'ui/bar/yellow/510x30', {
      at: [0, -390],
      size: [510, 30],
      mode: 'filled',
      fill: 'horizontal',
      fillRange: 0,
    }),
    label('label_tip', '', { at: [0, -400], size: [640, 90], style: 'light', fontSize: 32, hidden: true }),
  ),
};
