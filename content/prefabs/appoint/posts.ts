/*
 * Builds the screens for appointing players and friends to posts: the main dialog, the picker for
 * players, and two overlays that explain a post's bonus and celebrate its rise. Small builders
 * make the repeated parts, so postLine serves both the table row for players and the fixed lines
 * for friends, and sign serves a skill badge and both overlays at different sizes. Alternative
 * states lie on top of each other in one node, with the ones not wanted at first hidden, and all
 * of them must keep their names for a view to switch between them.
 */
import { upTo } from '../../../src/names/upTo';
import {
  button,
  type Child,
  caption,
  dialog,
  itemCard,
  label,
  leftLabel,
  listRow,
  mask,
  masked,
  node,
  overlay,
  PLAYER_CARD,
  playerCard,
  pressable,
  richText,
  script,
  slot,
  sprite,
  table,
  tabRow,
  touchArea,
  windowFrame,
} from '../../kit';
import { banner, confetti, moving, tapToGoOn, turningGlow } from '../../kit/dialogs/celebration';

/**
 * Both the size of a post line and the cell size of ItemList; if the two differed, rows would
 * overlap or leave gaps.
 */
const LINE: [number, number] = [640, 150];
/**
 * Size of prefab_memberNode and cell size of memberList. Four cells and three gaps of 8 take 632
 * of the table's 650, so a wider cell would soon break the four columns.
 */
const MEMBER: [number, number] = [152, 232];

/**
 * Holds three states in one socket: add is visible at first, lock and taken are hidden. Seats 1, 2
 * and 3 land at x 8, 128 and 248, so 12 is left between them at a width of 108. The holder is the
 * picture shown once the seat is taken, an item card for players and a face for friends.
 */
const seat = (k: number, hint: string, holder: Child) =>
  sprite(
    `card${k}`,
    'ui/socket',
    { at: [120 * k - 112, 2], size: [108, 108], components: pressable },
    sprite('lock', 'ui/mark/lock', { size: [52, 52], hidden: true }),
    node(
      'add',
      {},
      sprite('plus', 'ui/round/green/plus', { at: [0, 12], size: [50, 52] }),
      label('txt', hint, { at: [0, -32], style: 'light', fontSize: 20 }),
    ),
    node('taken', { hidden: true }, holder, label('txt', '', { at: [0, -42], style: 'gold', fontSize: 26 })),
  );

/**
 * Icon and seats balance within the 640 of the line: the icon begins at -302 and the third seat
 * ends at 302. The one holder value goes into all three seats, so it can't carry anything that
 * differs from seat to seat.
 */
const postLine = (name: string, y: number, hint: string, holder: Child) =>
  listRow(
    name,
    { at: [0, y], size: LINE },
    slot('icon', [108, 108], { at: [-248, 2], components: pressable }),
    leftLabel('label_name', '', { at: [-184, 22], size: [132, 38], style: 'strong', fontSize: 28 }),
    leftLabel('label_bonus', '', { at: [-184, -20], size: [132, 36], style: 'good', fontSize: 28 }),
    upTo(3).map(k => seat(k, hint, holder)),
  );

/**
 * Scales the icon with its frame, at 0.66 of the side: a side of 76 gives about 50, and 220 gives
 * about 145. Being an array without a node of its own, it has to be placed by the parent it is put
 * in.
 */
const sign = (side: number): Child => [slot('frame', [side, side]), slot('icon', [side * 0.66, side * 0.66])];

/**
 * One of the three places above the member list, at x -214, 0 or 214. It is handed straight to
 * map, which also passes an index and the array, so a second parameter added here would silently
 * receive the index. The portrait box is 285 high and set 44 below the middle of a mask 204 high,
 * so its lower 84.5 is cut off and the upper part remains. The skill badge is a sibling of player,
 * so it is shown and hidden separately.
 */
const grid = (k: number) =>
  sprite(
    `grid${k}`,
    'ui/panel/inset',
    { at: [(k - 2) * 214, 0], size: PLAYER_CARD },
    sprite('shape', 'ui/mark/player', { size: [130, 130], opacity: 110 }),
    sprite('lock', 'ui/mark/lock', { size: [76, 76], hidden: true }),
    slot(
      'player',
      PLAYER_CARD,
      { hidden: true },
      masked('roleMask', { at: [0, 22], size: [184, 204] }, slot('sprite_role', [190, 285], { at: [0, -44] })),
      sprite('plate', 'ui/panel/dark', { at: [0, -90], size: [184, 68] }),
      label('label_name', '', { at: [0, -75], size: [172, 30], style: 'light', fontSize: 24 }),
      richText('rich_attr', '', { at: [0, -106], align: 'center', fontSize: 22, color: '#ffffff' }),
    ),
    node(
      'skill',
      { at: [62, 96], size: [76, 76], hidden: true, components: pressable },
      sign(76),
      label('txt', '', { at: [0, -36], style: 'gold', fontSize: 24 }),
    ),
  );

/**
 * The style decides the background too: body rows get an inset panel, while the strong heading has
 * no picture.
 */
const tableRow = (name: string, y: number, style: 'strong' | 'body') =>
  sprite(
    name,
    style === 'body' ? 'ui/panel/inset' : null,
    { at: [0, y], size: [440, 52] },
    label('left', '', { at: [-110, 0], style }),
    label('right', '', { at: [110, 0], style }),
  );

/**
 * Friends get three fixed lines at y 224, 58 and -108, while players get a table whose row is the
 * separate prefab_appoint_lineNode; platformAppoint starts hidden so that the two don't overlap.
 * On a member card tick and post share one place and both start hidden. In prefab_appointSkill the
 * table overlay follows the window and has its own mask, so it covers the window when shown. Its
 * heading is at 320 and row k at 320 - 60 * k, which puts row11 at -340, still inside a window 820
 * high.
 */
export const prefabs = {
  prefab_appoint: dialog(
    'prefab_appoint',
    {
      size: [700, 1080],
      at: [0, 10],
      title: '委任',
      tone: 'orange',
      header: ['briefcase', 'cooking', 'admission-tickets'],
      slogan: '人尽其才',
      note: '任职的球员照常上场比赛',
      view: 'AppointView',
    },
    node(
      'appoint',
      {},
      table('ItemList', { at: [0, -50], size: [660, 728], cell: LINE, gap: [0, 8] }),
      button('btn_remove', '一键卸任', { at: [-140, -468], tone: 'blue' }),
      button('btn_auto', '一键委任', { at: [140, -468], tone: 'yellow' }),
    ),
    node(
      'platformAppoint',
      { hidden: true },
      node(
        'layout',
        {},
        upTo(3).map(k =>
          postLine(
            `appointItem${k}`,
            390 - 166 * k,
            '邀请',
            sprite('head', 'ui/icon/smiling-face-with-sunglasses', { size: [88, 88] }),
          ),
        ),
      ),
      label('label_hint', '好友通过邀请进入游戏，即可在你的球队任职', { at: [0, -260], style: 'hint', fontSize: 25 }),
    ),
    tabRow(
      'tabs',
      [
        ['Appoint', '球员'],
        ['PlatformAppoint', '好友'],
      ],
      { at: [0, -572], tab: [200, 66] },
    ),
  ),

  prefab_appoint_lineNode: postLine('prefab_appoint_lineNode', 0, '委任', itemCard('head', { scale: 0.92 })),

  prefab_appointMember: dialog(
    'prefab_appointMember',
    { size: [700, 1080], title: '', tone: 'orange', view: 'AppointMember' },
    node('grids', { at: [0, 336] }, upTo(3).map(grid)),
    caption('title', '选择球员', { at: [0, 168] }),
    table('memberList', { at: [0, -186], size: [650, 652], cell: MEMBER, perLine: 4, gap: [8, 8] }),
  ),

  prefab_memberNode: touchArea(
    'prefab_memberNode',
    { size: MEMBER },
    playerCard('card', { at: [0, 14], scale: 0.75 }),
    sprite(
      'bonus',
      'ui/tag/green',
      { at: [0, -98], size: [110, 34] },
      label('txt', '', { style: 'light', fontSize: 23 }),
    ),
    sprite('tick', 'ui/round/green/check', { at: [0, 24], size: [72, 74], hidden: true }),
    sprite(
      'post',
      'ui/tag/purple',
      { at: [0, 24], size: [140, 40], hidden: true },
      label('txt', '', { size: [124, 32], style: 'light', fontSize: 23 }),
    ),
  ),

  prefab_appointSkill: overlay(
    'prefab_appointSkill',
    { components: [script('AppointSkill')] },
    mask(),
    node(
      'window',
      {},
      windowFrame(
        'bg',
        { size: [640, 400], title: '岗位加成', tone: 'orange' },
        node('sign', { at: [-190, 20] }, sign(170)),
        label('label_bonus', '', { at: [-190, -104], style: 'good', fontSize: 42 }),
        richText('rich_intro', '', {
          at: [-76, 92],
          anchor: [0, 1],
          size: [350, 130],
          align: 'left',
          fontSize: 27,
          lineHeight: 40,
        }),
        button('btn_table', '加成表', { at: [100, -112], size: [190, 70], tone: 'blue' }),
      ),
    ),
    overlay(
      'table',
      { hidden: true },
      mask(),
      windowFrame(
        'window',
        { size: [540, 820], title: '加成表', tone: 'blue' },
        tableRow('head', 320, 'strong'),
        node(
          'rows',
          {},
          upTo(11).map(k => tableRow(`row${k}`, 320 - 60 * k, 'body')),
        ),
      ),
    ),
  ),

  prefab_appointUpLv: overlay(
    'prefab_appointUpLv',
    { components: [script('AppointUpLv')] },
    mask('mask', 228),
    turningGlow([0, 120], 560),
    banner('委任加成提升', 360),
    node('sign', { at: [0, 120], components: moving('pop') }, sign(220)),
    label('label_lv', '', { at: [0, -30], style: 'gold', fontSize: 48 }),
    label('label_intro', '', { at: [0, -110], size: [680, 44], style: 'light', fontSize: 30 }),
    button('btn_go', '前往委任', { at: [0, -240], tone: 'yellow' }),
    confetti([0, 300]),
    tapToGoOn(-604),
  ),
};
