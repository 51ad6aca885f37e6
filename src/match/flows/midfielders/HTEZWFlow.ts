import { Anim } from '../../../names/match/Anim';
import { BattleLine, PlayerState } from '../../../names/match/BattleConst';
import { Effect, EffectAnim } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { takeOut } from '../../skills/SkillLookups';
import { SkillFlow } from '../SkillFlow';
import { HeldEffect } from '../shared/HeldEffect';
import { mirrored } from '../shared/places';

/** In pixels, for the left team: where he comes from if he is not on the pitch, where he dances, and his audience. */
const X = { start: -370, dancer: 283, target: 353 };
const WING = { upper: 250, lower: -300 };
const MIDDLE_ROW = 9;

/** A midfielder leaps to the wing and dances. A defender has to come and watch, for the rest of the round. */
export class HTEZWFlow extends SkillFlow {
  protected readonly code = Skill.htezw;

  protected playSkill(): void {
    const { skillData } = this;
    const target = this.battle.field.getActor(skillData.targetId);
    takeOut(skillData, this.frame.skills);
    if (!target) return this.finish();
    this.passingBanner(skillData, () =>
      HeldEffect.take(this, Effect.skill_htezw, EffectAnim.htezw_jump_front, false, front =>
        HeldEffect.take(this, Effect.skill_htezw, EffectAnim.htezw_jump_back, false, back =>
          this.jump(front, back, target),
        ),
      ),
    );
  }

  private onWing(x: number) {
    const { holder } = this;
    return mirrored(holder, { x, y: holder.data.x > MIDDLE_ROW ? WING.upper : WING.lower });
  }

  private jump(front: HeldEffect, back: HeldEffect, target: PlayerActor): void {
    const { holder } = this;
    front.node.parent = holder.node;
    back.node.parent = holder.node;
    back.node.siblingIndex = 0;
    holder.show();
    if (holder.data.line === BattleLine.def_midfield) holder.setPosition(this.onWing(X.start));
    holder.moveDetailPos(this.onWing(X.dancer), { seconds: 0.4, anim: Anim.skill_htezw_jump, once: true }, () => {
      front.play(EffectAnim.htezw_dance, true);
      this.dance(target);
    });
  }

  /** Neither of them runs with the play any more. */
  private dance(target: PlayerActor): void {
    for (const player of [this.holder, target]) player.setPlayerState(PlayerState.controlled);
    this.holder.idle(Anim.skill_htezw_dance);
    target.moveDetailPos(this.onWing(X.target), { seconds: 0.3, anim: Anim.break_through }, () => {
      target.idle(Anim.idle2);
      this.finish();
    });
  }
}
