import { ActivityId } from '../../../src/names/activities/ActivityId';
import { DrawType } from '../../../src/names/squad/draws';
import type { OverlordRecord } from '../../../src/squad/drop/records';
import { demand } from '../../net/Refusal';
import { defineActivity, type Run } from '../../world/activities';
import { type Limit, use, used } from '../../world/progress/limits';
import { termsWon } from '../../world/society/overlord';
import { draw, playerPrizes } from '../../world/trade/draws';
import { historyOf, oddsOf, payForDraws, playerPool, termsOf } from './terms';

const AT_A_TIME = 10;

/** The pool grows richer with the draws of a run: plain, bronze, silver, gold. Its promises go on through all of them. */
const tiers = [
  [0, 26, 2],
  [50, 25, 3],
  [100, 24, 4],
  [150, 23, 6],
].map(([from, callType, red]) => ({
  from,
  callType,
  pool: playerPool('overlord', playerPrizes({ 2: 50 - red, 3: 38, 4: 12, 5: red * 0.85, 6: red * 0.15 })),
}));

const drawsOf = (run: Run): Limit => ({
  key: run.key('draws'),
  period: run.period,
  max: termsWon(run.account).maxCallTimes,
  refusal: '本期的招募次数已用完',
});
const made = (run: Run) => used(run.account, drawsOf(run));
const tierOf = (run: Run) => tiers.filter(({ from }) => from <= made(run) + termsWon(run.account).headStart).at(-1)!;

defineActivity(ActivityId.BazhuDrop, {
  info(run) {
    const terms = termsOf(run.account, { pool: tierOf(run).pool });
    const [{ resCost }, ten] = terms.drawTypes;
    const drawTypes: OverlordRecord['drawTypes'] = [{ resCost }, ten];
    return {
      ...terms,
      drawTypes,
      drawTimes: made(run),
      freeDraw: termsWon(run.account).freeCallTimes,
      maxDraw: termsWon(run.account).maxCallTimes,
      callType: tierOf(run).callType,
    };
  },
  hasTip: run => made(run) < termsWon(run.account).freeCallTimes,
  leavesDotToList: true,
  getReward(run, type) {
    const { pool } = tierOf(run);
    demand(Number(type) === DrawType.ten, '抽取次数有误');
    use(run.account, drawsOf(run), AT_A_TIME);
    if (made(run) > termsWon(run.account).freeCallTimes) payForDraws(run.account, AT_A_TIME);
    return draw(run.account, pool, AT_A_TIME);
  },
  getProb: run => ({ normalCall: oddsOf(tierOf(run).pool) }),
  getExploreRecord: run => historyOf(run.account, tierOf(run).pool),
});
