/*
 * Carries a shot from the kick to its result. The constructor works out once, from the shooter's
 * row and the tuning, where the ball is aimed, where it crosses the keeper's line and how long it
 * takes to get there. `ShootDoorFlow` calls one public method for a shot; that method sends the
 * ball off, and timers and arrival callbacks bring in the keeper, the net and the damage. Where a
 * corner or another skill's flow carries the play on, the flow's end function is taken off first.
 */
import { Anim } from '../../../names/match/Anim';
import { BallEffectType, Directional } from '../../../names/match/BattleConst';
import { EquipSkill, NumberSkill, Skill } from '../../../names/match/skills';
import type { AnyFlow } from '../BaseFlow';
import type { Cell } from '../shared/kicks';
import { IN_FRONT, type ShotBeats } from './ShotBeats';
import { type Band, bandOf, type ShotTuning } from './ShotTuning';
import { skillMap } from './shotTable';

/** Pixels at which the ball meets the post or the keeper's hands. */
const REACH = 120;

/** What comes of a shot, from the moment that the ball leaves. */
export class ShotOutcomes {
  private readonly band: Band;
  private readonly shootPos: Cell;
  /** Where the keeper meets the ball, and after how many seconds. */
  private readonly divePoint: Cell;
  private readonly touchTime: number;

  constructor(
    private readonly flow: AnyFlow,
    private readonly beats: ShotBeats,
    private readonly tuning: ShotTuning,
  ) {
    this.band = bandOf(tuning, beats.from[1]);
    this.shootPos = beats.bySide(this.band.ShootPos, this.band.RightShootPos);
    // Each of these needs the one before. Say the shot goes from [26, 8] to [41, 8] with the
    // keeper in column 38: the share of the way is 12 / 15 = 0.8, he meets the ball at [38, 8],
    // and at 24 columns a second `touchTime` is 0.5.
    this.divePoint = beats.getKeeperTargetPos(this.shootPos);
    this.touchTime = beats.getTouchTime(this.divePoint, tuning.speed);
  }

  win(): void {
    const { flow, beats, tuning, touchTime } = this;
    // With a `touchTime` of 0.5 and an `OffsetTime` of 0.1, he falls at 0.4, slow motion is asked
    // for at 0.25 and the damage shows at 0.5.
    const beaten = touchTime - this.band.OffsetTime;
    this.shootAtGoal(() => this.goal());
    this.dive();
    this.shakeNet(tuning.ballEffectOffsetTime);
    flow.wait(beaten, () => this.beatKeeper());
    flow.wait(beaten - 0.15, () => beats.slowMotion());
    flow.wait(touchTime, () => {
      beats.keeper.activeSkillLose();
      if (tuning.showFakeDam) beats.showFakeDam();
      else beats.showDam();
    });
  }

  /** The keeper only looks on. */
  win2(): void {
    this.shootAtGoal(() => this.goal());
    this.shakeNet();
    // A keeper who stands by his skill shows no damage of his own, so the number over the goal is
    // shown instead.
    if (this.keeperStands) this.flow.wait(this.touchTime, () => this.beats.showFakeDam());
  }

  lose(): void {
    const { flow, beats } = this;
    const caught = this.touchTime - this.band.OffsetTime;
    // The ball is sent all the way to the goal, without an arrival callback; the catch below cuts
    // in while it is flying.
    this.shootAtGoal();
    this.dive();
    flow.wait(caught, () => {
      this.endTrail();
      // With an `OffsetTime` above 0 the dive is not finished yet, and it has to stop before
      // `hold` sets the next pose.
      beats.keeper.stopMove();
      this.hold();
      flow.keeperCatchBall(beats.keeper, flow.board.shootResult);
      beats.showDam();
    });
    flow.wait(caught / 2, () => beats.slowMotion());
  }

  fly(onLand?: () => void): void {
    const { flow, beats } = this;
    flow.shootFly(beats.shooter, flow.board.shootResult);
    this.diveInVain();
    beats.keeper.activeSkillFly();
    flow.wait(0.3, () => flow.playEquipSkill(EquipSkill.zjgs, flow.board.currEvent?.equipSkills));
    flow.ball.shootted({ to: this.getFlyPos(), seconds: 0.8, dir: beats.dir, arc: this.tuning.flyArc }, onLand);
  }

  border(): void {
    const { flow, beats, touchTime } = this;
    const { keeper } = beats;
    const isLucky = flow.isNumebrSkill(keeper.data.id, flow.board.shootResult?.numSkills);
    this.diveInVain();
    keeper.activeSkillBorder();
    // The cut-in comes at 70 percent of the flight, before the ball strikes the post.
    if (isLucky) flow.wait(touchTime * 0.7, () => flow.cutIn(keeper));
    this.shootHigh(beats.postCell, () => {
      // When `hitPost` answers true, a partner's flow has the play and the end function, so the
      // ball must not bounce away.
      if (!beats.hitPost(isLucky ? 'idle2' : 'idle1')) beats.rebound(this.band.BorderY);
    });
  }

  tuoshou(): void {
    const { flow, beats, keeperStands } = this;
    const corner = () => beats.callCorner();
    flow.removeEndFunction();
    if (!keeperStands) {
      beats.keeper.playKeeperEmoji();
      // The corner is called once, by one of two ways. A diving keeper calls it as his dive ends,
      // 0.4 seconds after the ball has met his hands; one who stands has no dive, so the landing
      // of the rebound calls it.
      flow.wait(0.4, () => beats.diveInVain(this.divePoint, this.touchTime, this.band.KeeperAnim, corner));
    }
    this.shootHigh(this.divePoint, () => {
      beats.keeper.showDam(flow.board.shoot_dam);
      beats.rebound(this.band.BorderY, undefined, keeperStands ? corner : undefined);
    });
  }

  /**
   * `then` runs as soon as the ball is in, and does not wait for the tip that follows 0.4 seconds
   * later.
   */
  wulong(then?: () => void): void {
    const { flow, beats, tuning } = this;
    // Its trail stands for the ball, where it has one.
    if (tuning.ballEffect) flow.ball.hide2();
    beats.ownGoal(this.shootPos, tuning.speed, () => {
      beats.ballInNet(tuning.doorAnim);
      if (tuning.showFakeDam) beats.showFakeDam();
      this.ballWinMove();
      if (tuning.winHideBall) flow.ball.hide();
      flow.ball.endEffect(BallEffectType.front);
      flow.wait(0.4, () => flow.tips.handleNumber7());
      then?.();
    });
  }

  /** A keeper who plays this skill has no move left. */
  private get keeperStands(): boolean {
    return !!this.flow.hasSkill(Skill.flzz, this.flow.board.shootResult?.skills);
  }

  private shootAtGoal(onArrive?: () => void): void {
    const { beats, tuning, shootPos } = this;
    // Longer than `touchTime`, as the goal lies behind the keeper: at 24 columns a second, 15
    // columns take 0.625 seconds where the 12 to the keeper take 0.5.
    const allTime = beats.getTouchTime(shootPos, tuning.speed);
    this.flow.ball.setOffsetY(this.band.BallOffset);
    this.flow.ball.shootted(
      { to: shootPos, seconds: allTime, dir: beats.dir, spin: tuning.shootPower, arc: tuning.shootArc },
      onArrive,
    );
  }

  private shootHigh(to: Cell, onArrive: () => void): void {
    this.flow.ball.setOffsetY(IN_FRONT);
    // Whatever the target, the flight lasts `touchTime`, so that it keeps step with a dive begun
    // at the same moment.
    this.flow.ball.shootted(
      { to, seconds: this.touchTime, dir: this.beats.dir, arc: [this.touchTime, REACH] },
      onArrive,
    );
  }

  private dive(): void {
    this.beats.keeper.playKeeperEmoji();
    this.beats.dive(this.divePoint, this.touchTime, this.band.KeeperAnim);
  }

  private diveInVain(): void {
    if (this.keeperStands) return;
    this.beats.keeper.playKeeperEmoji();
    this.beats.diveInVain(this.divePoint, this.touchTime, this.band.KeeperAnim);
  }

  private shakeNet(later = 0): void {
    const { doorAnimTime, doorAnim } = this.tuning;
    // Only for 'touch'. With 'enter' it is `goal` that passes the animation to `ballInNet`, so the
    // net moves once in either case.
    if (doorAnimTime === 'touch')
      this.flow.wait(this.touchTime + 0.15 + later, () => this.beats.door.play(doorAnim, false));
  }

  private goal(): void {
    const { beats, tuning } = this;
    beats.ballInNet(tuning.doorAnimTime === 'enter' ? tuning.doorAnim : undefined);
    this.ballWinMove();
    if (tuning.winHideBall) this.flow.ball.hide();
    this.endTrail();
    beats.celebrate();
  }

  private ballWinMove(): void {
    if (!this.tuning.ballWinMove) return;
    const { power, duration, xOffset, arc } = this.tuning.ballWinMove;
    const [column, row] = this.shootPos;
    // Back towards the pitch on both sides: with an `xOffset` of 2, column 41 becomes 39 for a
    // shooter facing right, and -1 becomes 1 for one facing left.
    const out = column - xOffset * this.beats.shooter.forward;
    this.flow.ball.ballMove({ to: [out, row], seconds: duration, dir: Directional.left, spin: power, arc });
  }

  private endTrail(): void {
    if (this.tuning.ballEffect) this.flow.ball.endEffect(this.tuning.ballEffect.type);
  }

  private beatKeeper(): void {
    const { keeper, shooter } = this.beats;
    const { loseKeeperEffect, keeperFallDownAnim } = this.tuning;
    keeper.stopMove();
    // Without `keeperFallDownAnim` the second argument is undefined, and `fall` uses its default,
    // `fall_down2`.
    if (!loseKeeperEffect) return this.beats.fall(this.divePoint, keeperFallDownAnim && Anim.line0_aixin);
    const { effect, anim, hideTime } = loseKeeperEffect;
    const scale = { x: -shooter.forward, y: 1 };
    keeper.hideBody();
    this.flow.playEffect(effect, hideTime, { at: keeper.node.position, scale, loop: true, anim });
    // The body comes back when the effect's time is up, already lying, since no fall was played.
    this.flow.wait(hideTime, () => {
      keeper.showBody();
      keeper.playAnim(Anim.fall_down2, false);
    });
  }

  /** The keeper has it, unless a skill makes something of the save. Such a flow ends the attack. */
  private hold(): void {
    const { flow } = this;
    const { keeper } = this.beats;
    const { passEvent, shootResult, currEvent } = flow.board;
    // The pass counts only for a `cqby` shot, told by the identity of its row in the table. For
    // any other shot its skills are left out of the choice below.
    const fromAfar = this.tuning === skillMap.cqby ? passEvent : undefined;
    if (flow.hasNumberSkill(NumberSkill.qdbs, fromAfar?.numSkills)) {
      flow.removeEndFunction();
      keeper.idle(Anim.idle);
      return flow.workflow.playQDBS();
    }
    flow.ball.hide();
    const overlaps = [fromAfar, shootResult].some(frame => flow.hasSkill(Skill.bwcs, frame?.skills));
    if (overlaps || flow.hasHetiSkill(Skill.sjk, currEvent?.skills)) {
      flow.removeEndFunction();
      keeper.idle(Anim.catch_ball);
      // `bwcs` goes before `sjk` when both are present. The end function is already off, so the
      // flow started here has to close the attack.
      return flow.workflow.playSkillFlow(overlaps ? Skill.bwcs : Skill.sjk);
    }
    if (flow.hasSkill(Skill.xjfj, shootResult?.skills)) keeper.idle(Anim.idle);
    else keeper.playAnim(Anim.catch_ball, true);
    keeper.activeSkillWin();
  }

  private getFlyPos(): Cell {
    const row = this.beats.from[1];
    const column = this.beats.bySide(55, -15);
    // Here row 10 still belongs to `line8`, while elsewhere the middle band ends at 9.
    const { FlyY } = bandOf(this.tuning, row, 10);
    // A `FlyY` of 0 counts as absent.
    if (FlyY) return [column, FlyY];
    if (row > 3 && row <= 7) return [column, 7];
    // With the aim in row 9, a shot from row 8 leaves in row 9, and one from row 9 in row 8.
    if (row > 7 && row <= 10) return [column, row >= this.shootPos[1] ? 8 : 9];
    return [column, row > 10 && row <= 12 ? 13 : 9];
  }
}
