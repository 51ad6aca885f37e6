import { expect, it } from 'vitest';
import { differencesOf, SPOT_LEVELS } from '../../../names/activities/spotLevels';
import { Attempt, AttemptEnd } from './Attempt';

it('finds each difference at its middle, also where the squares overlap', () => {
  for (let level = 1; level <= SPOT_LEVELS; level++) {
    const pos = differencesOf(level).map(point => ({ ...point, size: 70 }));
    const attempt = new Attempt({ name: '', time: 240, life: 5, pos, picture: () => '' });
    const lastFirst = [...pos].reverse();
    expect(lastFirst.map(point => attempt.tap(point))).toEqual(lastFirst);
    expect(attempt.end).toBe(AttemptEnd.won);
  }
});
