/*
 * Gives the whole team a percentage on an attribute for each set of players that the account owns
 * completely. Ownership is worked out afresh from the member ids for the bonus, the page and the
 * tip alike. The only thing stored is which complete sets the page has already shown, and the tip
 * compares against that.
 */
import { attrNames, makeAttrs } from '../../../content/catalogue/squad/attributes';
import { combinations } from '../../../content/catalogue/squad/combinations';
import { FuncId } from '../../../src/names/FuncId';
import { register } from '../../net/registry';
import { isFunctionOpen } from '../../world/functions';
import { defineSlice, type Owner } from '../../world/Owner';
import { ownedMemberIds } from '../../world/squad/roster';
import { defineTeamBonus } from '../../world/squad/strength';
import { defineTip } from '../../world/tips';

const seenData = defineSlice('combinations', () => ({ complete: [] as number[] }));

function completeOf(owner: Owner) {
  const owned = ownedMemberIds(owner);
  return combinations.filter(({ members }) => members.every(({ memberId }) => owned.has(memberId)));
}

defineTeamBonus('attrCollection', owner => {
  const complete = completeOf(owner);
  // Sets that favour the same attribute add up. With 2 and 3 percent on one attribute, a card with
  // 400 in it gains 20; the function returns this gain, not the new total.
  const percent = makeAttrs(key => complete.reduce((sum, one) => sum + (one.attr === key ? one.percent : 0), 0));
  return (_card, own) => makeAttrs(key => (own[key] * percent[key]) / 100);
});

register('member@getCombinationInfo', ({ account }) => {
  const owned = ownedMemberIds(account);
  // Replaces the whole list, so opening the page puts the tip out until another set is completed.
  seenData(account).complete = completeOf(account).map(({ id }) => id);
  return {
    combinationList: combinations.map(({ id, attr, percent, members }) => ({
      id,
      effectIntro: `集齐后全队${attrNames[attr]}<color=#2c7a33>+${percent}%</color>`,
      members: members.map(({ memberId, pic, name }) => ({ have: owned.has(memberId), pic, name })),
    })),
  };
});

defineTip('memberCombination', account => ({
  hasTips:
    completeOf(account).some(({ id }) => !seenData(account).complete.includes(id)) &&
    isFunctionOpen(account, FuncId.MemberGroup),
}));
