import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { VirtualClock } from '../../engine/platform/VirtualClock';
import { buildSettings } from '../config/buildSettings';
import { LanguageMgr } from '../text/LanguageMgr';
import { NumberUtil } from './NumberUtil';
import { Tool } from './Tool';

/** Shows which text is used and with what. */
const getText = vi.spyOn(LanguageMgr, 'getText');
beforeAll(() => {
  LanguageMgr.table = new Proxy({}, { get: (_, key) => `${String(key).replace(/^text0*/, '')}({},{},{},{},{})` });
});
afterEach(() => {
  buildSettings.sdkKey = 'cn_1';
});
afterAll(() => getText.mockRestore());

const shown = (text: string) => text.replace(/\({},{},{},{},{}\)$/, '').replace(/,*\)$/, ')');

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

it.each([
  ['ms2DHM', [DAY, '1687(1)'], [HOUR, '1688(1)'], [MINUTE, '1689(1)'], [-1, '1690']],
  ['ms2DHM2', [2 * DAY, '1691(2)'], [HOUR, '1692(1)'], [MINUTE, '1693(1)'], [MINUTE - 1, '']],
  ['ms2DH', [DAY + 2 * HOUR, '1694(1,2)'], [HOUR + MINUTE, '1695(1,1)'], [MINUTE, '1696'], [0, '1696']],
  ['ms2DHM3', [90061000, '1686(1,1)'], [HOUR, '1695(1,0)'], [MINUTE, '1693(1)'], [59999, '']],
  ['ms2DHM4', [DAY, '1686(1,0)'], [HOUR, '1798(1,0)'], [MINUTE, '1697(1)'], [0, '']],
  ['ms2DHM5', [DAY, '1694(1,0)'], [HOUR, '1695(1,0)'], [MINUTE, '1693(1)'], [-SECOND, '1799(-1)']],
  ['msTurnToHMS', [DAY, '1686(1,0)'], [3723000, '01:02:03'], [0, '00:00:00'], [-1, '']],
  ['msTurnToMS', [DAY, '1686(1,0)'], [3723000, '363(02,03)']],
  ['ms2HMS', [25 * HOUR, '1699(25,0,0)'], [MINUTE, '1700(1,0)'], [0, '1799(0)'], [-1, '']],
  ['min2time', [HOUR, '1693(60)'], [HOUR + MINUTE, '1698(1)'], [DAY, '1698(24)'], [DAY + MINUTE, '1691(1)']],
] as const)('writes durations as %s does', (name, ...rows) => {
  expect(rows.map(([ms]) => shown(Tool[name](ms as number)))).toEqual(rows.map(([, text]) => text));
});

it('writes dates', () => {
  const sunday = new Date(2025, 2, 9, 9, 5, 7).getTime();
  setPlatform(new HeadlessPlatform({ clock: new VirtualClock(sunday) }));
  expect(shown(Tool.ms2ymdhm(sunday))).toBe('1701(09,03,2025,09,05)');
  expect(shown(Tool.ms2ymdh(sunday))).toBe('1702(2025,03,09,09)');
  expect(Tool.ms2MDW(sunday)).toMatch(/^1704\(3,9,1705\(/);
  expect([Tool.ms2mdhm(sunday), Tool.ms2ymd(sunday)]).toEqual(['03.09  09:05', '2025-03-09']);
  expect([Tool.getCurrDay(), Tool.getCurrTime()]).toEqual(['2025-3-9', '2025-3-9 9:5:7:0']);
  expect([Tool.ms2D(1), Tool.ms2D(1, true)]).toEqual([0, 1]);
});

it.each([
  ['cn_1', 99999, '99999'],
  ['cn_1', 100000, '1713(10)'],
  ['cn_1', 100100, '1713(10.01)'],
  ['cn_1', 234567890, '1712(2.34)'],
  ['cn_1', -5000000, '-5000000'],
  ['br_1', 123456, '1817(123.4)'],
  ['br_1', 1290000, '1818(1.2)'],
  ['br_1', 1299000000, '1819(1.29)'],
])('shortens numbers in edition %s: %d', (edition, n, text) => {
  buildSettings.sdkKey = edition;
  expect(shown(Tool.numberFormat(n))).toBe(text);
});

it('writes numbers for the bitmap font and in words', () => {
  const texts = [9999, 10000, 234567, -100100, 1e8].map(n => NumberUtil.formatNumberFont1(n));
  expect(texts).toEqual(['9999', '1;', '23:46;', '10:01;', '1<']);
  expect([0, 1, 6, 7, 39, 40, 50].map(n => shown(NumberUtil.numToChar(n)))).toEqual([
    '1714',
    '1706',
    '1711',
    '1715',
    '1747',
    '1778',
    '1788',
  ]);
  expect([1, 7].map(n => shown(NumberUtil.numToWeekChar(n)))).toEqual(['1706', '1705']);
  expect([Tool.bytesFormat(1048576), Tool.bytesFormat(1048577)]).toEqual(['1024.00KB', '1.00MB']);
});

it('draws a curve', () => {
  const out = { x: 0, y: 0, z: 5 };
  Tool.curve(0.5, { x: 0, y: 0 }, { x: 10, y: 20 }, { x: 20, y: 0 }, out);
  expect(out).toEqual({ x: 10, y: 10, z: 0 });
});
