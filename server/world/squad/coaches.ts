import { skillOfCoach } from '../../../content/catalogue/skills';
import { attrNames, makeAttrs } from '../../../content/catalogue/squad/attributes';
import { coaches as catalogue, coachById } from '../../../content/catalogue/squad/coaches';
import type {
  CoachGroupRecord,
  CoachRecord,
  CoachSkillRecord,
  CoachView,
} from '../../../src/model/records/squad/CoachRecord';
import { DropTypes } from '../../../src/names/DropTypes';
import type { AttrKey, Attrs } from '../../../src/names/squad/attrs';
import { demand, refuse } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { playerOf } from '../player';
import { defineHolding } from '../rewards';
import { defineTeamBonus } from './strength';
import type { TeamCoach } from './Team';

/** A coach as far as he has grown. Each copy is one of its own. */
export interface OwnCoach {
  /** 0 on coaches that nobody owns. */
  id: number;
  coachId: number;
  quality: number;
  star: number;
  lv: number;
}

/** The team levels that open the slots of the coach group. */
const SLOT_LEVELS = [20, 35, 50];
const NOBODY = 0;
const HEAD_COACH = 0;
/** What a coach of each style is good at. His passive skills raise these, too. */
const STYLES: Record<number, readonly AttrKey[]> = {
  1: ['att', 'kick', 'resist'],
  2: ['hp', 'pass', 'keep'],
  3: ['def', 'intercept', 'keep'],
};
/** Quality and stars that open his passive skills. */
const PASSIVES = [
  { unlockQuality: 3, unlockStar: 2 },
  { unlockQuality: 5, unlockStar: 0 },
  { unlockQuality: 6, unlockStar: 0 },
];
const PASSIVE_PERCENT = 20;
const SKILL_TYPE = { passive: 1, played: 2 };
/** Percent that a new coach gives, by quality, and what he gives on top in the attributes of his style. */
const PERCENT = { byQuality: [0, 0, 0, 1, 2, 3, 4], ofStyle: 1 };
const GAIN = { level: 0.01, star: 0.04 };

const inHundredths = (percent: number) => Math.round(percent * 100) / 100;

/** A coach as the catalogue has him, or grown as given. */
export const newCoach = (coachId: number, grown: Partial<OwnCoach> = {}): OwnCoach => ({
  id: 0,
  coachId,
  quality: coachById(coachId)!.quality,
  star: 0,
  lv: 1,
  ...grown,
});

const VETERAN: [index: number, lv: number, star: number][] = [
  [3, 45, 1],
  [2, 40, 3],
  [10, 36, 2],
  [1, 20, 4],
  // At their caps: one waits for a star, one for a better quality.
  [5, 35, 0],
  [2, 1, 0],
  [2, 1, 0],
  [1, 1, 0],
  [0, 1, 0],
  [0, 1, 0],
  [4, 35, 5],
];

const staff = defineSlice('coaches', ({ start }) => {
  const rows = start === 'veteran' ? VETERAN : [];
  const coaches = rows.map(([index, lv, star], i) => newCoach(catalogue[index].coachId, { id: i + 1, lv, star }));
  return { coaches, lastId: coaches.length, group: SLOT_LEVELS.map((_, slot) => coaches[slot]?.id ?? NOBODY) };
});

export const coachesOf = (owner: Owner): readonly OwnCoach[] => staff(owner).coaches;

/** Change him in place. Refuses an id that the player doesn't have. */
export const coachOf = (owner: Owner, id: number): OwnCoach =>
  coachesOf(owner).find(coach => coach.id === id) ?? refuse('找不到该教练');

/** Answers them. Refuses the head coach's assistants; the head coach himself is followed by the one who grows. */
export const consumeCoaches = (owner: Owner, ids: readonly number[], heir: OwnCoach): OwnCoach[] =>
  ids.map(id => {
    const coach = coachOf(owner, id);
    const data = staff(owner);
    const seat = seatOf(owner, coach);
    demand(seat <= HEAD_COACH, '教练组中的教练不能被消耗');
    if (seat === HEAD_COACH) data.group[HEAD_COACH] = heir.id;
    data.coaches = data.coaches.filter(other => other !== coach);
    return coach;
  });

const passivesOf = ({ coachId, quality, star }: OwnCoach) =>
  PASSIVES.map((passive, index) => ({
    ...passive,
    attr: STYLES[coachById(coachId)!.style][index],
    isOpen: quality > passive.unlockQuality || (quality === passive.unlockQuality && star >= passive.unlockStar),
  }));

/** The percent by which he raises every player's own attributes while he is in the coach group. */
export function coachAttrs(coach: OwnCoach): Attrs {
  const growth = (1 + GAIN.level * (coach.lv - 1)) * (1 + GAIN.star * coach.star);
  const passives = passivesOf(coach);
  return makeAttrs(key => {
    const passive = passives.find(({ attr }) => attr === key);
    const percent = PERCENT.byQuality[coach.quality] + (passive ? PERCENT.ofStyle : 0);
    return inHundredths(percent * growth * (passive?.isOpen ? 1 + PASSIVE_PERCENT / 100 : 1));
  });
}

function skillsOf(coach: OwnCoach): CoachSkillRecord[] {
  const { name, pic, intro } = skillOfCoach(coach.coachId);
  const played = { skillName: name, pic, intro, unlockSkill: 1, unlockQuality: coach.quality, unlockStar: 0 };
  const passives = passivesOf(coach).map(({ attr, isOpen, ...unlock }) => {
    const effect = `该教练提供的${attrNames[attr]}提高${PASSIVE_PERCENT}%。`;
    return {
      ...unlock,
      skillType: SKILL_TYPE.passive,
      skillName: `${attrNames[attr]}指导`,
      skillLv: isOpen ? 1 : 0,
      unlockSkill: isOpen ? 1 : 0,
      pic: `attr_${attr}`,
      intro: isOpen ? effect : `解锁后，${effect}`,
      ...(!isOpen && { introNext: effect, nextQuality: unlock.unlockQuality, nextStar: unlock.unlockStar }),
    };
  });
  return [{ ...played, skillType: SKILL_TYPE.played, skillLv: 1 }, ...passives];
}

/** His slot in the coach group; -1 outside of it. */
export const seatOf = (owner: Owner, { id }: OwnCoach): number => (id === NOBODY ? -1 : staff(owner).group.indexOf(id));

/** For lists and dialogs; `coachView(owner, newCoach(coachId))` is the catalogue's. */
export function coachView(owner: Owner, coach: OwnCoach): CoachView & CoachRecord {
  const { name, pic, sp, style, home } = coachById(coach.coachId)!;
  const shown = { name, pic, sp, style, country: home, overlapNum: 1, coachGroupIndex: seatOf(owner, coach) };
  return { ...coach, ...shown, attrs: coachAttrs(coach), skillInfo: skillsOf(coach) };
}

const groupOf = (owner: Owner) => staff(owner).group.map(id => (id === NOBODY ? undefined : coachOf(owner, id)));

function groupAttrs(owner: Owner): Attrs {
  const parts = groupOf(owner).flatMap(coach => (coach ? coachAttrs(coach) : []));
  return makeAttrs(key => inHundredths(parts.reduce((sum, part) => sum + part[key], 0)));
}

const isSlotOpen = (owner: Owner, slot: number) => playerOf(owner).playerLv >= SLOT_LEVELS[slot];

/** Whether an open slot is empty while a coach could take it. */
export function hasFreeSeat(owner: Owner): boolean {
  const group = groupOf(owner);
  const isFree = ({ coachId }: OwnCoach) => group.every(seated => seated?.coachId !== coachId);
  return group.some((coach, slot) => !coach && isSlotOpen(owner, slot)) && coachesOf(owner).some(isFree);
}

export const coachGroup = (owner: Owner): CoachGroupRecord => ({
  id: 1,
  coachList: groupOf(owner).map((coach, slot) => ({
    ...(coach && coachView(owner, coach)),
    state: isSlotOpen(owner, slot) ? 1 : 0,
    lvLimit: SLOT_LEVELS[slot],
  })),
  attrs: groupAttrs(owner),
});

/** Who can take a slot: all but further copies of those who sit in the others. */
export function coachesFor(owner: Owner, slot: number): OwnCoach[] {
  const others = groupOf(owner).filter((_, index) => index !== slot);
  return coachesOf(owner).filter(coach =>
    others.every(seated => seated === coach || seated?.coachId !== coach.coachId),
  );
}

/** By slot, 0 for an empty one. */
export function setCoachGroup(owner: Owner, ids: readonly number[]): void {
  demand(ids.length === SLOT_LEVELS.length, '教练组设置有误');
  demand(
    ids.every((id, slot) => id === NOBODY || isSlotOpen(owner, slot)),
    '该位置尚未解锁',
  );
  const seated = ids.filter(id => id !== NOBODY).map(id => coachOf(owner, id).coachId);
  demand(new Set(seated).size === seated.length, '同名教练不能同时上任');
  staff(owner).group = [...ids];
}

export function seatCoach({ coachId, quality, lv, star }: OwnCoach, index: number): TeamCoach {
  const { name, pic, sp } = coachById(coachId)!;
  return { coachId, index, name, pic, quality, sp, lv, star };
}

export const teamCoaches = (owner: Owner): TeamCoach[] =>
  groupOf(owner).flatMap((coach, slot) => (coach ? [seatCoach(coach, slot)] : []));

defineTeamBonus('attrCoach', owner => {
  const percent = groupAttrs(owner);
  return (_card, own) => makeAttrs(key => (own[key] * percent[key]) / 100);
});

defineHolding(DropTypes.coach, {
  count: (owner, { id }) => coachesOf(owner).filter(({ coachId }) => coachId === id).length,
  // The window of a new coach shows these.
  settle(_owner, thing) {
    const { style, home } = coachById(thing.id)!;
    return { ...thing, ...coachAttrs(newCoach(thing.id)), style, country: home };
  },
  change(owner, { id }, by) {
    if (by < 0) throw new Error('Coaches are spent by their ids, with consumeCoaches.');
    const data = staff(owner);
    for (let n = 0; n < by; n++) data.coaches.push(newCoach(id, { id: ++data.lastId }));
  },
});
