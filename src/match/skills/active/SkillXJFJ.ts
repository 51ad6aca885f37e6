import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../../engine/scene/Node';
import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { Costume, LinkSkill, Skill } from '../../../names/match/skills';
import { BattleUtils } from '../../rules/BattleUtils';
import { BaseSkill } from '../BaseSkill';
import { takeEffect } from '../takeEffect';

const BEHIND_BALL = 50;
const Shape = { change: 'idle1', wait: 'idle2', save: 'idle3', beaten: 'idle4', hold: 'idle5' };

/** The keeper changes his shape for one shot. If he saves it, his side counter-attacks. */
export class SkillXJFJ extends BaseSkill {
  private phase: 'plain' | 'transformed' | 'shown' = 'plain';
  private shape?: Node;

  private get key(): Effect {
    return this.actor.data.avatar === Costume.xjfj ? Effect.skill_xjfj_sd : Effect.skill_xjfj;
  }

  protected override onExcute(): void {
    if (this.phase !== 'plain') return;
    this.phase = 'transformed';
    takeEffect(this.battle, this.key, Shape.change, false, node => {
      if (this.phase === 'transformed') this.transform(node);
      else this.battle.factory.returnEffect(this.key, node);
    });
  }

  override win(): void {
    const { battle, actor } = this;
    const { blackBoard, workflow } = battle;
    if (!this.takeOutcome()) return;
    blackBoard.ksfj_round = true;
    battle.field.ball.hide();
    if (BattleUtils.hasLinkSkill(LinkSkill.fjlx, blackBoard.currEvent, battle)) {
      blackBoard.fjlx_passer = actor;
      this.show(Shape.hold, 0.35);
      this.wait(0.35, () => {
        actor.playAnim(Anim.catch_ball, true);
        workflow.playLinkSkillFlow(LinkSkill.fjlx);
      });
    } else if (this.hasHetiSkill(Skill.xjttfj, blackBoard.shootResult?.skills)) {
      this.show(Shape.hold, 1.3);
      this.wait(0.5, () => workflow.playSkillFlow(Skill.xjttfj));
    } else this.show(Shape.save, 1.3);
  }

  override lose(): void {
    if (this.takeOutcome()) this.show(Shape.beaten, 0.5);
  }

  /** He keeps his shape to the end of the round. */
  override border(): void {
    if (this.takeOutcome()) this.wait(0.5, () => this.actor.setOffsetY(0));
  }

  override fly(): void {
    this.border();
  }

  override changeRound(): void {
    if (this.phase !== 'plain') this.restore();
    this.phase = 'plain';
  }

  private transform(shape: Node): void {
    const { actor } = this;
    this.shape = shape;
    actor.hideBody();
    shape.parent = actor.node;
    shape.scaleX = actor.forward;
    this.wait(0.3, () => {
      if (this.phase !== 'transformed') return;
      actor.setOffsetY(BEHIND_BALL);
      this.animate(Shape.wait, true);
    });
  }

  /** Whether this is the shot for which he has changed. */
  private takeOutcome(): boolean {
    if (this.phase !== 'transformed') return false;
    this.phase = 'shown';
    return true;
  }

  private show(anim: string, seconds: number): void {
    this.animate(anim, false);
    this.wait(seconds, () => this.restore());
  }

  private animate(anim: string, loop: boolean): void {
    this.shape?.find('effect')?.get(Skeleton)?.play(anim, loop);
  }

  private restore(): void {
    if (this.shape) this.battle.factory.returnEffect(this.key, this.shape);
    this.shape = undefined;
    this.actor.setOffsetY(0);
    this.actor.showBody();
  }
}
