/*
 * Lays out a weekly top-up dialog with five day cells, the fifth being the wide one for the main
 * prize.
 */
import { dialog, label, node, sprite } from '../../kit';
import { dayCell, headerTime } from '../../kit/activities/activity';

/**
 * Goes to the dialog and to headerTime, which must agree on the size.
 */
const SIZE: [number, number] = [700, 800];

/**
 * Days 1 to 3 land at x -214, 0 and 214. Day 5 is 418 wide around 107, so it runs from -102 to 316
 * and covers exactly the second and third columns. label_hint and sprite_talk share one place;
 * sprite_talk starts hidden, and showing both would overlap them.
 */
export default dialog(
  'prefab_weekCharge',
  {
    view: 'WeekCharge',
    size: SIZE,
    title: '每周连充',
    tone: 'purple',
    header: ['tear-off-calendar', 'gem-stone', 'wrapped-gift'],
    slogan: '充值五天得大奖',
    note: '每天充值任意金额，就算一天',
  },
  headerTime(SIZE),
  node(
    'content',
    {},
    [1, 2, 3].map(day => dayCell(day, { at: [(day - 2) * 214, 66], size: [204, 200], tone: 'purple' })),
    dayCell(4, { at: [-214, -148], size: [204, 200], tone: 'purple' }),
    dayCell(5, { at: [107, -148], size: [418, 200] }),
  ),
  label('label_hint', '充值后回到这里，奖励自动领取', { at: [0, -310], style: 'hint' }),
  sprite(
    'sprite_talk',
    'ui/tag/green',
    { at: [0, -310], size: [440, 54], hidden: true },
    label('txt', '今天已经充值，明天再来吧', { style: 'light' }),
  ),
);
