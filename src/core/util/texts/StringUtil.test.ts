import { beforeEach, expect, it, vi } from 'vitest';
import { setPlatform } from '../../../engine/platform/current';
import { HeadlessPlatform } from '../../../engine/platform/HeadlessPlatform';
import type { GameConfig } from '../../config/GameConfig';
import { gcore } from '../../gcore';
import { RandomUtil } from '../RandomUtil';
import { StringUtil } from './StringUtil';

for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});

let host: HeadlessPlatform;
beforeEach(() => {
  host = new HeadlessPlatform();
  setPlatform(host);
  gcore.config = {} as GameConfig;
});

it('cuts a text to a width', () => {
  expect(StringUtil.sub('abcdef', 4, true)).toBe('abcd...');
  expect(StringUtil.sub('abcd', 4, true)).toBe('abcd');
  expect(StringUtil.sub('足球足球', 5)).toBe('足球足');
  expect([StringUtil.stringLen('\u0080'), StringUtil.stringLen('\u0081')]).toEqual([1, 2]);
});

it('fills numbered places and dates', () => {
  expect(StringUtil.substitute('a{0}b{0}{1}', 'x')).toBe('axbx{1}');
  expect(StringUtil.substitute('{1}{0}', ['$&', 2])).toBe('2$&');
  expect(StringUtil.format(new Date(2025, 10, 7, 9, 5, 3, 12), 'yy-M-dd hh:m:ss q S')).toBe('25-11-07 09:5:03 4 12');
});

it('writes numbers in units', () => {
  expect([999, 1000, 1e6, 2.5e9].map(n => StringUtil.numberToThousand(n))).toEqual(['999', '1.00K', '1.00M', '2.50G']);
  expect([12345, 1e8].map(n => StringUtil.numberToTenThousand(n, 1))).toEqual(['1.2万', '1.0亿']);
});

it('draws whole numbers with both ends', () => {
  const seen = new Set(Array.from({ length: 200 }, () => RandomUtil.nextInt(3)));
  expect([...seen].sort()).toEqual([0, 1, 2, 3]);
  expect(RandomUtil.nextInt(5, 5)).toBe(5);
  expect([RandomUtil.getChangeSign(), RandomUtil.getChangeSign()]).toEqual([-1, 1]);
  expect(StringUtil.guid()).toMatch(/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/);
  expect(RandomUtil.randomStr(4)).toMatch(/^[a-zA-Z0-9]{4}$/);
});

it('says whether a text was copied', async () => {
  expect(await StringUtil.copyTextToClipboard('')).toBe(false);
  expect(await StringUtil.copyTextToClipboard('id')).toBe(true);
  expect(host.done.copied).toEqual(['id']);
  host.copyText = async () => false;
  expect(await StringUtil.copyTextToClipboard('id')).toBe(false);
});
