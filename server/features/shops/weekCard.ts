import { itemReward as item } from '../../../content/catalogue/rewards';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { demand } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { defineActivity, defineRunState, type Run, runOf, sell } from '../../world/activities';
import { give } from '../../world/rewards';
import { noClaims, TwoTracks } from './twoTracks';

const days = [
  [item('icon_money', 30_000), item('icon_diam', 200)],
  [item('icon_energy', 30), item('icon_draw', 2)],
  [item('icon_memberexp', 5000), item('icon_diam', 200)],
  [item('box_wood', 1), item('icon_equipdraw02', 3)],
  [item('icon_money', 50_000), item('icon_diam', 300)],
  [item('icon_energy', 60), item('icon_draw', 3)],
  [item('icon_draw', 1), item('box_gold', 1)],
].map(([low, high]) => ({ low, high }));

const claimsOf = defineRunState('weekCard', noClaims);
const tracksOf = (run: Run) => new TwoTracks(run.account, days, Math.min(run.day, days.length), claimsOf(run));

export function hasWeekCard(account: Account): boolean {
  const run = runOf(account, ActivityId.weekcard);
  return !!run && claimsOf(run).isBought;
}

const offer = sell(ActivityId.weekcard, 'card', {
  name: '周卡',
  price: 30,
  check: run => demand(!claimsOf(run).isBought, '本周已经购买过周卡'),
  grant(run) {
    claimsOf(run).isBought = true;
    return give(run.account, [item('icon_diam', 300)]);
  },
});

defineActivity(ActivityId.weekcard, {
  info: run => ({
    open: Number(claimsOf(run).isBought),
    payNum: offer.costNum,
    payInfo: offer,
    intro: '每日商店刷新半价',
    orderList: tracksOf(run).rows.map((row, i) => ({ ...row, day: i + 1 })),
  }),
  hasTip: run => tracksOf(run).due.length > 0,
  getReward: run => tracksOf(run).claim(),
  owed: run => tracksOf(run).settlePaid(),
});
