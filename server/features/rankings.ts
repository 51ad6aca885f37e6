/*
 * Turns a request for a ranking into rows for the client. The type picks a board, which says how
 * scores are made; `top` and `placeOf` give the places, and `entryOf` makes a row of each. Scores
 * that rank by two things are packed into one number and split again for `param`. Cup sign-ups are
 * answered before the boards are looked at.
 */
import { stageIds, stageLabel, stageStrength } from '../../content/catalogue/stages';
import type { RankEntry } from '../../src/model/records/competitions/RankInfo';
import { rankType } from '../../src/names/competitions/rankType';
import { refuse } from '../net/Refusal';
import { register } from '../net/registry';
import { between, seeded } from '../world/chance';
import { armyRanking } from '../world/progress/armyPoints';
import { allStars, stagesWon } from '../world/progress/campaign';
import { clubOf } from '../world/society/clubs';
import { overlordRanking } from '../world/society/overlord';
import { type Place, placeOf, powerRanking, type Ranking, top } from '../world/society/rankings';
import type { World } from '../world/World';
import { cups } from './cups/cup/Cup';
import { signUpRanking } from './cups/cup/entry';
import { seasonOf, tableOf, USER } from './league/season';
import { usualTier } from './league/tiers';
import { quizRanking } from './quiz/ranking';

const PLACES_SHOWN = 50;
/** A score of two parts: the first decides, and the second stays below this. */
const SCALE = 10_000;

const twoParts = (first: number, second: number) => first * SCALE + second;

/** A ranking with the way to tell its scores. */
interface Board extends Ranking {
  param?(first: number, second: number): string;
}

const boards: Partial<Record<number, Board>> = {
  [rankType.power]: { ...powerRanking, param: (first, second) => `${twoParts(first, second)}` },
  [rankType.quiz]: quizRanking,
  [rankType.overlord]: overlordRanking(),
  [rankType.clubArmy]: armyRanking,
  [rankType.mission]: {
    scoreOf: account => twoParts(stagesWon(account), allStars(account)),
    botScore({ playerId, combatPower }) {
      const won = stageIds.filter(id => stageStrength(id) < combatPower).length;
      // A bot gets between two and three stars for each stage it counts as won, with its id as the
      // seed.
      return twoParts(won, between(seeded(playerId), 2 * won, 3 * won));
    },
    // `won` is a count, so the last stage won stands at `won - 1`; with none won the label of
    // stage 0 is used. A label 3-4 with 30 stars becomes 3,4,30.
    param: (won, stars) => [...stageLabel(stageIds[won - 1] ?? 0).split('-'), stars].join(),
  },
  [rankType.match]: {
    scoreOf: account => twoParts(seasonOf(account).tier, tableOf(account).get(USER)?.points ?? 0),
    botScore: ({ playerId, lv }) => twoParts(usualTier(lv), between(seeded(playerId), 3, 36)),
    param: (tier, points) => [tier, points].join(),
  },
};

/**
 * Undoes `twoParts`: a score of 120030 is split into 12 and 30. A board without `param` leaves
 * that field undefined.
 */
const entryOf = (world: World, board: Board, { rank, person, score }: Place): RankEntry => ({
  rank,
  playerId: person.playerId,
  playerName: person.name,
  avatar: person.avatar,
  role: person.role,
  clubPic: clubOf(world, person.playerId)?.pic ?? '',
  rankValue: score,
  param: board.param?.(Math.floor(score / SCALE), score % SCALE),
});

register('rank@getRankInfo', ({ account, world, args }) => {
  if (args.int('type') === rankType.cupSignUp) return signUpRanking(cups[1], account);
  const board = boards[args.int('type')] ?? refuse('没有这个排行榜');
  const rankInfo = top(world, board, PLACES_SHOWN).map(place => entryOf(world, board, place));
  return { rankInfo, myRank: entryOf(world, board, placeOf(account, board)), maxNum: rankInfo.length };
});
