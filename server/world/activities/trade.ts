import type { Reward } from '../../../content/catalogue/rewards';
import type { ShopGoods } from '../../../src/model/records/money/ShopGoods';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { demand } from '../../net/Refusal';
import { pickWeighted } from '../chance';
import { give, take } from '../rewards';
import { draw, type Pool, type Prize } from '../trade/draws';
import { buy, type Goods, goodsOf, type Shop } from '../trade/shops';
import { defineRunState, type Run } from './Run';

/** Draws once or ten times from a pool, for one ticket each. The pool's promises outlast the run. */
export function drawForTickets(run: Run, pool: Pool, ticket: Reward, times: number): RewardRecord[] {
  demand(times === 1 || times === 10, '抽取次数有误');
  take(run.account, [{ ...ticket, num: ticket.num * times }]);
  return draw(run.account, pool, times);
}

/** The places of the prizes that `drawFromBoard` has given. */
export const prizeBoard = defineRunState('board', () => ({ taken: [] as number[] }));

/** Draws one of the prizes that are left: each is there once a run. Answers it with its place. */
export function drawFromBoard(run: Run, prizes: readonly Prize[], price: Reward) {
  const { taken } = prizeBoard(run);
  const rest = prizes.filter((_, index) => !taken.includes(index));
  demand(rest.length > 0, '奖励已全部抽完');
  take(run.account, [price]);
  const prize = pickWeighted(run.account.world.random, rest);
  taken.push(prizes.indexOf(prize));
  return { index: prizes.indexOf(prize), reward: give(run.account, [prize.reward]) };
}

/** Goods for currencies, whose stock lasts for a run unless they have a period of their own. */
export function runShop(goods: readonly Goods[]) {
  const shopOf = (run: Run): Shop => ({ key: run.key('shop'), period: run.period, goods });
  return {
    list: (run: Run): ShopGoods[] => goodsOf(run.account, shopOf(run)),
    /** `param` is an id and a count, joined by ":". */
    buy(run: Run, param: string): RewardRecord[] {
      const [id, num] = param.split(':').map(Number);
      return buy(run.account, [shopOf(run)], id!, num);
    },
  };
}
