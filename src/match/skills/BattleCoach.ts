import { Logger } from '../../core/log/Logger';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import type { BattleEngine } from '../BattleEngine';
import { coachSkillClasses } from './registry';

/** Plays the skills of both sides' coaches. Their banner is the view's `coach`. */
export class BattleCoach {
  constructor(private readonly battle: BattleEngine) {}

  playCoachSkill(entry: SkillEntry): void {
    const CoachSkill = coachSkillClasses.get(entry.action ?? '');
    if (!CoachSkill) return Logger.warn('[battle] no coach skill {}', entry.action);
    const skill = new CoachSkill();
    skill.init(entry, this.battle);
    skill.excute();
  }
}
