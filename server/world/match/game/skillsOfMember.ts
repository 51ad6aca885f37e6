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
  const own = [
    ...skillsOfPlayer(memberId),
    numberSkill && skillOfNumber(numberSkill.number, numberSkill.branch),
    suit && skillOfSuit(suit.suitId),
    videoSkill && skillById(videoSkill.id),
    avatar ? skillOfSkin(avatar) : undefined,
    ...(greatMember ? skillsOfPartner(greatMember.skillName) : []),
  ].filter(skill => skill !== undefined);
  if (grants.length === 0) return own;
  const granted = grants.filter(({ lines }) => lines.includes(member.line));
  return [...own.filter(skill => !granted.some(({ type }) => type === skill.type)), ...granted];
}
