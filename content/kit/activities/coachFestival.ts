import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import {
  type Child,
  dialog,
  headerPicture,
  iconButton,
  itemCell,
  type Look,
  label,
  leftLabel,
  looseTitleBar,
  mask,
  node,
  overlay,
  panel,
  pictureButton,
  skeleton,
  slot,
  sprite,
  TASK_ROW,
  table,
  tabRow,
  use,
} from '..';
import { oneAndTen, skipSwitch } from '../squad/draw';
import { promiseLine } from '../squad/drawScreen';
import { tapNote } from '../tournament/parts';
import { timePlate } from './activity';
import { EVENT_TOP, eventWindow, linkedPacks, listBetween } from './event';
import { pointList, pointRow } from './points';

const CLASSES = ['心愿教练', '橙色教练', '稀有道具', '普通道具'];
const CANDIDATE: [number, number] = [150, 170];
const TOP = EVENT_TOP - 76;

/** The place of a marked coach; a tap chooses. */
export const coachSlot = (name: string, x: number, quality: number, hint: string): NodeData =>
  pictureButton(
    name,
    `role/bg/sprite_quality_${quality}`,
    { at: [x, 50], size: [226, 400] },
    node(
      'btnAdd',
      {},
      sprite('plus', 'ui/round/green/plus', { at: [0, 30], size: [96, 100] }),
      label('txt', hint, { at: [0, -66], style: 'light', fontSize: 28 }),
    ),
    node(
      'role',
      { hidden: true },
      slot('pic', [220, 330], { at: [0, 26] }),
      sprite('plate', 'ui/panel/dark', { at: [0, -164], size: [206, 46] }),
      label('label_name', '', { at: [0, -164], size: [190, 38], style: 'light' }),
      sprite('btnChange', 'ui/round/blue/swap', { at: [82, 168], size: [46, 48] }),
    ),
  );

interface DrawOptions extends Look {
  view: string;
  title: string;
  tone: ToneName;
  /** Of the button that opens the festival's event: its name, icon and text. */
  event: [string, string, string];
  /** The icon that moves during a draw. */
  figure: string;
  verb: string;
}

/** The screen of a `FestivalDraw`; the children are its `coachSlot`s. */
export const festivalDraw = (
  name: string,
  { view, title, event, figure, verb, ...look }: DrawOptions,
  ...children: Child[]
): NodeData =>
  panel(
    name,
    { view, tone: look.tone },
    headerPicture('header', { ...look, at: [0, 430], size: [726, 230] }),
    timePlate('time', [-170, 346], 340),
    ...children,
    promiseLine('tip', -196),
    iconButton('btnPrp', 'ui/icon/bar-chart', '概率公示', { at: [-296, -296] }),
    iconButton(event[0], `ui/icon/${event[1]}`, event[2], { at: [296, -296] }),
    oneAndTen(verb),
    skipSwitch('btnSkip', { at: [166, -596] }),
    looseTitleBar(title, look.tone),
    overlay(
      'anim',
      { hidden: true },
      mask('mask_bg', 215),
      sprite('glow', 'ui/glow', { size: [760, 760] }),
      skeleton('sp', `spine/draw/${figure}`, { scale: 3 }),
    ),
    tapNote(
      'prpDetail',
      '概率公示',
      look.tone,
      400,
      CLASSES.map((text, i) =>
        node(
          `prp${i + 1}`,
          { at: [0, 90 - 70 * i] },
          leftLabel('txt', text, { at: [-240, 0], fontSize: 28 }),
          label('txtPrp', '', { at: [190, 0], size: [140, 40], style: 'strong' }),
        ),
      ),
    ),
  );

/** The panel of a `FestivalChoose`, and its cell. */
export const festivalChoose = (name: string, tone: ToneName): Record<string, NodeData> => ({
  [name]: dialog(
    name,
    { size: [700, 760], title: '选择教练', tone },
    label('lb_choose', '', { at: [0, 296], size: [600, 38], style: 'strong', fontSize: 28 }),
    table('tableview', { at: [0, -16], size: [650, 550], cell: CANDIDATE, perLine: 4, gap: [8, 10] }),
    label('hint', '点击选择，长按查看详情', { at: [0, -326], style: 'hint', fontSize: 24 }),
  ),
  [`${name}_node`]: node(
    `${name}_node`,
    { size: CANDIDATE },
    itemCell('card', { at: [0, 20] }),
    label('label_name', '', { at: [0, -62], size: [146, 32], fontSize: 24 }),
    node('touch', { size: CANDIDATE, components: [use('ButtonLong')] }),
  ),
});

/** The window of a `FestivalView`, and its step. The children stand beside the score. */
export const festivalEvent = (
  name: string,
  options: Look & { view: string; title: string; tone: ToneName },
  points: string,
  beside: (y: number) => Child,
): Record<string, NodeData> => ({
  [name]: eventWindow(
    name,
    { ...options, note: '', timeCaption: '剩余时间' },
    pictureButton('btnDetail', 'ui/round/blue/search', { at: [286, 356], size: [56, 59] }),
    tabRow(
      'tabGroup',
      [
        ['btn_reward', '积分奖励'],
        ['btn_task', '每日任务'],
        ['btn_gift', '节日礼包'],
      ],
      { at: [0, EVENT_TOP - 36], tab: [206, 64] },
    ),
    node('progressView', {}, pointList('progressRewardList', TOP, points), beside(TOP - 26)),
    node('taskView', { hidden: true }, listBetween('tableview', [TOP], TASK_ROW)),
    node('giftView', { hidden: true }, linkedPacks(TOP)),
  ),
  prefab_lineNode: pointRow(options.tone, points),
});
