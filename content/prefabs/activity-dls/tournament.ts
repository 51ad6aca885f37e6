/*
 * Describes two features around a football tournament: picking a team to support through its
 * stages, and backing one side of a daily match with a chat below it. Both main screens hang a
 * sheet under the title bar and fill the rest with a list. Team cards, reward rows, chat lines and
 * record rows are separate prefabs that share their size constants with the lists here. Views
 * named in the trees supply the texts and decide which of the overlapping nodes are shown.
 */
import { arenaConst } from '../../../src/names/competitions/arenaConst';
import {
  board,
  button,
  type Child,
  caption,
  chatList,
  dialog,
  editBox,
  helpButton,
  iconButton,
  label,
  leftLabel,
  listRow,
  node,
  type Pair,
  type RichTextOptions,
  ROW_WIDTH,
  rewardRow,
  richText,
  rulesWindow,
  scrollArea,
  slot,
  sprite,
  TOP_BAR,
  table,
  use,
} from '../../kit';
import { summerScreen, tokenAmount } from '../../kit/activities/summer';
import { tag } from '../../kit/competitions/competition';

/**
 * Four cards fit in one grid row of 680: 4 of 162, 3 gaps of 8 and the left padding of 4 make 676.
 * At 164 wide the sum would be 684 and the row would drop to three.
 */
const TEAM_CARD: Pair = [162, 214];
/**
 * Used for both the table cell and the reward row. Six rows fit the table's height of 716: 6 × 112
 * + 5 × 8 = 712.
 */
const TIER_ROW: Pair = [600, 112];
/**
 * Cell size of the support record and size of its row prefab; both must stay equal or rows would
 * overlap or leave holes.
 */
const MATCH_ROW: Pair = [ROW_WIDTH, 176];
/**
 * Width of a chat line, shared by the row, its text and the measuring-sized lines on the screen.
 * The list is 20 wider, so a row's text, which starts 10 to the right, ends at 670 of 680.
 */
const LINE_WIDTH = 660;

/** A sheet right below the title bar. */
const upperSheet = (name: string, height: number, ...children: Child[]) =>
  sprite(
    name,
    'ui/panel/window',
    { at: [0, 667 - TOP_BAR - 8 - height / 2], size: [726, height], pin: { top: TOP_BAR + 8 } },
    ...children,
  );

/**
 * A flag with a caption and a round beside it, hidden at first because it makes sense only once
 * there is a team to show.
 */
const flagBlock = (name: string, text: string, x: number) =>
  node(
    name,
    { at: [x, -16], hidden: true },
    slot('sprite_flag', [104, 104], { at: [-60, 0] }),
    leftLabel('txt', text, { at: [6, 22], style: 'hint' }),
    leftLabel('label_round', '', { at: [6, -16], style: 'gold', color: '#ffef41' }),
  );

/**
 * Returns a heading and a grid as two siblings, so the column layout of the scroll area stacks
 * them in turn. The grid starts with height 0 and is resized by its layout as cards are added;
 * anchored at its upper left corner, it grows downwards. The id's value becomes part of both
 * names, so code that looks for them must use the same enum.
 */
const continent = (id: arenaConst) => [
  caption(`title${id}`, '', { at: [340, 0], size: [660, 48] }),
  node(`area${id}`, {
    anchor: [0, 1],
    size: [680, 0],
    components: [use('Layout', { flow: 'grid', spacingX: 8, spacingY: 8, paddingLeft: 4, resize: true })],
  }),
];

/**
 * Several nodes of the upper sheet share places: the invitation to pick a team lies where the
 * user's team goes, and the champion block where the round's prize goes. All four start hidden, so
 * the view has to show a fitting set. The order of the continents in the array is their order on
 * the page. The list stops 72 above the board's bottom, which leaves room for the time label,
 * whose top is at 28 + 36 = 64.
 */
const guess = summerScreen(
  'prefab_dlsjingcai',
  { view: 'DLSGuessView', title: '冠军竞猜', tone: 'purple' },
  upperSheet(
    'mine',
    290,
    sprite('ribbon', 'ui/ribbon/purple', { at: [0, 98], size: [480, 76] }),
    label('label_title', '', { at: [0, 105], size: [320, 44], style: 'title', fontSize: 32 }),
    helpButton([-306, 98], 'btn_tip'),
    label('label_none', '选一支球队支持吧', { at: [-204, -20], style: 'strong', fontSize: 27, hidden: true }),
    flagBlock('user', '我支持的球队', -214),
    flagBlock('champion', '本届赛事', 70),
    node(
      'prize',
      { at: [90, -18], hidden: true },
      label('txt', '本轮奖励', { at: [0, 50], style: 'hint' }),
      rewardRow('rewards', 2, { at: [0, -14], side: 88 }),
    ),
    iconButton('btn_reward', 'ui/icon/trophy', '晋级奖励', { at: [280, -18] }),
    label('label_tip', '', { at: [0, -104], size: [660, 32], style: 'bad', fontSize: 24 }),
  ),
  board(
    'board',
    { top: 414 },
    scrollArea(
      'teams',
      {
        size: [680, 810],
        pin: { top: 22, bottom: 72 },
        contentComponents: [use('Layout', { flow: 'column', spacingY: 8, resize: true })],
      },
      [arenaConst.ouzhou, arenaConst.meizhou, arenaConst.yatai, arenaConst.feizhou].map(continent),
    ),
    label('label_time', '', { size: [640, 36], pin: { bottom: 28 }, style: 'strong', fontSize: 26 }),
  ),
);

/**
 * Mirrors two teams about the centre, host on the left and guest on the right. The name and the
 * tag are placed from the flag's size: with a flag of 124 the name is at y -82 and the tag at [70,
 * 52]; with 92 they are at -66 and [54, 36]. The tag's spelling is part of the node tree, so a
 * lookup has to spell it the same way.
 */
const sides = (reach: number, y: number, flag: number) =>
  Object.entries({ host: -reach, guest: reach }).map(([name, x]) =>
    node(
      name,
      { at: [x, y] },
      slot('sprite_flag', [flag, flag]),
      label('label_name', '', { at: [0, -flag / 2 - 20], size: [200, 34], style: 'strong', fontSize: 27 }),
      tag('sprtie_supportted', '已支持', 'red', { at: [flag / 2 + 8, flag / 2 - 10], size: [88, 32] }),
    ),
  );

/**
 * The options are spread last so that they win over the defaults. This also holds for an explicit
 * undefined: passing size: undefined removes the fixed size instead of keeping 660 × 38.
 */
const chatLine = (name: string, options: RichTextOptions = {}) =>
  richText(name, '', {
    size: [LINE_WIDTH, 38],
    color: '#ffffff',
    fontSize: 25,
    lineHeight: 38,
    align: 'left',
    ...options,
  });

/**
 * The two bars have the same place and size, and the host's blue one is drawn over the guest's red
 * one. Filling the blue bar to 0.6 shows 372 of blue and leaves 248 of red, so one value drives
 * both shares. The hidden test lines have the font and line height of a chat row, one without a
 * set size and one at full line width, so text takes up the same room in them as in the list. The
 * support buttons stand under their teams, at x -210 and 210.
 */
const support = summerScreen(
  'prefab_dls_jdss',
  { view: 'DLSJDSS', title: '焦点赛事', tone: 'red' },
  upperSheet(
    'match',
    470,
    node(
      'teams',
      {},
      label('label_time', '', { at: [0, 184], size: [460, 36], style: 'strong', fontSize: 27 }),
      sides(210, 74, 124),
      label('vs', 'VS', { at: [0, 98], style: 'gold', fontSize: 60 }),
      label('label_prize', '猜中可得', { at: [0, 38], style: 'hint' }),
      tokenAmount('reward', { at: [0, -4] }),
      sprite('guestBar', 'ui/bar/red/620x34', { at: [0, -76], size: [620, 34] }),
      sprite('hostBar', 'ui/bar/blue/620x34', { at: [0, -76], size: [620, 34], mode: 'filled', fill: 'horizontal' }),
      label('label_left', '', { at: [-264, -76], style: 'light', fontSize: 24 }),
      label('label_right', '', { at: [264, -76], style: 'light', fontSize: 24 }),
    ),
    label('wait', '今天的焦点赛事即将公布', { at: [0, 50], style: 'strong', hidden: true }),
    helpButton([-306, 184], 'btn_tip'),
    button('btn_support_left', '支持主队', { at: [-210, -160], tone: 'blue' }),
    iconButton('btn_record', 'ui/icon/ledger', '支持记录', { at: [0, -158], scale: 0.86 }),
    button('btn_support_right', '支持客队', { at: [210, -160], tone: 'red' }),
  ),
  sprite(
    'dialog',
    'ui/panel/dark',
    { at: [0, -290], size: [726, 722], pin: { top: 596, bottom: 16 } },
    chatList('list_view', {
      size: [LINE_WIDTH + 20, 600],
      pin: { top: 16, bottom: 106 },
      rows: 26,
      gap: 6,
      fromLeft: true,
    }),
    chatLine('label_test_x', { size: undefined, hidden: true }),
    chatLine('label_test_y', { hidden: true }),
    editBox('edit', {
      at: [-84, 0],
      size: [520, 72],
      pin: { bottom: 20 },
      placeholder: '为你的球队加油吧',
      maxLength: 60,
    }),
    button('btn_send', '发送', { at: [266, 0], size: [152, 76], pin: { bottom: 18 } }),
  ),
);

/**
 * Both tier pictures use the same place at the row's left, which the rank label also occupies, so
 * a row should show one of the three.
 */
const tierPicture = (name: string, icon: string, text: string) =>
  node(
    name,
    { at: [-210, 0] },
    sprite('icon', `ui/icon/${icon}`, { at: [-36, 0], size: [72, 72] }),
    label('txt', text, { at: [42, 0], style: 'gold' }),
  );

/**
 * On the team card the rate and the pick button share the bottom strip, and the button, being
 * later, covers the rate while it is visible. The check and the cross of a record row also share
 * one spot. A chat row is anchored at its upper left corner, so a taller text extends downwards.
 * The payout rules are plain text for players and calculate nothing.
 */
export const prefabs = {
  'jingcai/prefab_dlsjingcai': guess,
  'jingcai/prefab_countrychoose': sprite(
    'prefab_countrychoose',
    'ui/panel/card',
    { size: TEAM_CARD },
    slot('sprite_flag', [78, 78], { at: [0, 56] }),
    tag('stage', '', 'purple', { at: [0, 18], size: [112, 30] }),
    label('label_name', '', { at: [0, -13], size: [142, 30], style: 'strong', fontSize: 24 }),
    label('label_time', '', { at: [0, -39], size: [142, 24], style: 'hint', fontSize: 19 }),
    label('label_rate', '', { at: [0, -72], size: [142, 30], style: 'good', fontSize: 24 }),
    button(
      'btn_pick',
      '',
      { at: [0, -76], size: [138, 48], text: { at: [14, 3], size: [86, 30], fontSize: 23 } },
      sprite('icon', 'ui/icon/thumbs-up', { at: [-44, 3], size: [30, 30] }),
    ),
  ),
  'jingcai/prefab_jingcai_rewardView': dialog(
    'prefab_jingcai_rewardView',
    { view: 'DLSGuessRewardView', size: [660, 900], title: '晋级奖励', tone: 'purple' },
    table('tableview', { at: [0, 24], size: [610, 716], cell: TIER_ROW, gap: [0, 8] }),
    label('label_tip', '奖励在每个阶段结束时通过邮件发放，球队淘汰后可以重选', {
      at: [0, -380],
      size: [590, 32],
      style: 'hint',
    }),
  ),
  'jingcai/prefab_jingcai_rewardlinenode': listRow(
    'prefab_jingcai_rewardlinenode',
    { size: TIER_ROW },
    tierPicture('sprite_guanjun', 'trophy', '冠军'),
    tierPicture('sprite_siqiang', 'sports-medal', '四强'),
    label('label_rank', '', { at: [-204, 0], style: 'strong' }),
    rewardRow('rewards', 3, { at: [280, 0], anchor: [1, 0.5], side: 88 }),
  ),
  'jingcai/prefab_jingcaidetail_tip': rulesWindow(
    'prefab_jingcaidetail_tip',
    { tone: 'purple' },
    '48支球队争夺盛夏杯。在一支球队本阶段的比赛开始之前，可以选择支持它。',
    '支持的球队每晋级一个阶段，该阶段的奖励就会在阶段结束时通过邮件发放。',
    '球队被淘汰之前不能更换；淘汰后，从下一阶段起可以重新选择。',
  ),
  'jdss/prefab_dls_jdss': support,
  'jdss/prefab_dls_jdss_dialog_node': node(
    'prefab_dls_jdss_dialog_node',
    { size: [LINE_WIDTH, 38], anchor: [0, 1] },
    chatLine('label_content', { at: [10, 0], anchor: [0, 1] }),
  ),
  'jdss/prefab_dls_jdss_tip': rulesWindow(
    'prefab_dls_jdss_tip',
    { tone: 'red' },
    '每天有一场焦点赛事，只能支持其中一方，确认后不能更改。',
    '开球之后不能再支持。',
    '支持的球队获胜可得全部奖励，落败没有奖励，战平可得一半。',
    '奖励在比赛结束后通过邮件发放。',
  ),
  'jdss/prefab_dls_jdss_record': dialog(
    'prefab_dls_jdss_record',
    { view: 'DLSJSDSSRecord', size: [700, 940], title: '支持记录', tone: 'red' },
    table('ItemList', { at: [0, -20], size: [650, 830], cell: MATCH_ROW, gap: [0, 8], empty: '还没有支持过球队' }),
  ),
  'jdss/prefab_dls_jdss_recordItem': listRow(
    'prefab_dls_jdss_recordItem',
    { size: MATCH_ROW },
    label('label_title', '', { at: [0, 56], size: [220, 30], style: 'hint', fontSize: 24 }),
    sides(210, 18, 92),
    label('lb_state', '', { at: [0, 6], size: [200, 40], fontSize: 31 }),
    sprite('sprite_right', 'ui/round/green/check', { at: [0, -44], size: [46, 48] }),
    sprite('sprite_wrong', 'ui/round/red/close', { at: [0, -44], size: [46, 48] }),
  ),
};
