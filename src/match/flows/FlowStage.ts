import { core } from '../../core/core';
import type { Node } from '../../engine/scene/Node';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import { GameModule } from '../../names/GameModule';
import { SkillType } from '../../names/match/BattleConst';
import type { Effect } from '../../names/match/Effect';
import type { LinkSkill } from '../../names/match/skills';
import type { PlayerActor } from '../actors/PlayerActor';
import type { Vector } from '../clock/BattleTween';
import { BattleUtils } from '../rules/BattleUtils';
import { SkillData } from '../rules/SkillData';
import { type Entries, SkillLookups } from '../skills/SkillLookups';
import { takeEffect } from '../skills/takeEffect';
import { type Moment, skillsAt } from './registry';

/** How an effect stands on the pitch. */
export interface EffectLook {
  at: Vector;
  /** Null for one that animates by itself. */
  anim?: string | null;
  loop?: boolean;
  scale?: number | Vector;
  angle?: number;
}

/** What flows stage their plays with: waits, sounds, effects, banners and cut-ins. */
export abstract class FlowStage extends SkillLookups {
  get board() {
    return this.battle.blackBoard;
  }

  get ball() {
    return this.battle.field.ball;
  }

  get workflow() {
    return this.battle.workflow;
  }

  /** The tips that explain a moment to a new player. */
  get tips() {
    return this.battle.guide.trigger;
  }

  /** After `seconds` of match time, also when the flow has been replaced by then. Answers the task's id. */
  wait(seconds: number, then: () => void): number {
    return this.battle.task.delayTask(then, seconds);
  }

  sound(path: string): void {
    core.audioMgr.playEffect(path, GameModule.Music);
  }

  /** An effect above the players, for `seconds`. */
  playEffect(key: Effect, seconds: number, { at, anim = 'player', loop = false, scale = 1, angle = 0 }: EffectLook) {
    takeEffect(this.battle, key, anim ?? undefined, loop, node => {
      this.battle.addChildByPath(node, 'hud');
      node.setPosition(at.x, at.y);
      if (typeof scale === 'number') node.setScale(scale);
      else node.setScale(scale.x, scale.y);
      node.angle = angle;
      this.returnEffectAfter(seconds, key, node);
    });
  }

  /** An effect that goes along with a node, for `seconds`. */
  playBodyEffect(
    parent: Node,
    key: Effect,
    anim: string,
    loop: boolean,
    seconds: number,
    place?: (node: Node) => void,
  ) {
    takeEffect(this.battle, key, anim, loop, node => {
      node.parent = parent;
      place?.(node);
      this.returnEffectAfter(seconds, key, node);
    });
  }

  /** An effect that the flow places, and hands back with `returnEffectAfter`. */
  getEffect(key: Effect, anim: string, loop: boolean, onReady: (node: Node) => void): void {
    takeEffect(this.battle, key, anim, loop, onReady);
  }

  returnEffectAfter(seconds: number, key: Effect, node: Node): void {
    this.wait(seconds, () => this.battle.factory.returnEffect(key, node));
  }

  /** The banner of an active skill, while the match stands still. */
  banner(entry: SkillEntry, then?: () => void): void {
    this.battle.pause();
    this.battle.view.skillView.showSingle(entry, () => {
      this.battle.resume();
      then?.();
    });
  }

  /** The same, while play goes on. */
  passingBanner(entry: SkillEntry, then?: () => void): void {
    this.battle.view.skillView.showSingle(entry, then);
  }

  /** The cut-in of a player's number skill. It holds the match by itself. */
  cutIn(actor: PlayerActor, then: () => void = () => {}): void {
    this.battle.view.showNumberSkill(actor, then);
  }

  /** The active skill that a player fires in a list, with its entry and, if it has one, the way it is shown. */
  firedSkill(actor: PlayerActor, list: Entries) {
    const entry = this.isPlaySkill(actor.data.id, list);
    const skill = actor.skillMap.get(SkillType.active);
    return entry && skill && { entry, skill, look: SkillData.skillMap.get(skill.action) };
  }

  /** The code of the active skill that this player fires himself, if it is played at this moment. */
  ownSkillAt(moment: Moment, actor: PlayerActor, list: Entries): string | undefined {
    const code = this.firedSkill(actor, list)?.skill.action;
    return skillsAt(moment).find(each => each === code);
  }

  /** The current frame's entry of a partner's skill: anybody's, or that of one player. */
  findLink(code: LinkSkill, player?: PlayerActor): SkillEntry | null {
    const { battle, board } = this;
    return player
      ? BattleUtils.checkPlayerExcuteLinkSkill(player.data.id, code, board.currEvent, battle)
      : BattleUtils.hasLinkSkill(code, board.currEvent, battle);
  }

  /** A defender's skill that opens a duel: its banner, its effect, and the time that this takes. */
  playOpeningSkill(entry: SkillEntry, then: () => void): void {
    const skill = this.actorOf(entry).skillMap.get(SkillType.active);
    const look = SkillData.specialSkillMap.get(skill?.action ?? '');
    if (look?.showSkillView) this.banner(entry);
    if (look?.excuteSkill) skill?.excute(entry);
    this.wait(look?.delay ?? 0, then);
  }
}
