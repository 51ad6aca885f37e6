/*
 * Lays out the league's main screen: the next match at the top, the table of eight places in the
 * middle and a row of menu buttons at the bottom. Each band is built as its own constant and the
 * default export stacks them under `LeagueMatchView`. The head of the table and its lines read the
 * same column list, which keeps headings and figures aligned. Buttons that exclude each other are
 * placed on the same spot and start hidden.
 */
import { upTo } from '../../../src/names/upTo';
import {
  area,
  backButton,
  button,
  fill,
  label,
  leftLabel,
  node,
  panel,
  pressable,
  redDot,
  richText,
  row,
  SCREEN,
  slot,
  sprite,
  TOP_BAR,
} from '../../kit';
import { darkPlate } from '../../kit/competitions/competition';

/**
 * One team of the coming match. The sign of x picks the outer side for the ground label: -205 puts
 * it at -100, 205 at 100. On the lower plate the score label is shifted by 46 and begins at -37,
 * which leaves the left end for `rank`, a sibling listed later so that it lies on the plate.
 */
const side = (name: string, x: number, ground: string) =>
  node(
    name,
    { at: [x, 30] },
    sprite('glow', 'ui/glow', { at: [0, 20], size: [230, 230], opacity: 160 }),
    node('sprite_team_logo', { at: [0, 24], scale: 1.3 }),
    label('label_ground', ground, { at: [x < 0 ? -100 : 100, 76], style: 'light', fontSize: 22 }),
    label('label_teamName', '', { at: [0, -64], size: [250, 40], style: 'button', fontSize: 30 }),
    darkPlate(
      'score',
      { at: [0, -106], size: [270, 36] },
      label('label_score', '', { at: [46, 0], size: [166, 30], style: 'light', fontSize: 22 }),
    ),
    node('rank', { at: [-86, -106] }, label('label_rank', '', { style: 'gold', fontSize: 22 })),
  );

/**
 * Both arrows get the same place beside the number, so a change of the buff swaps pictures without
 * moving anything.
 */
const arrow = (name: string, picture: string) => sprite(name, `ui/round/${picture}`, { at: [46, 0], size: [26, 27] });

/**
 * Positions are relative to the centre of a box 600 high, so 300 is its upper edge and the bar at
 * `300 - TOP_BAR / 2` lies flush with it. `btn_challenge` and `btn_buy` share one spot and both
 * start hidden, so one of them has to be revealed. `richText_num` sits inside `label_buff`, so its
 * x of 100 counts from the label. The parts of the benefit plate are siblings instead and use the
 * coordinates of `top`.
 */
const top = node(
  'top',
  { at: [0, 367], size: [750, 600], pin: { top: 0 } },
  sprite('sprite_matchview_bg', null, { size: [750, 600] }),
  sprite('bar', 'ui/top/green', { at: [0, 300 - TOP_BAR / 2], size: [750, TOP_BAR] }),
  leftLabel('label_match_type', '联赛', { at: [-264, 255], size: [290, 60], style: 'title' }),
  label('label_match_index', '', { at: [210, 270], size: [300, 36], style: 'gold', fontSize: 28 }),
  label('label_match_left', '', { at: [210, 236], size: [300, 28], style: 'light', fontSize: 22 }),
  backButton([-320, 253]),
  darkPlate('sprite_benefit', { at: [-180, 160], size: [320, 44] }),
  slot('sprite_reward', [44, 44], { at: [-312, 161] }),
  label('label_benefit', '', { at: [-162, 160], size: [250, 36], style: 'light', fontSize: 24 }),
  darkPlate(
    'sprite_affect',
    { at: [180, 160], size: [320, 44] },
    sprite('icon', 'ui/icon/bus', { at: [-130, 2], size: [44, 44] }),
    label(
      'label_buff',
      '',
      { at: [-40, 0], style: 'light', fontSize: 24 },
      {
        ...richText('richText_num', '', { at: [100, 0], align: 'center' }),
        children: [arrow('sprite_up_arrow', 'green/up'), arrow('sprite_down_arrow', 'red/down')],
      },
    ),
  ),
  side('team_left', -205, '主场'),
  side('team_right', 205, '客场'),
  label('label_vs', 'VS', { at: [0, 40], style: 'gold', fontSize: 76 }),
  button('btn_challenge', '挑战', { at: [0, -170], size: [280, 96], tone: 'yellow', textName: 'label', hidden: true }),
  button('btn_buy', '购买次数', { at: [0, -170], size: [280, 96], tone: 'blue', hidden: true }),
  darkPlate('sprite_times', { at: [0, -254], size: [520, 44] }),
  label('label_canChallenge', '', { at: [-140, -254], size: [210, 36], style: 'gold', fontSize: 26 }),
  label('label_add_time', '', { at: [110, -254], size: [270, 32], style: 'light', fontSize: 23 }),
);

/**
 * Node name and heading of each column, from left to right. Adding an entry extends both the head
 * and every line, but the sixth column is already centred at 300 in a line that ends at 345.
 */
const COLUMNS = [
  ['label_win', '胜'],
  ['label_peace', '平'],
  ['label_lose', '负'],
  ['label_enterball', '进'],
  ['label_loseball', '失'],
  ['label_score', '积分'],
];
/**
 * Columns are 64 apart, from -20 for index 0 to 300 for index 5. The result is local to the
 * parent, so the head and the lines must keep the same x.
 */
const columnAt = (index: number): [number, number] => [-20 + 64 * index, 0];
/** The places that go up, and the one that goes down. */
const ZONES: Record<number, string> = { 1: '#3f9d4c', 2: '#3f9d4c', 8: '#a5463d' };

/**
 * A line stands for a place, not a team: its number is fixed text and the other labels are filled
 * in. Places without an entry in `ZONES` alternate by parity, so 3 gets the lighter green and 4
 * the darker one. Lines are 54 apart and 52 high: place 1 is at y = 157, place 8 at -221.
 */
const line = (place: number) =>
  area(
    `line${place}`,
    ZONES[place] ?? (place % 2 ? '#235c40' : '#1c4d35'),
    { at: [0, 211 - 54 * place], size: [690, 52] },
    label('label_sort', `${place}`, { at: [-312, 0], style: 'gold', fontSize: 26 }),
    leftLabel('label_name', '', { at: [-276, 0], size: [220, 36], style: 'light', fontSize: 25 }),
    COLUMNS.map(([name], index) => label(name, '', { at: columnAt(index), style: 'light', fontSize: 25 })),
  );

/**
 * `map` also hands `line` an index, which it ignores; a second parameter added to `line` would
 * silently receive it. The node names in the head repeat those of the lines, so search within
 * `head` or `rankGroup`.
 */
const grid = sprite(
  'grid',
  'ui/panel/night',
  { size: [726, 530] },
  node(
    'head',
    { at: [0, 220] },
    leftLabel('label_name', '球队', { at: [-276, 0], style: 'gold', fontSize: 24 }),
    COLUMNS.map(([name, text], index) => label(name, text, { at: columnAt(index), style: 'gold', fontSize: 24 })),
  ),
  node('rankGroup', { at: [0, 6] }, node('view', {}, node('content', {}, upTo(8).map(line)))),
);

/**
 * The whole node is pressable, so the icon, the ground and the caption react as one button. The
 * red dot is named `tip`.
 */
const menuButton = (name: string, icon: string, text: string) =>
  node(
    name,
    { size: [124, 130], components: pressable },
    sprite('ground', 'ui/round/cream', { at: [0, 12], size: [108, 112] }),
    sprite('icon', `ui/icon/${icon}`, { at: [0, 18], size: [70, 70] }),
    label('txt', text, { at: [0, -46], style: 'light', fontSize: 25 }),
    redDot([42, 52], 'tip'),
  );

/**
 * Five buttons of 124 with four gaps of 18 need 692 of the 700 available, so a sixth would not fit
 * without smaller gaps or buttons.
 */
const bottom = row(
  'bottom',
  { at: [0, -577], size: [700, 140], gap: 18, pin: { bottom: 24 } },
  menuButton('btn_result', 'clipboard', '赛果'),
  menuButton('btn_miji', 'open-book', '教练秘籍'),
  menuButton('btn_cangpin', 'framed-picture', '藏品'),
  menuButton('btn_sale', 'money-bag', '出售球员'),
  menuButton('btn_market', 'handshake', '转会市场'),
);

/**
 * The grid moved to -210 reaches up to 55, while `top` ends at 67 in its unpinned place. That gap
 * of 12 is small, so change the height of either with the other in mind.
 */
export default panel(
  'match',
  { view: 'LeagueMatchView', background: 'green' },
  node('main', { size: SCREEN, pin: fill }, top, node('middle', { at: [0, -210] }, grid), bottom),
);
