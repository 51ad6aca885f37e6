import type { SkillEntry } from '../../model/records/match/SkillEntry';
import type { BattleEngine } from '../BattleEngine';

/** What a coach does for his team at one moment of a match. */
export abstract class BaseCoachSkill {
  battle!: BattleEngine;
  data!: SkillEntry;

  init(data: SkillEntry, battle: BattleEngine): void {
    this.data = data;
    this.battle = battle;
  }

  excute(): void {
    this.onExcute();
  }

  protected abstract onExcute(): void;

  /** The banner with the coach's face, his name, and that of the skill. */
  protected showCoach(): void {
    const { attTeam, defTeam } = this.battle.data;
    const coach = [...(attTeam.coaches ?? []), ...(defTeam.coaches ?? [])].find(({ id }) => id === this.data.id);
    if (coach)
      this.battle.view.showCoach({ ...this.data, pic: coach.pic, name: coach.name, skillName: this.data.name });
  }
}
