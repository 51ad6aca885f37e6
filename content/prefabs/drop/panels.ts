/*
 * Builds the panels around recruiting players: the reveal of a result, the odds, the choice of a
 * position, the record and the wish list, together with the cells that their tables show. Sizes
 * shared by a table and its cell are constants, so that both stay equal. Positions are known by
 * their index in one list, which gives node names, places and tabs alike. Texts and pictures that
 * depend on the draw start empty.
 */
import {
  button,
  dialog,
  label,
  leftLabel,
  listRow,
  node,
  overlay,
  PLAYER_CARD,
  playerCard,
  progressBar,
  richText,
  screenBackground,
  skeleton,
  slot,
  sprite,
  table,
  tabRow,
  touchArea,
  use,
} from '../../kit';
import { sparkles, turningGlow } from '../../kit/dialogs/celebration';

/**
 * Used by the tables of odds and by the cell prefab itself. Five in a line take 5 × 120 + 4 × 6 =
 * 624 of the table's 640.
 */
const ODDS_CELL: [number, number] = [120, 156];
/**
 * The record's table and its row prefab both take this size, so the rows fit the spacing that the
 * table works out.
 */
const RECORD_ROW: [number, number] = [600, 170];
/**
 * The index is the position's number: it makes the names line0 to line4 in both the chooser and
 * the tabs. Reordering the list changes which position each name stands for.
 */
const LINES: [name: string, icon: string][] = [
  ['门将', 'gloves'],
  ['后卫', 'shield'],
  ['后腰', 'anchor'],
  ['前腰', 'brain'],
  ['前锋', 'soccer-ball'],
];
/**
 * Matches LINES by index, so both lists need the same length. The goalkeeper and the defenders
 * stand in the lower line and the other three in the upper one, each line counted from right to
 * left. Upper cards are 180 wide and 200 apart, which leaves 20 between them.
 */
const PLACES: [number, number][] = [
  [105, -70],
  [-105, -70],
  [200, 150],
  [0, 150],
  [-200, 150],
];

/**
 * Returns two children, the paper first so that it lies behind the table. The paper is 20 taller
 * than the table, which gives a margin of 10 above and below. With y -54 and height 700 its upper
 * edge is at -54 + 360 = 306, clear of the tabs that end at 356 - 32 = 324.
 */
const oddsList = (y: number, height: number) => [
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, y], size: [656, height + 20] }),
  table('list', { at: [0, y], size: [640, height], cell: ODDS_CELL, perLine: 5, gap: [6, 6] }),
];

/**
 * One tree that is registered under two keys, so a change shows in both activities. The two intro
 * labels share a place; `intro2` starts empty, and code that fills it has to hide `intro1`.
 */
const wishList = dialog(
  'prefab_playerSelectList',
  { size: [700, 1000], title: '', tone: 'purple', view: 'PlayerSelectView' },
  label('intro1', '超级心愿确定后不能更改，长按可查看球员', { at: [0, 414], style: 'hint', fontSize: 25 }),
  label('intro2', '', { at: [0, 414], style: 'hint', fontSize: 25 }),
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, 10], size: [656, 750] }),
  table('list', { at: [0, 10], size: [640, 730], cell: PLAYER_CARD, perLine: 3, gap: [10, 12] }),
  button('btn_confirm', '确定', { at: [0, -424] }),
);

/**
 * The keys keep the folders, while the node names do not. For the tabs, each position gets its
 * index before the list is reversed, so the first tab is line4 with the forwards and the names
 * still agree with the chooser. The reversal works on the new array from `map` and leaves LINES as
 * it is. In the odds cell both season marks lie in one spot, as do the two corner marks, so code
 * has to pick one of each. In the record row the unknown mark and the player card also share a
 * place.
 */
export const prefabs = {
  prefab_drop_result: overlay(
    'prefab_drop_result',
    {},
    screenBackground('purple'),
    turningGlow([0, 130], 900),
    sparkles([0, 140], 320),
    sprite('light', 'drop:texture/light', { at: [0, 130], size: [900, 900] }),
    node(
      'special',
      {},
      skeleton('effect', 'spine/effect/ui/upStar', { at: [0, 130], scale: 3 }),
      slot('pop', [420, 420], { at: [0, 130], hidden: true }),
    ),
    slot('portrait', [250, 375], { at: [-8, -143], anchor: [0.5, 0], scale: 1.6 }),
    sprite(
      'name',
      'ui/panel/dark',
      { at: [0, -230], size: [600, 96] },
      slot('sprite_type', [84, 57], { at: [-230, 0] }),
      richText('rich_name', '', { align: 'center', fontSize: 46 }),
      sprite('tag', null, { at: [226, 0] }),
    ),
    sprite('season', 'texture/icon/season_1', { at: [220, 440], hidden: true }),
    sprite('roleLight', 'drop:texture/light', { at: [0, 130], size: [200, 200], hidden: true }),
    button('btn_get', '欢迎加入', { at: [0, -400], size: [300, 100], tone: 'yellow' }),
  ),
  prefab_drop_prop: dialog(
    'prefab_drop_prop',
    { size: [700, 1000], title: '', tone: 'blue', view: 'DropPropView' },
    label('label_hint', '以下为未触发保底时，单次招募的概率', { at: [0, 414], style: 'hint', fontSize: 24 }),
    oddsList(-40, 820),
  ),
  prefab_drop_prop_node: touchArea(
    'prefab_drop_prop_node',
    { size: ODDS_CELL },
    slot('sprite_bg', [116, 116], { at: [0, 18] }),
    slot('sprite_card', [96, 96], { at: [0, 18] }),
    slot('sprite_type', [44, 30], { at: [-36, 60] }),
    sprite('sp', 'ui/mark/special', { at: [38, 56], size: [40, 40] }),
    sprite('sprite_spice', 'ui/mark/piece', { at: [38, 56], size: [40, 40] }),
    [1, 2].map(n => sprite(`season${n}`, `texture/icon/season_${n}`, { at: [-32, -20], size: [48, 28] })),
    label('label_num', '', { at: [50, -20], anchor: [1, 0.5], align: 'right', style: 'light', fontSize: 23 }),
    label('label_prop', '', { at: [0, -58], size: [116, 30], fontSize: 24 }),
  ),
  'line/prefab_line': dialog(
    'prefab_line',
    { size: [680, 760], title: '位置招募', tone: 'purple', view: 'DropLineView' },
    label('label_hint', '每招募50次，可指定位置招募一名橙色或更好的球员', {
      at: [0, 290],
      size: [600, 34],
      fontSize: 24,
    }),
    LINES.map(([name, icon], line) =>
      touchArea(
        `line${line}`,
        { at: PLACES[line], size: [180, 200] },
        sprite('ground', 'role/smallBg/sprite_quality_4', { size: [180, 200] }),
        sprite('icon', `ui/icon/${icon}`, { at: [0, 22], size: [110, 110] }),
        label('txt', name, { at: [0, -64], style: 'button' }),
        sprite('selected', 'ui/select', { size: [192, 212], hidden: true }),
      ),
    ),
    button('btn_prop', '查看概率', { at: [-150, -274], tone: 'blue' }),
    button('btn_draw', '', { at: [150, -274], tone: 'yellow' }),
  ),
  'line/prefab_line_prop': dialog(
    'prefab_line_prop',
    { size: [700, 900], title: '', tone: 'blue', view: 'DropLinePropView' },
    tabRow('tabs', LINES.map(([name], line): [string, string] => [`line${line}`, name]).reverse(), {
      at: [0, 356],
      tab: [122, 64],
    }),
    oddsList(-54, 700),
  ),
  'record/prefab_record': dialog(
    'prefab_record',
    { size: [680, 900], title: '招募记录', tone: 'red', view: 'DropRecord' },
    label('label_hint', '这里记录着每一名红色及以上品质的球员', { at: [0, 366], style: 'hint', fontSize: 24 }),
    table('list', { at: [0, -40], size: [620, 750], cell: RECORD_ROW, gap: [0, 10] }),
  ),
  'record/prefab_lineNode': listRow(
    'prefab_lineNode',
    { size: RECORD_ROW },
    sprite(
      'progress',
      'role/smallBg/sprite_quality_5',
      { at: [-210, 0], size: [108, 146] },
      sprite('mark', 'ui/mark/unknown', { size: [80, 80] }),
    ),
    playerCard('card', { at: [-210, 0], scale: 0.54 }),
    leftLabel('label_times', '', { at: [-116, 28], size: [380, 38], style: 'strong', fontSize: 27 }),
    progressBar('slider', { at: [54, -26], size: [340, 42], tone: 'red', textName: false }),
  ),
  prefab_playerSelectItem: playerCard('prefab_playerSelectItem', { components: [use('ButtonLong')] }),
  'activity_brazilpre/prefab_playerSelectList': wishList,
  'activity_justarpre/prefab_playerSelectList': wishList,
};
