import { Anim } from '../../../names/Anim';
import { BallEffectType, ShootResult } from '../../../names/BattleConst';
import { Effect } from '../../../names/Effect';
import { Skill, SkinSkill } from '../../../names/skills';
import { BattleUtils } from '../../rules/BattleUtils';
import { heal } from '../../skills/healing';
import { isGoal } from '../../turns/shotResults';
import { BaseFlow } from '../BaseFlow';
import { byRow, type Cell, Kick, Spin } from '../shared/kicks';
import { IN_FRONT, ShotBeats } from '../shot/ShotBeats';
import { type Bend, CURLS, type Curl, MISSES } from './curledShots';

const DURATION = 2.5;
/** The costume in which the shot has a kick and a trail of its own. */
const COSTUME = 'jxjs';
const HAND_HEIGHT = 100;

/** The banana shot. */
export class XJZJFlow extends BaseFlow {
  private beats!: ShotBeats;
  private curl!: Curl;

  protected onPlay(): void {
    const { ball, board } = this;
    const shooter = board.ballOwner!;
    const [anim, trail] =
      shooter.data.avatar === COSTUME ? [Anim.skill_jxjs, Effect.ball_jxjs] : [Anim.skill_xjzj, Effect.ball_xjzj];
    this.battle.field.resume();
    board.shootter = shooter;
    this.beats = new ShotBeats(this, shooter);
    this.curl = byRow(CURLS, shooter.getLogicY());
    shooter.shoot(anim, Kick.long, () => {
      ball.hide();
      ball.playEffect(trail, true, BallEffectType.front, 0, 1, 'idle');
      this.shoot();
    });
    // A flow that follows from the shot takes this ending away.
    this.wait(DURATION, () => this.finish());
  }

  private shoot(): void {
    const result = this.board.shoot_result;
    if (result === ShootResult.win) this.win();
    else if (isGoal(result)) this.win2();
    else if (result === ShootResult.lose) this.lose();
    else if (result === ShootResult.fly) this.fly();
    else if (result === ShootResult.doorBorder) this.border();
    else if (result === ShootResult.tuoshou) this.tuoshou();
  }

  private get aim(): Cell {
    return [this.beats.bySide(41, 2), this.curl.aimRow];
  }

  private get keeperTarget(): Cell {
    return [this.beats.bySide(38, 2), this.curl.keeperRow];
  }

  private win(): void {
    const { beats } = this;
    this.score();
    this.diveAfter(0.15, () => {
      beats.fall(this.keeperTarget);
      beats.shooter.playWinOrLose(Anim.win);
    });
  }

  /** The keeper only looks on. */
  private win2(): void {
    this.score();
    this.wait(0.3, () => this.beats.shooter.playWinOrLose(Anim.win));
  }

  private score(): void {
    const { beats } = this;
    this.bend(this.curl.goal, this.aim, 0.5, () => {
      beats.ballInNet(this.curl.net);
      this.ball.endEffect(BallEffectType.front);
    });
    this.wait(0.3, () => {
      beats.keeper.activeSkillLose();
      beats.showDam();
    });
  }

  private lose(): void {
    const { beats } = this;
    this.bend(this.curl.save, this.aim, 0.5);
    this.diveAfter(0.1, () => this.hold());
    this.wait(0.25, () => {
      this.checkJXJS();
      beats.keeper.activeSkillWin();
      beats.showDam();
    });
  }

  private hold(): void {
    const { beats } = this;
    const frame = this.board.shootResult;
    beats.catchBall();
    if (this.hasSkill(Skill.xjfj, frame?.skills)) beats.keeper.idle(Anim.idle);
    else if (this.hasSkill(Skill.bwcs, frame?.skills)) this.workflow.playSkillFlow(Skill.bwcs);
    this.keeperCatchBall(beats.keeper, frame);
    beats.shooter.playWinOrLose(Anim.lose);
  }

  private fly(): void {
    const { beats } = this;
    const { row, bend } = byRow(MISSES, beats.from[1]);
    this.shootFly(beats.shooter, this.board.shootResult);
    this.bend(bend, [beats.bySide(46, -8), row], 1);
    this.diveInVain(0.3, () => {
      this.checkJXJS();
      beats.shooter.playWinOrLose(Anim.lose);
    });
    beats.keeper.activeSkillFly();
  }

  private border(): void {
    const { beats } = this;
    const hit = () => {
      this.checkJXJS();
      const isFollowed = beats.hitPost();
      beats.shooter.playWinOrLose(isFollowed ? Anim.win : Anim.lose);
      if (!isFollowed) beats.rebound(500);
    };
    this.stretch();
    this.ball.shootted(Spin.kicked, 0.3, beats.dir, ...beats.postCell, hit, 0.5, 120);
  }

  private tuoshou(): void {
    const { beats, ball } = this;
    const [column, row] = this.keeperTarget;
    const { x, y } = BattleUtils.converLogicPos2WorldPos(row, column);
    const leavePitch = () => {
      beats.shooter.playWinOrLose(Anim.lose);
      beats.showDam();
      beats.callCorner();
    };
    this.stretch();
    ball.resetParent2();
    ball.curve(ball.node.position, { x, y: y + HAND_HEIGHT }, 0.4, 150, () => {
      this.removeEndFunction();
      this.checkJXJS();
      beats.rebound(500, undefined, leavePitch);
    });
  }

  private bend([first, second]: Bend, to: Cell, seconds: number, onArrive?: () => void): void {
    this.ball.bezierMove(0, 0, first, second, ...to, this.beats.dir, seconds, onArrive);
  }

  private diveAfter(seconds: number, onArrive: () => void): void {
    this.wait(seconds, () => {
      this.beats.keeper.playKeeperEmoji();
      this.beats.dive(this.keeperTarget, 0.2, this.curl.dive, onArrive);
    });
  }

  private diveInVain(seconds: number, then?: () => void): void {
    this.beats.keeper.playKeeperEmoji();
    this.beats.diveInVain(this.keeperTarget, seconds, this.curl.dive, then);
  }

  /** The keeper goes for a ball that will stay before the goal's frame. */
  private stretch(): void {
    this.diveInVain(0.4);
    this.beats.keeper.activeSkillBorder();
    this.ball.setOffsetY(IN_FRONT);
  }

  /** His costume makes up for a shot that has not gone in. */
  private checkJXJS(): void {
    const { shooter } = this.beats;
    const frame = this.board.currEvent;
    const entry = BattleUtils.checkPlayerExcuteSkinSkill(shooter.data.id, SkinSkill.jxjs, frame);
    BattleUtils.removeSkinSkill(entry, frame);
    heal(shooter, entry?.recoverHP);
  }
}
