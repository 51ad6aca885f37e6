import type { RankLine } from '../../common/rank/RankLine';
import type { RedBagRank } from './records';

/** A place of the red bags' ranking, as rows and podiums show it. */
export const lineOf = ({ rank, playerId, playerName, avatar, rankValue }: RedBagRank): RankLine => ({
  rank,
  playerId,
  avatar,
  name: playerName,
  score: rankValue,
});
