import { upTo } from '../../../../src/names/upTo';
import {
  button,
  closeButton,
  iconButton,
  itemCard,
  label,
  leftLabel,
  mask,
  masked,
  node,
  overlay,
  pictureButton,
  pressable,
  redDot,
  richText,
  row,
  script,
  skeleton,
  slot,
  sprite,
  starGroup,
  tab,
  table,
  touchArea,
  use,
} from '../../../kit';
import { powerPlate, skillSlot, starPage, videoCard } from '../../../kit/squad/growth';

const SLOT: [number, number] = [92, 92];
/** The middles of the three columns beside the portrait. */
const COLUMNS = [20, 140, 260];

const foot = (name: string, x: number, text: string) =>
  sprite(
    name,
    'ui/tag/green',
    { at: [x, 90], size: [70, 36], gray: true },
    label('txt', text, { style: 'light', fontSize: 22 }),
  );

const header = node(
  'header',
  {},
  slot('sprite_quality', [270, 408], { at: [-192, 0] }),
  slot('sprite_role', [236, 354], { at: [-192, 16] }),
  sprite('sprite_on', 'ui/mark/on', { at: [-100, 176], size: [70, 36], hidden: true }),
  slot('sprite_type', [62, 42], { at: [-284, 174] }),
  powerPlate('power', { at: [-192, -170] }),
  slot('sprite_tag', [74, 46], { at: [-6, 182] }),
  leftLabel('label_name', '', { at: [40, 182], size: [250, 52], style: 'title', fontSize: 40 }),
  starGroup('starGroup', { at: [-40, 136], anchor: [0, 0.5], star: 40 }),
  row(
    'level',
    { at: [-38, 90], anchor: [0, 0.5], size: [160, 40], gap: 8 },
    label('label_lv', '', { style: 'light', fontSize: 30 }),
    label('label_break', '', { style: 'gold', fontSize: 28 }),
  ),
  foot('foot_left', 204, '左脚'),
  foot('foot_right', 280, '右脚'),
);

const plus = () => sprite('plus', 'ui/round/green/plus', { at: [30, -28], size: [36, 38] });
const shade = (icon: string) => sprite('empty', `ui/icon/${icon}`, { size: [60, 60], opacity: 110, gray: true });
const slotCaption = (text = '') => label('txt', text, { at: [0, -58], size: [116, 26], style: 'light', fontSize: 20 });

const equipment = node(
  'equip',
  { at: [140, 0], size: [360, 150] },
  node(
    'slots',
    { at: [0, 18] },
    ['running-shirt', 'shorts', 'running-shoe'].map((icon, k) =>
      node(
        `equip${k + 1}`,
        { at: [120 * (k - 1), 0] },
        sprite('btn_add', 'ui/socket', { size: SLOT, components: pressable }, shade(icon), plus()),
        itemCard('card', { scale: 0.77 }),
        redDot([-42, -34]),
      ),
    ),
  ),
  node(
    'bar',
    { at: [0, -58], hidden: true },
    button('btn_wear', '一键穿戴', { at: [-120, 0], size: [118, 50], tone: 'green' }),
    button('btn_upLv', '一键升级', { size: [118, 50], tone: 'yellow' }),
    button('btn_takeOff', '一键卸下', { at: [120, 0], size: [118, 50], tone: 'blue' }),
  ),
);

const linkSlot = (name: string, column: number, ...children: Parameters<typeof node>[2][]) =>
  sprite(name, 'ui/socket', { at: [COLUMNS[column]!, -138], size: SLOT, components: pressable }, ...children);

const videoSlot = linkSlot(
  'btn_skillVideo',
  1,
  node('lock', {}, sprite('icon', 'ui/mark/lock', { size: [50, 50] }), slotCaption()),
  node('empty', {}, shade('film-frames'), plus(), slotCaption('技能录像'), redDot([42, 42])),
  node('equipped', {}, videoCard({ scale: 0.52 }), slotCaption()),
);

const detail = node(
  'detail',
  { hidden: true },
  equipment,
  linkSlot(
    'btn_cloth',
    0,
    shade('t-shirt'),
    slot('cloth', [84, 84]),
    plus(),
    starGroup('starGroup', { at: [0, -34], star: 20 }),
    sprite('suitActive', 'ui/mark/link', { at: [-36, 36], size: [34, 34] }),
    sprite('suitTip', 'ui/mark/link', { at: [-36, 36], size: [34, 34], gray: true }),
    slotCaption(),
    redDot([42, 42]),
  ),
  { ...videoSlot, components: [...videoSlot.components!, script('Role_SkillVideoSlot')] },
  linkSlot('btn_mingrentang', 2, slot('sprite_bg', [84, 84]), slotCaption('名宿羁绊')),
);

const attrPart = (name: string, x: number, style: 'body' | 'good') =>
  node(
    name,
    { at: [x, 0], size: [160, 42] },
    slot('icon', [32, 32], { at: [-60, 0] }),
    leftLabel('txt_name', '', { at: [-42, 0], size: [48, 30], style: 'hint' }),
    leftLabel('txt_num', '', { at: [8, 0], size: [70, 32], style, fontSize: 24 }),
  );

const mid = node(
  'mid',
  {},
  [-168, 168].map((x, column) =>
    node(
      `titles${column + 1}`,
      { at: [x, 112] },
      label('own', '基础属性', { at: [-80, 0], style: 'hint' }),
      label('main', '实战属性', { at: [column ? 60 : 80, 0], style: 'good', fontSize: 22 }),
    ),
  ),
  pictureButton('btn_attr', 'ui/round/blue/search', { at: [308, 114], size: [46, 48] }),
  node(
    'attrGroup',
    {},
    upTo(8).map(k =>
      sprite(
        `line${k}`,
        'ui/panel/inset',
        { at: [k % 2 ? -168 : 168, 68 - 46 * Math.floor((k - 1) / 2)], size: [328, 42] },
        attrPart('value', -80, 'body'),
        attrPart('main', 80, 'good'),
      ),
    ),
  ),
  sprite('sprite_skills', 'ui/panel/row', { at: [0, -170], size: [664, 142] }),
  node(
    'skillGroup',
    { at: [0, -140] },
    upTo(6).map(k =>
      skillSlot(
        `skill${k}`,
        {},
        sprite('special', 'ui/mark/special', { at: [32, 30], size: [36, 36] }),
        ['upEffect', 'unlockEffect'].map((name, n) =>
          skeleton(name, 'spine/effect/ui/upStar', { scale: 0.9 + 0.4 * n, hidden: true }),
        ),
      ),
    ),
  ),
);

const PAGE = { at: [0, -366] as [number, number], hidden: true };
const paper = sprite('sprite_paper', 'ui/panel/inset', { size: [664, 228] });

const upLevel = node(
  'upLevel',
  PAGE,
  paper,
  sprite('icon', 'ui/icon/chart-increasing', { at: [-236, 18], size: [96, 96] }),
  label('label_level', '', { at: [-236, -58], size: [160, 38], style: 'strong', fontSize: 28 }),
  // The price is below the button, where no lesson's arrow lies over it.
  button('btn_upLevel', '升级', { at: [0, 8], size: [270, 96], tone: 'yellow' }),
  sprite('sprite_cost', 'ui/panel/deep', { at: [0, -74], size: [270, 52] }),
  richText('rich_cost', '', { at: [0, -74], align: 'center', fontSize: 32, color: '#ffffff' }),
  label('label_tip', '', { at: [0, -74], size: [340, 36], style: 'bad' }),
  iconButton('btn_rebuild', 'ui/icon/counterclockwise-arrows-button', '重置', { at: [240, -4], scale: 0.9 }),
);

const { children: starParts = [], ...starRoot } = starPage('upStar', PAGE);
const atTheTop = label('label_max', '星级已达巅峰', { at: [-110, 0], style: 'gold', fontSize: 40, hidden: true });

const skin = node(
  'skin',
  { hidden: true },
  sprite('sprite_stage', 'ui/panel/green', { at: [-140, -58], size: [384, 360] }),
  masked(
    'stage',
    { at: [-140, -58], size: [370, 346] },
    sprite('glow', 'ui/glow', { size: [360, 360] }),
    skeleton('spEffect', null),
    skeleton('body', null, { at: [0, -130], scale: 1.5 }),
    skeleton('extraEffect', 'playereffectbundle:spine/effect/skin/sparkles', { at: [110, 90], scale: 0.7 }),
  ),
  label('label_name', '', { at: [196, 92], size: [260, 46], style: 'strong', fontSize: 34 }),
  richText('rich_buff', '', {
    at: [196, 52],
    anchor: [0.5, 1],
    size: [256, 150],
    align: 'center',
    fontSize: 24,
    lineHeight: 34,
  }),
  button('btn_use', '使用', { at: [196, -188], size: [200, 76] }),
  label('label_use', '', { at: [196, -188], style: 'hint', fontSize: 30 }),
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, -366], size: [664, 228] }),
  touchArea(
    'btn_has',
    { at: [220, -282], size: [200, 48] },
    sprite('box', 'ui/box', { at: [-76, 0], size: [38, 38] }),
    sprite('sprite_tick', 'ui/tick', { at: [-76, 0], size: [36, 36] }),
    leftLabel('txt', '只看已拥有', { at: [-50, 0], fontSize: 24 }),
  ),
  table('list', { at: [0, -390], size: [636, 166], cell: [132, 160], horizontal: true, gap: [12, 0] }),
);

const banner = (name: string, text: string, y: number) =>
  sprite(
    name,
    'ui/ribbon/yellow',
    { at: [0, y], size: [520, 104], hidden: true },
    label('txt', text, { at: [0, 9], style: 'title', fontSize: 36 }),
  );

const pageTab = (name: string, text: string, icon: string, x: number) =>
  tab(name, text, { at: [x, -526], size: [212, 72], icon, hidden: true });

export const prefabs = {
  'role/prefab_commonRoleDetail': overlay(
    'prefab_commonRoleDetail',
    { components: [script('CommonRoleDetail')] },
    mask(),
    node(
      'window',
      { at: [0, -24] },
      sprite('frame', 'ui/window/green', {
        at: [0, 600],
        anchor: [0.5, 1],
        size: [724, 1196],
        components: [use('InputBlocker')],
      }),
      sprite('top', 'ui/panel/night', { at: [0, 358], size: [684, 440] }, header, detail),
      mid,
      upLevel,
      { ...starRoot, children: [paper, ...starParts, atTheTop] },
      skin,
      pageTab('btn_level_tag', '升级', 'chart-increasing', -224),
      pageTab('btn_star_tag', '升星', 'star', 0),
      pageTab('btn_skin_tag', '皮肤', 't-shirt', 224),
      banner('suitNumber', '装备与球衣同号', -110),
      banner('suitEquip', '装备套装已激活', 0),
      closeButton([334, 588]),
    ),
  ),
  prefab_card_node3: touchArea(
    'prefab_card_node3',
    { size: [132, 160] },
    slot('sprite_bg', [120, 120], { at: [0, 14] }),
    slot('sprite_card', [102, 102], { at: [0, 14] }),
    sprite(
      'mask',
      'ui/panel/dark',
      { at: [0, 14], size: [120, 120] },
      sprite('lock', 'ui/mark/lock', { size: [48, 48] }),
    ),
    sprite('select', 'ui/select', { at: [0, 14], size: [130, 130] }),
    sprite('tick', 'ui/round/green/check', { at: [44, -28], size: [38, 40] }),
    label('label_name', '', { at: [0, -64], size: [128, 30], fontSize: 23 }),
    redDot([50, 62]),
  ),
};
