/*
 * Plays the shot that closes an attack. `onPlay` first looks for a skill that takes the shot over
 * or goes before it; otherwise `playInternal` joins a row of the shot table, which sets how the
 * shot looks, with the result on the blackboard, which sets how it ends. The number skills' flags
 * on the board choose that row, so they must be read before `end` clears them. The finish comes
 * from a timer and not from the ball's arrival.
 */
import { RoundType, ShootResult, SkillType } from '../../../names/match/BattleConst';
import { Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BaseFlow } from '../BaseFlow';
import { ShotBeats } from './ShotBeats';
import { ShotOutcomes } from './ShotOutcomes';
import { playKickEffects, playRunUp } from './shotEffects';
import { shotKeyOf, skillMap } from './shotTable';

/**
 * As a `Record` over `ShootResult`, the table does not compile until a new result has its entry.
 */
const OUTCOMES: Record<ShootResult, (outcomes: ShotOutcomes, beats: ShotBeats) => void> = {
  [ShootResult.win]: outcomes => outcomes.win(),
  [ShootResult.win2]: outcomes => outcomes.win2(),
  [ShootResult.lose]: outcomes => outcomes.lose(),
  [ShootResult.fly]: outcomes => outcomes.fly(),
  [ShootResult.jiaoqiu]: (outcomes, beats) => outcomes.fly(() => beats.callCorner()),
  [ShootResult.doorBorder]: outcomes => outcomes.border(),
  [ShootResult.tuoshou]: outcomes => outcomes.tuoshou(),
  [ShootResult.wulong]: outcomes => outcomes.wulong(),
};

/** The shot that closes an attack. Its kind is a row of the shot table; what comes of it is on the blackboard. */
export class ShootDoorFlow extends BaseFlow {
  protected override readonly keepEndOnDestroy = true;
  private shooter!: PlayerActor;
  private endTaskId?: number;

  protected onPlay(): void {
    const { board, workflow } = this;
    this.shooter = board.ballOwner!;
    this.battle.resume();
    const skills = board.shootResult?.skills;
    const runUp = this.ownSkillAt('runUp', this.shooter, skills);
    const shot = this.ownSkillAt('ownShot', this.shooter, skills);
    const isBanana = this.firedSkill(this.shooter, skills)?.skill.action === Skill.xjzj;
    // The order is the precedence. `playXJZJ` and an own shot receive the end function and so
    // close this flow themselves, while a run-up comes back through `playInternal`.
    if (isBanana && !board.lzqs_shoot && !board.sfss_shoot) workflow.playXJZJ(this.endFunction);
    else if (runUp) workflow.playSkillFlow(runUp, () => this.playInternal());
    else if (shot) workflow.playSkillFlow(shot, this.endFunction);
    else this.playInternal();
  }

  protected override onDestroy(): void {
    // Otherwise the timer could fire after the flow is gone. The id is undefined if another flow
    // took the shot and `playInternal` never ran.
    this.battle.task.cancelTask(this.endTaskId);
  }

  private playInternal(): void {
    const { board, shooter } = this;
    // Built before the run-up, because `ShotBeats` notes the shooter's cell on construction and
    // the aim, the dive and their times are reckoned from it.
    const beats = new ShotBeats(this, shooter);
    const tuning = skillMap[this.handleData(beats)];
    const outcomes = new ShotOutcomes(this, beats, tuning);
    // Handed to `shoot` as a callback, so the outcome's timers count from the kick and not from
    // the start of the run-up.
    const onKick = () => {
      playKickEffects(this, beats, tuning);
      OUTCOMES[board.shoot_result!]?.(outcomes, beats);
    };
    this.battle.resume();
    playRunUp(this, beats, tuning);
    this.keeperDefense(beats.keeper, board.shootResult);
    board.shootter = shooter;
    shooter.shoot(tuning.anim, tuning.sequence, onKick, tuning.loop);
    this.end(tuning.endTime);
  }

  /** Answers the key of the shot. Number skills go before what was chosen. */
  private handleData(beats: ShotBeats): string {
    const { board, shooter } = this;
    // The first flag that is up wins: `cqby`, then `sfss`, then `lzqs`. Only with none of them do
    // the chosen option, the pass, the active skill and the avatar decide.
    if (board.cqby_shoot) {
      this.wait(1, () => this.tips.handleNumber10());
      beats.coverGoal(board.passEvent);
      return 'cqby';
    }
    if (board.sfss_shoot) {
      this.wait(1, () => this.tips.handleNumber9());
      return 'sfss';
    }
    if (board.lzqs_shoot) return 'lzqs';
    const action = shooter.skillMap.get(SkillType.active)?.action;
    return shotKeyOf(board.shootResult?.attOpt, board.passType, action, shooter.data.avatar);
  }

  private end(seconds: number): void {
    const { board } = this;
    // Cleared now and not at the finish, so that they serve this shot alone. `ShotOutcomes` knows
    // a `cqby` shot by its tuning, not by the flag.
    board.cqby_shoot = false;
    board.sfss_shoot = false;
    board.lzqs_shoot = false;
    this.endTaskId = this.wait(seconds, () => {
      // A save that has started a counter-attack is ended by that one's flow.
      if (board.round_type === RoundType.none) this.finish();
    });
  }
}
