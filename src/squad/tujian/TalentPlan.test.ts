import { expect, it } from 'vitest';
import type { Talent, TalentInfo } from '../../model/records/squad/coachReplies';
import { bonusText, TalentPlan } from './TalentPlan';

it.each([
  ['hp_per=0.05', '加<u>0%</u>', 0, '5.0%'],
  ['kick_main=2', '加<u>0</u>', 3, '60.0'],
  ['hp_add=2', '加<u>0</u>', 3, '6.0'],
])('writes the bonus %s into "%s" at level %i', (effect, intro, lv, value) => {
  expect(bonusText({ effect, effectAdd: effect, intro } as Talent, lv)).toBe(`<b>加<u>${value}</u></>`);
});

it('moves points only as far as they and the limits go, and names the lowered talents first', () => {
  const list = [
    { id: 5, lv: 0, maxLv: 1 },
    { id: 3, lv: 2 },
    { id: 4, lv: 0 },
  ] as Talent[];
  const [capped, learnt, untouched] = list;
  const plan = new TalentPlan({ item: { currNum: 0 }, list } as TalentInfo);
  plan.move(capped, 1);
  plan.move(untouched, -1);
  expect(plan.changeList).toBe('');

  for (const [talent, by] of [
    [learnt, -1],
    [learnt, -1],
    [capped, 1],
    [capped, 1],
  ] as const)
    plan.move(talent, by);
  expect([plan.changeList, plan.pointsLeft]).toEqual(['3,0;5,1', 1]);
});
