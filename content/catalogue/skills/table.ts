import { SkillType } from '../../../src/names/match/BattleConst';
import { coachSkills, equipSkills, linkSkills, numberSkills, skinSkills, videoSkills } from './acquired';
import { combinationSkills, plainSkills, starSkills } from './active';
import type { SkillEffect, SkillRow } from './SkillRow';

/** Coaches' skills belong to no player, so they have no type among the players'. */
export const COACH_SKILL = 0;

export type SkillFamily = SkillType | typeof COACH_SKILL;

const families = [
  [SkillType.active, { ...plainSkills, ...starSkills }],
  [SkillType.heti, combinationSkills],
  [SkillType.number, numberSkills],
  [SkillType.link, linkSkills],
  [SkillType.equip, equipSkills],
  [SkillType.vedio, videoSkills],
  [SkillType.skin, skinSkills],
  [COACH_SKILL, coachSkills],
] as const;

type KeysOfEach<T> = T extends unknown ? keyof T : never;

/** The code of any skill of the catalogue. */
export type SkillCode = KeysOfEach<(typeof families)[number][1]>;

/** A skill as all who have it share it. */
export interface SkillInfo {
  id: number;
  action: SkillCode;
  type: SkillFamily;
  name: string;
  intro: string;
  /** Key of its pictures. */
  pic: string;
  /** What those show. */
  icon: string;
  /** Positions that can use it. */
  lines: number[];
  effect: SkillEffect;
}

const FIRST_ID = 5001;
const IDS_PER_FAMILY = 100;

function fillIn(intro: string, effect: SkillEffect): string {
  const parts = Object.values(effect);
  return intro.replaceAll('{}', () => `${Math.round(Math.abs(parts.shift()) * 100)}%`);
}

/** Every skill. A new one goes to the end of its family, as saves hold the ids. */
export const skills: readonly SkillInfo[] = families.flatMap(([type, rows], family) =>
  (Object.entries(rows) as [SkillCode, SkillRow][]).map(([action, [name, lines, icon, effect, intro]], i) => ({
    id: FIRST_ID + family * IDS_PER_FAMILY + i,
    action,
    type,
    name,
    intro: fillIn(intro, effect),
    pic: action.toLowerCase(),
    icon,
    lines: [...lines].map(Number),
    effect,
  })),
);

const byCode = new Map<string, SkillInfo>(skills.map(skill => [skill.action, skill]));
const byId = new Map(skills.map(skill => [skill.id, skill]));

export const skillOf = (code: SkillCode): SkillInfo => byCode.get(code)!;
/** By a code or a picture key that comes from outside. */
export const findSkill = (code: string): SkillInfo | undefined => byCode.get(code.toUpperCase());
export const skillById = (id: number): SkillInfo | undefined => byId.get(id);

/** The skills of a family; with a position, those that it can use. */
export const skillsOfFamily = (type: SkillFamily, line?: number): SkillInfo[] =>
  skills.filter(skill => skill.type === type && (line === undefined || skill.lines.includes(line)));
