/*
 * Lets users raise their formations level by level with playbooks, and turns the levels into team
 * bonuses. A formation's own level helps only line-ups that play it, through its favoured
 * attributes and through skills for certain positions. The sum of all levels adds stamina whatever
 * is played. One slice, keyed by formation id, holds the levels; the replies, the bonus and the
 * tip are derived from it.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import { type Formation, formationById, formations } from '../../../content/catalogue/squad/formations';
import type { FormationLevel } from '../../../src/model/records/squad/coachReplies';
import { FuncId } from '../../../src/names/FuncId';
import { MemberPosType } from '../../../src/names/squad/member';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { isFunctionOpen } from '../../world/functions';
import { defineSlice, type Owner } from '../../world/Owner';
import { showReward, take } from '../../world/rewards';
import { playerOn } from '../../world/squad/cards/Card';
import { hasFormation, lineupOf } from '../../world/squad/lineups';
import { defineTeamBonus } from '../../world/squad/strength';
import { countInBag } from '../../world/things/items';
import { defineTip } from '../../world/tips';

const MAX_LEVEL = 100;
/** What a level adds to the two attributes that its formation favours. */
const PERCENT_A_LEVEL = 0.1;
/** So many levels, of whichever formations, make one of the collection, which adds stamina in any formation. */
const COLLECTION = { levels: 10, percent: 0.2 };

const { menjiang, houwei, houyao, qianyao, qianfeng } = MemberPosType;
/** From their level on, they raise all attributes of some positions. */
const SKILLS = [
  { lv: 10, who: '门将和后卫', types: [menjiang, houwei], percent: 1 },
  { lv: 30, who: '中场球员', types: [houyao, qianyao], percent: 2 },
  { lv: 60, who: '前锋', types: [qianfeng], percent: 4 },
];

/** By the id of the formation. */
const levels = defineSlice<Record<number, number>>('formationLevels', ({ start }) =>
  start === 'veteran' ? Object.fromEntries([12, 28, 9, 6, 3].map((lv, i) => [formations[i].id, lv])) : {},
);

/**
 * A formation that was never raised has no entry and counts as level 0.
 */
const levelOf = (owner: Owner, { id }: Formation) => levels(owner)[id] ?? 0;
/**
 * Only full tens count: a veteran starts with 12 + 28 + 9 + 6 + 3 = 58, which makes 5.
 */
const collectionLevel = (owner: Owner) =>
  Math.floor(Object.values(levels(owner)).reduce((sum, lv) => sum + lv, 0) / COLLECTION.levels);
/**
 * The price of the level after `lv`: one playbook at levels 0 to 4, two at 5 to 9, three at 12.
 */
const costAfter = (lv: number) => itemReward('item_playbook', 1 + Math.floor(lv / 5));

function record(owner: Owner, formation: Formation): FormationLevel {
  const { id, name, unlockLv, favours } = formation;
  const currLv = levelOf(owner, formation);
  // `effect` is written as fractions joined by `&`: level 12 gives 1.2 percent, so each favoured
  // attribute reads `_per=0.012`. At the highest level the cost is an empty list.
  return {
    id,
    name,
    pic: `formation_${name}`,
    have: hasFormation(owner, formation),
    unlockLv,
    currLv,
    maxLv: MAX_LEVEL,
    nextLvCost: currLv < MAX_LEVEL ? [showReward(owner, costAfter(currLv))] : [],
    effect: favours.map(key => `${key}_per=${((currLv * PERCENT_A_LEVEL) / 100).toFixed(3)}`).join('&'),
    skillList: SKILLS.map(({ lv, who, percent }) => ({ skillUnlockLv: lv, skillIntro: `${who}全属性+${percent}%` })),
  };
}

register('fm@getList', ({ account }) => {
  const lv = collectionLevel(account);
  return {
    buffInfo: { lv, intro: lv > 0 ? `全队体力+${(lv * COLLECTION.percent).toFixed(1)}%` : '' },
    fmList: formations.map(formation => record(account, formation)),
  };
});

register('fm@upLv', ({ account, args }) => {
  const formation = formationById(args.int('id')) ?? refuse('没有这个阵型');
  const lv = levelOf(account, formation);
  demand(hasFormation(account, formation), '该阵型尚未解锁');
  demand(lv < MAX_LEVEL, '已达到等级上限');
  // The price depends on the level still held, and the new level is written only after it has been
  // taken.
  take(account, [costAfter(lv)]);
  levels(account)[formation.id] = lv + 1;
  return {};
});

// Without a formation id the owner's usual line-up decides. The percentages are worked out once
// for the team, and the returned function then adds what depends on the single card.
defineTeamBonus('attrFormation', (owner, formationId = lineupOf(owner).formationId) => {
  const formation = formationById(formationId)!;
  const lv = levelOf(owner, formation);
  const percent = makeAttrs(key => (formation.favours.includes(key) ? lv * PERCENT_A_LEVEL : 0));
  // Added on top, so stamina gains from the collection even where the formation doesn't favour it.
  percent.hp += collectionLevel(owner) * COLLECTION.percent;
  return (card, own) => {
    // No position appears in two skills, so the first match is the only one. In a formation at
    // level 30 a midfielder gains 3 + 2 = 5 percent on favoured attributes and 2 on the others,
    // before the collection's stamina.
    const skill = SKILLS.find(other => lv >= other.lv && other.types.includes(playerOn(card).type));
    return makeAttrs(key => (own[key] * (percent[key] + (skill?.percent ?? 0))) / 100);
  };
});

defineTip('fmLv', account => {
  // Mirrors the conditions of `fm@upLv`, so the tip lights only when such a request would be
  // accepted.
  const canRaise = (formation: Formation) => {
    const lv = levelOf(account, formation);
    return (
      hasFormation(account, formation) && lv < MAX_LEVEL && countInBag(account, costAfter(lv)) >= costAfter(lv).num
    );
  };
  return { hasTips: isFunctionOpen(account, FuncId.FormationGroup) && formations.some(canRaise) };
});
