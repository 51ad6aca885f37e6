import type { NumberSkillRecord } from '../../../src/model/records/squad/NumberSkillRecord';
import { FuncId } from '../../../src/names/FuncId';
import { fitsPosition } from '../../../src/names/squad/equip';
import { LegendState } from '../../../src/names/squad/legend';
import type { Manager } from '../Manager';
import { rosterOf, startersIn } from './squad';

const REFININGS_AT_ONCE = 10;
/** He brings each number so far before he turns to the next. */
const FIRST_STARS = 2;

const numbersOf = (manager: Manager): NumberSkillRecord[] =>
  manager.ask('member@getNumberSkill').numberSkillInfo.map(({ numSkillInfo }) => numSkillInfo);

/** One step a day. */
function followLegend(manager: Manager, numberSkillId: number): void {
  const { legend } = manager.ask('member@getNumberSkillInfo', { numberSkillId }).numSkillInfo;
  switch (legend.state) {
    case LegendState.closed:
      return void manager.ask('member@openLegend', { numberSkillId });
    case LegendState.questions:
      for (let index = legend.index; index <= legend.maxIndex; index++)
        manager.ask('member@finishLegendQuestion', { numberSkillId, index });
      return;
    case LegendState.tasks:
      return void manager.attempt('member@doneLegendTask', { numberSkillId });
    case LegendState.coronation:
      return void manager.ask('member@legendCoronation', { numberSkillId });
    case LegendState.refining:
      return manager.repeat('member@refineLegendSkill', { numberSkillId, num: REFININGS_AT_ONCE });
    default:
      while (manager.attempt('member@empowerLegendSkill', { numberSkillId }))
        manager.ask('member@saveEmpower', { numberSkillId });
  }
}

export function sewNumbers(manager: Manager): void {
  if (!manager.isOpen(FuncId.NumberSkill)) return;
  const numbers = numbersOf(manager);
  const [sought] = [
    ...numbers.filter(({ currStar }) => currStar < FIRST_STARS),
    ...numbers.filter(one => one.skillNextCost.length),
  ];
  manager.collects.number = sought?.skillId ?? 0;
  const bare = startersIn(rosterOf(manager)).filter(({ numberSkill }) => !numberSkill);
  for (const { skillId, have, skillNextCost, memberInfo, condition, legend } of numbers) {
    if (skillNextCost.some(({ currNum, num }) => currNum >= num))
      manager.ask(have ? 'member@upStarNumberSkill' : 'member@mergeNumberSkill', { skillId });
    if (legend?.canOpenLegend || legend?.state !== LegendState.closed) followLegend(manager, skillId);
    const wearer = bare.findIndex(({ memberType }) => fitsPosition(condition, memberType));
    if (have && !memberInfo?.group && wearer >= 0)
      manager.attempt('member@equipNumberSkill', { skillId, playerMemberId: bare.splice(wearer, 1)[0].playerMemberId });
  }
}
