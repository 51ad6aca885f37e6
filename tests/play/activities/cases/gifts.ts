import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { Actions } from '../../../../src/net/Network';
import { findNode } from '../../harness/findNode';
import type { Move } from '../../harness/moves';
import { type ActivityCase, FIRST_SLOT, festivalBanner, rewards } from '../ActivityCase';

/** Gives it to the first of the list. */
const sending = (hub: string, choice: string, row: string): Move[] => [
  `${hub}/send/btn_send`,
  `${choice}/window/tableview/view/content/${row}/choose`,
  `${choice}/window/btn_buy`,
  game => game.tapText('prefab_tip_window', '确定'),
  game => game.waitFor(() => !findNode(choice)),
  game => game.advance(0.5),
];

/** Finds the gift in the record. */
const finding = (hub: string, record: string): Move[] => [
  `${hub}/btn_gift`,
  game => game.waitForText(`${record}/window/tableview`, '绿茵老将'),
  `${record}/window/btn_close`,
];

const VALENTINE = 'prefab_valentine/window';
const NEW_YEAR = 'prefab_yuandan_gift/window';

const choosing = (half: string, option: number): Move[] => [
  `${NEW_YEAR}/${half}/rewards/reward1/item`,
  `${NEW_YEAR}/choose/rewards/${option}/reward`,
  `${NEW_YEAR}/choose/btn_choose`,
];

export const cases: ActivityCase[] = [
  {
    id: ActivityId.ValentineSendGift,
    with: [ActivityId.ValentinePack],
    way: [FIRST_SLOT, festivalBanner(ActivityId.ValentineSendGift)],
    window: 'prefab_valentine',
    hasDot: true,
    take: [
      `${VALENTINE}/buy/btn_buy`,
      rewards,
      ...sending(VALENTINE, 'prefab_valentine_send', 'prefab_valentine_list_node'),
      ...finding(VALENTINE, 'prefab_valentine_gift_record'),
    ],
    givesNothing: true,
    afterwards: ['window/send/btn_send', '已赠送'],
    again: '',
  },
  {
    id: ActivityId.yuandan_gift,
    way: [FIRST_SLOT],
    window: 'prefab_yuandan_gift',
    hasDot: true,
    take: [
      ...choosing('send', 3),
      ...sending(NEW_YEAR, 'prefab_yuandan_gift_choose', 'prefab_yuandan_gift_choose_node'),
      ...choosing('buy', 2),
      `${NEW_YEAR}/buy/btn_buy`,
      rewards,
      ...finding(NEW_YEAR, 'prefab_yuandan_gift_record'),
    ],
    showsRewardsItself: true,
    afterwards: ['window/buy/txtName', '暖冬白熊'],
    again: [Actions.PayCreateOrder, `activity_${ActivityId.yuandan_gift}_2`, '', ''],
  },
];
