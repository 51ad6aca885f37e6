import {
  type SkillInfo,
  skillById,
  skillOfNumber,
  skillOfSkin,
  skillOfSuit,
  skillsOfPartner,
  skillsOfPlayer,
} from '../../../../content/catalogue/skills';
import { SkillType } from '../../../../src/names/match/BattleConst';
import type { TeamMember } from '../../squad/Team';

/**
 * All skills that a player takes onto the pitch. Granted ones that suit his line replace his own of their kind. He has one of
 * each kind, and several from partners: of more, the players of a line take turns, and `turn` is his.
 */
export function skillsOfMember(member: TeamMember, grants: readonly SkillInfo[], turn = 0): SkillInfo[] {
  const { memberId, avatar, numberSkill, suit, videoSkill, greatMember } = member;
  const own = skillsOfPlayer(memberId).filter(({ id }) => !member.barredSkills?.includes(id));
  const add = (skill?: SkillInfo) => skill && own.push(skill);
  if (numberSkill) add(skillOfNumber(numberSkill.number, numberSkill.branch));
  if (suit) add(skillOfSuit(suit.suitId));
  if (videoSkill) add(skillById(videoSkill.id));
  if (avatar) add(skillOfSkin(avatar));
  if (greatMember) own.push(...skillsOfPartner(greatMember.skillName));
  const suitable = grants.filter(({ lines }) => lines.includes(member.line));
  const granted = suitable.filter(skill => {
    const rivals = suitable.filter(({ type }) => type === skill.type);
    return skill.type === SkillType.link || rivals[turn % rivals.length] === skill;
  });
  return [...own.filter(skill => !granted.some(({ type }) => type === skill.type)), ...granted];
}
