/*
 * Builds the top bar from two halves: a head at the left and four currencies at the right. The
 * player's and the association's heads come from one helper and lie in the same place, both
 * hidden, so code chooses which one appears. Currencies start hidden too, and their texts are
 * empty until code fills them.
 */
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import {
  avatarHead,
  type Child,
  fill,
  label,
  leftLabel,
  node,
  pictureButton,
  progressBar,
  redDot,
  SCREEN,
  script,
  slot,
  sprite,
  TOP_BAR,
  touchArea,
} from '../../../kit';

/**
 * One half of the bar. The halves are centred at -187 and 187, so at 376 wide they reach from -375
 * to 375 and overlap by 2 in the middle.
 */
const HALF: [number, number] = [376, TOP_BAR];
/**
 * The centre of a strip of TOP_BAR's height that touches the screen's upper edge.
 */
const TOP = (SCREEN[1] - TOP_BAR) / 2;

/**
 * Hangs 52 below its currency and says that it is full and a match should be played. Each currency
 * gets its own copy, hidden at first.
 */
const leagueHint = () =>
  node(
    'tip',
    { at: [-4, -52], hidden: true },
    pictureButton(
      'btn_goto',
      'ui/tag/red',
      { size: [164, 44] },
      label('txt', '已满，去比赛', { size: [146, 34], style: 'light', fontSize: 22 }),
    ),
  );

/** Two side by side, in two lines. */
const currency = (i: number) =>
  node(
    `res${i}`,
    { at: [i % 2 ? 92 : -86, i < 2 ? 28 : -18], size: [172, 44], hidden: true },
    sprite('sprite_bg', 'ui/panel/purse', { at: [8, 0], size: [156, 42] }),
    slot('sprite_icon', [56, 56], { at: [-64, 3.7], scale: 0.84 }),
    label('label_num', '', { at: [10, 0], size: [92, 32], style: 'light', fontSize: 23 }),
    pictureButton(
      'btn_add',
      'ui/round/green/plus',
      { at: [73, 0], size: [36, 38], hidden: true },
      redDot([14, 14], 'sprite_tip'),
    ),
    pictureButton('btn_tip', 'ui/round/blue/help', { at: [73, 0], size: [36, 38], hidden: true }),
    leagueHint(),
  );

/**
 * The caller's children go between the ground and the progress bar, so they cover the first, and
 * the dot stays above everything.
 */
const head = (name: string, ...children: Child[]): NodeData =>
  node(
    name,
    { at: [-187, TOP], size: HALF, pin: { top: 0 }, hidden: true },
    sprite('sprite_bg', 'ui/panel/purse', { at: [20, -5], size: [300, 96] }),
    ...children,
    progressBar('exp', { at: [48, -34], size: [218, 22], barName: 'sprite_exp', textName: false }),
    redDot([-78, 38], 'sprite_tip'),
  );

/**
 * The tappable square around a portrait. The frame's picture comes first, so the portrait and the
 * level tag lie on it.
 */
const frame = (name: string, ...children: Child[]) =>
  touchArea(
    name,
    { at: [-126, -5], size: [104, 104] },
    sprite('frame', 'texture/bg/sprite_item_bg2', { size: [104, 104] }),
    ...children,
  );

/**
 * `text` is the label's node name, not what it shows; the label starts empty.
 */
const nameLine = (name: string, text: string) =>
  node(name, { at: [-60, 24] }, leftLabel(text, '', { size: [214, 32], style: 'light', fontSize: 25 }));

/** The currencies at the right, and at the left the head of the player or of the association. */
export default node(
  'prefab_topui',
  { size: SCREEN, pin: fill, components: [script('TopUI')] },
  head(
    'role',
    frame(
      'userhead',
      avatarHead('prefab_headAvatar', 84, { at: [0, 2] }),
      sprite('sprite_lv', 'ui/tag/orange', { at: [0, -42], size: [80, 28] }),
      label('label_lv', '', { at: [0, -42], size: [72, 26], style: 'light', fontSize: 20 }),
    ),
    nameLine('username', 'label_username'),
    node(
      'power',
      { at: [-60, -7] },
      sprite('icon', 'ui/icon/fire', { at: [12, 0], size: [32, 32] }),
      leftLabel('label_power', '', { at: [30, 0], size: [184, 30], style: 'gold', fontSize: 24 }),
    ),
  ),
  head(
    'union',
    frame('unionhead', slot('sprite_head', [84, 84], { at: [0, 2] })),
    nameLine('unionname', 'label_name'),
    node('level', { at: [-60, -7] }, leftLabel('label_lv', '', { size: [214, 30], style: 'gold', fontSize: 24 })),
  ),
  node('res', { at: [187, TOP], size: HALF, pin: { top: 0 } }, [0, 1, 2, 3].map(currency)),
);
