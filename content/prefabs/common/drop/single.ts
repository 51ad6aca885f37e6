import type { ClipData } from '../../../../src/engine/prefab/ClipData';
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { button, type Child, clipRef, fill, label, mask, node, SCREEN, script, slot, sprite, use } from '../../../kit';
import { banner, confetti, moving, sparkles, tapToGoOn } from '../../../kit/dialogs/celebration';
import { shareOffer } from '../../../kit/society/share';

/** Slowed down by code: the light turns once in ten seconds. */
export const clips: Record<string, ClipData> = {
  dropLight: {
    loop: true,
    tracks: [
      {
        node: 'sprite_light',
        property: 'angle',
        keys: [
          { time: 0, value: 0 },
          { time: 2, value: -360 },
        ],
      },
    ],
  },
};

/** One reward before a turning light; a tap anywhere goes on. */
const single = (name: string, view: string, title: string, ...children: Child[]): NodeData =>
  node(
    name,
    {
      size: SCREEN,
      pin: fill,
      components: [
        script(view),
        use('ClipPlayer', { clips: [clipRef('common', 'dropLight')], defaultClip: 'dropLight', playOnLoad: true }),
      ],
    },
    mask('sprite_mask', 215),
    sprite('sprite_light', 'ui/glow', { at: [0, 120], size: [1000, 1000] }),
    sparkles([0, 120], 320),
    banner(title, 530),
    ...children,
    tapToGoOn(-606),
    confetti([0, 200]),
  );

const attributes: [name: string, text: string][] = [
  ['att', '盘带'],
  ['pass', '传球'],
  ['kick', '射门'],
  ['hp', '体力'],
  ['def', '防守'],
  ['intercept', '拦截'],
  ['resist', '抢点'],
  ['keep', '扑救'],
];

const attributeGroup = node(
  'attrGroup',
  { at: [0, -372], components: moving('fade') },
  ...attributes.map(([name, text], i) =>
    sprite(
      name,
      'ui/panel/dark',
      { at: [((i % 4) - 1.5) * 176, i < 4 ? 34 : -34], size: [166, 58] },
      sprite('icon', `texture/attr/sprite_icon_Affect_${name}`, { at: [-58, 0], size: [40, 40] }),
      label('txt', text, { at: [-12, 0], style: 'light', fontSize: 23 }),
      label('num', '', { at: [48, 0], size: [60, 34], style: 'gold', fontSize: 27 }),
    ),
  ),
);

const player = (...more: Child[]): Child[] => [
  slot('sprite_member_icon', [360, 549], { at: [0, 90], components: moving('rise') }),
  slot('sprite_line', [108, 72], { at: [-250, 340], hidden: true, components: moving('popLate') }),
  slot('sprite_tag', [144, 87], { at: [250, 340], components: moving('popLate') }),
  sprite('sprite_nameBg', 'ui/panel/deep', { at: [0, -250], size: [460, 82], components: moving('unroll') }),
  label('label_name', '', {
    at: [0, -250],
    size: [430, 66],
    style: 'title',
    fontSize: 48,
    components: moving('popLate'),
  }),
  attributeGroup,
  ...more,
];

const thingName: Child[] = [
  sprite('sprite_nameBg', 'ui/panel/deep', { at: [0, -200], size: [460, 150], components: moving('unroll') }),
  label('label_title', '', { at: [0, -168], size: [430, 50], style: 'light', fontSize: 30 }),
  label('label_name', '', {
    at: [0, -226],
    size: [430, 60],
    style: 'title',
    fontSize: 42,
    components: moving('popLate'),
  }),
];

export const prefabs = {
  'drop/prefab_drop_member': single(
    'prefab_drop_member',
    'DropMember',
    '获得球员',
    ...player(
      slot('season', [100, 52], { at: [250, 250], hidden: true }),
      shareOffer([-228, -612]),
      button('btn_skip', '跳过', { at: [270, -608], size: [150, 72], tone: 'gray' }),
    ),
  ),
  'drop/prefab_manual_drop_member': single('prefab_manual_drop_member', 'ManualDropMember', '新球员加盟', ...player()),
  'drop/prefab_drop_cloth': single(
    'prefab_drop_cloth',
    'DropCloth',
    '获得新号码',
    slot('sprite_cloth_icon', [320, 320], { at: [0, 120], components: moving('pop') }),
    ...thingName,
  ),
  'drop/prefab_drop_equip': single(
    'prefab_drop_equip',
    'DropEquip',
    '恭喜获得',
    slot(
      'sprite_equip_icon',
      [190, 190],
      { at: [0, 120], components: moving('fade') },
      sprite(
        'numBg',
        'ui/tag/blue',
        { at: [70, 76], size: [52, 38], hidden: true },
        label('txt', '', { size: [48, 34], style: 'light', fontSize: 25 }),
      ),
    ),
    ...thingName,
    slot('sprite_pos', [108, 72], { at: [-240, 300], hidden: true, components: moving('popLate') }),
    shareOffer([0, -480]),
  ),
};
