/*
 * Plays a long-range shot from the run-up to the end of the attack. playSkill names shooter and
 * keeper on the board and starts the drive; when he arrives, announce copies the shot's result and
 * damage from the frame to the board, and the banner leads on to windUp and kick. kick reads that
 * result back from the board to choose one of four endings, so announce has to run first. The
 * endings are built from curl for the ball and dive for the keeper, whose delays run side by side.
 */
import type { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { Anim } from '../../../names/match/Anim';
import { BallEffectType, ShootResult } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { Costume, NumberSkill, Skill } from '../../../names/match/skills';
import { kickAfter } from '../../rules/SkillData';
import { isGoal, shootResultOf } from '../../turns/shotResults';
import { keeperFacing } from '../../turns/sides';
import { SkillFlow } from '../SkillFlow';
import { hurt, meetPasser } from '../shared/blows';
import type { Cell } from '../shared/kicks';
import { IN_FRONT, ShotBeats } from '../shot/ShotBeats';
import { drive } from './drive';

/** The column for the left team and for the right one, the row, and the seconds that it takes to get there. */
type Aim = [left: number, right: number, row: number, seconds: number];

/**
 * The two columns have no common mirror: they add up to 42 here, 41 in OVER and 39.2 in POST. A
 * change to one side therefore has to be worked out for the other by hand.
 */
const GOAL: Aim = [41, 1, 9.5, 0.8];
const OVER: Aim = [48, -7, 11, 1];
const POST: Aim = [38.7, 0.5, 11.5, 0.8];
const REBOUND: Aim = [47.5, -6.5, 11.5, 0.6];
const DIVE: Aim = [38, 2, 9.2, 0.4];
const BEND = [0, 0, 300, 300] as const;
/** Seconds from the banner to the end of the attack. */
const END = 5;

/** A midfielder drives on, and curls the ball at the goal from afar. It ends the attack. */
export class CLSQFlow extends SkillFlow {
  protected readonly code = Skill.clsq;
  private beats!: ShotBeats;
  private effect?: Skeleton;
  private endTaskId?: number;

  protected playSkill(): void {
    const { holder: shooter, board } = this;
    board.shootter = shooter;
    board.doorKeeper = keeperFacing(shooter);
    this.beats = new ShotBeats(this, shooter);
    drive(shooter, () => this.announce());
    // With zqegy in the same frame this is left out; that skill's flow moves the passer's markers
    // itself.
    if (!this.hasSkill(Skill.zqegy, this.frame.skills)) meetPasser(shooter);
  }

  /** A flow that takes over ends the attack. */
  protected override onDestroy(): void {
    // Without this, the end that announce scheduled could still fire after another flow has taken
    // over.
    this.battle.task.cancelTask(this.endTaskId);
  }

  /**
   * Both timers count from here, not from the kick: the tips come at 4.5 seconds and the end at 5.
   * A lost shot with qdbs or bwcs in the frame returns before them, so this flow then schedules no
   * end of its own.
   */
  private announce(): void {
    const { board, frame } = this;
    board.shootResult = frame;
    board.shoot_result = shootResultOf(frame.shoot?.result);
    board.shoot_dam = frame.shoot?.shootDam ?? 0;
    this.passingBanner(this.skillData, () => this.windUp());
    const goesOn = this.hasNumberSkill(NumberSkill.qdbs, frame.numSkills) || this.hasSkill(Skill.bwcs, frame.skills);
    if (board.shoot_result === ShootResult.lose && goesOn) return;
    this.wait(END - 0.5, () => this.tips.handlePlaySkill());
    this.endTaskId = this.wait(END, () => this.endAttack());
  }

  private windUp(): void {
    const { holder: shooter, frame } = this;
    this.beats.coverGoal(frame);
    if (shooter.data.avatar === Costume.clsq)
      this.playEffect(Effect.skin_clsq, 1.5, { at: shooter.node, anim: 'idle', scale: { x: shooter.forward, y: 1 } });
    this.keeperDefense(this.beats.keeper, frame);
    shooter.shoot(Anim.line4_skill_shoot, kickAfter(1.05), () => this.kick());
  }

  private kick(): void {
    const result = this.board.shoot_result;
    this.ball.hide();
    // The effect takes the place of the hidden ball. It is handed over in a callback, so its later
    // clips are timed from that moment.
    this.ball.playEffect(Effect.ball_clsq, { anim: 'idle1' }, effect => {
      this.effect = effect;
      this.wait(0.1, () => effect.play('idle2', true));
      this.wait(0.4, () => effect.play('idle3', true));
    });
    // Whatever the three tests don't match is played as a shot that misses.
    if (isGoal(result)) this.win();
    else if (result === ShootResult.lose) this.lose();
    else if (result === ShootResult.doorBorder) this.border();
    else this.fly();
  }

  private cell([left, right, row]: Aim): Cell {
    return [this.beats.bySide(left, right), row];
  }

  private curl(aim: Aim, onArrive?: () => void): void {
    this.ball.bezierMove({ to: this.cell(aim), seconds: aim[3], dir: this.beats.dir, bend: BEND }, onArrive);
  }

  /**
   * The keeper starts after the delay and calls back on landing: with 0.2 and the usual 0.4
   * seconds he is down at 0.6.
   */
  private dive(delay: number, onArrive: () => void, seconds = DIVE[3]): void {
    this.wait(delay, () => {
      this.beats.keeper.playKeeperEmoji();
      this.beats.dive(this.cell(DIVE), seconds, Anim.block_newup, onArrive);
    });
  }

  /**
   * The goal counts at once, before the ball is in at 0.8 seconds. The keeper lands at 0.6, and is
   * hurt at 0.4, halfway through his dive.
   */
  private win(): void {
    const { beats, board } = this;
    board.addGoal(beats.shooter.team);
    this.curl(GOAL, () => {
      beats.ballInNet(Anim.door_middle);
      this.ball.endEffect(BallEffectType.front);
    });
    this.dive(0.2, () => {
      beats.fall(this.cell(DIVE));
      beats.shooter.playWinOrLose(Anim.win);
    });
    this.wait(0.4, () => hurt(beats.keeper, board.shoot_dam));
  }

  private lose(): void {
    this.curl(GOAL);
    this.dive(0.2, () => this.beats.holdLongShot(this.frame));
    this.wait(0.4, () => hurt(this.beats.keeper, this.board.shoot_dam));
  }

  private fly(): void {
    const { keeper, shooter } = this.beats;
    const getUp = () => {
      keeper.idle(Anim.idle);
      shooter.playWinOrLose(Anim.lose);
    };
    this.shootFly(shooter, this.frame);
    this.curl(OVER);
    // He lands at 0.7 seconds and gets up while the ball, which takes 1 second, is still in the
    // air.
    this.dive(0.4, getUp, 0.3);
  }

  private border(): void {
    const { beats } = this;
    this.dive(0, () => beats.keeper.idle(Anim.idle));
    this.ball.setOffsetY(IN_FRONT);
    this.curl(POST, () => {
      // The effect may not have been handed over yet, hence the optional call.
      this.effect?.play('idle2', true);
      beats.leavePost(beats.hitPost(), this.cell(REBOUND));
    });
  }
}
