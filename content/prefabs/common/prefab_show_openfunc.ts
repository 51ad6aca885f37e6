import { fill, label, mask, node, SCREEN, sprite } from '../../kit';

/** Celebrates a feature that has just been opened. A tap lets its icon fly to its place. */
export default node(
  'prefab_show_openfunc',
  { size: SCREEN, pin: fill },
  mask('sprite_mask', 117),
  sprite('sprite_bg_func', 'ui/glow', { at: [0, 75], size: [560, 560] }),
  sprite('sprite_func_icon', 'texture/res/sprite_icon_league', { at: [-1.8, 75], size: [190, 190] }),
  sprite('sprite_bg_intro', 'ui/ribbon/green', { at: [0, -170], size: [600, 110] }),
  label('label_intro', '', { at: [0, -162], size: [390, 60], style: 'title', fontSize: 34 }),
);
