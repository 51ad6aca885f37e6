/*
 * Builds the windows in which a pair of players forms a team: the room itself, the list of teams
 * to join, the creation form and the invitation list, with the row prefabs for both lists. Small
 * functions return the pieces which several windows share, shifted by a given y. The two places of
 * a team come from one table, which drives both the seats in the room and the badges in the join
 * list.
 */
import {
  area,
  button,
  dialog,
  editBox,
  label,
  leftLabel,
  listRow,
  node,
  pictureButton,
  ROW_WIDTH,
  rewardRow,
  richText,
  sprite,
  table,
  tabRow,
  touchArea,
  use,
  windowFrame,
} from '../../kit';
import { tag } from '../../kit/competitions/competition';

/**
 * Used for the join table's cell and for its row prefab, which have to agree.
 */
const TEAM_ROW: [number, number] = [ROW_WIDTH, 140];
/**
 * The same pairing for the invitation table and its row.
 */
const CANDIDATE_ROW: [number, number] = [ROW_WIDTH, 112];
/**
 * Each entry holds the node name, the shown text and the colour tone. The order matters, since the
 * index sets the position: the front seat is above the back one in the room and left of it in the
 * join list. The const assertion keeps the tones as literal types instead of plain strings.
 */
const PLACES = [
  ['front', '前场', 'red'],
  ['back', '后场', 'blue'],
] as const;

/** What the army pays and costs, at the top of a window. */
const armyHead = (y: number) => [
  sprite('sprite_army', 'ui/panel/inset', { at: [0, y], size: [640, 130] }),
  label('label_first', '首通\n奖励', { at: [-266, y], style: 'strong', fontSize: 25 }),
  rewardRow('rewards', 3, { at: [-222, y], anchor: [0, 0.5], side: 88 }),
  richText('rich_cost', '', { at: [200, y], align: 'center', fontSize: 24 }),
];

/**
 * Returns two lines, the second 92 below the first: settings(36) puts them at 36 and -56,
 * settings(96) at 96 and 4. The room's settings window and the creation form both use it, so they
 * share node names such as input_power and btn_choose. The unit 万 stands outside the edit box, so
 * the typed text is a count of ten thousands: 250 reads as 2,500,000. Four characters at most fit,
 * and an empty box shows 不限, no limit.
 */
const settings = (y: number) => [
  node(
    'limit',
    { at: [0, y] },
    leftLabel('txt', '最低战力', { at: [-220, 0], style: 'strong', fontSize: 28 }),
    editBox('input_power', { at: [50, 0], size: [240, 68], placeholder: '不限', maxLength: 4 }),
    label('unit', '万', { at: [204, 0], style: 'strong', fontSize: 28 }),
  ),
  node(
    'auto',
    { at: [0, y - 92] },
    leftLabel('txt', '队友准备后自动开始', { at: [-220, 0], style: 'strong', fontSize: 28 }),
    pictureButton(
      'btn_choose',
      'ui/box',
      { at: [196, 0], size: [56, 56] },
      sprite('sprite_tick', 'ui/tick', { size: [50, 50] }),
    ),
  ),
];

/** Takes the taps beside what lies over the room. */
const cover = () =>
  area('btn_close', '#0b1a12', { size: [750, 1800], alpha: 120, components: [use('Button', { press: 'none' })] });

/**
 * Index 0 lands at y = 130 and index 1 at -120. Each seat holds the nodes of both its states in
 * the same spot: the badge, name and power of a player, or the plus and the invitation text of an
 * empty place. The captain and ready tags overlap as well, so only one of them can be shown
 * legibly.
 */
const seat = ([name, text, tone]: (typeof PLACES)[number], index: number) =>
  listRow(
    name,
    { at: [0, 130 - 250 * index], size: [ROW_WIDTH, 180], tone, components: [use('Button', { press: 'none' })] },
    tag('place', text, tone, { at: [-250, 80], size: [110, 40] }),
    sprite('head', 'ui/panel/inset', { at: [-226, -8], size: [120, 120] }, node('sprite_badge')),
    richText('rich_name', '', { at: [-146, 20], anchor: [0, 0.5], fontSize: 30 }),
    leftLabel('label_power', '', { at: [-146, -30] }),
    sprite('btn_add', 'ui/round/green/plus', { at: [-226, -8], size: [72, 75] }),
    leftLabel('label_invite', '点击邀请队友', { at: [-146, -6], style: 'strong' }),
    tag('sprite_host', '队长', 'yellow', { at: [240, -30], size: [110, 44] }),
    tag('sprite_ready', '已准备', 'green', { at: [240, -30], size: [120, 44] }),
  );

/**
 * The seats leave a gap of 70 centred on y = 5, where the swap button sits; it is 96 high and
 * follows the seats so as to overlap both edges. The share, battle and ready buttons share one
 * position, so only one should be visible at a time. In 'menus' and 'setting' the cover comes
 * first, to lie beneath the menu or window. Both covers are named btn_close, so look them up
 * through their parent.
 */
const room = dialog(
  'prefab_teambattle_team',
  { view: 'TeamBattleTeam', size: [700, 900], title: '', tone: 'blue', close: false },
  armyHead(320),
  PLACES.map(seat),
  touchArea(
    'btn_change',
    { at: [0, 5], size: [96, 96] },
    sprite('sprite_btn', 'ui/icon/counterclockwise-arrows-button', { size: [84, 84] }),
  ),
  button('btn_setting', '队伍设置', { at: [0, -262], size: [200, 64], tone: 'blue' }),
  button('btn_quit', '', { at: [-160, -360], size: [250, 88], tone: 'red', textName: 'label_btn' }),
  button('btn_share', '招募队友', { at: [160, -360], size: [250, 88] }),
  button('btn_battle', '开始比赛', { at: [160, -360], size: [250, 88], tone: 'yellow' }),
  button('btn_ready', '', { at: [160, -360], size: [250, 88], tone: 'yellow', textName: 'label_btn' }),
  node(
    'menus',
    { hidden: true },
    cover(),
    sprite(
      'menu',
      'ui/panel/card',
      { size: [440, 116] },
      button('btn_info', '查看', { at: [-100, 0], size: [180, 72], tone: 'blue' }),
      button('btn_del', '请离', { at: [100, 0], size: [180, 72], tone: 'red' }),
    ),
  ),
  node(
    'setting',
    { hidden: true },
    cover(),
    windowFrame('window', { size: [560, 320], title: '队伍设置', tone: 'blue' }, settings(36)),
  ),
);

/**
 * A compact form of a seat: with a step of 92 and a width of 84 the two badges stand 8 apart. The
 * hourglass lies over the badge slot and is meant for a place without a player.
 */
const seatBadge = ([name, text, tone]: (typeof PLACES)[number], index: number) =>
  pictureButton(
    name,
    'ui/panel/inset',
    { at: [92 * index, 8], size: [84, 84] },
    node('sprite_badge'),
    sprite('sprite_wait', 'ui/icon/hourglass-not-done', { size: [50, 50] }),
    tag('place', text, tone, { at: [0, -48], size: [72, 30] }),
  );

/**
 * Both invitation tabs feed one table, so there is a single row prefab and a single empty text for
 * club members and friends alike. Buttons with an empty text, such as btn_join and btn_invite, get
 * their wording at run time.
 */
export const prefabs = {
  prefab_teambattle_team: room,
  prefab_teambattle_join: dialog(
    'prefab_teambattle_join',
    { view: 'TeamBattleJoin', size: [700, 980], title: '', tone: 'blue' },
    armyHead(360),
    table('tableview', {
      at: [0, -14],
      size: [650, 590],
      cell: TEAM_ROW,
      gap: [0, 8],
      empty: ['还没有队伍，创建一支吧', 'handshake'],
    }),
    label('label_num', '', { at: [0, -332], fontSize: 24 }),
    button('btn_create', '创建队伍', { at: [0, -404], size: [280, 88], tone: 'yellow' }),
  ),
  prefab_teambattle_joinnode: listRow(
    'prefab_teambattle_joinnode',
    { size: TEAM_ROW },
    node('players', { at: [-260, 0] }, PLACES.map(seatBadge)),
    richText('rich_name', '', { at: [-112, 30], anchor: [0, 0.5], fontSize: 26 }),
    leftLabel('label_power', '', { at: [-112, -20], fontSize: 24 }),
    node(
      'right',
      { at: [234, 0] },
      button('btn_join', '', { at: [0, -2], size: [136, 64] }),
      label('label_request', '', { at: [0, -48], fontSize: 20 }),
    ),
  ),
  prefab_teambattle_create: dialog(
    'prefab_teambattle_create',
    { view: 'TeamBattleCreate', size: [580, 440], title: '创建队伍', tone: 'blue' },
    settings(96),
    button('btn_create', '创建', { at: [0, -130] }),
  ),
  prefab_teambattle_invite: dialog(
    'prefab_teambattle_invite',
    { view: 'TeamBattleInvite', size: [700, 980], title: '邀请队友', tone: 'blue' },
    tabRow(
      'tabs',
      [
        ['btn_union', '俱乐部', 'shield'],
        ['btn_friend', '好友', 'handshake'],
      ],
      { at: [0, 388], tab: [240, 70] },
    ),
    table('tableview', {
      at: [0, -6],
      size: [650, 690],
      cell: CANDIDATE_ROW,
      gap: [0, 8],
      empty: ['没有可以邀请的人', 'handshake'],
    }),
    button('btn_refresh', '刷新', { at: [0, -412], size: [220, 76], tone: 'blue' }),
  ),
  prefab_teambattle_invitenode: listRow(
    'prefab_teambattle_invitenode',
    { size: CANDIDATE_ROW },
    touchArea('player', { at: [-260, 0], size: [86, 86] }),
    leftLabel('label_name', '', { at: [-204, 20], size: [270, 36], style: 'strong', fontSize: 27 }),
    leftLabel('label_power', '', { at: [-204, -20], style: 'hint' }),
    label('label_state', '', { at: [110, 20], fontSize: 23 }),
    label('label_server', '', { at: [100, -20], style: 'hint' }),
    button('btn_invite', '', { at: [234, 0], size: [140, 68] }),
  ),
};
