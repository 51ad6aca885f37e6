/*
 * Answers the requests about legends: it shows them, raises them, ties them to cards and refines
 * their traits. Their progress (star, pieces, chosen half, tied card, traits) is kept by the
 * world's legend module; handlers change it there, and a record is built from it afresh at each
 * request. Refining takes two requests: `refine` pays and stores two new lines as `refined`, and
 * `replace` makes these the traits in force. A tip for legends that can be raised and a command
 * that gives pieces complete it.
 */
import { greatPieceReward, itemReward } from '../../../content/catalogue/rewards';
import { attrNames } from '../../../content/catalogue/squad/attributes';
import { type GreatMember, greatMemberById, greatMembers } from '../../../content/catalogue/squad/greatMembers';
import type {
  GreatMemberRecord,
  GreatMemberStep,
  GreatSkill,
} from '../../../src/model/records/squad/GreatMemberRecord';
import { FuncId } from '../../../src/names/FuncId';
import { ATTR_KEYS } from '../../../src/names/squad/attrs';
import { NOT_OWNED } from '../../../src/names/squad/growth';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { between, pick } from '../../world/chance';
import { defineCommand, readAmount } from '../../world/commands';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { count } from '../../world/progress/counters';
import { canAfford, give, showReward, take } from '../../world/rewards';
import { cardRecord } from '../../world/squad/cards/cardRecords';
import {
  effectAt,
  legendOf,
  MAX_LEGEND_STAR,
  type OwnLegend,
  ownLegend,
  PASSIVE_STARS,
  PERCENT_A_LEVEL,
  passiveLevel,
  piecesAt,
  progressWith,
  raiseLegend,
  TRAIT_RANGE,
  TRAITS_AT,
  type Trait,
  tie,
  traitsOf,
  untie,
} from '../../world/squad/greatMembers';
import { cardOf } from '../../world/squad/roster';
import { defineTip } from '../../world/tips';

/**
 * One refining costs the stone, or the diamonds when there is no stone. A locked line costs the
 * lock on top of that.
 */
const STONE = itemReward('icon_greatrefine', 1);
const DIAMONDS = itemReward('icon_diam', 50);
const LOCK = itemReward('icon_refinelock', 1);
/** Refining waits for this level of this passive skill. */
const REFINING = { passive: 1, lv: 1 };

const gain = (name: string, percent: number) => `${name}+<color=#3A922A>${percent}%</color>`;
const traitText = ({ attr, percent }: Trait) => gain(attrNames[attr], percent);
const effectText = (legend: GreatMember, star: number) => gain('羁绊球员全属性', effectAt(legend, star));
/**
 * Passive skills count from 0 here, so passive 1 is the second of the legend's passives.
 */
const canRefine = ({ star }: OwnLegend) => passiveLevel(REFINING.passive, star) >= REFINING.lv;
/**
 * Also asked for legends that are not owned yet; the pieces then have to reach the price of the
 * first step.
 */
const canRaise = ({ star, pieces }: OwnLegend) => star < MAX_LEGEND_STAR && pieces >= piecesAt(star);

/**
 * The played skill comes first and the passives follow in the order of `attrs`. Keep this order:
 * `refinedName` finds its passive at `1 + REFINING.passive`.
 */
function skillsOf({ id, skill, byHalf, attrs }: GreatMember, { star, half }: OwnLegend): GreatSkill[] {
  const lvInfo = [{ lv: 1, needStar: 0, intro: skill.intro }];
  const played = { skillId: skill.id, name: skill.name, pic: skill.pic, lv: 1, needStar: 0, type: 1, lvInfo };
  // Ids are made from the legend's: 7003 gives 70030, 70031 and so on. The level is at least 1
  // even before the first star that the passive needs, because `raise` reads `lvInfo[lv - 1]` and
  // would fail on level 0.
  const passives = attrs.map((attr, index) => ({
    skillId: 10 * id + index,
    name: `${attrNames[attr]}传承`,
    pic: `attr_${attr}`,
    lv: Math.max(1, passiveLevel(index, star)),
    needStar: PASSIVE_STARS[index][0],
    type: 2,
    paramType: 0,
    lvInfo: PASSIVE_STARS[index].map((needStar, n) => ({
      lv: n + 1,
      needStar,
      intro: `羁绊球员的${attrNames[attr]}提高${PERCENT_A_LEVEL * (n + 1)}%。`,
    })),
  }));
  // `paramType` is 1 when the skill can be switched between halves, else 0, and `param` is the
  // half now chosen.
  return [{ ...played, paramType: Number(byHalf), param: half }, ...passives];
}

function legendRecord(account: Account, legend: GreatMember): GreatMemberRecord {
  const { id, name, pic, type, quality } = legend;
  const own = progressWith(account, id);
  const skillInfo = skillsOf(legend, own);
  const [featureIntro1, featureIntro2] = traitsOf(legend, own).map(traitText);
  // Without a result that waits, both refined lines stay undefined.
  const [refinedIntro1, refinedIntro2] = own.refined?.map(traitText) ?? [];
  return {
    ...{ name, pic, type, quality, skillInfo, featureIntro1, featureIntro2, refinedIntro1, refinedIntro2 },
    greatMemberId: id,
    star: own.star,
    maxStar: MAX_LEGEND_STAR,
    piece: piecesAt(own.star),
    ownedPiece: own.pieces,
    hasTips: canRaise(own),
    equipMemberId: own.pmId,
    memberInfo: own.pmId ? cardRecord(account, cardOf(account, own.pmId)) : undefined,
    effectIntro1: effectText(legend, own.star),
    openFeature: own.star >= TRAITS_AT,
    canRefined: canRefine(own),
    refinedName: skillInfo[1 + REFINING.passive].name,
    refinedSkillLv: REFINING.lv,
    refinedRange: ATTR_KEYS.map(attr => ({
      minRefinedIntro: traitText({ attr, percent: TRAIT_RANGE.min }),
      maxRefinedIntro: traitText({ attr, percent: TRAIT_RANGE.max }),
    })),
    itemCost: showReward(account, STONE),
    diamCost: showReward(account, DIAMONDS),
  };
}

/**
 * Shared by the first gain of a legend and by later stars. Progress is read after `raiseLegend`,
 * so the answer describes the new star, with one row for each skill at its present level.
 */
function raise(account: Account, id: number): GreatMemberStep {
  demandOpen(account, FuncId.MingRenTang);
  raiseLegend(account, id);
  const own = progressWith(account, id);
  const skillInfo = skillsOf(legendOf(id), own).map(({ name, lv, lvInfo }) => {
    const { needStar, intro } = lvInfo[lv - 1];
    return { name, lv, needStar, skillIntro: intro };
  });
  return { afterStar: own.star, effectIntro: effectText(legendOf(id), own.star), skillInfo };
}

register('greatMember@getInfo', ({ account }) => ({
  greatMemberInfo: greatMembers.map(legend => legendRecord(account, legend)),
}));

register('greatMember@getOneInfo', ({ account, args }) => legendRecord(account, legendOf(args.int('greatMemberId'))));

register('greatMember@mergeSkill', ({ account, args }) => {
  const id = args.int('greatMemberId');
  // Keeps the two commands apart: this one takes a legend from not owned to owned, and `upStar` is
  // for those already there.
  demand(progressWith(account, id).star === NOT_OWNED, '已经拥有该名宿');
  return raise(account, id);
});

register('greatMember@upStar', ({ account, args }) => {
  const id = args.int('greatMemberId');
  ownLegend(account, id);
  return raise(account, id);
});

register('greatMember@takeSkill', ({ account, args }) => {
  tie(account, args.int('playerMemberId'), args.int('greatMemberId'));
  return {};
});

register('greatMember@takeOff', ({ account, args }) => {
  untie(account, cardOf(account, args.int('playerMemberId')));
  return {};
});

register('greatMember@updateSkillParam', ({ account, args }) => {
  const { id, skill, byHalf } = legendOf(args.int('greatMemberId'));
  // Refuses the ids of passives too, and played skills that do not depend on a half.
  demand(byHalf && args.int('skillId') === skill.id, '该技能不能切换');
  ownLegend(account, id).half = args.int('param', { min: 1, max: 2 });
  return {};
});

register('greatMember@getBookMarkNum', ({ account }) => ({ bookmarkCost: showReward(account, LOCK) }));

// `position` is the line of the last result that stays, from 1; 0 for none.
register('greatMember@refine', ({ account, world, args }) => {
  const own = ownLegend(account, args.int('greatMemberId'));
  const position = args.int('position', { max: 2 });
  // Position 1 or 2 picks that line of the waiting result. Position 0 looks at index -1, which is
  // undefined, and so keeps nothing.
  const kept = own.refined?.[position - 1];
  // All demands stand before `take`, so that a refused request costs nothing.
  demand(canRefine(own), '洗炼尚未解锁');
  demand(kept || position === 0, '没有可以锁定的特性');
  // With a stone and no lock, one stone is paid. Without a stone and with a kept line, it is 50
  // diamonds and one lock.
  take(account, [canAfford(account, STONE) ? STONE : DIAMONDS, ...(kept ? [LOCK] : [])]);
  // In tenths of a percent; the lower of two throws, so that high values are rare.
  const tenths = () => between(world.random, 10 * TRAIT_RANGE.min, 10 * TRAIT_RANGE.max);
  // Throwing whole tenths and dividing at the end gives one decimal: 37 becomes 3.7 percent.
  const roll = (): Trait => ({ attr: pick(world.random, ATTR_KEYS), percent: Math.min(tenths(), tenths()) / 10 });
  count(account, 'legendRefined');
  // The kept line stays at its own place: position 2 gives a new first line and the old second
  // one. An earlier result that was not taken over is lost here.
  own.refined = [1, 2].map(line => (kept && line === position ? kept : roll()));
  return {};
});

register('greatMember@replace', ({ account, args }) => {
  const own = ownLegend(account, args.int('greatMemberId'));
  demand(own.refined, '请先洗炼');
  own.traits = own.refined;
  // Without this the same result could be taken over again, and the record would go on showing it
  // as waiting.
  delete own.refined;
  return {};
});

// Sets a mark under the id of each legend that can be raised, such as `{ 7001: true, hasTips: true
// }`. While the function is closed, `hasTips` is false and no id is marked.
defineTip('greatMember', account => {
  const ready = isFunctionOpen(account, FuncId.MingRenTang)
    ? greatMembers.filter(({ id }) => canRaise(progressWith(account, id)))
    : [];
  return { ...Object.fromEntries(ready.map(({ id }) => [id, true])), hasTips: ready.length > 0 };
});

defineCommand('legend', (account, _world, param) => {
  // "7001 50" gives 50 pieces of legend 7001, and "7001" alone gives 30.
  const [id, pieces = '30'] = param.split(/\s+/);
  demand(greatMemberById(Number(id)), '请输入名宿编号和碎片数量，如 7001 30');
  return give(account, [greatPieceReward(Number(id), readAmount(pieces))]);
});
