import type { Buff } from '../../names/match/BattleConst';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import type { BaseBuff } from './BaseBuff';
import type { BaseCoachSkill } from './BaseCoachSkill';
import type { BaseSkill, SkillSource } from './BaseSkill';
import { SkillCommon } from './SkillCommon';

/** `member`: what a player has from the start. The others are made each time that a frame plays them. */
export type SkillFamily = 'member' | 'equip' | 'vedio' | 'skin' | 'link';

/** Stands for every code of a family that has no class of its own. */
export const ANY_OTHER = '*';

/** By family and code, as "equip:TRBD". */
export const skillClasses = new Map<string, new () => BaseSkill>();
/** By key as a text: 2 and "2" are one. */
export const buffClasses = new Map<string, new () => BaseBuff>();
export const coachSkillClasses = new Map<string, new () => BaseCoachSkill>();

/** Gives codes their classes: `defineSkills('equip', { [EquipSkill.trbd]: SkillTRBD })`. */
export function defineSkills(family: SkillFamily, classes: Record<string, new () => BaseSkill>): void {
  for (const [code, type] of Object.entries(classes)) skillClasses.set(`${family}:${code}`, type);
}

/** Gives a buff's key its class. */
export function defineBuff(key: Buff, type: new () => BaseBuff): void {
  buffClasses.set(`${key}`, type);
}

/** Gives the codes of coach skills their classes. */
export function defineCoachSkills(classes: Record<string, new () => BaseCoachSkill>): void {
  for (const [code, type] of Object.entries(classes)) coachSkillClasses.set(code, type);
}

/** A player's skill of the record's code, ready to be executed. */
export function createSkill(family: SkillFamily, record: SkillSource, actor: PlayerActor, battle: BattleEngine) {
  const type = skillClasses.get(`${family}:${record.action}`) ?? skillClasses.get(`${family}:${ANY_OTHER}`);
  const skill: BaseSkill = new (type ?? SkillCommon)();
  skill.init(record, actor, battle);
  return skill;
}

/** A buff that has yet to be initialised; nothing for a key that has no class. */
export function createBuff(key: Buff): BaseBuff | undefined {
  const type = buffClasses.get(`${key}`);
  return type && new type();
}
