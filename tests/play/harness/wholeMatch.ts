import { type Friendly, startFriendly } from '../../../server/world/match';
import { ownMatchOf } from '../../../server/world/match/running/ownMatch';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import type { BattleEngine } from '../../../src/match/BattleEngine';
import type { Game } from './Game';
import { leaveMatch, openedMatch, type Play, playMatch } from './match';

/** The server's side of the user. */

/** Asks for a friendly of the account "veteran". */
export function kickOff(game: Game, friendly: Friendly): void {
  BattleManager.Instance.initBattle(game.server.world.run(() => startFriendly(game.veteran, friendly)));
}

/** The goals of host and guest in the last such match, without those of a shoot-out. */
export function serversScore(game: Game): number[] {
  const { hostScore = 0, guestScore = 0 } = ownMatchOf(game.veteran)?.result ?? {};
  return [hostScore, guestScore];
}

/** Plays the match out and leaves it. Answers the goals that the client has counted, before a result could correct them. */
export async function playToEnd(game: Game, choose?: Play['choose']): Promise<number[]> {
  const { blackBoard }: BattleEngine = await openedMatch(game);
  await playMatch(game, { choose, until: () => blackBoard.end });
  const { scoreLeft, scoreRight, dianqiuDazhanHostScore, dianqiuDazhanGuessScore } = blackBoard;
  await playMatch(game);
  await leaveMatch(game);
  return [scoreLeft - dianqiuDazhanHostScore, scoreRight - dianqiuDazhanGuessScore];
}
