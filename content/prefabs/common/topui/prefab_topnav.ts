/*
 * Builds the navigation bar from a table of six tabs, spread evenly around the middle of the bar.
 * Each tab starts in its plain state, with the highlight, lock and dot hidden, and the TopNav
 * script on the root is left to switch them. The ground and the closing blocker take the touches
 * that miss a tab.
 */
import { blocker, label, NAV_BAR, node, pressable, redDot, SCREEN, script, sprite, use } from '../../../kit';

/**
 * Node name, shown text and icon. The order sets the places from left to right, and the chest
 * count relies on btn_kuaidi being at index 3.
 */
const TABS = [
  ['btn_union', '足协', 'classical-building'],
  ['btn_qiuyuan', '球员', 'running-shoe'],
  ['btn_shequ', '社区', 'house-with-garden'],
  ['btn_kuaidi', '快递', 'package'],
  ['btn_fuben', '征程', 'world-map'],
  ['btn_bisai', '比赛', 'trophy'],
] as const;

const PITCH = 123;
/**
 * Centres six tabs: index 0 lies at -307.5 and index 5 at 307.5. With another number of tabs, 2.5
 * has to become half of the last index.
 */
const xOf = (i: number) => (i - 2.5) * PITCH;

/**
 * Only btn_shequ gets `specTip`; the other tabs pass `false` as that child.
 */
const tab = ([name, text, icon]: (typeof TABS)[number], i: number) =>
  node(
    name,
    { at: [xOf(i), 0], size: [PITCH, NAV_BAR], components: pressable },
    sprite('sprite_choose', 'ui/btn/yellow', { at: [0, 2], size: [120, 130], hidden: true }),
    sprite('sprite_icon', `ui/icon/${icon}`, { at: [0, 18], size: [88, 88] }),
    label('txt', text, { at: [0, -36], size: [110, 32], style: 'light', fontSize: 26 }),
    sprite('sprite_lock', 'ui/mark/lock', { at: [28, 2], size: [44, 44], hidden: true }),
    redDot([42, 50], 'tip'),
    name === 'btn_shequ' && sprite('specTip', 'ui/icon/love-letter', { at: [-38, 54], size: [48, 48], hidden: true }),
  );

/** The bar at the bottom of the main scene. Its ground reaches below it, for screens that keep a margin there. */
export default node(
  'prefab_topnav',
  {
    at: [0, (NAV_BAR - SCREEN[1]) / 2],
    size: [SCREEN[0], NAV_BAR],
    pin: { bottom: 0 },
    components: [script('TopNav')],
  },
  sprite('sprite_bg', 'ui/panel/bottom', {
    at: [0, NAV_BAR / 2],
    anchor: [0.5, 1],
    size: [SCREEN[0], 240],
    components: [use('InputBlocker')],
  }),
  TABS.map(tab),
  sprite(
    'chestNumTip',
    'ui/tag/red',
    { at: [xOf(3) - 30, 56], size: [56, 32], hidden: true },
    label('txt', '', { size: [48, 28], style: 'light', fontSize: 21 }),
  ),
  blocker(),
);
