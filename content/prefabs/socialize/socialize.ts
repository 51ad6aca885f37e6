/*
 * Builds the frame of the social window: mask, blue panel, title, a column of tabs on the left and
 * a close button. The pages themselves are not placed here; the SocializeView script on the root
 * is left to bring them in. The panel has an InputBlocker.
 */
import {
  closeButton,
  column,
  fill,
  label,
  mask,
  node,
  pictureButton,
  redDot,
  SCREEN,
  script,
  sprite,
  use,
} from '../../kit';

/**
 * The order here is the order down the column. Seven tabs of 120 with six gaps of 10 make exactly
 * the column's 900.
 */
const TABS = ['world', 'unionteam', 'team', 'friend', 'unfriend', 'mail', 'system'];
/** The panel's lowest 150 stay below the screen. */
const PANEL: [number, number] = [766, 1270];
/**
 * The panel's upper edge seen from its centre, 635. Title, tabs and close button hang from it, so
 * they follow a change of height.
 */
const TOP = PANEL[1] / 2;

/**
 * One word gives both the button's name and its picture, so a new tab needs a texture named to
 * match.
 */
const tab = (word: string) =>
  pictureButton(
    `btn_${word}`,
    `socialize:textures/sprite_tag_${word}_dark`,
    { size: [96, 120] },
    redDot([36, 48], 'sprite_tip'),
  );

/**
 * The column is anchored at its top, so the tabs fill it downwards from TOP - 66.
 */
export default node(
  'socialize',
  { size: SCREEN, pin: fill, components: [script('SocializeView')] },
  mask('sprite_mask'),
  sprite(
    'window',
    'ui/window/blue',
    { at: [0, -182], size: PANEL, pin: { bottom: -150 }, components: [use('InputBlocker')] },
    sprite('sprite_title', 'ui/ribbon/blue', { at: [0, TOP - 4], size: [420, 92] }),
    label('label_title', '社交', { at: [0, TOP + 4], style: 'title', fontSize: 38 }),
    column('tabs', { at: [-308, TOP - 66], anchor: [0.5, 1], size: [96, 900], gap: 10 }, TABS.map(tab)),
    closeButton([334, TOP - 10]),
  ),
);
