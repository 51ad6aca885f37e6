import { goalsOf, type MatchLine } from '../../common/rank/MatchList';
import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import type { ArenaClub, ArenaFight } from './records';

/** A club as rankings and lists of matches show it. */
export const clubLine = ({ playerId, teamName, lv, badge, star, battlePoint }: ArenaClub) => ({
  playerId,
  name: teamName,
  badge: { pic: badge, star },
  detail: getText('match.opponent', lv, NumberUtil.formatNumber1(battlePoint)),
});

export const fightLine = (fight: ArenaFight): MatchLine => ({
  ...clubLine(fight),
  goals: goalsOf(fight.result),
  isHost: fight.isHost,
  isDefence: !fight.isHost,
  change: fight.rankDiff,
});
