import { expect, it } from 'vitest';
import { differencesOf, SPOT_LEVELS, SPOT_PICTURE } from '../../../src/names/activities/spotLevels';
import { hasIcon } from '../icon';
import { type Thing, thingsOf } from './scene';
import { THEMES } from './themes';

const onlyIn = (one: Thing[], other: Thing[]) =>
  one.filter(thing => !other.some(twin => JSON.stringify(twin) === JSON.stringify(thing)));

it('lets the two pictures of every level differ where a tap counts, and nowhere else', () => {
  for (let level = 1; level <= SPOT_LEVELS; level++) {
    const [top, bot] = [thingsOf(level, 'top'), thingsOf(level, 'bot')];
    const seen = [...onlyIn(top, bot), ...onlyIn(bot, top)].map(({ x, y }) => `${x},${SPOT_PICTURE.height - y}`);
    expect(new Set(seen), `level ${level}`).toEqual(new Set(differencesOf(level).map(({ x, y }) => `${x},${y}`)));
  }
});

it('names only icons that exist, since all unknown ones look the same', async () => {
  const names = THEMES.flatMap(({ landmarks, telling, others }) => `${landmarks} ${telling} ${others}`.split(' '));
  const known = await Promise.all(names.map(hasIcon));
  expect(names.filter((_, index) => !known[index])).toEqual([]);
});
