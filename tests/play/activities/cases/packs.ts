import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { GameModule } from '../../../../src/names/GameModule';
import { Actions } from '../../../../src/net/Network';
import type { Move } from '../../harness/moves';
import { type ActivityCase, FIRST_SLOT, festivalBanner, opening, rewards } from '../ActivityCase';

const buys =
  (window: string, price: string): Move =>
  game =>
    game.tapText(`${window}/window/tableview`, price);

const linked = (id: ActivityId): ActivityCase => ({
  id,
  way: [opening('prefab_liangou', GameModule.Activity_Liangou, null, id)],
  window: 'prefab_liangou',
  hasDot: true,
  take: [buys('prefab_liangou', '免费'), rewards, buys('prefab_liangou', '¥6')],
  afterwards: ['window/tableview', '剩余 1/2'],
  again: [Actions.ActivityBuyDiamGift, id, 1],
});

const festive = (id: ActivityId, window: string): ActivityCase => ({
  id,
  way: [FIRST_SLOT, festivalBanner(id)],
  window,
  hasDot: false,
  take: [buys(window, '¥6'), rewards, buys(window, '¥6')],
  afterwards: ['window/tableview', /^精选礼包/],
  again: [Actions.PayCreateOrder, `activity_${id}_11`, '', ''],
});

export const cases: ActivityCase[] = [
  ...[ActivityId.LianGou, ActivityId.BrazilLianGouGift, ActivityId.JustarLianGouGift, ActivityId.mrt_gift].map(linked),
  festive(ActivityId.ValentinePack, 'prefab_valentine_charge_new'),
  festive(ActivityId.WomenCharge, 'prefab_women_charge'),
];
