/*
 * Builds one position on the pitch: a plate with a player standing above it, or an add button when
 * it is empty. The plate has an upper and a lower line of text, and several nodes compete for
 * each; most start hidden, and code shows one per line to suit the current view.
 */
import { type LabelOptions, label, node, pictureButton, slot, sprite } from '../../kit';
import { earnedStars } from '../../kit/squad/coach';

/** Lines of the two sides are 71 apart, and neighbours 140. */
const PLATE: [number, number] = [134, 64];
const UPPER: LabelOptions = { at: [0, 13], size: [120, 28], style: 'light', fontSize: 22, outlineWidth: 2 };
/**
 * Spans -28 to -4, and the upper line -1 to 27, so the two stay apart on a plate 64 high.
 */
const LOWER: LabelOptions = { ...UPPER, at: [0, -16], size: [120, 24], fontSize: 19 };

/**
 * Name and number split the lower line's 120 into 48 and 72, meeting at x -12.
 */
const namedValue = (name: string) =>
  node(
    name,
    { hidden: true },
    label('label_name', '', { ...LOWER, at: [-36, -16], size: [48, 24] }),
    label('label_num', '', { ...LOWER, at: [24, -16], size: [72, 24] }),
  );

/**
 * Two of these lie on each other, the paler one on top, each 2 inside the track on every side.
 */
const filling = (name: string, alpha: number) =>
  sprite(name, 'ui/white', { at: [0, -16], size: [112, 14], alpha, mode: 'filled', fill: 'horizontal' });

export default node(
  'prefab_embattle_node',
  { size: PLATE },
  sprite('sprite_aim', 'ui/select', { size: [156, 86], hidden: true }),
  pictureButton('add', 'ui/round/green/plus', { size: [62, 64] }),
  slot('sprite_bg', PLATE),
  node(
    'role',
    { hidden: true },
    slot('sprite_role', [88, 88], { at: [0, 74] }),
    slot('sprite_type', [46, 28], { at: [-48, 82], hidden: true }),
    label('label_lv', '', { ...LOWER, size: [70, 24] }),
    pictureButton('btn_changrole', 'ui/round/yellow/swap', { at: [54, -20], size: [36, 38] }),
  ),
  label('label_name', '', UPPER),
  label('label_number', '', { ...UPPER, hidden: true }),
  label('label_link', '', { ...UPPER, hidden: true }),
  label('label_skill', '', { ...LOWER, hidden: true }),
  namedValue('energy'),
  namedValue('attr'),
  node(
    'hp',
    { hidden: true },
    sprite('sprite_track', 'ui/white', { at: [0, -16], size: [116, 18], color: '#1c1410' }),
    filling('sprite_slider', 255),
    filling('sprite_white', 190),
    label('label_hp', '', LOWER),
  ),
  sprite('sprite_mask', 'ui/panel/dark', { size: PLATE, opacity: 190, hidden: true }),
  earnedStars('stars', 'sprite_star', 17, { at: [0, 33] }),
  slot('sprite_tip', [50, 25], { at: [-52, 36], hidden: true }),
  slot('sprite_card', [22, 28], { at: [-62, -16], angle: 12, hidden: true }),
  slot('sprite_status', [32, 32], { at: [-62, 10], hidden: true }),
  pictureButton('upgrade', 'ui/round/green/up', { at: [70, 17], size: [38, 40], hidden: true }),
);
