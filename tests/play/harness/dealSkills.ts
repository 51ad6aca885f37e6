import { type SkillCode, type SkillInfo, skillOf, skills } from '../../../content/catalogue/skills';
import { type Random, shuffled } from '../../../server/world/chance';
import { skillsFor } from '../../../server/world/match/staging';
import { SkillType } from '../../../src/names/match/BattleConst';

/** Of partners' skills, which don't exclude each other, so many are left out. */
const PASSED_OVER = 0.7;

/** A player has one skill of each kind, but his partner may have several. */
const clash = (a: SkillInfo, b: SkillInfo): boolean =>
  a !== b && a.type === b.type && a.type !== SkillType.link && a.lines.some(line => b.lines.includes(line));

/** As many skills as can be had together, each with those that it needs. */
export function dealSkills(random: Random): SkillCode[] {
  const dealt = new Set<SkillInfo>();
  for (const { action, type } of shuffled(random, skills)) {
    const wanted = skillsFor([action]).map(skillOf);
    const isPassedOver = type === SkillType.link && random() < PASSED_OVER;
    if (isPassedOver || wanted.some(skill => [...dealt, ...wanted].some(other => clash(skill, other)))) continue;
    for (const skill of wanted) dealt.add(skill);
  }
  return [...dealt].map(({ action }) => action);
}
