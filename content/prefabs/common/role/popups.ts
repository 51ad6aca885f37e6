/*
 * Describes the popups that explain a player: attribute sources, skills of players, coaches and
 * great members, a manager's card, and the choice and unlocking of skill videos. The skill windows
 * are put together from one heading and one paragraph builder, so their shared offsets live in a
 * single place. Windows of different heights pass in a y measured from their own middle. Lists are
 * left empty and rely on cells declared as prefabs of their own or sized by the kit.
 */
import { ATTR_SOURCES } from '../../../../src/names/squad/attrs';
import { upTo } from '../../../../src/names/upTo';
import {
  button,
  closeButton,
  dialog,
  label,
  leftLabel,
  mask,
  type NodeOptions,
  node,
  overlay,
  PLAYER_CARD,
  pressable,
  ROLE_CARD,
  richText,
  row,
  script,
  scrollArea,
  skeleton,
  slot,
  sprite,
  table,
  tabRow,
  use,
} from '../../../kit';
import { turningGlow } from '../../../kit/dialogs/celebration';
import { powerPlate, VIDEO_CARD, videoCard } from '../../../kit/squad/growth';

/**
 * Expects `k` from 1: row 1 lies at y 438 and row 8 at -458, with 6 between rows 122 high. Sources
 * fill four columns and then wrap, so n 5 gives x -46, y 1. Three lines, or twelve sources, fit; a
 * thirteenth would sit at y -67, below the row's edge at -61. Each source string doubles as the
 * node's name and so has to be unique.
 */
const attrLine = (k: number) =>
  sprite(
    `line${k}`,
    'ui/panel/row',
    { at: [0, 566 - 128 * k], size: [656, 122], hidden: true },
    slot('icon', [48, 48], { at: [-288, 22] }),
    leftLabel('txt_name', '', { at: [-260, 22], size: [70, 36], style: 'strong', fontSize: 28 }),
    label('attrAll', '', { at: [-250, -26], size: [124, 40], style: 'good', fontSize: 32 }),
    ATTR_SOURCES.map((source, n) =>
      leftLabel(source, '', { at: [-170 + 124 * (n % 4), 35 - 34 * Math.floor(n / 4)], size: [118, 30], fontSize: 21 }),
    ),
  );

/** Icon and name at the top of a window, whose middle is `y` below them. */
const skillHeading = (y: number) => [
  slot('sprite_frame', [124, 124], { at: [-220, y] }),
  slot('sprite_skill', [96, 96], { at: [-220, y + 1] }),
  leftLabel('label_name', '', { at: [-138, y + 22], size: [380, 48], style: 'strong', fontSize: 36 }),
  sprite('sprite_line', 'ui/line', { at: [0, y - 78], size: [570, 4] }),
];

/**
 * `y` is the top edge, since the anchor is at the top, and longer text can grow downwards from
 * there. `x` is the middle: a level line starts at its left edge, so it passes 270, half of its
 * width of 540. The name is fixed, which allows one paragraph per parent.
 */
const paragraph = (y: number, width = 560, x = 0) =>
  richText('rich_intro', '', { at: [x, y], anchor: [0.5, 1], size: [width, 34], align: 'left', lineHeight: 34 });

/** One level of a great member's skill; its anchor is its upper left corner. */
const levelLine = (name: string, options: NodeOptions = {}) =>
  node(
    name,
    { anchor: [0, 1], size: [540, 134], ...options },
    slot('tag', [120, 36], { at: [60, -34] }, label('txt', '', { size: [108, 30], style: 'light', fontSize: 22 })),
    richText('rich_lv', '', { at: [136, -34], anchor: [0, 0.5], align: 'left' }),
    sprite(
      'btn_half',
      'ui/btn/cream',
      { at: [430, -34], size: [216, 56], components: pressable },
      sprite('icon', 'ui/round/blue/swap', { at: [76, 3], size: [34, 35] }),
      richText('txt', '', { at: [-18, 3], align: 'center', fontSize: 24 }),
    ),
    paragraph(-70, 540, 270),
  );

const fameSkill = (name: string, view: string, height: number, body: ReturnType<typeof node>) =>
  dialog(
    name,
    { size: [656, height], tone: 'yellow', view },
    skillHeading(height / 2 - 104),
    leftLabel('label_kind', '名宿技能', { at: [-138, height / 2 - 130], style: 'hint', fontSize: 24 }),
    body,
  );

/**
 * Built from an overlay with its own mask and frame instead of `dialog`. The frame hangs from its
 * top edge at y 204, so a new height moves the bottom and leaves heading and close button in
 * place. The `red` tag has the same size as the blue one beneath it and covers it when shown.
 */
const skillDetail = overlay(
  'prefab_comRoleSkillDetail',
  { components: [script('ComRoleDetailSkill')] },
  mask(),
  node(
    'window',
    {},
    sprite('frame', 'ui/window/blue', {
      at: [0, 204],
      anchor: [0.5, 1],
      size: [656, 408],
      components: [use('InputBlocker')],
    }),
    skillHeading(100),
    sprite(
      'kind',
      'ui/tag/blue',
      { at: [-70, 72], size: [136, 38] },
      sprite('red', 'ui/tag/red', { size: [136, 38] }),
      label('txt', '', { size: [120, 32], style: 'light', fontSize: 23 }),
    ),
    paragraph(4),
    closeButton([310, 186]),
  ),
);

/**
 * The order fixes the toggle numbers: the first position becomes `Toggle1`, the last `Toggle5`.
 */
const POSITIONS = ['门将', '后卫', '后腰', '前腰', '前锋'];

/**
 * The tabs are named before they are reversed, so `Toggle5` with the forwards comes first in the
 * row while each name keeps its position; reversing first would renumber them. `reverse` works on
 * the new array from `map` and leaves `POSITIONS` as it is. The hint and the button row overlap
 * near y -380, and both buttons start hidden, so showing one calls for hiding the hint.
 */
const playerDetail = dialog(
  'prefab_playerDetail',
  { size: [700, 940], title: '经理名片', tone: 'blue', view: 'PlayerDetailView' },
  sprite('sprite_stage', 'ui/panel/night', { at: [0, 250], size: [652, 310] }),
  node(
    'top',
    { at: [0, 250], hidden: true },
    sprite('glow', 'ui/glow', { at: [-200, 0], size: [290, 290] }),
    skeleton('avatar', 'playerspine:spine/user_body_avatar/player', { at: [-200, -124], scale: 1.36 }),
    richText('rich_name', '', { at: [-70, 104], anchor: [0, 0.5], align: 'left', color: '#ffffff', fontSize: 32 }),
    leftLabel('label_idTitle', 'ID', { at: [-70, 52], style: 'gold', fontSize: 24 }),
    leftLabel('label_id', '', { at: [-30, 52], size: [200, 32], style: 'light', fontSize: 24 }),
    powerPlate('power', { at: [46, -12] }),
    node('head', { at: [250, 4], size: [100, 100] }),
    node(
      'club',
      { at: [-70, -92] },
      slot('sprite_club', [52, 52], { at: [26, 0] }),
      leftLabel('txt', '', { at: [62, 0], size: [310, 34], style: 'light' }),
    ),
  ),
  tabRow('tabs', POSITIONS.map((text, k): [string, string] => [`Toggle${k + 1}`, text]).reverse(), {
    at: [0, 44],
    tab: [124, 64],
  }),
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, -154], size: [652, 310] }),
  table('cards', {
    at: [0, -154],
    size: [628, 290],
    cell: PLAYER_CARD,
    horizontal: true,
    gap: [10, 0],
    empty: '这个位置没有球员',
  }),
  label('label_hint', '点击球员查看详情', { at: [0, -380], style: 'hint', fontSize: 26 }),
  row(
    'buttons',
    { at: [0, -382], size: [480, 84], gap: 40 },
    ['btn_left', 'btn_right'].map(name => button(name, '', { hidden: true })),
  ),
);

/**
 * `attrLine` goes straight to `map`, so it must not gain a second parameter, which would receive
 * the index. The video cell's 206 by 186 is written twice, in the item and in its table, and both
 * must change together; three to a line with gaps of 4 take 626 of 640. The selection frame is 10
 * larger than the card, a rim of 5 on each side. `prefab_skillText` matches the 540 width of the
 * `levels` area, whose column layout expects children added later.
 */
export const prefabs = {
  'role/prefab_comRoleDetailPop': dialog(
    'prefab_comRoleDetailPop',
    { size: [704, 1130], title: '属性详情', tone: 'blue', view: 'RoleDetailPop' },
    upTo(8).map(attrLine),
  ),
  'role/prefab_comRoleSkillDetail': skillDetail,
  'role/prefab_skillDetail1': dialog(
    'prefab_skillDetail1',
    { size: [656, 380], tone: 'blue', view: 'SkillDetail1' },
    skillHeading(86),
    leftLabel('label_kind', '教练技能', { at: [-138, 60], style: 'hint', fontSize: 24 }),
    paragraph(-10),
  ),
  'role/mingrentang/prefab_mingRenCard': node('prefab_mingRenCard', { size: ROLE_CARD }),
  'role/mingrentang/prefab_skillText': levelLine('prefab_skillText'),
  'role/mingrentang/prefab_mingrentangRoleSkillDetail_small': fameSkill(
    'prefab_mingrentangRoleSkillDetail_small',
    'Mingrenskillsmall',
    410,
    levelLine('skilltxt1', { at: [-270, 14] }),
  ),
  'role/mingrentang/prefab_mingrentangRoleSkillDetail_big': fameSkill(
    'prefab_mingrentangRoleSkillDetail_big',
    'Mingrenskillbig',
    640,
    scrollArea('levels', {
      at: [0, -80],
      size: [540, 416],
      contentComponents: [use('Layout', { flow: 'column', resize: true })],
    }),
  ),
  'role/prefab_playerDetail': playerDetail,
  'role/skillvideo/prefab_videoSelectItem': node(
    'prefab_videoSelectItem',
    { size: [206, 186] },
    videoCard({ components: pressable }),
    sprite('select', 'ui/select', { size: [VIDEO_CARD[0] + 10, VIDEO_CARD[1] + 10] }),
  ),
  'role/skillvideo/prefab_videoSelectView': dialog(
    'prefab_videoSelectView',
    { size: [700, 980], title: '选择录像', tone: 'purple', view: 'SkillVideoSelectView' },
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, 130], size: [656, 590] }),
    table('list', {
      at: [0, 130],
      size: [640, 574],
      cell: [206, 186],
      perLine: 3,
      gap: [4, 4],
      empty: ['没有适合他的录像', 'film-frames'],
    }),
    leftLabel('label_name', '', { at: [-300, -206], size: [600, 44], style: 'strong', fontSize: 33 }),
    paragraph(-238, 600),
    button('btn_equip', '装备', { at: [0, -408] }),
  ),
  'role/skillvideo/prefab_skillvideo_open': dialog(
    'prefab_skillvideo_open',
    { size: [620, 680], title: '解锁新录像', tone: 'purple', view: 'Role_SkillVideoOpen' },
    turningGlow([0, 130], 400),
    videoCard({ at: [0, 136], scale: 1.3 }),
    label('label_name', '', { at: [0, -24], size: [500, 46], style: 'strong', fontSize: 35 }),
    richText('rich_intro', '', { at: [0, -62], anchor: [0.5, 1], size: [500, 100], align: 'center', lineHeight: 36 }),
    button('btn_go', '前往激活', { at: [0, -250], tone: 'yellow' }),
  ),
};
