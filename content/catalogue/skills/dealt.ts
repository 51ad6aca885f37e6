import { SkillType } from '../../../src/names/match/BattleConst';
import { players } from '../players';
import { coaches } from '../squad/coaches';
import { plainSkills } from './active';
import { COACH_SKILL, findSkill, type SkillCode, type SkillInfo, skillOf, skillsOfFamily } from './table';

const STAR_QUALITY = 3;
const COMBINATION_QUALITY = 5;

/** Within each position and rank, the skills are dealt out in turn, so that each has its players. */
function dealToPlayers(): Map<number, SkillInfo[]> {
  const turns = new Map<string, number>();
  const next = <T>(pile: string, from: T[]) => {
    const turn = turns.get(pile) ?? 0;
    turns.set(pile, turn + 1);
    return from[turn % from.length];
  };
  return new Map(
    players.map(({ memberId, type, quality }) => {
      const isPlain = quality < STAR_QUALITY;
      const pile = skillsOfFamily(SkillType.active, type).filter(({ action }) => action in plainSkills === isPlain);
      // Tables begin with a key of digits. The first keeper is to have the skill that the tutorial teaches, which is the next.
      pile.sort((a, b) => Number(/^\d/.test(a.action)) - Number(/^\d/.test(b.action)));
      const own = next(`${type} ${isPlain}`, pile);
      // The keepers' combination follows on one skill only; every other keeper with that skill has it.
      if (own.action === 'XJFJ') return [memberId, next('transformed', [[own, skillOf('XJSHDD')], [own]])];
      const combinations = type > 0 && quality >= COMBINATION_QUALITY ? skillsOfFamily(SkillType.heti, type) : [];
      return [memberId, combinations.length > 0 ? [own, next(`${type} together`, combinations)] : [own]];
    }),
  );
}

/** What each level of a player's skills adds to the chance of his own one, in percent. */
export const CHANCE_PER_LEVEL = 2;

const ofPlayers = dealToPlayers();

/** A player's own skill, and after it the combination that the best cards have. */
export const skillsOfPlayer = (memberId: number): SkillInfo[] => ofPlayers.get(memberId) ?? [];

const ofCoaches = skillsOfFamily(COACH_SKILL);

/** The skill that a coach brings into matches. */
export const skillOfCoach = (coachId: number): SkillInfo =>
  ofCoaches[(coachId - coaches[0].coachId) % ofCoaches.length];

const ofSuits: Readonly<Record<number, SkillCode>> = {
  5: 'DHSH',
  6: 'DHSH',
  7: 'JYDZ',
  8: 'DHSH',
  9: 'TRBD',
  10: 'DHSH',
  11: 'CQDS',
  12: 'SWMJ',
  13: 'MJBT',
  14: 'CQDS',
  15: 'BLPQ',
  16: 'MJBT',
  3: 'ZJGS',
};

/** What a whole suit gives; the plainest give none. */
export const skillOfSuit = (suitId: number): SkillInfo | undefined => ofSuits[suitId] && skillOf(ofSuits[suitId]);

/** What a jersey number gives; a branch of its legend may have a form of its own. */
export const skillOfNumber = (number: number, branch?: number): SkillInfo | undefined =>
  (branch ? findSkill(`${number}_${branch}`) : undefined) ?? findSkill(`${number}`);

/** What a costume gives, by its portrait key. */
export const skillOfSkin = (avatar: string): SkillInfo | undefined => findSkill(`SKIN_${avatar}`);

/** What a partner from the hall of fame plays when this skill of his is taken. The shield comes with the break. */
export function skillsOfPartner(skillName: string): SkillInfo[] {
  const taken = skillsOfFamily(SkillType.link).filter(({ name }) => name === skillName);
  return taken[0]?.action === 'FRZS' ? [skillOf('HLFR'), ...taken] : taken;
}
