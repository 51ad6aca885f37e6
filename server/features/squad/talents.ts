/*
 * Answers requests to read, set and reset an account's talents, and leaves the rules about them to
 * the world module.
 */
import { register } from '../../net/registry';
import { resetTalents, setTalents, talentInfo } from '../../world/squad/talents';

register('coachHb@getTalentInfo', ({ account }) => talentInfo(account));

register('coachHb@upTalent', ({ account, args }) => {
  // "1,3;2,5" becomes [[1, 3], [2, 5]]; a part that is not a number reaches setTalents as NaN.
  const pairs = args.text('param', { min: 1, max: 200 }).split(';');
  setTalents(
    account,
    pairs.map(pair => pair.split(',').map(Number)),
  );
  return {};
});

register('coachHb@resetTalent', ({ account }) => {
  resetTalents(account);
  return {};
});
