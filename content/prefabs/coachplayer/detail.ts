import { button, dialog, label, leftLabel, node, pressable, richText, slot, sprite, starGroup, tab } from '../../kit';
import { attrIcon, COACH_ATTRS } from '../../kit/squad/coach';
import { costSlot, materialWindow } from '../../kit/squad/growth';

const card = sprite(
  'card',
  'coachcommon:textures/sprite_quality_3',
  { at: [-206, 330], size: [230, 290] },
  slot('role', [204, 204], { at: [0, 24] }),
  sprite('sprite_plate', 'ui/panel/dark', { at: [0, -104], size: [208, 52] }),
  starGroup('starGroup', { at: [0, -66], star: 36, hidden: true }),
  label('txtName', '', { at: [0, -104], size: [196, 42], style: 'light', fontSize: 30 }),
);

const fact = (
  name: string,
  row: number,
  title: string,
  value = leftLabel('txt', '', { at: [0, 0], style: 'strong', fontSize: 28 }),
) =>
  sprite(
    name,
    'ui/panel/inset',
    { at: [0, 108 - row * 72], size: [384, 62] },
    leftLabel('title', title, { at: [-166, 0] }),
    value,
  );

const intro = node(
  'intro',
  { at: [128, 330] },
  fact('tag', 0, '品质', slot('icon', [86, 52], { at: [42, 0] })),
  fact('lv', 1, '等级'),
  fact('style', 2, '执教风格'),
  fact('home', 3, '来自'),
);

const attrGroup = sprite(
  'attrGroup',
  'ui/panel/inset',
  { at: [0, 66], size: [640, 212] },
  COACH_ATTRS.map(([key, name], i) =>
    node(
      key === 'pass' ? 'feed' : key,
      { at: [i % 2 ? 166 : -146, 72 - Math.floor(i / 2) * 48] },
      attrIcon(key, [-118, 0], 38),
      leftLabel('txt', `全队${name}`, { at: [-92, 0], fontSize: 25 }),
      leftLabel('txtNum', '', { at: [26, 0], size: [116, 32], style: 'good', fontSize: 27 }),
    ),
  ),
);

const skillGroup = node(
  'skillGroup',
  { at: [0, -104] },
  [1, 2, 3, 4].map(n =>
    slot(
      `skill${n}`,
      [104, 104],
      { at: [(n - 2.5) * 160, 0], hidden: true, components: pressable },
      slot('sprite_skill', [78, 78], { at: [0, 2] }),
      sprite('lock', 'ui/mark/lock', { at: [34, -28], size: [46, 46] }),
      label('txtName', '', { at: [0, -68], size: [150, 30], style: 'strong', fontSize: 24 }),
      label('txtLv', '', { at: [0, -96], size: [150, 26], style: 'hint' }),
    ),
  ),
);

const PAGE = { at: [0, -334] as [number, number], size: [640, 222] as [number, number] };

const upLevel = sprite(
  'upLevel',
  'ui/panel/row',
  PAGE,
  sprite(
    'cost',
    'ui/panel/deep',
    { at: [0, 50], size: [250, 60], hidden: true },
    richText('richText_num', '', { align: 'center', fontSize: 28 }),
  ),
  label('starTip', '', { at: [0, 50], size: [560, 40], style: 'bad' }),
  label('label_tip', '', { at: [0, 50], size: [560, 40], style: 'bad' }),
  button('btnUpLv', '升级', { at: [0, -42], size: [250, 84] }),
  button('btnRebuild', '重置', { at: [-232, -42], size: [130, 64], tone: 'blue' }),
);

const upStar = sprite(
  'upStar',
  'ui/panel/row',
  { ...PAGE, hidden: true },
  costSlot('cost1', { at: [-190, 20], scale: 0.92 }),
  label('label_hint', '消耗同名教练，提升星级与品质', { at: [100, 52], style: 'hint', fontSize: 24 }),
  node('btn', { at: [100, -30] }, button('btn_upStar', '升星', { size: [250, 84], tone: 'yellow', textName: 'intro' })),
);

const preview = node(
  'preview',
  { at: [0, -370], hidden: true },
  sprite('picture', 'ui/empty/clipboard', { at: [0, 30], size: [236, 200] }),
  label('txt', '获得这位教练后，可以为他升级、升星', { at: [0, -100], style: 'hint', fontSize: 26 }),
);

export const prefabs = {
  prefab_coachDetail: dialog(
    'prefab_coachDetail',
    { size: [700, 1100], title: '教练详情', tone: 'blue', view: 'CoachDetail' },
    card,
    intro,
    attrGroup,
    skillGroup,
    upLevel,
    upStar,
    preview,
    tab('btnLv', '升级', { at: [-110, -486], size: [210, 68], icon: 'up-arrow' }),
    tab('btnStar', '升星', { at: [110, -486], size: [210, 68], icon: 'star' }),
  ),
  prefab_upStarList: materialWindow('prefab_upStarList', 'CoachUpStarList'),
};
