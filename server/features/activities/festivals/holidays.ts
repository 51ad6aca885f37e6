/*
 * Defines a sign-in calendar and a recharge ladder for each of two holidays. The calendars share
 * all days but the last, and the ladders share all steps and differ in the top prize and the item
 * given along the way.
 */
import { avatarReward } from '../../../../content/catalogue/looks';
import { nthPlayer } from '../../../../content/catalogue/players';
import { playerReward, type Reward } from '../../../../content/catalogue/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { defineActivity, rechargeLadder, signIn, things } from '../../../world/activities';

const FIRST_DAYS = {
  icon_diam: 88,
  icon_draw: 2,
  icon_money: 200_000,
  icon_energy: 100,
  item_star: 4,
  icon_greatdraw: 2,
};

for (const [id, last] of [
  [ActivityId.yuandan_login, avatarReward('pet_tuolu')],
  [ActivityId.WomenLogin, playerReward(nthPlayer(4, 2, 0).memberId)],
] as const) {
  // The helper takes a list of rewards for each day, hence the inner array. Six shared days and
  // the special one make seven.
  defineActivity(id, signIn([...things(FIRST_DAYS), last].map(reward => [reward])));
}

const AMOUNTS = [6, 30, 98, 198, 328];
const TOP_AMOUNT = 648;

/**
 * Step 6 gives 2 of the item and 12 diamonds, step 328 gives 10 and 656. Only the top step carries
 * the prize.
 */
const ladderTo = (prize: Reward, pic: string) =>
  rechargeLadder([
    ...AMOUNTS.map((amount, index): [number, Reward[]] => [
      amount,
      things({ [pic]: 2 * (index + 1), icon_diam: amount * 2 }),
    ]),
    [TOP_AMOUNT, [prize, ...things({ item_cup: 3, icon_diam: TOP_AMOUNT * 2 })]],
  ]);

defineActivity(ActivityId.WomenLeiChong, ladderTo(avatarReward('suit_3'), 'icon_draw'));

const { memberId } = nthPlayer(5, 4, 0);
const newYear = ladderTo(playerReward(memberId), 'icon_greatdraw');

// Wraps the info of the ladder to add the id of the prize player, and keeps everything else the
// ladder defines.
defineActivity(ActivityId.yuandan_charge, { ...newYear, info: run => ({ ...newYear.info(run), memberId }) });
