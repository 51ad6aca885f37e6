/*
 * Raises an account's coaches by levels, paid in coach experience, and by stars, paid in copies of
 * the same coach. `nextStep` and `levelCost` hold the prices; the details, the requests and the
 * tip all draw on them, so what is shown agrees with what is taken. Stars and quality set the cap
 * on levels, and five stars lead over into the next quality. Whoever is spent or reset returns the
 * full price of his levels.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { coachById } from '../../../content/catalogue/squad/coaches';
import type { CoachDetailRecord } from '../../../src/model/records/squad/CoachRecord';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { defineSlice, type Owner } from '../../world/Owner';
import { playerOf } from '../../world/player';
import { count } from '../../world/progress/counters';
import { give, showReward, showRewards, take } from '../../world/rewards';
import {
  coachAttrs,
  coachesOf,
  coachOf,
  coachView,
  consumeCoaches,
  newCoach,
  type OwnCoach,
  seatOf,
} from '../../world/squad/coaches';
import { defineTip } from '../../world/tips';

const QUALITY = { lowest: 3, highest: 6 };
const MAX_STARS = 5;
const FIRST_LEVEL_CAP = 10;
const LEVELS_A_STAR = 5;
/**
 * Bounds only the target that `levelInfo` proposes; `coach@upLv` accepts any level up to the cap.
 */
const LEVELS_A_PRESS = 10;

/** A higher quality begins where the five stars of the one before have ended. */
const levelCapOf = ({ quality, star }: Pick<OwnCoach, 'quality' | 'star'>) =>
  FIRST_LEVEL_CAP + LEVELS_A_STAR * ((quality - QUALITY.lowest) * MAX_STARS + star);
/**
 * Works out as 10 + 5 * (3 * 5 + 5) = 110. A coach of quality 5 without stars stops at 10 + 5 * 10
 * = 60.
 */
const MAX_LEVEL = levelCapOf({ quality: QUALITY.highest, star: MAX_STARS });

/** The highest quality to which each coach has been raised. */
const bestQualities = defineSlice<Record<number, number>>('coachQualities', () => ({}));

/**
 * Adds up the price of each level left behind, without `to` itself: from 1 to 3 costs 20 + 50 =
 * 70. Since every level is rounded by itself, the total is the same in one press or in many.
 */
function levelCost(from: number, to: number) {
  let sum = 0;
  for (let lv = from; lv < to; lv++) sum += Math.round(2 * lv ** 1.4) * 10;
  return itemReward('icon_coachexp', sum);
}

/**
 * Level 1 has cost nothing, so such coaches are left out and the list may be empty.
 */
const refundOf = (coaches: OwnCoach[]) => coaches.filter(({ lv }) => lv > 1).map(({ lv }) => levelCost(1, lv));

/** What his next star step makes of him, and the copies that it takes. Nothing after the last one. */
function nextStep({ coachId, quality, star }: OwnCoach) {
  const advances = star === MAX_STARS;
  if (advances && quality === QUALITY.highest) return undefined;
  const first = coachById(coachId)!.quality;
  // Copies are counted in the coach's catalogue quality. One who began at 4 and has five stars at
  // quality 5 needs 1 + 1 + 1 = 3 copies of quality 4, and becomes quality 6 with no stars.
  return {
    grown: advances ? { quality: quality + 1, star: 0 } : { quality, star: star + 1 },
    cost: { memberType: coachId, quality: first, star: 0, num: 1 + (quality - first) + Number(advances) },
  };
}

/**
 * A coach can't pay for himself. After his last step there is no cost, the comparison is with
 * undefined, and no copy fits.
 */
const paysFor = (coach: OwnCoach, copy: OwnCoach) =>
  copy.id !== coach.id && copy.coachId === coach.coachId && copy.quality === nextStep(coach)?.cost.quality;

function canUpStar(owner: Owner, coach: OwnCoach): boolean {
  // Copies that sit in the coach group don't count as spare, so the tip doesn't urge the user to
  // spend them.
  const spare = coachesOf(owner).filter(copy => paysFor(coach, copy) && seatOf(owner, copy) < 0);
  return spare.length >= (nextStep(coach)?.cost.num ?? Number.POSITIVE_INFINITY);
}

const canReach = (owner: Owner, coach: OwnCoach, lv: number) =>
  lv <= levelCapOf(coach) && levelCost(coach.lv, lv).num <= playerOf(owner).coachexp;

/** What the next press does: as many levels as the experience pays for, or one that it doesn't, or why there is none. */
function levelInfo(owner: Owner, coach: OwnCoach) {
  const { lv, star } = coach;
  if (lv >= MAX_LEVEL) return { targetUpLv: lv, upLvCost: [] };
  // At the cap, a coach with stars to gain is told which star lifts it; with five stars, the level
  // at which he is stuck is given instead.
  if (lv >= levelCapOf(coach))
    return { targetUpLv: lv, upLvCost: [], ...(star < MAX_STARS ? { upLvLimitStar: star + 1 } : { upLvLimit: lv }) };
  let targetUpLv = lv + 1;
  // The target starts one level up even if that can't be paid, so a price is always on show. It
  // then grows while cap and experience allow, by ten levels at most: from 7 under a cap of 10 it
  // ends at 10.
  while (targetUpLv < lv + LEVELS_A_PRESS && canReach(owner, coach, targetUpLv + 1)) targetUpLv++;
  return { targetUpLv, upLvCost: [showReward(owner, levelCost(lv, targetUpLv))] };
}

register('coach@getList', ({ account }) => ({ coachList: coachesOf(account).map(coach => coachView(account, coach)) }));

register('coach@getInfo', ({ account, args }): CoachDetailRecord => {
  const coach = coachOf(account, args.int('id'));
  const step = nextStep(coach);
  return {
    ...coachView(account, coach),
    ...levelInfo(account, coach),
    currQuality: coach.quality,
    maxLv: MAX_LEVEL,
    upStarCost: step ? [step.cost] : [],
    nextStarQuality: step?.grown.quality ?? coach.quality,
    canUpStar: canUpStar(account, coach),
  };
});

register('coach@getNpcInfo', ({ account, args }) => {
  const { coachId } = coachById(args.int('coachId')) ?? refuse('找不到该教练');
  const quality = args.int('quality', { min: QUALITY.lowest, max: QUALITY.highest });
  // Shows a coach made up from the quality and stars in the request, not one whom the account
  // owns.
  return coachView(account, newCoach(coachId, { quality, star: args.int('star', { max: MAX_STARS }) }));
});

register('coach@upLv', ({ account, args }) => {
  const coach = coachOf(account, args.int('id'));
  const lv = args.int('lv');
  demand(lv > coach.lv, '教练已达到该等级');
  demand(lv <= levelCapOf(coach), '已达到等级上限');
  take(account, [levelCost(coach.lv, lv)]);
  // Must come before the new level is written, or the difference to count would be zero.
  count(account, 'coachLevelUp', lv - coach.lv);
  coach.lv = lv;
  return {};
});

register('coach@upStar', ({ account, args }) => {
  const coach = coachOf(account, args.int('id'));
  const { grown, cost } = nextStep(coach) ?? refuse('已达到最高星级');
  const spent = consumeCoaches(account, args.text('consumerIds', { max: 200 }).split(',').map(Number), coach);
  // The number has to match exactly; a copy too many is refused just as one too few.
  demand(spent.length === cost.num && spent.every(copy => paysFor(coach, copy)), '材料不符合要求');

  // A copy, because `Object.assign` below changes the coach in place and the reply compares him
  // before and after.
  const before = { ...coach };
  const best = bestQualities(account);
  // True only when the quality itself rises beyond any recorded for this coach. The first copy to
  // go from 5 to 6 counts, a second one doing the same doesn't, and neither does a mere star.
  const newHandbook = grown.quality > Math.max(before.quality, best[coach.coachId] ?? 0);
  if (newHandbook) best[coach.coachId] = grown.quality;
  Object.assign(coach, grown);
  return {
    attrsBefore: coachAttrs(before),
    attrsAfter: coachAttrs(coach),
    beforeQuality: before.quality,
    afterQuality: coach.quality,
    sp: coachById(coach.coachId)!.sp,
    newHandbook,
    reward: give(account, refundOf(spent)),
  };
});

register('coach@previewReset', ({ account, args }) => ({
  reward: showRewards(account, refundOf([coachOf(account, args.int('id'))])),
}));

register('coach@reset', ({ account, args }) => {
  const coach = coachOf(account, args.int('id'));
  demand(coach.lv > 1, '等级为1，无需重置');
  // Has to be worked out while the old level still stands, since `refundOf` reads it. Stars and
  // quality stay as they are.
  const reward = give(account, refundOf([coach]));
  coach.lv = 1;
  return { reward };
});

defineTip('coach', account => {
  // Only coaches in the group get an entry, by id: true if the next level or the next star can be
  // paid.
  const seated = coachesOf(account).filter(coach => seatOf(account, coach) >= 0);
  return Object.fromEntries(
    seated.map(coach => [coach.id, canReach(account, coach, coach.lv + 1) || canUpStar(account, coach)]),
  );
});
