/*
 * Supplies the endings of a curled shot as hooks for CurledShot: win bends the ball into the goal,
 * hold leaves it with the keeper, and onStopped may heal the shooter. The delays inside win count
 * from its own call.
 */
import { Anim } from '../../../names/match/Anim';
import { Skill, SkinSkill } from '../../../names/match/skills';
import { BattleUtils } from '../../rules/BattleUtils';
import { heal } from '../../skills/healing';
import { CurledShot } from '../shot/CurledShot';

/** What comes of the banana shot, from the moment that the ball leaves. */
export class BananaShot extends CurledShot {
  protected readonly wideColumn = this.beats.bySide(46, -8);

  /** His costume makes up for a shot that has not gone in. */
  protected override onStopped(): void {
    const { shooter } = this.beats;
    const frame = this.flow.board.currEvent;
    const entry = BattleUtils.checkPlayerExcuteSkinSkill(shooter.data.id, SkinSkill.jxjs, frame);
    // The entry is taken off the frame before the heal, which still reads its amount from the
    // local variable. With no such entry both calls run all the same, with undefined.
    BattleUtils.removeSkinSkill(entry, frame);
    heal(shooter, entry?.recoverHP);
  }

  protected win(keeperDives: boolean): void {
    const { flow, beats } = this;
    this.bendAtGoal(this.curl.goal, () => this.goIn());
    if (keeperDives) flow.wait(0.15, () => this.beatKeeper(0.2));
    flow.wait(0.3, () => {
      // A keeper who dives is beaten from 0.15 seconds on. The shooter's winning pose is started
      // here only when there is no dive.
      if (!keeperDives) beats.shooter.playWinOrLose(Anim.win);
      beats.keeper.activeSkillLose();
      beats.showDam();
    });
  }

  protected hold(): void {
    const { flow, beats } = this;
    const frame = flow.board.shootResult;
    beats.catchBall();
    // If the frame holds both skills, xjfj wins and bwcs is not played. The keeper's catch is
    // settled afterwards in either case.
    if (flow.hasSkill(Skill.xjfj, frame?.skills)) beats.keeper.idle(Anim.idle);
    else if (flow.hasSkill(Skill.bwcs, frame?.skills)) flow.workflow.playSkillFlow(Skill.bwcs);
    flow.keeperCatchBall(beats.keeper, frame);
    beats.shooter.playWinOrLose(Anim.lose);
  }
}
