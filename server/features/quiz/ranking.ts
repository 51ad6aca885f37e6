import { seeded } from '../../world/chance';
import type { Ranking } from '../../world/society/rankings';
import { DAY, spanOf } from '../../world/time/periods';
import { wonThisSeason } from './tickets';

const LOWEST_LEVEL = 25;
const BEST_DAY = 4000;

/** By what was won in this season. */
export const quizRanking: Ranking = {
  scoreOf: wonThisSeason,
  botScore({ playerId, lv }, now) {
    const { start } = spanOf('season', now);
    const luck = seeded(`quiz ${playerId} ${start}`)() ** 3;
    return lv < LOWEST_LEVEL ? undefined : Math.round(BEST_DAY * luck * Math.ceil((now - start + 1) / DAY));
  },
};
