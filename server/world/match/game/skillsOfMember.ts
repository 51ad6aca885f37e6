import {
  type SkillInfo,
  skillById,
  skillOfNumber,
  skillOfSkin,
  skillOfSuit,
  skillsOfPartner,
  skillsOfPlayer,
} from '../../../../content/catalogue/skills';
import type { TeamMember } from '../../squad/Team';

/** All skills that a player takes onto the pitch. Granted ones that suit his line replace his own of their kind. */
export function skillsOfMember(member: TeamMember, grants: readonly SkillInfo[]): SkillInfo[] {
  const { memberId, avatar, numberSkill, suit, videoSkill, greatMember } = member;
  const own = skillsOfPlayer(memberId).filter(({ id }) => !member.barredSkills?.includes(id));
  const add = (skill?: SkillInfo) => skill && own.push(skill);
  if (numberSkill) add(skillOfNumber(numberSkill.number, numberSkill.branch));
  if (suit) add(skillOfSuit(suit.suitId));
  if (videoSkill) add(skillById(videoSkill.id));
  if (avatar) add(skillOfSkin(avatar));
  if (greatMember) own.push(...skillsOfPartner(greatMember.skillName));
  if (grants.length === 0) return own;
  const granted = grants.filter(({ lines }) => lines.includes(member.line));
  return [...own.filter(skill => !granted.some(({ type }) => type === skill.type)), ...granted];
}
