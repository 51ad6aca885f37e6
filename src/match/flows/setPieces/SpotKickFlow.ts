import { Anim } from '../../../names/match/Anim';
import { ShootResult } from '../../../names/match/BattleConst';
import { Choice } from '../../../names/match/battle';
import type { PlayerActor } from '../../actors/PlayerActor';
import { isGoal } from '../../turns/shotResults';
import { BaseFlow } from '../BaseFlow';
import { type Cell, Kick } from '../shared/kicks';
import { IN_FRONT, type ShotBeats } from '../shot/ShotBeats';

/** One corner of the goal, by the option that names it. Of two columns the first is that of the right goal. */
interface Corner {
  aim: [right: Cell, left: Cell];
  net: Anim;
  /** The row in which a shot over the bar leaves the pitch. */
  missRow: number;
  keeperRow: number;
  dive: Anim;
}

const UPPER: Corner = {
  aim: [
    [41.5, 10.7],
    [-1.2, 10.7],
  ],
  net: Anim.door_up2,
  missRow: 16,
  keeperRow: 10,
  dive: Anim.block_newup,
};
const LOWER: Corner = {
  aim: [
    [40.5, 8.6],
    [-1.2, 8.6],
  ],
  net: Anim.door_middle,
  missRow: 2,
  keeperRow: 8,
  dive: Anim.block_newdown,
};
const cornerOf = (option?: Choice): Corner => (option === Choice.right ? LOWER : UPPER);

const DURATION = 2.5;
const HEIGHT = 88;

/** A kick from the spot: the taker has chosen a corner, and so has the keeper. Its step has counted the goal. */
export abstract class SpotKickFlow extends BaseFlow {
  protected override readonly keepEndOnDestroy = true;
  protected beats!: ShotBeats;
  private shot!: Corner;
  private guess!: Corner;

  /** Says who stands in the goal, and which goal it is. */
  protected abstract faceKeeper(shooter: PlayerActor): ShotBeats;

  protected onPlay(): void {
    const { ballOwner, shootResult } = this.board;
    this.battle.field.resume();
    this.beats = this.faceKeeper(ballOwner!);
    this.shot = cornerOf(shootResult?.attOpt);
    this.guess = cornerOf(shootResult?.defOpt);
    this.beats.shooter.shoot(Anim.shoot, Kick.long, () => this.shoot());
    this.wait(DURATION, () => this.finish());
  }

  protected border(): void {
    const { beats, ball } = this;
    const hit = () => {
      beats.flashPost();
      beats.rebound(500);
    };
    this.diveInVain(0.4);
    ball.setOffsetY(IN_FRONT);
    ball.shootted({ to: beats.postCell, seconds: 0.3, dir: beats.dir, arc: [0.5, 120] }, hit);
  }

  /** The keeper's skills that hang on a shot which does not go in. */
  protected keepOut(): void {
    this.keeperCatchBall(this.beats.keeper, this.board.currEvent);
  }

  private shoot(): void {
    const result = this.board.shoot_result;
    if (isGoal(result)) this.win();
    else if (result === ShootResult.lose) this.lose();
    else if (result === ShootResult.fly) this.fly();
    else if (result === ShootResult.doorBorder) this.border();
  }

  private get keeperTarget(): Cell {
    return [this.beats.bySide(38, 2), this.guess.keeperRow];
  }

  private win(): void {
    const { beats, keeperTarget } = this;
    this.shootAtGoal(() => {
      beats.showGoal(this.shot.net);
      this.ball.hide();
    });
    beats.dive(keeperTarget, 0.3, this.guess.dive, () => {
      if (this.guess === this.shot) beats.fall(keeperTarget);
      else beats.keeper.playAnim(Anim.idle, true);
      beats.shooter.playWinOrLose(Anim.win);
    });
  }

  private lose(): void {
    const { beats } = this;
    this.shootAtGoal();
    this.keepOut();
    beats.dive(this.keeperTarget, 0.3, this.guess.dive, () => {
      beats.catchBall();
      beats.shooter.playWinOrLose(Anim.lose);
    });
  }

  private fly(): void {
    const { beats } = this;
    this.ball.shootted({
      to: [beats.bySide(46, -7), this.shot.missRow],
      seconds: 0.6,
      dir: beats.dir,
      arc: [0.6, HEIGHT],
    });
    this.keepOut();
    this.diveInVain(0.3);
  }

  private shootAtGoal(onArrive?: () => void): void {
    const { beats } = this;
    this.ball.shootted(
      { to: beats.bySide(...this.shot.aim), seconds: 0.5, dir: beats.dir, arc: [0.4, HEIGHT] },
      onArrive,
    );
  }

  private diveInVain(seconds: number): void {
    const { beats } = this;
    beats.diveInVain(this.keeperTarget, seconds, this.guess.dive, () => beats.shooter.playWinOrLose(Anim.lose));
  }
}
