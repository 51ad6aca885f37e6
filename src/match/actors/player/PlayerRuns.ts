import { Logger } from '../../../core/log/Logger';
import type { PointData } from '../../../engine/pixi';
import { PlayerState } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import type { Action, Maybe } from '../ActorBlackBoard';
import type { PlayerActor } from '../PlayerActor';
import { type Order, REFUSED } from '../states/BaseState';

/** How every run goes: in so many seconds, with an animation, and what follows it. */
type Pace = [seconds: number, anim: Maybe<string>, loop?: Maybe<boolean>, onArrive?: Action];

/** How far a marker closes in on his attacker's row as he comes from afar. */
export const CLOSING_IN = 0.7;

const cell = (column: number, row: number): PointData => BattleUtils.converLogicPos2WorldPos(row, column);

/**
 * Runs counted in cells, from where a player stands or from another one. A controlled player ignores them; with `lock` he is
 * controlled from this run on.
 */
export class PlayerRuns {
  constructor(private readonly player: PlayerActor) {}

  readonly moveForward = (dx: number, ...[seconds, anim, loop, onArrive, turn]: [...Pace, turn?: boolean]): Order =>
    this.run(this.ahead(dx), [seconds, anim, loop, onArrive], turn);

  readonly moveBack = (dx: number, ...rest: [...Pace, turn?: boolean]): Order => this.moveForward(-dx, ...rest);

  readonly moveBreak = (dx: number, dy: number, ...pace: Pace): Order => this.run(this.ahead(dx, dy), pace);

  /** To `dx` columns from the target, on the side of his own goal. */
  readonly moveIntercept = (
    target: PlayerActor,
    dx: number,
    dy: number,
    ...[seconds, anim, loop, onArrive, lock]: [...Pace, lock?: boolean]
  ): Order => this.run(this.goalSide(target, dx, target.getLogicY() + dy), [seconds, anim, loop, onArrive], true, lock);

  /** To the place of the target's marker of that slot. */
  readonly moveTargetDefPos = (
    target: PlayerActor,
    slot: number,
    dx: number,
    ...[seconds, anim, loop, onArrive, turn, lock]: [...Pace, turn?: boolean, lock?: boolean]
  ): Order => this.run(this.marking(target, slot, dx, target.getLogicY()), [seconds, anim, loop, onArrive], turn, lock);

  /** The same in a counter-attack, where he does not quite get there. */
  readonly moveKuaisufanji = (
    target: PlayerActor,
    slot: number,
    dx: number,
    ...[seconds, anim, , onArrive]: Pace
  ): Order => {
    const row = this.player.getLogicY();
    return this.run(this.marking(target, slot, dx, row + CLOSING_IN * (target.getLogicY() - row)), [
      seconds,
      anim,
      true,
      onArrive,
    ]);
  };

  private ahead(dx: number, dy = 0): PointData {
    const { player } = this;
    return cell(player.getLogicX() + dx * player.forward, player.getLogicY() + dy);
  }

  private goalSide(target: PlayerActor, dx: number, row: number): PointData {
    return cell(target.getLogicX() - dx * this.player.forward, row);
  }

  private marking(target: PlayerActor, slot: number, dx: number, row: number): PointData {
    return BattleUtils.getDefPos(this.goalSide(target, dx, row), slot, this.player.battle.blackBoard.attSide);
  }

  private run(to: PointData, [seconds, anim, loop, onArrive]: Pace, turn = true, lock = false): Order {
    const { player } = this;
    if (player.state === PlayerState.controlled) return REFUSED;
    if (lock) player.setPlayerState(PlayerState.controlled);
    Logger.info('[battle] {} runs to {}, {}', player.data.name, to.x, to.y);
    if (anim) player.idle(anim);
    return player.moveDetailPos(to, seconds, anim, loop, onArrive, turn);
  }
}
