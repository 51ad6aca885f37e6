import { Logger } from '../../core/log/Logger';
import type { MatchRecord } from '../../model/records/match/MatchRecord';
import { BattleType, traitsOf } from '../../names/match/battle';

/** From where somebody sees a match. */
export interface Side {
  isGuest: boolean;
  /** He owns neither team, and takes the side of `userPlayerId`. */
  isViewer: boolean;
  userPlayerId: string;
}

/** The side of the screen for a player. */
export function checkGuest({ matchType, attTeam, defTeam, coachPlayerId }: MatchRecord, playerId: string): Side {
  // Servers send ids as texts or as numbers.
  const [user, host, guest] = [playerId, attTeam.id, defTeam.id].map(String);
  if (!traitsOf(matchType).watchable) {
    const isGuest = matchType !== BattleType.team && user === guest;
    return { isGuest, isViewer: false, userPlayerId: user };
  }
  // Replays name no coach: they are seen from the host's side.
  const isGuest = coachPlayerId !== undefined && host !== String(coachPlayerId);
  const line = '[Battle]跨服赛检测主客场 coachPlayerID:{} isGuest:{} attTeam:{}  defTeam:{}';
  Logger.info(line, coachPlayerId, isGuest, host, guest);
  const isViewer = user !== host && user !== guest;
  return { isGuest, isViewer, userPlayerId: isViewer ? (isGuest ? guest : host) : user };
}
