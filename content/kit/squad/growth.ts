import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { button, pressable } from '../button';
import { PLAYER_CARD } from '../card';
import { confetti, sparkles, tapToGoOn, turningGlow } from '../dialogs/celebration';
import { table } from '../list';
import { type Child, type NodeOptions, node, script } from '../node';
import { progressBar } from '../progress';
import { shareOffer } from '../society/share';
import { masked, redDot, skeleton, slot, sprite } from '../sprite';
import { label, leftLabel, richText } from '../text';
import { dialog, mask, overlay, viewComponents } from '../window';
import { starGroup } from './stars';

/** The place of a card that a step costs, with its counter below; `showCostSlots` and `updateUpStarCost` fill it. */
export function costSlot(name: string, options: NodeOptions = {}): NodeData {
  const y = -94;
  const { children = [], ...back } = progressBar('bar', {
    at: [0, y],
    size: [126, 32],
    barName: 'progress',
    textName: 'txt_num',
  });
  return node(
    name,
    { size: [126, 152], ...options },
    back,
    children.map(part => ({ ...part, y })),
    sprite('plus', 'ui/round/green/plus', { at: [58, -24], size: [36, 38] }),
  );
}

/** Three cost slots and the button `btn/btn_upStar`, 660 by 220. */
export const starPage = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: [660, 220], ...options },
    [1, 2, 3].map(k => costSlot(`cost${k}`, { at: [140 * k - 384, 16] })),
    node('btn', { at: [214, 0] }, button('btn_upStar', '升星', { size: [200, 84], tone: 'yellow', textName: 'intro' })),
  );

/** The window of a `MaterialPicker`. */
export const materialWindow = (name: string, view: string): NodeData =>
  dialog(
    name,
    { size: [700, 1000], title: '选择材料', tone: 'blue', view },
    leftLabel('label_hint', '被选中的材料将被消耗', { at: [-310, 420], style: 'hint', fontSize: 25 }),
    label('label_chosen', '已选择', { at: [190, 420] }),
    label('label_count', '', { at: [272, 420], size: [80, 40], style: 'strong' }),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, 16], size: [656, 750] }),
    table('ItemList', {
      at: [0, 16],
      size: [640, 730],
      cell: PLAYER_CARD,
      perLine: 3,
      gap: [10, 12],
      empty: ['没有符合条件的材料', 'magnifying-glass-tilted-left'],
    }),
    button('btn_zhaomu', '去招募', { at: [-228, -420], size: [180, 76], tone: 'blue', hidden: true }),
    button('btn_confirm', '确定', { at: [0, -420] }),
  );

/** One of the titles of a `resultScreen`; hidden until `playResultHead` gets it. */
export const resultTitle = (name: string, text: string, tone: ToneName = 'yellow', ...children: Child[]): NodeData =>
  sprite(
    name,
    `ui/ribbon/${tone}`,
    { size: [560, 110], hidden: true },
    label('txt', text, { at: [0, 10], style: 'title', fontSize: 46 }),
    ...children,
  );

/** What was, an arrow, and what is now; `playStep` moves them. Give the two parts x = -170 and 170. */
export const growthStep = (name: string, options: NodeOptions, before: NodeData, after: NodeData): NodeData =>
  node(name, options, before, sprite('arrow', 'ui/round/green/right', { size: [56, 58] }), after);

/** A `growthStep` of stars. */
export const starStep = (name: string, before: string, after: string, options: NodeOptions = {}): NodeData =>
  growthStep(
    name,
    options,
    starGroup(before, { at: [-170, 0], star: 54 }),
    starGroup(after, { at: [170, 0], star: 54 }),
  );

/** A step of growth over the whole screen: `title`, then `top` with the hero in a light; the rest has y 60 to -440. */
export const resultScreen = (
  name: string,
  { view, titles, hero }: { view: string; titles: NodeData[]; hero: Child },
  ...children: Child[]
): NodeData =>
  overlay(
    name,
    { components: viewComponents({ view }) },
    mask('mask', 228),
    node(
      'top',
      { at: [0, 290] },
      turningGlow([0, 0], 640),
      skeleton('effect', 'spine/effect/ui/upStar', { scale: 3, opacity: 90 }),
      sparkles([0, 0], 230),
      hero,
      confetti([0, 120]),
    ),
    node('title', { at: [0, 550] }, titles),
    ...children,
    shareOffer([222, -604]),
    tapToGoOn(-604),
  );

export const VIDEO_CARD: [number, number] = [196, 176];

/** The card of a skill video, named as `showVideoCard` looks for it. */
export const videoCard = (options: NodeOptions = {}): NodeData =>
  node(
    'skillVideoItem',
    { size: VIDEO_CARD, ...options, components: [script('SkillVideoItemCompt'), ...(options.components ?? [])] },
    sprite('sprite_bg', 'texture/skillvideo/film', { size: VIDEO_CARD }),
    masked('roleMask', { size: [148, 156] }, slot('sprite_role', [190, 285], { at: [0, -46] })),
    sprite(
      'lock',
      'ui/panel/dark',
      { size: VIDEO_CARD, hidden: true },
      sprite('icon', 'ui/mark/lock', { size: [60, 60] }),
    ),
    slot('sprite_pos', [76, 38], { at: [-56, 70] }),
    starGroup('starGroup', { at: [0, -68], star: 30 }),
    sprite(
      'active',
      'ui/tag/green',
      { at: [0, -56], size: [124, 42], hidden: true },
      label('txt', '可激活', { style: 'light' }),
    ),
    sprite(
      'equipped',
      'ui/panel/inset',
      { at: [68, -20], size: [62, 62], hidden: true },
      masked('view', { size: [56, 56] }, slot('sprite_role', [70, 70])),
    ),
    redDot([86, 78]),
  );

/** Battle points on a dark plate: `label_power`. */
export const powerPlate = (name: string, options: NodeOptions = {}): NodeData =>
  sprite(
    name,
    'ui/panel/dark',
    { size: [236, 50], ...options },
    sprite('icon', 'ui/icon/fire', { at: [-88, 2], size: [44, 44] }),
    label('label_power', '', { at: [18, 0], size: [170, 42], style: 'gold', fontSize: 32 }),
  );

/** A round skill with `txt_lv`, `txt_name` and a `lock`. */
export const skillSlot = (name: string, options: NodeOptions = {}, ...children: Child[]): NodeData =>
  node(
    name,
    { size: [96, 110], ...options, components: pressable },
    sprite('sprite_bg', 'role:textures/sprite_skillBg_4', { size: [90, 90] }),
    slot('sprite_skill', [70, 70], { at: [0, 1] }),
    sprite('lock', 'ui/mark/lock', { size: [44, 44], hidden: true }),
    label('txt_lv', '', { at: [0, -36], size: [104, 26], style: 'light', fontSize: 20 }),
    label('txt_name', '', { at: [0, -64], size: [104, 28], fontSize: 21 }),
    ...children,
  );

/** A sheet of a `resultScreen` with a heading `txt` and a rich text below it. */
export const resultNote = (name: string, heading: string, textName: string, options: NodeOptions): NodeData =>
  sprite(
    name,
    'ui/panel/card',
    { size: [620, 170], ...options },
    leftLabel('txt', heading, { at: [-280, 50], size: [300, 38], style: 'strong', fontSize: 28 }),
    richText(textName, '', { at: [0, 26], anchor: [0.5, 1], size: [560, 100], align: 'left', lineHeight: 34 }),
  );
