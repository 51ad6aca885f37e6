/*
 * Builds the windows of a spring event: two draw windows, a costume preview and two firecracker
 * pack windows. Both draw windows take the same drawButton and cover values and call board and
 * rule for the rest, so an edit to one of these pieces shows in both. They pass close: false and
 * get their close button from cover, which has to stay last in the child list, after the controls
 * it blocks. What depends on the state of play, such as the cost, the yellow bursts and the flying
 * firecracker, starts empty or hidden.
 */
import { upTo } from '../../../src/names/upTo';
import {
  closeButton,
  iconButton,
  itemCell,
  label,
  listRow,
  node,
  type Pair,
  pressable,
  redDot,
  row,
  skeleton,
  sprite,
  touchArea,
  use,
} from '../../kit';
import { BELOW_BAR, eventWindow, figureStage, previewWindow } from '../../kit/activities/event';
import { headerButton, packWindow } from '../../kit/activities/festival';
import { MANAGER } from '../../kit/activities/outfitOffers';

/** Slots in lines of so many around the node's middle. */
const board = (name: string, count: number, perLine: number, at: Pair, pitch: Pair, scale: number) =>
  node(
    name,
    { at },
    upTo(count).map(n => {
      const [column, line] = [(n - 1) % perLine, Math.floor((n - 1) / perLine)];
      const lines = Math.ceil(count / perLine);
      const place: Pair = [(column - (perLine - 1) / 2) * pitch[0], ((lines - 1) / 2 - line) * pitch[1]];
      return node(
        `reward${n}`,
        { at: place, scale },
        sprite('special', 'ui/burst/yellow', { size: [168, 168], hidden: true }),
        itemCell('card'),
      );
    }),
  );

/**
 * The button spans x from -150 to 150, which keeps it clear of the icon buttons centred at -250
 * and 250 in both windows. txtCost is empty until a price is set.
 */
const drawButton = sprite(
  'btnUse',
  'ui/btn/red',
  { at: [0, -440], size: [300, 96], components: pressable },
  row(
    'content',
    { at: [0, 5], size: [260, 60], gap: 8 },
    sprite('icon', 'texture/res/sprite_icon_firecracker', { size: [56, 56] }),
    label('txtCost', '', { style: 'gold' }),
    label('txt', '抽1次', { style: 'button' }),
  ),
  redDot([138, 40]),
);

/** While a draw is shown nothing can be pressed, and the window not closed. */
const cover = [
  closeButton([332, 512]),
  node('block', { size: [750, 1800], hidden: true, components: [use('InputBlocker')] }),
];

/**
 * The height is a parameter because the panels above end at different places: -245 in the first
 * window, with the text at -272, and -302 in the second, with the text at -336.
 */
const rule = (y: number) => label('txtRule', '每次抽到的奖励不会重复', { at: [0, y], style: 'hint', fontSize: 24 });

/**
 * Each key ends in the same name that is passed to its builder, so the two must be renamed
 * together. The two prefab_pack entries share that name and the view FirecrackerPacks; the folder
 * in the key keeps them apart. In prefab_tianma the six slots use a vertical pitch of 0, which is
 * harmless because one line gives a line offset of 0. The negative x scale of roleSp mirrors the
 * figure.
 */
export const prefabs = {
  'peaksummer/prefab_peaksummer': eventWindow(
    'prefab_peaksummer',
    {
      view: 'PeakSummer',
      at: BELOW_BAR,
      close: false,
      title: '新春庆典',
      tone: 'red',
      header: ['red-paper-lantern', 'firecracker', 'fireworks'],
      slogan: '爆竹声中好运来',
      note: '十五份好礼，抽一份少一份',
    },
    headerButton('btn_more', '新春活动'),
    listRow('paper', { at: [0, 30], size: [650, 550], tone: 'red' }),
    board('rewards_1', 15, 5, [0, 30], [124, 168], 0.86),
    node(
      'highLight',
      { hidden: true },
      sprite('glow', 'ui/glow', { size: [230, 230], opacity: 110 }),
      sprite('frame', 'ui/select', { size: [126, 126] }),
    ),
    rule(-272),
    node(
      'skip',
      { at: [0, -340] },
      touchArea(
        'btn_skip',
        { at: [-64, 0], size: [64, 64] },
        sprite('box', 'ui/box', { size: [48, 48] }),
        sprite('tick', 'ui/tick', { size: [44, 44], hidden: true }),
      ),
      label('txt', '跳过动画', { at: [26, 0] }),
    ),
    iconButton('btn_everyday', 'ui/icon/red-envelope', '新春签到', { at: [-250, -430] }),
    iconButton('btn_Pack', 'ui/icon/wrapped-gift', '爆竹礼包', { at: [250, -430] }),
    drawButton,
    cover,
  ),
  'bianpao/prefab_tianma': eventWindow(
    'prefab_tianma',
    {
      view: 'SpringTianMa',
      at: BELOW_BAR,
      close: false,
      isTimed: false,
      title: '爆竹迎春',
      tone: 'orange',
      header: ['horse', 'firecracker', 'sparkler'],
      slogan: '天马贺岁',
      note: '点燃爆竹，集齐天马套装',
    },
    listRow('paper1', { at: [0, 236], size: [650, 140], tone: 'yellow' }),
    board('rewards_1', 6, 6, [0, 236], [104, 0], 0.76),
    listRow('paper2', { at: [-130, -72], size: [390, 460], tone: 'red' }),
    board('rewards_2', 9, 3, [-130, -72], [122, 144], 0.92),
    figureStage(
      'stage',
      { at: [199, -72], size: [244, 452] },
      skeleton('roleSp', MANAGER, { at: [0, -170], scale: [-1.5, 1.5] }),
    ),
    rule(-336),
    iconButton('btnDetail', 'ui/icon/horse', '天马套装', { at: [-250, -430] }),
    iconButton('btnPack', 'ui/icon/wrapped-gift', '爆竹礼包', { at: [250, -430] }),
    drawButton,
    sprite(
      'flyNode',
      'ui/icon/firecracker',
      { size: [90, 90], hidden: true },
      sprite('burst', 'ui/icon/collision', { size: [170, 170], hidden: true }),
    ),
    cover,
  ),
  'bianpao/prefab_tianma_preview': previewWindow(
    'prefab_tianma_preview',
    { view: 'SpringTianMaPreview', title: '天马套装', tone: 'orange', caption: '穿上新装，骑着天马逛小镇' },
    skeleton('effect1', 'playereffectbundle:spine/tianma/effect_tianma', { at: [-200, 40], hidden: true }),
    skeleton('effect2', 'playereffectbundle:spine/tianma_ma/effect_ma', { at: [200, 40], hidden: true }),
    skeleton('player', MANAGER, { at: [0, -200], scale: 1.6, hidden: true }),
  ),
  'peaksummer/prefab_pack': packWindow('prefab_pack', {
    view: 'FirecrackerPacks',
    at: BELOW_BAR,
    isTimed: false,
    title: '爆竹礼包',
    tone: 'red',
    header: ['firecracker', 'wrapped-gift', 'red-envelope'],
    slogan: '备足爆竹过大年',
    note: '每天都有一份免费的',
  }),
  'bianpao/prefab_pack': packWindow('prefab_pack', {
    view: 'FirecrackerPacks',
    at: BELOW_BAR,
    isTimed: false,
    title: '爆竹礼包',
    tone: 'orange',
    header: ['sparkler', 'firecracker', 'wrapped-gift'],
    slogan: '再点一挂',
    note: '每天都有一份免费的',
  }),
};
