/*
 * Repeats won stages without playing them, for energy and an attempt each, or by storm once the
 * day's attempts are gone. Both requests go through payForWins, which checks the stage, cuts the
 * number of wins to what the energy allows and charges it; then they take their own price and call
 * giveDrops. An advert can bring back the attempts at a chapter's last stage.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import type { StormMeans } from '../../../src/model/records/competitions/campaign';
import { placeOf, STAGES_A_CHAPTER } from '../../../src/names/competitions/stages';
import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import type { Arguments } from '../../net/Arguments';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { isFunctionOpen } from '../../world/functions';
import { defineAdvert } from '../../world/money/adverts';
import type { Owner } from '../../world/Owner';
import { pay, playerOf } from '../../world/player';
import { starsAt } from '../../world/progress/campaign';
import { renew, use } from '../../world/progress/limits';
import { countHeld, showReward, take } from '../../world/rewards';
import { attemptsAt, attemptsLeft, checkOpen, energyCost, giveDrops } from './rules';

/**
 * Bounds the num of a request, and is also shown to the client as the attempts of a drill.
 */
export const MOST_AT_ONCE = 10;
const STORM_DIAMONDS = 20;

const stormItems = (num: number) => itemReward('icon_storm', num);
/**
 * Grows evenly with the number: 3 storms cost 60 diamonds.
 */
const stormPrice = (storms: number) => itemReward('icon_diam', STORM_DIAMONDS * storms);

export const stormMeans = (owner: Owner): StormMeans => ({
  stormItemNum: countHeld(owner, stormItems(1)),
  stormCost: [showReward(owner, stormPrice(1))],
});

export const canSweep = (owner: Owner, stageId: number): boolean =>
  starsAt(owner, stageId) > 0 && isFunctionOpen(owner, FuncId.ArmyRushAttack);

/** Takes the energy for as many of the asked wins as it suffices for. Answers the stage, and how many those are. */
function payForWins(account: Account, args: Arguments<'armyId' | 'num'>): [stageId: number, wins: number] {
  const [stageId, asked] = [args.int('armyId'), args.int('num', { min: 1, max: MOST_AT_ONCE })];
  checkOpen(account, stageId);
  // canSweep tests the stars too; asking for them first gives a stage that is not yet won its own
  // message.
  demand(starsAt(account, stageId) > 0, '通关后才能扫荡');
  demand(canSweep(account, stageId), '扫荡功能尚未开启');
  // A single sweep needs just the first function, several at once need this one as well.
  demand(asked === 1 || isFunctionOpen(account, FuncId.ArmyTenRushAttack), '连续扫荡尚未开启');
  const cost = energyCost(stageId);
  // With 14 energy at a cost of 6, 5 asked wins become 2. With 2 energy the quotient is 0 and is
  // lifted to 1, so that pay meets a price it can refuse.
  const wins = Math.max(1, Math.min(asked, Math.floor(playerOf(account).energy / cost)));
  pay(account, { energy: cost * wins });
  return [stageId, wins];
}

register('power@quickAtt', ({ account, args }) => {
  const [stageId, wins] = payForWins(account, args);
  const attempts = attemptsAt(stageId);
  // Uses the wins that were paid for, not those asked for. A drill has no limit and skips this.
  if (attempts) use(account, attempts, wins);
  return { drop: [giveDrops(account, stageId, wins)] };
});

register('power@stormAtt', ({ account, args }) => {
  const [stageId, wins] = payForWins(account, args);
  demand(attemptsLeft(account, stageId) === 0, '挑战次数用完后才能强攻');
  // One means pays for all the wins: items if at least one is held, otherwise diamonds.
  take(account, [stormMeans(account).stormItemNum > 0 ? stormItems(wins) : stormPrice(wins)]);
  return { drop: [giveDrops(account, stageId, wins)] };
});

// Brings the attempts at a chapter's last stage back.
defineAdvert(AdType.Power_army_num, {
  perDay: 1,
  // No attempts left implies that the stage has a limit, which grant relies on when it renews it.
  isOffered: ({ account, id }) => placeOf(id) === STAGES_A_CHAPTER && attemptsLeft(account, id) === 0,
  grant({ account, id }) {
    renew(account, attemptsAt(id)!);
    return [];
  },
});
