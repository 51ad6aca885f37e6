import type { CardSkill, CardView } from '../../model/records/squad/CardRecord';
import { SkillType } from '../../names/match/BattleConst';
import type { AttrKey } from '../../names/squad/attrs';
import { MemberPosType } from '../../names/squad/member';

const BACK: readonly AttrKey[] = ['intercept', 'def', 'hp', 'keep', 'kick', 'resist', 'att', 'pass'];
const ORDERS: readonly (readonly AttrKey[])[] = [
  ['hp', 'keep', 'intercept', 'def', 'kick', 'resist', 'att', 'pass'],
  BACK,
  BACK,
  ['pass', 'att', 'hp', 'kick', 'resist', 'def', 'intercept', 'keep'],
  ['kick', 'att', 'hp', 'pass', 'resist', 'intercept', 'def', 'keep'],
];
const HEADER: readonly AttrKey[] = ['resist', 'att', 'hp', 'pass', 'kick', 'intercept', 'def', 'keep'];
const HEADS = 2;
const BEST_BAND = 5;

/** The eight attributes, first those that matter in his position. */
export const attrOrder = (memberType: number, pioneerType: number): readonly AttrKey[] =>
  memberType === MemberPosType.qianfeng && pioneerType === HEADS ? HEADER : (ORDERS[memberType] ?? BACK);

/** The colour of a skill's frame, from 0 to 5. */
export const getSkillQuality = (lv: number, maxLv: number): number =>
  lv >= maxLv ? BEST_BAND : Math.min(Math.ceil(lv / 2), BEST_BAND);

export const isSpecial = ({ skillType }: CardSkill): boolean => skillType === SkillType.heti;

/** A card's skills with the levels that unlock them, the special one first. */
export function orderedSkills({ skillInfo, skillUnlockLv }: CardView): (CardSkill & { unlockLv: number })[] {
  const levels = (skillUnlockLv ?? '').split(',').map(Number);
  return (skillInfo ?? [])
    .map((skill, k) => ({ ...skill, unlockLv: levels[k] ?? 0 }))
    .sort((a, b) => Number(isSpecial(b)) - Number(isSpecial(a)));
}

/** What a tutorial asks about the level of the card on show. */
export interface LevelCheck {
  canUpLv?: number;
  compareFunc: string;
  lv: number;
}

const SIGNS: Readonly<Record<string, number>> = { less: -1, equal: 0, greater: 1 };

export const meetsLevel = (memberLv: number, { canUpLv, compareFunc, lv }: LevelCheck): boolean =>
  (canUpLv ?? memberLv) === memberLv && Math.sign(memberLv - lv) === SIGNS[compareFunc];
