/*
 * Records which players and coaches an account has ever owned and pays for each entry once. Visits
 * save what is owned, claims add ids to claimed, and the lists and tips are worked out from the
 * two. Claimed players also add up to a score, whose levels have rewards of their own, tracked by
 * the number of levels claimed. Claimed coaches give talent points instead.
 */
import { playerById, players } from '../../../content/catalogue/players';
import { itemReward } from '../../../content/catalogue/rewards';
import { coachById, coaches } from '../../../content/catalogue/squad/coaches';
import { FuncId } from '../../../src/names/FuncId';
import { TaskState } from '../../../src/names/TaskState';
import type { ScoreLadder } from '../../../src/squad/tujian/records';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { onEveryVisit } from '../../world/accounts/visits';
import { isFunctionOpen } from '../../world/functions';
import { defineSlice, type Owner } from '../../world/Owner';
import { give, heaped, showReward, showRewards } from '../../world/rewards';
import { coachesOf } from '../../world/squad/coaches';
import { cardsOf } from '../../world/squad/roster';
import { talentPoints, totalTalentLevel } from '../../world/squad/talents';
import { veteranCards } from '../../world/squad/veteran';
import { countInBag } from '../../world/things/items';
import { defineTip } from '../../world/tips';
import { scoreFor, scoreLevels } from './scoreLevels';

type Kind = 'players' | 'coaches';

const SCORE_A_DIAMOND = 2.5;
const VETERAN_LEVELS = 5;

/** He has owned most plain players at some time, and has yet to claim those of his bench. */
const veteranClaims = (): number[] => {
  // Bench here means levels 2 to 49. Of the players below quality 4, two in three are taken by
  // their place in the catalogue, and the Set drops repeated ids, which hasUnclaimed would
  // otherwise count twice.
  const bench = veteranCards.filter(({ lv }) => lv > 1 && lv < 50).map(({ memberId }) => memberId);
  const once = players.filter(({ quality }, i) => quality < 4 && i % 3 > 0);
  return [...new Set([...veteranCards, ...once].map(({ memberId }) => memberId))].filter(id => !bench.includes(id));
};

/** Catalogue ids of all that has been owned, and of what has given its points; and the levels that have been claimed. */
const handbook = defineSlice('handbook', ({ start }) => {
  const claimed = start === 'veteran' ? veteranClaims() : [];
  // known gets a copy, since claimEntries pushes to claimed in place and must not change known
  // with it.
  return {
    players: { known: [...claimed], claimed },
    coaches: { known: [] as number[], claimed: [] as number[] },
    claimedLevels: start === 'veteran' ? VETERAN_LEVELS : 0,
  };
});

function knownOf(owner: Owner, kind: Kind): Set<number> {
  // Adds what is owned at the moment, so that something gained since the last visit counts at
  // once.
  const owned =
    kind === 'players' ? cardsOf(owner).map(card => card.memberId) : coachesOf(owner).map(one => one.coachId);
  return new Set([...handbook(owner)[kind].known, ...owned]);
}

// Before a request can spend them.
onEveryVisit(account => {
  for (const kind of ['players', 'coaches'] as const) handbook(account)[kind].known = [...knownOf(account, kind)];
});

/**
 * Comparing sizes is enough as long as claimed holds only known ids and none twice.
 */
const hasUnclaimed = (owner: Owner, kind: Kind) => knownOf(owner, kind).size > handbook(owner)[kind].claimed.length;

interface Known {
  name: string;
  pic: string;
  quality: number;
  sp: number;
  season?: number;
}

/** Gives the part of each entry that players and coaches share. */
function entryMaker(owner: Owner, kind: Kind) {
  // Both sets are built once per maker and not once for each entry of the catalogue.
  const known = knownOf(owner, kind);
  const claimed = new Set(handbook(owner)[kind].claimed);
  return (id: number, { name, pic, quality, sp, season = 0 }: Known) => ({
    name,
    pic,
    quality,
    sp,
    showQuality: quality,
    star: 0,
    season,
    unlock: known.has(id),
    canReward: known.has(id) && !claimed.has(id),
  });
}

/** Marks one as claimed, or with 0 all. Answers their ids. */
function claimEntries(owner: Owner, kind: Kind, wanted: number): number[] {
  const { claimed } = handbook(owner)[kind];
  // An id that is unknown or already claimed finds nothing here and is refused below, so no entry
  // pays twice.
  const ids = [...knownOf(owner, kind)].filter(id => !claimed.includes(id) && (wanted === 0 || id === wanted));
  demand(ids.length > 0, '没有可领取的图鉴奖励');
  claimed.push(...ids);
  return ids;
}

const scoreOf = (ids: readonly number[]) => ids.reduce((sum, id) => sum + scoreFor(playerById(id)!), 0);
/**
 * Quality 5 gives 3 points; quality 3 and below give 1.
 */
const pointsFor = ({ quality }: { quality: number }) => Math.max(1, quality - 2);

function standingOf(owner: Owner) {
  const currScore = scoreOf(handbook(owner).players.claimed);
  // Counts the thresholds reached, so scoreLevels has to rise for this to be a level. The score
  // comes from claimed players and not from all owned ones. Past the top level, the next score
  // stays that of the last.
  const currLv = scoreLevels.filter(({ needScore }) => currScore >= needScore).length;
  return { currLv, currScore, nextLvScore: (scoreLevels[currLv] ?? scoreLevels.at(-1)).needScore };
}

const hasLevelReward = (owner: Owner) => standingOf(owner).currLv > handbook(owner).claimedLevels;

register('member@getHandbookList', ({ account }) => {
  const entry = entryMaker(account, 'players');
  const standing = standingOf(account);
  return {
    ...standing,
    maxLv: scoreLevels.length,
    lastLvNeedScore: scoreLevels[standing.currLv - 1]?.needScore ?? 0,
    hasReward: Number(hasLevelReward(account)),
    handbookList: players.map(player => {
      const { memberId, type } = player;
      return { ...entry(memberId, player), memberId, memberType: type, rewardScore: scoreFor(player) };
    }),
  };
});

register('member@getHandbookReward', ({ account, args }) => {
  const ids = claimEntries(account, 'players', args.has('memberId') ? args.int('memberId') : 0);
  // At 2.5 score a diamond, 50 score pays 20.
  return { reward: give(account, [itemReward('icon_diam', scoreOf(ids) / SCORE_A_DIAMOND)]) };
});

register('member@getHandbookRewardList', ({ account }): ScoreLadder => {
  const standing = standingOf(account);
  // With 5 levels claimed and 7 reached, indexes 0 to 4 are claimed, 5 and 6 are done and the rest
  // are running.
  const stateOf = (index: number) => {
    if (index < handbook(account).claimedLevels) return TaskState.claimed;
    return index < standing.currLv ? TaskState.done : TaskState.running;
  };
  const scoreRewardList = scoreLevels.map(({ needScore, reward }, index) => ({
    needScore,
    state: stateOf(index),
    reward: showRewards(account, reward),
  }));
  return { ...standing, scoreRewardList };
});

register('member@getScoreReward', ({ account }) => {
  demand(hasLevelReward(account), '没有可领取的奖励');
  const { currLv } = standingOf(account);
  // Cut out before claimedLevels moves, or the slice would be empty. With 5 claimed and 7 reached,
  // it holds the sixth and seventh levels.
  const due = scoreLevels.slice(handbook(account).claimedLevels, currLv);
  handbook(account).claimedLevels = currLv;
  return { reward: give(account, heaped(due.flatMap(({ reward }) => reward))) };
});

register('coachHb@getInfo', ({ account }) => {
  const entry = entryMaker(account, 'coaches');
  // The coaches are copied before sorting, as sort works in place and would reorder the catalogue
  // for its other users.
  return {
    item: showReward(account, talentPoints(0)),
    talentTotalLv: totalTalentLevel(account),
    handbookList: [...coaches]
      .sort((a, b) => a.quality - b.quality)
      .map(coach => ({
        ...entry(coach.coachId, coach),
        id: coach.coachId,
        coachId: coach.coachId,
        rewardScore: pointsFor(coach),
      })),
  };
});

register('coachHb@getReward', ({ account, args }) => {
  const ids = claimEntries(account, 'coaches', args.int('coachId'));
  return { reward: give(account, [talentPoints(ids.reduce((sum, id) => sum + pointsFor(coachById(id)!), 0))]) };
});

defineTip('handbook', account => ({ hasReward: hasUnclaimed(account, 'players') || hasLevelReward(account) }));

defineTip('coachHandbook', account => {
  // Both hints wait for the coach function to open. The second asks only whether there are talent
  // points in the bag, not whether they are enough for a level.
  const isOpen = isFunctionOpen(account, FuncId.CoachGroup);
  return {
    hasReward: isOpen && hasUnclaimed(account, 'coaches'),
    canUpTalent: isOpen && countInBag(account, talentPoints(0)) > 0,
  };
});
