/*
 * Plays the keeper's active skill before the shot, or finishes at once if he has none. A skill
 * that has a flow of its own is handed to the workflow together with this flow's end function. For
 * the others, the look in `SkillData` sets the animation, the effect and the time of the finish.
 */
import { SkillType } from '../../../names/match/BattleConst';
import { Costume, Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { SkillData } from '../../rules/SkillData';
import { BaseFlow, type FiredSkill } from '../BaseFlow';
import { skillsAt } from '../registry';

/** The keeper's active skill, between the choice and the shot. */
export class GoalKeeperSkillFlow extends BaseFlow {
  protected override readonly keepEndOnDestroy = true;

  protected onPlay(): void {
    const keeper = this.board.doorKeeper!;
    const skill = keeper.skillMap.get(SkillType.active);
    this.battle.field.resume();
    if (!skill) return this.finish();
    const isDragon = skill.action === Skill.lsshs && keeper.data.avatar === Costume.lsshs;
    // Executed here because the code is swapped on the next line, and the flow that is played is
    // then that of `lsshs_fjms`.
    if (isDragon) skill.excute();
    const code = isDragon ? Skill.lsshs_fjms : skill.action;
    if (skillsAt('keeper').includes(code)) return this.workflow.playSkillFlow(code, this.endFunction);
    const look = SkillData.skillMap.get(skill.action);
    if (!look) {
      // Without a look there is nothing to show, but the skill still has to take effect.
      skill.excute();
      return this.finish();
    }
    this.playKeeperEffect(keeper, look);
    this.wait(look.endTime ?? 0, () => this.finish());
    const { anim, loop, endAnim } = look;
    keeper.skill({ anim, loop, skill, script: keeper.data.activeSkillSequence, endAnim });
  }

  private playKeeperEffect(keeper: PlayerActor, look: NonNullable<FiredSkill['look']>): void {
    const { keeperEffect, keeperEfeectDuration = 0, keeperEffectScale: size = 1 } = look;
    if (!keeperEffect) return;
    this.playEffect(keeperEffect, keeperEfeectDuration, {
      at: keeper.node.position,
      scale: { x: -keeper.forward * size, y: size },
      anim: look.keeperEffectPrefab ? null : look.keeperEffectAnim,
    });
  }
}
