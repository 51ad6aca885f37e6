/*
 * Serves jersey numbers: listing them, making one, raising its stars, and putting it on or taking
 * it off a card. The handlers check the request and leave the change to the numberSkills
 * functions, which work on the account's own records. Making and raising share improveNumber and
 * differ only in whether the number must be absent or present beforehand. The tip at the end looks
 * at the same costs and records to tell whether anything can be done.
 */
import { numberReward } from '../../../content/catalogue/rewards';
import { jerseyNumbers } from '../../../content/catalogue/squad/numberSkills';
import { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import type { Owner } from '../../world/Owner';
import { showReward } from '../../world/rewards';
import { withRise } from '../../world/squad/cards/cardRise';
import { hasLegendTips } from '../../world/squad/outfit/legends';
import {
  findNumber,
  improveNumber,
  nextNumberCost,
  takeOffNumber,
  wearNumber,
} from '../../world/squad/outfit/numberSkills';
import { numberRecord } from '../../world/squad/outfit/outfitRecords';
import { cardOf, singleCard } from '../../world/squad/roster';
import { countInBag } from '../../world/things/items';
import { defineTip } from '../../world/tips';

// Those that have been made come first, and all keep their places while they gain stars.
register('member@getNumberSkill', ({ account }) => ({
  numberSkillInfo: jerseyNumbers
    .map(({ skillId }) => ({ numSkillInfo: numberRecord(account, skillId) }))
    .sort((a, b) => Number(b.numSkillInfo.have) - Number(a.numSkillInfo.have)),
}));

register('member@mergeNumberSkill', ({ account, args }) => {
  const skillId = args.int('skillId');
  demandOpen(account, FuncId.NumberSkill);
  demand(!findNumber(account, skillId), '已经拥有该号码');
  // The first improvement is what creates the number, so without the demand above a repeated
  // request would raise its stars instead.
  improveNumber(account, skillId);
  return { reward: [showReward(account, numberReward(skillId))] };
});

register('member@upStarNumberSkill', ({ account, args }) => {
  demand(findNumber(account, args.int('skillId')), '尚未拥有该号码');
  improveNumber(account, args.int('skillId'));
  return {};
});

register('member@equipNumberSkill', ({ account, args }) => {
  demandOpen(account, FuncId.NumberSkill);
  const { id } = singleCard(account, args.int('playerMemberId'));
  withRise(account, id, () => wearNumber(account, id, args.int('skillId')));
  return {};
});

register('member@removeNumberSkill', ({ account, args }) => {
  takeOffNumber(account, cardOf(account, args.int('playerMemberId')));
  return {};
});

/**
 * An undefined cost means there is no next step to pay for. Holding exactly the cost is enough:
 * with a cost of 3, a bag of 3 passes and 2 does not.
 */
function canImprove(owner: Owner, skillId: number): boolean {
  const cost = nextNumberCost(owner, skillId);
  return cost !== undefined && countInBag(owner, cost) >= cost.num;
}

// While the function is closed nothing is looked up; otherwise one number that can be improved or
// has a legend tip is enough.
defineTip('numberSkill', account => ({
  hasTips:
    isFunctionOpen(account, FuncId.NumberSkill) &&
    jerseyNumbers.some(({ skillId }) => canImprove(account, skillId) || hasLegendTips(account, skillId)),
}));
