/*
 * Builds the event pools when the module loads and defines an activity for each. A theme narrows
 * the players down, a seeded shuffle picks the featured ones, and these shape the prizes of a pool
 * that stays the same for every user. What depends on the user's run, the free draw and the cap,
 * is put together anew for each request.
 */
import { type Player, players } from '../../../content/catalogue/players';
import { numberReward } from '../../../content/catalogue/rewards';
import { jerseyNumbers } from '../../../content/catalogue/squad/numberSkills';
import { ActivityId as Id } from '../../../src/names/activities/ActivityId';
import { EVENT_POOLS, type EventPoolId } from '../../../src/names/squad/draws';
import { defineActivity, type Run } from '../../world/activities';
import { seeded, shuffled } from '../../world/chance';
import type { Prize } from '../../world/trade/draws';
import { poolRecord } from './normal';
import { call, favouring, historyOf, oddsOf, playerPool } from './terms';

/** Whom a pool features, and how many draws a run of it allows. */
interface Theme {
  fits(player: Player): boolean;
  /**
   * Left out, the pool has no limit on draws.
   */
  cap?: number;
  hasJerseys?: boolean;
}

const anybody = () => true;
/**
 * Keyed by `EventPoolId`, so a new pool does not compile until it has a theme here.
 */
const themes: Record<EventPoolId, Theme> = {
  [Id.SpecDrop]: { fits: anybody, hasJerseys: true },
  [Id.Kachi4]: { fits: ({ type }) => type === 0, cap: 200 },
  [Id.Welbrant]: { fits: ({ type }) => type === 1, cap: 200 },
  [Id.Quadrel]: { fits: ({ foot }) => foot === 'L', cap: 200 },
  [Id.ValentineCards]: { fits: ({ foot }) => foot === 'B', cap: 100 },
  [Id.WomenSpec]: { fits: anybody, cap: 100 },
  [Id.Dribbler]: { fits: ({ type }) => type === 3 },
  [Id.Daliqiji]: { fits: ({ attType }) => attType === 1 },
  [Id.Aerial]: { fits: ({ attType }) => attType === 2 },
  [Id.ZhongChangDaShi]: { fits: ({ type }) => type === 2 || type === 3 },
  [Id.WuJieJinGong]: { fits: ({ type }) => type === 4 },
  [Id.YiGongDaiFang]: { fits: ({ type }) => type === 1 || type === 2 },
};
const FEATURED = 4;

/** Percent for each. As cards of a low quality they keep no promise of a good player. */
const jerseyPieces: readonly Prize[] = jerseyNumbers
  .slice(0, 3)
  .map(({ skillId }) => ({ reward: { ...numberReward(skillId, 3), quality: 3 }, weight: 1 }));

for (const [id] of EVENT_POOLS) {
  const { fits, cap, hasJerseys } = themes[id];
  // The `sp` test applies to every theme, even to those that fit anybody.
  const fitting = players.filter(player => player.sp === 1 && fits(player));
  // Seeded by the pool's id, so a restart features the same players as long as the catalogue is
  // unchanged. If fewer than four fit, all of them are featured.
  const stars = shuffled(seeded(`pool${id}`), fitting).slice(0, FEATURED);
  const prizes = favouring(stars.map(({ memberId }) => memberId));
  const pool = playerPool(`activity${id}`, hasJerseys ? [...prizes, ...jerseyPieces] : prizes);
  // `info` and `getReward` both go through this, so the cap shown is the one that a draw is held
  // to. Its key comes from the run, which keeps the count apart from that of other runs.
  const offerOf = (run: Run) => ({
    pool,
    free: run.free(),
    cap: cap ? { key: run.key('draws'), period: run.period, max: cap, refusal: '本期的招募次数不足' } : undefined,
  });
  defineActivity(id, {
    info: run => ({ ...poolRecord(run.account, offerOf(run)), superCards: stars.map(({ pic }) => pic) }),
    getReward: (run, type) => call(run.account, offerOf(run), Number(type)),
    getProb: () => ({ normalCall: oddsOf(pool) }),
    getExploreRecord: run => historyOf(run.account, pool),
  });
}
