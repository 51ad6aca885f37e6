import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import { attrNames, makeAttrs } from '../../../content/catalogue/squad/attributes';
import type { Talent, TalentInfo } from '../../../src/model/records/squad/coachReplies';
import { ATTR_KEYS, type AttrKey } from '../../../src/names/squad/attrs';
import { demand, refuse } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { give, showReward, take } from '../rewards';
import { defineTeamBonus } from './strength';

/** There is one talent for each attribute. Stamina grows by a share and without end, the others by points. */
const STAMINA_A_LEVEL = 0.002;
const POINTS_A_LEVEL = 2;
const MAX_LEVEL = 30;

/** Talent points, as they are given: a level takes one. */
export const talentPoints = (num: number): Reward => itemReward('item_talent', num);

const levels = defineSlice('talents', ({ start }) => makeAttrs(() => (start === 'veteran' ? 3 : 0)));

export const totalTalentLevel = (owner: Owner): number => Object.values(levels(owner)).reduce((sum, lv) => sum + lv, 0);

function talent(key: AttrKey, id: number, lv: number): Talent {
  const isShare = key === 'hp';
  // Clients tell the bonus of a main attribute in tens.
  const [effect, step] = isShare ? ['hp_per', STAMINA_A_LEVEL] : [`${key}_main`, POINTS_A_LEVEL / 10];
  return {
    id,
    pic: `attr_${key}`,
    effect: `${effect}=${lv * step}`,
    effectAdd: `${effect}=${step}`,
    intro: `全队${attrNames[key]}提高 <color=#36993f>0${isShare ? '%' : ''}</color>`,
    lv,
    maxLv: isShare ? 0 : MAX_LEVEL,
  };
}

export function talentInfo(owner: Owner): TalentInfo {
  const item = showReward(owner, talentPoints(0));
  const totalTalentLv = totalTalentLevel(owner);
  const list = ATTR_KEYS.map((key, index) => talent(key, index + 1, levels(owner)[key]));
  return { item, totalTalentLv, totalTalentPoint: totalTalentLv + (item.currNum ?? 0), list };
}

/** Sets talents, by id, to new levels. What is lowered pays for what is raised. */
export function setTalents(owner: Owner, changes: readonly (readonly number[])[]): void {
  const before = totalTalentLevel(owner);
  for (const [id, lv] of changes) {
    const key = ATTR_KEYS[id - 1] ?? refuse('没有这个天赋');
    demand(Number.isSafeInteger(lv) && lv >= 0 && (key === 'hp' || lv <= MAX_LEVEL), '天赋等级有误');
    levels(owner)[key] = lv;
  }
  const spent = totalTalentLevel(owner) - before;
  if (spent > 0) take(owner, [talentPoints(spent)]);
  if (spent < 0) give(owner, [talentPoints(-spent)]);
}

export const resetTalents = (owner: Owner): void =>
  setTalents(
    owner,
    ATTR_KEYS.map((_, index) => [index + 1, 0]),
  );

defineTeamBonus('attrCoach', owner => {
  const lv = levels(owner);
  return (_card, own) => makeAttrs(key => lv[key] * (key === 'hp' ? own.hp * STAMINA_A_LEVEL : POINTS_A_LEVEL));
});
