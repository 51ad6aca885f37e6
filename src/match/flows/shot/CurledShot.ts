/*
 * Plays a bending shot by the result on the blackboard. The constructor picks the curve and the
 * cell of the keeper's dive from the row of the shot, and the branches share both. A subclass
 * supplies the goal, the hold and the column of a miss, and can build its goal from `bendAtGoal`,
 * `goIn` and `beatKeeper`. The branches without a goal each call `onStopped` once the outcome
 * shows, which a subclass may override.
 */
import { Anim } from '../../../names/match/Anim';
import { BallEffectType, ShootResult } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import { isGoal } from '../../turns/shotResults';
import type { AnyFlow } from '../BaseFlow';
import { byRow, type Cell } from '../shared/kicks';
import { type Bend, CURLS, type Curl, MISSES } from './curls';
import { IN_FRONT, type ShotBeats } from './ShotBeats';

const HAND_HEIGHT = 100;

/** What comes of a shot that bends on its way, as far as all such shots go alike. */
export abstract class CurledShot {
  protected readonly curl: Curl;
  protected readonly divePoint: Cell;

  constructor(
    protected readonly flow: AnyFlow,
    protected readonly beats: ShotBeats,
  ) {
    this.curl = byRow(CURLS, beats.from[1]);
    // Column first, then row: 38 for a shot at the right goal, 2 for one at the left.
    this.divePoint = [beats.bySide(38, 2), this.curl.keeperRow];
  }

  /** In which a miss leaves the pitch. */
  protected abstract readonly wideColumn: number;

  /**
   * `keeperDives` is true for `ShootResult.win` alone, and false for whatever else `isGoal`
   * accepts.
   */
  protected abstract win(keeperDives: boolean): void;

  /** The keeper has his hands on it. */
  protected abstract hold(): void;

  play(): void {
    const result = this.flow.board.shoot_result;
    if (isGoal(result)) this.win(result === ShootResult.win);
    else if (result === ShootResult.lose) this.lose();
    else if (result === ShootResult.fly) this.fly();
    else if (result === ShootResult.jiaoqiu) this.fly(() => this.beats.callCorner());
    else if (result === ShootResult.doorBorder) this.border();
    else if (result === ShootResult.tuoshou) this.tuoshou();
  }

  /** It is plain now that the ball will not go in. */
  protected onStopped(): void {}

  protected bendAtGoal(bend: Bend, onArrive?: () => void): void {
    this.bend(bend, [this.beats.bySide(41, 2), this.curl.aimRow], 0.5, onArrive);
  }

  protected goIn(): void {
    this.beats.ballInNet(this.curl.net);
    this.flow.ball.endEffect(BallEffectType.front);
  }

  /**
   * The fall waits for the landing, because it is itself a second dive order, to half a row beside
   * the same cell.
   */
  protected beatKeeper(seconds: number): void {
    this.dive(seconds, () => {
      this.beats.fall(this.divePoint);
      this.beats.shooter.playWinOrLose(Anim.win);
    });
  }

  private lose(): void {
    const { flow, beats } = this;
    this.bendAtGoal(this.curl.save);
    // The dive ends about 0.3 seconds after the kick, while the ball's bend takes 0.5. `hold`
    // therefore runs with the ball still on its way, and `onStopped` comes shortly before it, at
    // 0.25.
    flow.wait(0.1, () => this.dive(0.2, () => this.hold()));
    flow.wait(0.25, () => {
      this.onStopped();
      beats.keeper.activeSkillWin();
      beats.showDam();
    });
  }

  private fly(onLand?: () => void): void {
    const { flow, beats } = this;
    const { row, bend } = byRow(MISSES, beats.from[1]);
    flow.shootFly(beats.shooter, flow.board.shootResult);
    this.bend(bend, [this.wideColumn, row], 1, onLand);
    // The dive is over after 0.3 seconds and the ball lands after 1, so the shooter despairs while
    // it is still in the air. `onLand` waits for the landing.
    this.diveInVain(0.3, () => {
      this.onStopped();
      beats.shooter.playWinOrLose(Anim.lose);
    });
    beats.keeper.activeSkillFly();
  }

  private border(): void {
    const { beats } = this;
    const hit = () => {
      this.onStopped();
      // `hitPost` runs first, and its answer decides the rest: with a partner following in, the
      // shooter cheers and no rebound is played.
      beats.leavePost(beats.hitPost());
    };
    this.stretch();
    this.flow.ball.shootted({ to: beats.postCell, seconds: 0.3, dir: beats.dir, arc: [0.5, 120] }, hit);
  }

  private tuoshou(): void {
    const { flow, beats } = this;
    const { ball } = flow;
    // `divePoint` holds column and row, but the converter is given the row first.
    const { x, y } = BattleUtils.converLogicPos2WorldPos(this.divePoint[1], this.divePoint[0]);
    const leavePitch = () => {
      beats.shooter.playWinOrLose(Anim.lose);
      beats.showDam();
      beats.callCorner();
    };
    // Taken off at once, so that the flow's end cannot move the round on while the ball is in the
    // air. The corner does so when the rebound has landed.
    flow.removeEndFunction();
    this.stretch();
    ball.resetParent2();
    ball.curve({ from: ball.node.position, to: { x, y: y + HAND_HEIGHT }, seconds: 0.4, above: 150 }, () => {
      this.onStopped();
      beats.rebound(500, undefined, leavePitch);
    });
  }

  private bend([first, second]: Bend, to: Cell, seconds: number, onArrive?: () => void): void {
    // The table gives only the last two of the four bend numbers; the first two stay 0.
    this.flow.ball.bezierMove({ to, seconds, dir: this.beats.dir, bend: [0, 0, first, second] }, onArrive);
  }

  private dive(seconds: number, onArrive: () => void): void {
    this.beats.keeper.playKeeperEmoji();
    this.beats.dive(this.divePoint, seconds, this.curl.dive, onArrive);
  }

  private diveInVain(seconds: number, then?: () => void): void {
    this.beats.keeper.playKeeperEmoji();
    this.beats.diveInVain(this.divePoint, seconds, this.curl.dive, then);
  }

  /** The keeper goes for a ball that will stay before the goal's frame. */
  private stretch(): void {
    this.diveInVain(0.4);
    this.beats.keeper.activeSkillBorder();
    this.flow.ball.setOffsetY(IN_FRONT);
  }
}
