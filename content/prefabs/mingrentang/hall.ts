/*
 * Lays out the hall of fame: the detail window with its linked player, the picker for that link, a
 * plain detail dialog and the result screen for gaining a star or a new member. The detail window
 * holds two pages, `details` and `traits`, in the same area below the cards, and its tabs use
 * those same names. `abilities` is shared by the window and the plain dialog, which pass only a
 * different starting height. Alternatives such as a button and the message that replaces it share
 * one position.
 */
import {
  button,
  caption,
  column,
  dialog,
  label,
  leftLabel,
  mask,
  node,
  overlay,
  PLAYER_CARD,
  pictureButton,
  playerCard,
  pressable,
  ROLE_CARD,
  redDot,
  richText,
  row,
  slot,
  sprite,
  table,
  tabRow,
  touchArea,
  withChildren,
} from '../../kit';
import { resultScreen, resultTitle, skillSlot, starStep } from '../../kit/squad/growth';

/**
 * Height from which the upper half of the detail window is measured. The stage's lower edge is at
 * 61 and `abilities(10)` begins at 42, so lowering this by 20 would make them touch.
 */
const CARDS_Y = 280;

/** The effect and the skills, from `y` downwards. */
const abilities = (y: number) => [
  sprite('sprite_effect', 'ui/panel/inset', { at: [0, y], size: [600, 64] }),
  richText('rich_effect', '', { at: [0, y], align: 'center', fontSize: 29 }),
  caption('caption', '名宿技能', { at: [0, y - 66] }),
  row(
    'skills',
    { at: [0, y - 158], size: [500, 110], gap: 50, scale: 1.15 },
    [1, 2, 3, 4].map(k =>
      skillSlot(`skill_${k}`, { hidden: true }, slot('half', [34, 34], { at: [36, 30], hidden: true })),
    ),
  ),
];

/**
 * `step` and `label_max` share y = -340 and only the label starts hidden: at the highest star the
 * label is meant to take the place of the cost and the button. `rich_piece` is anchored at its
 * left edge, so longer counts grow towards the button and not over the piece.
 */
const details = node(
  'details',
  {},
  abilities(10),
  node(
    'step',
    { at: [0, -340] },
    sprite('sprite_paper', 'ui/panel/inset', { size: [600, 130] }),
    sprite('sprite_frame', 'texture/bg/sprite_item_bg5', { at: [-226, 0], size: [100, 100] }),
    slot('sprite_piece', [84, 84], { at: [-226, 0] }),
    sprite('sprite_mark', 'ui/mark/piece', { at: [-190, 34], size: [36, 36] }),
    richText('rich_piece', '', { at: [-156, 0], anchor: [0, 0.5], align: 'left', fontSize: 34 }),
    button('btn_upStar', '升星', { at: [160, 0], tone: 'yellow' }, redDot([100, 34])),
  ),
  label('label_max', '已达最高星级', { at: [0, -340], style: 'gold', fontSize: 40, hidden: true }),
);

/**
 * The extra children let the result lines carry a lock while the current traits use the bare line.
 * The text stays centred on the full width either way, so old and new traits line up for
 * comparison.
 */
const traitLine = (name: string, y: number, ...children: ReturnType<typeof node>[]) =>
  sprite(
    name,
    'ui/panel/inset',
    { at: [0, y], size: [600, 56] },
    richText('txt', '', { align: 'center', fontSize: 28 }),
    ...children,
  );

/**
 * The closed lock lies over the open one and is slightly larger, so showing `locked` is enough to
 * cover `open`. This one value is placed in both result lines, so an edit here changes both; the
 * lines are told apart by their parent.
 */
const lockButton = touchArea(
  'btn_lock',
  { at: [262, 0], size: [64, 56] },
  sprite('open', 'ui/icon/unlocked', { size: [40, 40], gray: true }),
  sprite('locked', 'ui/round/yellow/lock', { size: [50, 52], hidden: true }),
);

/**
 * `label_none` sits at -224, midway between the result lines at -194 and -256, because it stands
 * in for them before there is a result. `refine` and `locked` also take up the same area and
 * neither starts hidden here, so the choice between them is left to the view. `lockCost` starts
 * hidden, and the row leaves `cost` as the plain case.
 */
const traits = node(
  'traits',
  {},
  caption('caption', '当前特性', { at: [0, 30] }),
  traitLine('feature1', -20),
  traitLine('feature2', -82),
  caption('caption2', '洗炼结果', { at: [-30, -140], size: [520, 36] }),
  pictureButton('btn_range', 'ui/round/blue/help', { at: [272, -140], size: [48, 50] }),
  node(
    'refine',
    {},
    node('result', {}, traitLine('line1', -194, lockButton), traitLine('line2', -256, lockButton)),
    label('label_none', '洗炼可获得两条新的特性，满意后再替换', { at: [0, -224], style: 'hint', fontSize: 26 }),
    row(
      'costs',
      { at: [0, -312], size: [400, 40], gap: 36 },
      richText('cost', '', { fontSize: 28 }),
      richText('lockCost', '', { fontSize: 28, hidden: true }),
    ),
    row(
      'buttons',
      { at: [0, -378], size: [480, 76], gap: 40 },
      button('btn_refine', '洗炼', { size: [210, 76], tone: 'yellow' }),
      button('btn_replace', '替换', { size: [210, 76] }),
    ),
  ),
  sprite(
    'locked',
    'ui/panel/dark',
    { at: [0, -290], size: [600, 230] },
    sprite('icon', 'ui/mark/lock', { at: [0, 34], size: [76, 76] }),
    label('txt', '', { at: [0, -46], size: [540, 40], style: 'light', fontSize: 28 }),
  ),
);

/**
 * The card and the slot stand at -170 and 170 with the link mark between them. In the slot,
 * `holder` comes after `empty`, so a card put there covers the socket and the plus. `label_nolink`
 * and `link` share one place and stand for the two states of the bond. Only the children of
 * `tabRow` are used: the outer row is built here to set its own position and size, and two tabs of
 * 240 fit its 500.
 */
const detail = dialog(
  'prefab_mingrentangWindow',
  { size: [690, 1100], title: '名人堂', tone: 'yellow', view: 'MingRenTangDetail' },
  sprite('sprite_stage', 'ui/panel/night', { at: [0, CARDS_Y - 4], size: [640, 430] }),
  node('card', { at: [-170, CARDS_Y + 20] }),
  sprite('sprite_link', 'ui/mark/link', { at: [0, CARDS_Y + 20], size: [72, 72] }),
  node(
    'slot',
    { at: [170, CARDS_Y + 20], size: ROLE_CARD, components: pressable },
    sprite('empty', 'ui/socket', { size: ROLE_CARD }, sprite('plus', 'ui/round/green/plus', { size: [84, 88] })),
    node('holder'),
    redDot([104, 158]),
  ),
  label('label_nolink', '羁绊一名同位置的球员', {
    at: [170, CARDS_Y - 184],
    size: [280, 34],
    style: 'light',
    fontSize: 24,
  }),
  node(
    'link',
    { at: [170, CARDS_Y - 184], hidden: true },
    button('btn_untie', '解除羁绊', { size: [180, 58], tone: 'red' }),
  ),
  details,
  traits,
  row(
    'tabs',
    { at: [0, -474], size: [500, 72] },
    tabRow(
      'tabs',
      [
        ['details', '详情', 'crown'],
        ['traits', '特性', 'crystal-ball'],
      ],
      { tab: [240, 72] },
    ).children,
  ),
);

/**
 * The column is anchored at its top edge and starts with height 0, so it grows downwards from y =
 * 196 as lines are added. Its width equals that of `prefab_xilianText`. With lines of 34 and gaps
 * of 12, ten need 448 of the 486 down to the sheet's edge.
 */
const ranges = overlay(
  'range',
  { hidden: true },
  mask('mask', 120),
  sprite(
    'sheet',
    'ui/panel/window',
    { size: [520, 580] },
    caption('caption', '洗炼范围', { at: [0, 236], size: [440, 36] }),
    column('lines', { at: [0, 196], anchor: [0.5, 1], size: [420, 0], gap: 12 }),
  ),
);

/**
 * A tag for a player who already has a bond. Both tags are centred on the card, so they would
 * cover each other if shown together.
 */
const tieMark = (name: string, text: string, tone: string) =>
  sprite(name, `ui/tag/${tone}`, { size: [170, 48] }, label('txt', text, { size: [150, 36], style: 'light' }));
/**
 * The whole card is pressable. Its name must stay equal to its key in `prefabs`.
 */
const choice = playerCard('prefab_mingrentangSelectItem', { components: pressable });

/**
 * Text style for the dark panels of the result screen. It is spread last in the options, so its
 * colour and size win over earlier ones.
 */
const light = { color: '#ffffff', fontSize: 30 };

/**
 * `withChildren` adds the range sheet and the tags to trees that are already built. In
 * `prefab_xilianText` the name is held at its left edge and the range at its right, each 20 from
 * the border. The result screen takes two titles because it serves both a gained star and a new
 * member, and `starNode` starts hidden since only the first case needs it. `rich_intro` is
 * anchored at the top, so its text runs downwards; two lines of 36 fit its 80.
 */
export const prefabs = {
  prefab_mingrentangWindow: withChildren(detail, ranges),
  prefab_xilianText: node(
    'prefab_xilianText',
    { size: [420, 34] },
    richText('name', '', { at: [-190, 0], anchor: [0, 0.5], align: 'left', fontSize: 27 }),
    richText('range', '', { at: [190, 0], anchor: [1, 0.5], align: 'right', fontSize: 27, color: '#3a922a' }),
  ),
  prefab_mingrentang_detail: dialog(
    'prefab_mingrentang_detail',
    { size: [690, 840], title: '名宿详情', tone: 'yellow', view: 'MingrentangCommonDetail' },
    sprite('sprite_stage', 'ui/panel/night', { at: [0, 160], size: [640, 400] }),
    sprite('glow', 'ui/glow', { at: [0, 160], size: [400, 400] }),
    node('card', { at: [0, 160] }),
    node('details', {}, abilities(-96)),
  ),
  prefab_linkrole: dialog(
    'prefab_linkrole',
    { size: [700, 940], title: '选择羁绊', tone: 'yellow', view: 'MingrentangXuanrole' },
    label('label_hint', '20级以上的同位置球员可与名宿羁绊', { at: [0, 388], style: 'hint', fontSize: 25 }),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -42], size: [656, 796] }),
    table('ItemList', {
      at: [0, -42],
      size: [640, 776],
      cell: PLAYER_CARD,
      perLine: 3,
      gap: [10, 12],
      empty: '还没有符合条件的球员',
    }),
  ),
  prefab_mingrentangSelectItem: withChildren(
    choice,
    tieMark('tiedHere', '当前羁绊', 'green'),
    tieMark('tiedElsewhere', '已有羁绊', 'orange'),
  ),
  prefab_mingrenroleUpStar: resultScreen(
    'prefab_mingrenroleUpStar',
    {
      view: 'MingRenTangUpStar',
      titles: [resultTitle('star', '升星成功'), resultTitle('merge', '名宿加盟', 'purple')],
      hero: node('card', { scale: 1.1 }),
    },
    starStep('starNode', 'oldStar', 'newStar', { at: [0, 40], hidden: true }),
    sprite(
      'effect',
      'ui/panel/night',
      { at: [0, -64], size: [620, 80] },
      richText('txt', '', { align: 'center', ...light }),
    ),
    sprite(
      'skill',
      'ui/panel/night',
      { at: [0, -230], size: [620, 220] },
      leftLabel('label_caption', '', { at: [-270, 70], style: 'gold' }),
      richText('txt', '', { at: [-270, 20], anchor: [0, 0.5], align: 'left', ...light }),
      richText('rich_intro', '', {
        at: [0, -14],
        anchor: [0.5, 1],
        size: [540, 80],
        align: 'left',
        color: '#d6f0dc',
        lineHeight: 36,
      }),
    ),
  ),
};
