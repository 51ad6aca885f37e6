import { expect, it } from 'vitest';
import type { CoachDetailRecord, CoachRecord } from '../../model/records/squad/CoachRecord';
import { CardState } from '../../names/squad/member';
import { starMaterials } from './CoachModel';

it('offers each further copy of a coach, the head coach too, and marks his assistants', () => {
  const info = { id: 1, upStarCost: [{ memberType: 2001, quality: 4, num: 2, star: 0 }] } as CoachDetailRecord;
  const list = [
    { id: 1, overlapNum: 3 },
    { id: 2, coachGroupIndex: 0 },
    { id: 3, quality: 5 },
    { id: 4, coachId: 2002 },
    { id: 5, coachGroupIndex: 1 },
  ].map(own => ({ coachId: 2001, quality: 4, overlapNum: 1, coachGroupIndex: -1, ...own }) as CoachRecord);

  expect(starMaterials(info, list).map(({ id, state }) => [id, state])).toEqual([
    [1, CardState.empty],
    [1, CardState.empty],
    [2, CardState.empty],
    [5, CardState.hasOn],
  ]);
  expect(starMaterials({ ...info, upStarCost: [] }, list)).toEqual([]);
});
