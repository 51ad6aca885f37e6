import { expect, it, vi } from 'vitest';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { VirtualClock } from '../../engine/platform/VirtualClock';
import { DateUtil } from './DateUtil';

const date = new Date(2025, 2, 7, 9, 5, 0, 5);

it.each([
  ['yyyy-MM-dd HH:mm:ss,fff', '2025-03-07 09:05:00,005'],
  ['M/d H:m', '3/7 9:5'],
  ['(yyyy) x ff', '(2025) x 05'],
])('writes %s', (pattern, text) => {
  expect(DateUtil.format(date, pattern)).toBe(text);
});

it('refuses short years, each time', () => {
  for (let i = 0; i < 2; i++) expect(() => DateUtil.format(date, 'yy')).toThrow('unsupport date format');
});

it('reads a date whatever day it is today', () => {
  setPlatform(new HeadlessPlatform({ clock: new VirtualClock(new Date(2025, 0, 31, 1, 2, 3, 44).getTime()) }));
  expect(DateUtil.parse('2024-04-15 10:20:30')).toEqual(new Date(2024, 3, 15, 10, 20, 30, 44));
  expect(DateUtil.parse('x').getTime()).toBeNaN();
});

it('begins weeks on Monday', () => {
  const sunday = new Date(2025, 2, 9, 23);
  const monday = new Date(2025, 2, 10, 1);
  expect(DateUtil.getWeekStart(sunday)).toEqual(new Date(2025, 2, 3));
  expect(DateUtil.getWeekEnd(sunday)).toEqual(new Date(2025, 2, 9, 23, 59, 59, 999));
  expect([DateUtil.isSameWeek(sunday, monday), DateUtil.calcWeeks(sunday, monday)]).toEqual([false, 1]);
  expect([DateUtil.calcDays(sunday, monday), DateUtil.calcDays(monday, sunday)]).toEqual([1, -1]);
});

it('counts whole days over a change to summer time', () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  expect(DateUtil.calcDays(new Date(2025, 2, 29), new Date(2025, 2, 31))).toBe(2);
  vi.unstubAllEnvs();
});
