import { RandomUtil } from '../../../core/util/RandomUtil';
import { Anim } from '../../../names/match/Anim';
import { AttSide, BattleLine, BattleTeam, PlayerState } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { BattleEngine } from '../../BattleEngine';
import { cellOf } from './kicks';

const between = (least: number, most: number): number => RandomUtil.nextInt(least * 1000, most * 1000) / 1000;

/** A midfielder jogs up, each at his own pace. */
export function line2and3MoveForward(actor: PlayerActor, seconds = 1.4, columns = between(0.8, 1.5)): void {
  actor.moveForward(columns, { seconds: seconds + between(0.2, 0.6), anim: Anim.move1 }, () => actor.idle(Anim.idle));
}

/** A forward sprints into the box. */
export function line4MoveForward(actor: PlayerActor, seconds = 1, columns = 3.5): void {
  actor.moveForward(columns, { seconds, anim: Anim.break_through }, () => actor.idle(Anim.idle2));
}

/** A back steps out to meet the attack; the line slants as the pitch is drawn. */
export function line1MoveForward(actor: PlayerActor, seconds = 1, columns?: number): void {
  if (actor.state === PlayerState.controlled) return;
  const [x, y] = cellOf(actor);
  const slant = 2.5 - 0.1 * y;
  const defendsLeftGoal = actor.team === BattleTeam.left && actor.battle.blackBoard.attSide === AttSide.right;
  const column = defendsLeftGoal ? x + (columns ?? (y < 3 ? 1.3 : slant)) : x - (columns ?? slant);
  actor.move(column, y, { seconds, anim: Anim.move1 }, () => actor.idle(Anim.idle4));
}

/** All who have no part in the duel or the pass move with the play. */
export function supportRuns({ field, blackBoard }: BattleEngine, seconds?: number, columns?: number): void {
  const { passer, pass_to_actor: receiver, attSide } = blackBoard;
  const [attack, defence] =
    attSide === AttSide.left ? [field.left_line, field.right_line] : [field.right_line, field.left_line];
  const busy = [passer, receiver, ...(passer?.resists ?? []), ...(receiver?.resists ?? [])];
  const runs = [
    [attack.get(BattleLine.att_midfield), line2and3MoveForward],
    [attack.get(BattleLine.foward), line4MoveForward],
    [defence.get(BattleLine.def_midfield), line2and3MoveForward],
    [defence.get(BattleLine.back), line1MoveForward],
  ] as const;
  for (const [line = [], run] of runs)
    for (const actor of line) if (!busy.includes(actor)) run(actor, seconds, columns);
}
