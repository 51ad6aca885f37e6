import { AdType } from '../../../../src/names/hosts/AdType';
import { upTo } from '../../../../src/names/upTo';
import {
  advertButton,
  button,
  caption,
  dialog,
  emptyNote,
  itemHeading,
  label,
  leftLabel,
  listRow,
  node,
  rewardRow,
  richText,
  scrollArea,
  sprite,
  use,
  withChildren,
} from '../../../kit';
import { stageStars, stormCosts } from '../../../kit/competitions/stage';

const WIDTH = 620;

const action = (name: string, text: string, tone: 'green' | 'yellow' | 'red', x = 226) =>
  button(name, text, { at: [x, -28], size: [144, 66], tone, hidden: true });

const line = (i: number) =>
  listRow(
    `line${i}`,
    { at: [WIDTH / 2, 0], size: [WIDTH, 150], hidden: true },
    leftLabel('label_task', '', { at: [-290, 44], size: [160, 38], style: 'strong', fontSize: 28 }),
    stageStars(34, { at: [-76, 44] }),
    rewardRow('rewards', 3, { at: [-290, -24], anchor: [0, 0.5], side: 82 }),
    label('label_times', '', { at: [226, 40], size: [150, 30], style: 'hint' }),
    stormCosts([226, 40]),
    advertButton('advert', AdType.Power_army_num, { at: [76, 40], size: [150, 54] }),
    action('btn_goto', '前往', 'green'),
    action('btn_wipe', '扫荡', 'yellow'),
    action('btn_wipeNum', '', 'yellow', 76),
    action('btn_strike', '强攻', 'red'),
    action('btn_strikeNum', '', 'red', 76),
    node('handPos', { at: [226, -28] }),
  );

const stages = scrollArea(
  'taskGroup',
  {
    at: [0, -156],
    size: [WIDTH, 640],
    contentComponents: [use('Layout', { flow: 'column', spacingY: 8, resize: true })],
  },
  upTo(5).map(line),
);

export default dialog(
  'prefab_itemBreakDetail',
  { size: [690, 1030], title: '获取材料', tone: 'blue', view: 'itemBreakDetail' },
  itemHeading('item', { at: [0, 382] }),
  sprite('sprite_intro', 'ui/panel/inset', { at: [0, 264], size: [WIDTH, 72] }),
  richText('rich_intro', '', { at: [0, 264], size: [580, 36], fontSize: 25 }),
  caption('waysTitle', '掉落关卡', { at: [0, 196], size: [WIDTH, 36] }),
  withChildren(stages, emptyNote('empty', '征程中没有这种材料', 'compass')),
);
