/*
 * Decides which skills act at a given moment of an attack and carries them out. Both ways of
 * offering rules lead through the same checks for each candidate, and the first candidate to pass
 * has his skill spent, entered into the frame and played. Callers that have already settled on a
 * skill can go straight to that last step, which checks nothing itself. What is spent stays with
 * the athlete or his bench, while what has fired is kept on the attack.
 */
import {
  CHANCE_PER_LEVEL,
  COACH_SKILL,
  type SkillFamily,
  type SkillInfo,
  skillOf,
} from '../../../../content/catalogue/skills';
import type { FrameSkills } from '../../../../src/model/records/match/Frame';
import type { SkillEntry } from '../../../../src/model/records/match/SkillEntry';
import { SkillType } from '../../../../src/names/match/BattleConst';
import { HALF_TIME } from '../../../../src/names/match/battle';
import type { Athlete } from '../game/Athlete';
import type { Attack } from '../game/Attack';
import { amountsOf, effectText } from '../game/amounts';
import type { ChosenRule, Rule, Use } from './Rule';

const USUAL_CHANCE = 0.35;

const LISTS: Partial<Record<SkillFamily, keyof FrameSkills>> = {
  [SkillType.number]: 'numSkills',
  [SkillType.equip]: 'equipSkills',
  [SkillType.vedio]: 'videoSkills',
  [COACH_SKILL]: 'coachSkills',
};

/** Clients look for one video skill among the players' own. */
const listOf = ({ action, type }: SkillInfo) => (action === 'V_ZCGW' ? undefined : LISTS[type]) ?? 'skills';

const benchOf = ({ att, def }: Attack, athlete: Athlete) => (att.athletes.includes(athlete) ? att : def).coachSkills;

export const isSpent = ({ spent }: Athlete, { code, follows }: ChosenRule): boolean => !follows && spent.includes(code);

/**
 * The round counter has already moved on when a round is played, so the current turn is at round -
 * 1. A turn at exactly HALF_TIME still belongs to the first half.
 */
function isHisHalf({ game }: Attack, { member }: Athlete): boolean {
  const half = member.greatMember?.half;
  return !half || !game.hasHalfTime || half === ((game.turns[game.round - 1]?.time ?? 0) > HALF_TIME ? 2 : 1);
}

function canUse(attack: Attack, rule: Rule, skill: SkillInfo, athlete: Athlete): boolean {
  // A coach's skill depends only on the bench still holding it, so a silenced or pinned player
  // does not block it.
  if (skill.type === COACH_SKILL) return benchOf(attack, athlete).has(rule.code);
  if (skill.type === SkillType.link && !isHisHalf(attack, athlete)) return false;
  return athlete.has(rule.code) && !isSpent(athlete, rule) && athlete !== attack.silenced && athlete !== attack.pinned;
}

function dares({ script, game }: Attack, rule: Rule, { type }: SkillInfo, { member }: Athlete): boolean {
  const practice = type === SkillType.active ? (CHANCE_PER_LEVEL * member.skillLv) / 100 : 0;
  // A script with a skill list decides alone, and no chance is drawn. Otherwise a practice of 0.1
  // lifts the usual 0.35 to 0.45.
  return script.skills?.includes(rule.code) ?? game.happens((rule.chance ?? USUAL_CHANCE) + practice);
}

function spend(attack: Attack, skill: SkillInfo, holder: Athlete): SkillEntry {
  const { action, name, intro } = skill;
  if (skill.type !== COACH_SKILL) {
    holder.spent.push(action);
    return { id: holder.id, skillId: holder.idOf(skill), action, name };
  }
  const bench = benchOf(attack, holder);
  // The id must be read before the delete, which is what keeps the bench from using the skill
  // again.
  const id = bench.get(action)!;
  bench.delete(action);
  return { id, action, name, intro };
}

/** Lets a skill act, and enters it into the frame. */
export function use(attack: Attack, rule: ChosenRule, holder: Athlete): Use {
  const skill = skillOf(rule.code);
  const amounts = amountsOf(skill, holder.maxHp);
  const entry = spend(attack, skill, holder);
  entry.effect = effectText(skill, amounts);
  attack.frame[listOf(skill)].push(entry);
  attack.fired.set(rule.code, holder);
  attack.game.show(rule.code);
  const used: Use = { holder, entry, amounts };
  // The effect runs last because it fills in the entry that is already in the frame, and may
  // itself use another skill, whose entry then follows this one.
  used.next = rule.play(attack, used) ?? undefined;
  return used;
}

function attempt(attack: Attack, rule: Rule): Use | undefined {
  // A frame holds one entry of a code: clients find entries by their codes.
  if (!attack.game.codes.has(rule.code) || attack.fired.has(rule.code)) return undefined;
  const skill = skillOf(rule.code);
  // Each candidate draws for himself: two able markers at 0.35 give 1 - 0.65 × 0.65, about 0.58.
  for (const athlete of rule.by(attack))
    if (canUse(attack, rule, skill, athlete) && (rule.when?.(attack, athlete) ?? true))
      if (dares(attack, rule, skill, athlete)) return use(attack, rule, athlete);
  return undefined;
}

/** Gives the rules their chances until one acts. */
export function fireFirst(attack: Attack, rules: readonly Rule[]): Use | undefined {
  for (const rule of rules) {
    const used = attempt(attack, rule);
    if (used) return used;
  }
  return undefined;
}

/** Gives each rule its chance. None of them names a phase. */
export function fireAll(attack: Attack, rules: readonly Rule[]): void {
  // The result is dropped, so a phase named here would be lost.
  for (const rule of rules) attempt(attack, rule);
}
