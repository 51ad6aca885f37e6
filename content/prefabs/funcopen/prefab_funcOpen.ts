/*
 * Builds the banner that announces a new feature, with a mask behind it, a glow and sparkles
 * around the icon, and the `FuncOpen` script on its root.
 */
import { fill, label, mask, node, SCREEN, script, slot, sprite } from '../../kit';
import { moving, sparkles, turningGlow } from '../../kit/dialogs/celebration';

/**
 * The empty icon slot and the hidden `sprite_unlocked` share one centre, so they are alternatives.
 */
const banner = node(
  'prefab_funcOpen',
  { size: SCREEN, pin: fill, components: [script('FuncOpen')] },
  mask('sprite_mask'),
  node(
    'sprite_bg',
    { at: [0, 48] },
    turningGlow([0, 0], 520),
    sparkles([0, 0], 200),
    slot('sprite_func_icon', [240, 240]),
    sprite('sprite_unlocked', 'funcopen:texture/func_any', { size: [220, 220], hidden: true }),
  ),
  sprite(
    'sprite_title',
    'ui/ribbon/yellow',
    { at: [0, 294], size: [600, 116] },
    label('txt', '新功能', { at: [0, 10], style: 'title', fontSize: 48 }),
  ),
  label('label_intro', '', { at: [0, -170], size: [640, 70], style: 'gold', fontSize: 50, components: moving('pop') }),
);

/**
 * Both exports hold the same object; changing one changes the other.
 */
export default banner;

/** The name by which the view manager opens it. */
export const prefabs = { FuncOpen: banner };
