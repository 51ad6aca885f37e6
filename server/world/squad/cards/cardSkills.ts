import { CHANCE_PER_LEVEL, skillsOfPlayer } from '../../../../content/catalogue/skills';
import { attrNames } from '../../../../content/catalogue/squad/attributes';
import type { CardSkill, CardView } from '../../../../src/model/records/squad/CardRecord';
import { SkillType } from '../../../../src/names/match/BattleConst';
import type { AttrKey } from '../../../../src/names/squad/attrs';
import { defineBonus } from '../strength';
import { breaksFor, type Card, capAfter, maxLevelOf, playerOn } from './Card';

/** What a player's two passive skills raise, by position. */
const PASSIVES: readonly (readonly AttrKey[])[] = [
  ['keep', 'hp'],
  ['intercept', 'def'],
  ['def', 'hp'],
  ['pass', 'att'],
  ['kick', 'resist'],
];
/** The breaks that open them. */
const OPENED_BY = [1, 3];
const PERCENT_A_LEVEL = 2;
/** The `skillType` of skills that no match plays. */
const PASSIVE_TYPE = 6;

/** The level of the skills that he plays in matches. */
export const skillLevelOf = ({ breakNum }: Pick<Card, 'breakNum'>): number => breakNum + 1;

const passivesOf = (card: Card) =>
  PASSIVES[playerOn(card).type].map((attr, index) => {
    const levelAfter = (breaks: number) => Math.max(0, breaks - OPENED_BY[index] + 1);
    const unlockLv = capAfter(OPENED_BY[index] - 1);
    return { attr, unlockLv, lv: levelAfter(card.breakNum), maxLv: levelAfter(breaksFor(maxLevelOf(card))) };
  });

defineBonus('attrSkill', (_owner, card, own) => {
  if (card.breakNum === 0) return undefined;
  return Object.fromEntries(passivesOf(card).map(({ attr, lv }) => [attr, (own[attr] * lv * PERCENT_A_LEVEL) / 100]));
});

/** A card's skills as its dialog lists them. */
export function skillFields(card: Card): Pick<CardView, 'skillInfo' | 'skillUnlockLv'> {
  const played = skillsOfPlayer(card.memberId).map(({ type, name, pic, intro }): CardSkill => {
    const [lv, maxLv] = [skillLevelOf(card), skillLevelOf({ breakNum: breaksFor(maxLevelOf(card)) })];
    const practice = (level: number) => (type === SkillType.active ? `发动概率提高${level * CHANCE_PER_LEVEL}%。` : '');
    return {
      skillType: type,
      skillName: name,
      skillLv: lv,
      skillMaxLv: maxLv,
      unlockSkill: 1,
      pic,
      intro: intro + practice(lv),
      introNext: lv < maxLv ? practice(lv + 1) : '',
    };
  });
  const passives = passivesOf(card);
  const passive = passives.map(({ attr, lv, maxLv }): CardSkill => {
    const intro = (level: number) => `${attrNames[attr]}提高${level * PERCENT_A_LEVEL}%。`;
    return {
      skillType: PASSIVE_TYPE,
      skillName: `${attrNames[attr]}专精`,
      skillLv: lv,
      skillMaxLv: maxLv,
      unlockSkill: lv > 0 ? 1 : 0,
      pic: `attr_${attr}`,
      intro: lv > 0 ? intro(lv) : '尚未解锁。',
      introNext: lv < maxLv ? intro(lv + 1) : '',
    };
  });
  const unlockLevels = [...played.map(() => 1), ...passives.map(({ unlockLv }) => unlockLv)];
  return { skillInfo: [...played, ...passive], skillUnlockLv: unlockLevels.join() };
}
