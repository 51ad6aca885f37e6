import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { Directional, ShootResult } from '../../../names/match/BattleConst';
import { kickAfter } from '../../rules/SkillData';
import { isGoal, shootResultOf } from '../../turns/shotResults';
import { keeperFacing } from '../../turns/sides';
import { BaseFlow } from '../BaseFlow';
import { type Cell, Spin } from '../shared/kicks';
import { IN_FRONT, ShotBeats } from '../shot/ShotBeats';

const DURATION = 5;

/** The long shot after a ball that was laid back. No shot step runs for it, so it counts its goal itself. */
export class YuanSheFlow extends BaseFlow {
  private frame!: Frame;
  private beats!: ShotBeats;

  protected onPlay(): void {
    const { board } = this;
    const shooter = board.ballOwner!;
    this.frame = board.shootResult!;
    board.doorKeeper = keeperFacing(shooter);
    board.shoot_result = shootResultOf(this.frame.shoot?.result);
    board.shoot_dam = this.frame.shoot?.shootDam ?? 0;
    this.beats = new ShotBeats(this, shooter);
    this.beats.coverGoal(this.frame);
    this.keeperDefense(board.doorKeeper, board.currEvent);
    shooter.shoot(Anim.shoot, kickAfter(0.3), () => this.playShoot());
    // A flow that follows from the shot takes this ending away.
    this.wait(DURATION, () => this.finish());
  }

  private playShoot(): void {
    const result = this.board.shoot_result;
    this.ball.resetParent2();
    if (isGoal(result)) this.win();
    else if (result === ShootResult.lose) this.lose();
    else if (result === ShootResult.fly) this.fly();
    else if (result === ShootResult.doorBorder) this.border();
  }

  private get aim(): Cell {
    return [this.beats.bySide(41, 1), 9.5];
  }

  private get keeperTarget(): Cell {
    return [this.beats.bySide(38, 2), 9.2];
  }

  private win(): void {
    const { beats, ball } = this;
    const goIn = () => {
      beats.ballInNet(Anim.door_middle);
      ball.hide();
    };
    this.board.addGoal(beats.shooter.team);
    ball.ballMove({ to: this.aim, seconds: 0.6, dir: Directional.left, spin: Spin.rolling, arc: [0.6, 88] }, goIn);
    this.reachBall(() => {
      beats.fall(this.keeperTarget);
      beats.shooter.playWinOrLose(Anim.win);
    });
  }

  private lose(): void {
    this.ball.ballMove({ to: this.aim, seconds: 0.74, dir: Directional.left, arc: [0.6, 88] });
    this.reachBall(() => this.beats.holdLongShot(this.frame));
  }

  private fly(): void {
    const { beats } = this;
    const regret = () => beats.shooter.playWinOrLose(Anim.lose);
    this.shootFly(beats.shooter, this.frame);
    this.ball.ballMove({ to: [beats.bySide(48, -7), 15], seconds: 0.8, dir: Directional.left, arc: [1, 240] });
    this.wait(0.4, () => beats.diveInVain(this.keeperTarget, 0.3, Anim.block_newup, regret));
  }

  private border(): void {
    const { beats, ball } = this;
    const hit = () => beats.leavePost(beats.hitPost(), [beats.bySide(47.5, -6.5), 11.5]);
    beats.diveInVain(this.keeperTarget, 0.4, Anim.block_newup);
    ball.setOffsetY(IN_FRONT);
    ball.ballMove({ to: [beats.bySide(40, 0), 9.5], seconds: 0.5, dir: beats.dir, arc: [1, 160] }, hit);
  }

  /** The keeper gets a hand to it, and that costs him. */
  private reachBall(then: () => void): void {
    const { beats } = this;
    this.wait(0.2, () => beats.dive(this.keeperTarget, 0.4, Anim.block_newup, then));
    this.wait(0.4, () => {
      beats.keeper.dam(this.board.shoot_dam);
      beats.showDam();
    });
  }
}
