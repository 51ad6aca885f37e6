/*
 * Builds the league's dialogs as node trees: the season opening, the season report, buying extra
 * attempts, the season's results and the coach's tips. The larger ones are constants gathered in
 * `prefabs` at the end, while the tips dialog and its row are written there directly. Each dialog
 * names the view that drives it, and that view finds nodes by name, so names are part of the
 * contract. Parts that could show stale or empty data, such as the result lines, start hidden.
 */
import { AdType } from '../../../src/names/hosts/AdType';
import { upTo } from '../../../src/names/upTo';
import {
  advertButton,
  button,
  caption,
  countChooser,
  dialog,
  emptyNote,
  fill,
  itemCard,
  label,
  leftLabel,
  listRow,
  mask,
  node,
  panel,
  pictureButton,
  richText,
  row,
  SCREEN,
  slot,
  sprite,
  table,
  viewComponents,
  windowFrame,
} from '../../kit';
import { confetti, moving, turningGlow } from '../../kit/dialogs/celebration';

/**
 * Splits the season phrase into three labels so that only the number in the middle has to be set.
 * Offsets are multiples of the font size, so the phrase keeps its proportions: at 50 the parts sit
 * at -105, -30 and 70, at 34 they sit at -71.4, -20.4 and 47.6. The number's box is 1.9 font sizes
 * wide, and a longer number would run into its neighbours.
 */
const seasonLine = (name: string, numberName: string, y: number, style: 'title' | 'strong', fontSize: number) => [
  label(`${name}_before`, '第', { at: [-2.1 * fontSize, y], style, fontSize }),
  label(numberName, '', { at: [-0.6 * fontSize, y], size: [1.9 * fontSize, 1.4 * fontSize], style, fontSize }),
  label(`${name}_after`, '赛季', { at: [1.4 * fontSize, y], style, fontSize }),
];

/**
 * The glow and the league badge share the centre [0, 120], so move them together. Positions inside
 * `intro` are relative to its y of -180: the trophy at 580 ends up at 400, above the badge, whose
 * slot ends at 290.
 */
const begin = panel(
  'prefab_matchBegin',
  { view: 'LeagueMatchBeginView', background: 'night' },
  turningGlow([0, 120], 760),
  slot('sprite_match_lv', [340, 340], { at: [0, 120], components: moving('pop') }),
  confetti([0, 300]),
  node(
    'intro',
    { at: [0, -180] },
    sprite('sprite_front', 'ui/icon/trophy', { at: [0, 580], size: [130, 130] }),
    sprite('sprite_matchlabel', 'ui/word/yellow/新赛季开幕', { size: [520, 110] }),
    seasonLine('label', 'label_num', -110, 'title', 50),
  ),
  pictureButton('btn_back', 'ui/round/yellow/back', { at: [-320, 620], size: [80, 84], pin: { top: 5 } }),
);

/**
 * A caption over a large value, 44 apart and roughly centred on y. Only the value carries the
 * plain name; the caption gets the `_caption` suffix, so a lookup for `label_goal` finds the
 * number and not its heading.
 */
const figure = (name: string, text: string, x: number, y: number) => [
  label(`${name}_caption`, text, { at: [x, y + 26], style: 'hint', fontSize: 24 }),
  label(name, '', { at: [x, y - 18], size: [120, 52], style: 'strong', fontSize: 42 }),
];

/**
 * The frame has no close button, which leaves `btn_enter` as the way on. `label_name` occurs
 * twice, under `team` and under `prefab_card_node`, so it has to be looked up through its parent.
 * The three figures beside the card are 130 apart with boxes 120 wide, which leaves a gap of 10.
 */
const report = node(
  'prefab_matchReport',
  { size: SCREEN, pin: fill, components: viewComponents({ view: 'LeagueMatchReportView' }) },
  mask(),
  node(
    'bg',
    {},
    windowFrame(
      'sprite_report_contentBG',
      { size: [680, 940], title: '赛季总结', tone: 'yellow', close: false },
      node('txtNode', { at: [0, 380] }, seasonLine('label', 'label_index', 0, 'strong', 34)),
      node(
        'team',
        { at: [-140, 250] },
        slot('sprite_team', [150, 150]),
        label('label_name', '', { at: [0, -100], size: [260, 40], style: 'strong' }),
      ),
      slot('sprite_lv', [170, 170], { at: [140, 240] }),
      sprite('sprite_place', 'ui/panel/inset', { at: [0, 56], size: [590, 116] }),
      figure('label_rank', '最终排名', -140, 56),
      figure('label_reward', '钻石奖励', 140, 56),
      richText('richText_tip', '', { at: [0, -40], align: 'center', fontSize: 32 }),
      caption('best', '最佳球员', { at: [0, -106] }),
      itemCard('prefab_card_node', { at: [-210, -206] }, label('label_name', '', { at: [0, -82], size: [180, 34] })),
      figure('label_goal', '进球', -50, -212),
      figure('label_appear', '出场', 80, -212),
      figure('label_average', '场均', 210, -212),
      button('btn_enter', '进入新赛季', { at: [0, -386], size: [300, 88] }),
    ),
  ),
);

/**
 * The children of `cost` and `buy` have no positions of their own: the row spaces them by its gap,
 * so the order in the list is the order on screen. `AdType.League_num` ties the advert button to
 * this particular offer.
 */
const buyTimes = dialog(
  'prefab_matchBuyTimes',
  {
    view: 'LeagueMatchBuyTimesView',
    size: [640, 640],
    title: '购买次数',
    tone: 'blue',
    header: ['admission-tickets', 'soccer-ball'],
    slogan: '联赛挑战',
    note: '次数也会随时间恢复',
  },
  label('label_maxNum', '', { at: [0, 64], style: 'hint', fontSize: 25 }),
  countChooser('slider', { at: [0, -10] }),
  row(
    'cost',
    { at: [0, -104], size: [300, 52], gap: 8 },
    label('txt', '花费', { fontSize: 28 }),
    sprite('sprite_res', 'texture/res/sprite_icon_diam', { size: [52, 52] }),
    richText('rich_cost', '', { fontSize: 32 }),
  ),
  row(
    'buy',
    { at: [0, -220], size: [500, 84], gap: 30 },
    advertButton('prefab_advert', AdType.League_num),
    button('btn_buy', '购买'),
  ),
);

/**
 * One team of a result line. `sprite_team` is an empty node scaled to 0.8, so whatever is put into
 * it shrinks as well, while the name beside it keeps its size.
 */
const resultSide = (name: string, x: number) =>
  node(
    name,
    { at: [x, 0] },
    node('sprite_team', { at: [0, 18], scale: 0.8 }),
    label('label_name', '', { at: [0, -44], size: [210, 32], style: 'strong', fontSize: 24 }),
  );

/**
 * Both the season switch and the lines start hidden. Lines are 158 apart and 148 high: n = 1 gives
 * y = 192 and n = 4 gives -282. The top of the first line is at 266, just below the arrows of
 * `changeRect`, which reach down to about 282, so there is no room to raise the group.
 */
const results = dialog(
  'prefab_matchResult',
  { view: 'LeagueMatchResultView', size: [690, 840], title: '本季赛果' },
  node(
    'changeRect',
    { at: [0, 316], hidden: true },
    pictureButton('btn_left', 'ui/round/yellow/left', { at: [-150, 0], size: [64, 67] }),
    label('label', '', { style: 'strong', fontSize: 36 }),
    pictureButton('btn_right', 'ui/round/yellow/right', { at: [150, 0], size: [64, 67] }),
  ),
  node(
    'group',
    { hidden: true },
    upTo(4).map(n =>
      listRow(
        `line${n}`,
        { at: [0, 350 - 158 * n], size: [620, 148] },
        resultSide('team_left', -190),
        label('label_point', '', { style: 'strong', fontSize: 54 }),
        resultSide('team_right', 190),
      ),
    ),
  ),
  emptyNote('empty', '本赛季还没有比赛'),
);

/**
 * Size of one tip, used both as the table's cell and as the size of the row prefab. The two have
 * to agree, or rows would overlap or drift apart. With the gap of 8, six rows need 712 of the
 * table's 736.
 */
const SKILL_ROW: [number, number] = [600, 112];

/**
 * The keys match the names of the root nodes. `rich_effectdetail` is anchored at its left edge, so
 * a longer text grows to the right from the same start as the skill's name above it.
 */
export const prefabs = {
  prefab_matchBegin: begin,
  prefab_matchReport: report,
  prefab_matchBuyTimes: buyTimes,
  prefab_matchResult: results,
  prefab_coach_miji: dialog(
    'prefab_coach_miji',
    {
      view: 'CoachMiji',
      size: [680, 1000],
      title: '教练秘籍',
      tone: 'purple',
      header: ['open-book', 'light-bulb'],
      slogan: '赛前妙计',
      note: '教练每场提出三条，越用越强',
    },
    table('tableview', { at: [0, -96], size: [620, 736], cell: SKILL_ROW, gap: [0, 8] }),
  ),
  prefab_coach_miji_node: listRow(
    'prefab_coach_miji_node',
    { size: SKILL_ROW },
    slot('sprite_skill', [84, 84], { at: [-240, 0] }),
    leftLabel('label_skillname', '', { at: [-180, 20], style: 'strong', fontSize: 28 }),
    richText('rich_effectdetail', '', { at: [-180, -20], anchor: [0, 0.5], fontSize: 24 }),
    label('label_effectmax', '已满级', { at: [230, 0], style: 'good' }),
  ),
};
