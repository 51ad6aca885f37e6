import { Logger } from '../../../core/log/Logger';
import type { PointData } from '../../../engine/pixi';
import { PlayerState } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import { type Action, type Order, REFUSED, type Run } from '../orders';
import type { PlayerActor } from '../PlayerActor';

/** How far a marker closes in on his attacker's row as he comes from afar. */
export const CLOSING_IN = 0.7;

const cell = (column: number, row: number): PointData => BattleUtils.converLogicPos2WorldPos(row, column);

/** Runs counted in cells, from where a player stands or from another one. A controlled player refuses them. */
export class PlayerRuns {
  constructor(private readonly player: PlayerActor) {}

  readonly moveForward = (dx: number, run: Run, onArrive?: Action): Order => this.run(this.ahead(dx), run, onArrive);

  readonly moveBack = (dx: number, run: Run, onArrive?: Action): Order => this.moveForward(-dx, run, onArrive);

  readonly moveBreak = (dx: number, dy: number, run: Run, onArrive?: Action): Order =>
    this.run(this.ahead(dx, dy), run, onArrive);

  /** To `dx` columns from the target, on the side of his own goal. */
  readonly moveIntercept = (target: PlayerActor, dx: number, dy: number, run: Run, onArrive?: Action): Order =>
    this.run(this.goalSide(target, dx, target.getLogicY() + dy), run, onArrive);

  /** To the place of the target's marker of that slot. */
  readonly moveTargetDefPos = (target: PlayerActor, slot: number, dx: number, run: Run, onArrive?: Action): Order =>
    this.run(this.marking(target, slot, dx, target.getLogicY()), run, onArrive);

  /** The same in a counter-attack, where he does not quite get there. */
  readonly moveKuaisufanji = (target: PlayerActor, slot: number, dx: number, run: Run, onArrive?: Action): Order => {
    const row = this.player.getLogicY();
    return this.run(this.marking(target, slot, dx, row + CLOSING_IN * (target.getLogicY() - row)), run, onArrive);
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

  private run(to: PointData, run: Run, onArrive: Action): Order {
    const { player } = this;
    if (player.state === PlayerState.controlled) return REFUSED;
    Logger.info('[battle] {} runs to {}, {}', player.data.name, to.x, to.y);
    if (run.anim) player.idle(run.anim);
    return player.moveDetailPos(to, run, onArrive);
  }
}
