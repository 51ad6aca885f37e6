import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType, MatchForm } from '../../../src/names/match/battle';
import { type Decisions, type Fixture, undecided } from './Fixture';
import { isHalfTime, takeBreak } from './game/breaks';
import { Game } from './game/Game';
import { matchRecord } from './game/records';
import type { Played } from './Play';
import { playRound } from './phases/playRound';
import { playShootout } from './phases/shootout';

/** A drill ends with its first goal. */
function isDecided({ form, fixture, host, guest, isOver }: Game): boolean {
  if (form === MatchForm.untilGoal) return host.goals > 0;
  if (form === MatchForm.attacks && fixture.type === BattleType.tiaozhan) return guest.goals > 0;
  return isOver;
}

function playNextRound(game: Game): void {
  if (isHalfTime(game)) takeBreak(game, 'halfTime');
  const before = game.host.sentOff;
  playRound(game, game.sideOf(game.turns[game.round++].attSide));
  // Only the league lets the user, who is its host, close the gap.
  if (game.fixture.type === BattleType.league && game.host.sentOff > before) takeBreak(game, 'sendingOff');
}

/**
 * Plays a match to its end. The same fixture and decisions give the same plays, and a decision changes only the play
 * that it leads to and those after it: so a match that is still running is this, read up to its first open decision.
 */
export function simulate(fixture: Fixture, decisions: Decisions = undecided()): Played {
  const game = new Game(fixture, decisions);
  const { host, guest } = game;
  const record = matchRecord(game);
  do playNextRound(game);
  while (game.round < game.turns.length && !isDecided(game));
  const isLevel = game.round === game.turns.length && host.goals === guest.goals;
  const spotScore = fixture.shootout && isLevel ? playShootout(game) : undefined;
  return {
    record,
    plays: game.plays,
    score: [host.goals, guest.goals],
    spotScore,
    rounds: game.round,
    scorers: { [AttSide.left]: host.scorers, [AttSide.right]: guest.scorers },
    after: { [AttSide.left]: host.bench(), [AttSide.right]: guest.bench() },
  };
}
