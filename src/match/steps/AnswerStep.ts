import type { Frame } from '../../model/records/match/Frame';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import { SkillType } from '../../names/match/BattleConst';
import { EquipSkill, NumberSkill, Skill } from '../../names/match/skills';
import { partnerSkills } from '../flows/registry';
import { BattleUtils } from '../rules/BattleUtils';
import { takeOut } from '../skills/SkillLookups';
import { BaseStep } from './BaseStep';

/** Number skills that shape the shot: the flag that tells the shot flow, and whether the cut-in shows the shirt. */
const NUMBER_SHOTS = [
  { code: NumberSkill.sfss, flag: 'sfss_shoot', withShirt: false },
  { code: NumberSkill.lzqs, flag: 'lzqs_shoot', withShirt: false },
  { code: NumberSkill.lzqs_1, flag: 'lzqs_shoot', withShirt: true },
  { code: NumberSkill.lzqs_2, flag: 'lzqs_shoot', withShirt: true },
] as const;

/** Seconds that a defender takes to come back against a high ball. */
const RETURN_TIME = 1;

/** Sends the user's choice, and plays the skills that its answer announces before the shot. */
export abstract class AnswerStep extends BaseStep {
  protected frame!: Frame;

  protected onExcute(): void {
    this.fetchShot(frame => {
      this.frame = frame;
      this.parseLinkSkill();
    });
  }

  /** One active skill has been played. */
  protected abstract afterPrelude(): void;

  /** All have been, and the match runs again. */
  protected abstract handOver(): void;

  protected playActiveSkills(): void {
    const { skills } = this.frame;
    const prelude = this.skillAt('beforeShot', skills);
    const code = prelude ?? this.skillAt('insteadOfShot', skills);
    const helper = this.hasActiveSkill(Skill.jjxt, skills);
    if (!code) return helper ? this.playJJXT(helper) : this.showBanners();
    const goOn = this.whileCurrent(() => {
      this.removeSkill(code, skills);
      this.afterPrelude();
    });
    // The choice panel has left the match standing, and flows wait on its clock.
    this.battle.resume();
    this.battle.workflow.playSkillFlow(code, prelude ? goOn : undefined);
  }

  /** For the skills that are left. */
  protected showBanners(): void {
    if (!this.frame.skills.length) return this.finish();
    this.battle.pause();
    this.battle.view.skillView.show(() => this.finish());
  }

  private parseLinkSkill(): void {
    const { battle, frame } = this;
    this.playEquipSkill(EquipSkill.dhsh, this.board.passEvent?.equipSkills);
    for (const code of partnerSkills) {
      const entry = BattleUtils.hasLinkSkill(code, frame, battle);
      if (!entry) continue;
      const goOn = () => {
        takeOut(entry, frame.skills);
        this.parseLinkSkill();
      };
      battle.resume();
      return battle.workflow.playLinkSkillFlow(code, this.whileCurrent(goOn));
    }
    this.parseSkill();
  }

  private parseSkill(): void {
    const { numSkills, equipSkills } = this.frame;
    const { view } = this.battle;
    this.playEquipSkill(EquipSkill.jydz, equipSkills);
    for (const { code, flag, withShirt } of NUMBER_SHOTS) {
      const entry = this.getNumberSkillData(code, numSkills);
      if (!entry) continue;
      const actor = this.actorOf(entry);
      this.board[flag] = true;
      if (code === NumberSkill.lzqs_2) actor.excuteNumberSkill(entry);
      this.battle.pause();
      return view[withShirt ? 'showCQNumberSkill' : 'showNumberSkill'](actor, () => this.finish());
    }
    this.playActiveSkills();
  }

  private playJJXT(entry: SkillEntry): void {
    const { battle } = this;
    this.actorOf(entry).skillMap.get(SkillType.active)?.excute(entry);
    battle.pause();
    entry.isGaokong = true;
    battle.view.skillView.showSingle(entry, battle.resume);
    this.removeSkill(Skill.jjxt, this.frame.skills);
    battle.task.delayTask(
      this.whileCurrent(() => this.afterPrelude()),
      RETURN_TIME,
    );
  }

  private finish(): void {
    this.battle.resume();
    this.handOver();
  }
}
