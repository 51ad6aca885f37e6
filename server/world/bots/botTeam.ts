import { type Club, clubByBadge, clubs, FIRST_BADGE } from '../../../content/catalogue/clubs';
import { playersOf } from '../../../content/catalogue/players';
import { skillsOfFamily } from '../../../content/catalogue/skills';
import { coaches } from '../../../content/catalogue/squad/coaches';
import { fitsPosition, suits } from '../../../content/catalogue/squad/equipment';
import { formations, slotsOf } from '../../../content/catalogue/squad/formations';
import { greatMembers } from '../../../content/catalogue/squad/greatMembers';
import { jerseyNumbers } from '../../../content/catalogue/squad/numberSkills';
import { skins } from '../../../content/catalogue/squad/skins';
import { stageStrength } from '../../../content/catalogue/stages';
import { SkillType } from '../../../src/names/match/BattleConst';
import type { Slot } from '../../../src/names/squad/member';
import { between, pick, type Random, seeded, shuffled } from '../chance';
import type { Person } from '../people';
import { type Card, maxLevelOf, newCard, ownAttrs } from '../squad/cards/Card';
import { placeCard } from '../squad/cards/cardRecords';
import { newCoach, seatCoach } from '../squad/coaches';
import { battlePointOf, isRightFoot, scaleAttrs } from '../squad/strength';
import { strengthOf, type Team, type TeamMember } from '../squad/Team';
import { usualStrength } from './bots';

const HIGHEST_LEVEL = 120;
/** The levels from which cards are of each better quality than 2, and from which there is each further coach. */
const QUALITY_LEVELS = [10, 26, 52, 90];
const COACH_LEVELS = [20, 35, 50];
/** The level from which some players wear a number or a suit, and how many of them do. */
const DRESSED = { from: 30, share: 0.4 };

/** The same for skills from videos, and for partners. From that level on, who has a skin wears it. */
const LEARNED = { from: 45, share: 0.25 };

/** The level at which a user's club is about this strong. */
function levelFor(strength: number): number {
  let lv = 1;
  while (lv < HIGHEST_LEVEL && usualStrength(lv) < strength) lv++;
  return lv;
}

const reached = (levels: number[], lv: number) => levels.filter(level => lv >= level).length;

/** Cards that differ a little, none of them twice. */
function dealCards(random: Random, slots: Slot[], lv: number): Card[] {
  const usual = 2 + reached(QUALITY_LEVELS, lv);
  const dealt = new Set<number>();
  return slots.map((slot, index) => {
    const offered = [usual, Math.max(2, usual - 1)].flatMap(quality => playersOf(quality, slot.line));
    const free = offered.filter(player => !dealt.has(player.memberId) && isRightFoot(player, slot));
    const { memberId, maxStar } = pick(random, free);
    dealt.add(memberId);
    const level = Math.min(maxLevelOf({ memberId }), Math.max(1, lv - between(random, 0, 3)));
    return newCard(memberId, { id: index + 1, lv: level, star: between(random, 0, Math.min(maxStar, usual - 2)) });
  });
}

function teach(random: Random, member: TeamMember): void {
  if (random() < LEARNED.share) {
    const { id, name } = pick(random, skillsOfFamily(SkillType.vedio, member.type));
    member.videoSkill = { id, name, star: member.star };
  }
  if (random() < LEARNED.share) {
    const { id, name, pic, skill } = pick(
      random,
      greatMembers.filter(({ type }) => type === member.type),
    );
    member.greatMember = { id, name, pic, skillName: skill.name };
  }
  member.avatar = skins.find(({ memberId }) => memberId === member.memberId)?.pic ?? member.avatar;
}

function dress(random: Random, members: TeamMember[]): void {
  const numbers = shuffled(random, jerseyNumbers);
  for (const member of members) {
    const index = numbers.findIndex(({ condition }) => fitsPosition(condition, member.type));
    if (index >= 0 && random() < DRESSED.share) {
      const [{ skillId, number }] = numbers.splice(index, 1);
      member.numberSkill = { skillId, number, star: member.star };
    }
    const fitting = suits.filter(suit => suit.quality <= member.quality && fitsPosition(suit.memberType, member.type));
    if (random() < DRESSED.share) member.suit = { suitId: pick(random, fitting).suitId, lv: 1 };
    if (member.lv >= LEARNED.from) teach(random, member);
  }
}

const coloursOf = ({ id, name, badge }: Club) => ({
  name,
  badge: `${badge},,,0,0`,
  // The first kit is the one that users begin with.
  clothes: String(id + 1),
});

/** A team of catalogue cards with these battle points: the same for the same seed and strength. */
export function botTeam(seed: string | number, strength: number, formationId?: number): Team {
  const random = seeded(seed);
  const club = pick(random, clubs);
  const lv = levelFor(strength);
  const formation = pick(
    random,
    formations.filter(({ id, unlockLv }) => (formationId ? id === formationId : unlockLv <= lv)),
  );
  const slots = slotsOf(formation);
  const cards = dealCards(random, slots, lv);
  // Stands for the bonuses that a user's cards have.
  const factor = strength / cards.reduce((sum, card) => sum + battlePointOf(ownAttrs(card)), 0);
  const members = cards.map((card, index) => placeCard(card, scaleAttrs(ownAttrs(card), factor), slots[index]));
  if (lv >= DRESSED.from) dress(random, members);
  const staff = shuffled(random, coaches).slice(0, reached(COACH_LEVELS, lv));
  return {
    id: '',
    ...coloursOf(club),
    avatar: '',
    formationId: formation.id,
    members,
    coaches: staff.map(({ coachId }, slot) => seatCoach(newCoach(coachId, { lv: Math.ceil(lv / 2) }), slot)),
    // They go by the aim, which leaves the strengths on a user's panel as they are.
    aiParam: '1,1',
    isManaged: true,
    battlePoint: strengthOf(members),
  };
}

export const teamOfBot = ({ playerId, name, role, avatar, combatPower }: Person, formationId?: number): Team => ({
  ...botTeam(playerId, combatPower, formationId),
  id: playerId,
  name,
  badge: role,
  avatar,
  battlePoint: combatPower,
});

/** The opponent at a stage of the campaign. */
export function stageTeam(stageId: number): Team {
  const team = botTeam(`stage ${stageId}`, stageStrength(stageId));
  // Not under the badge that users begin with.
  const club = clubByBadge(FIRST_BADGE)!;
  return team.name === club.name ? { ...team, ...coloursOf(clubs[club.id % clubs.length]) } : team;
}
