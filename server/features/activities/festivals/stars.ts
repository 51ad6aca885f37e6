import { featured } from '../../../../content/catalogue/featured';
import { nthPlayer, type Player } from '../../../../content/catalogue/players';
import { playerReward } from '../../../../content/catalogue/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { defineActivity, Goals, type Run, things } from '../../../world/activities';
import { cardsOf } from '../../../world/squad/roster';

const STARS = [0, 1, 2, 3, 4, 5];

/** A card that has risen to a higher quality has been through all stars of its own. */
const hasReached = ({ account }: Run, { memberId, quality }: Player, star: number) =>
  cardsOf(account).some(card => card.memberId === memberId && (card.quality > quality || card.star >= star));

const [dama, wangzi, jiji] = featured.starUp;

const EVENTS = [
  [ActivityId.chongxing_jiji, [jiji], 'icon_draw'],
  [ActivityId.chongxing_dama, [dama], 'icon_draw'],
  [ActivityId.chongxing_wangzi, [wangzi], 'icon_draw'],
  [ActivityId.ValentineCollect, [nthPlayer(4, 4, 0), nthPlayer(4, 3, 0)], 'icon_greatdraw'],
  [ActivityId.WomenMember, [nthPlayer(4, 2, 0), nthPlayer(4, 1, 0)], 'item_star'],
] as const;

for (const [id, players, pic] of EVENTS) {
  const names = players.map(({ name }) => name).join('和');
  const goals = new Goals(
    'stars',
    STARS.map(star => ({
      intro: star ? `将${names}提升至${star}星` : `拥有${names}`,
      progress: run => players.filter(player => hasReached(run, player, star)).length,
      target: players.length,
      reward: things({ [pic]: 2 * (star + 1), icon_diam: 100 * (star + 1) }),
    })),
  );
  const conditionOf = (run: Run, star: number) =>
    players.map(player => ({ ...playerReward(player.memberId), star, state: Number(hasReached(run, player, star)) }));
  defineActivity(id, {
    info: run => ({
      starList: goals.list(run).map(({ intro, state, reward }, index) => ({
        state,
        reward,
        conditionIntro: intro,
        condition: conditionOf(run, STARS[index]!),
      })),
    }),
    hasTip: goals.hasClaimable,
    getReward: goals.claimAll,
    owed: goals.settleDue,
  });
}
