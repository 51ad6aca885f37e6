import { expect, it, vi } from 'vitest';
import { AvatarConst } from './AvatarConst';
import { CheerCombination } from './CheerCombination';
import { CopyRightCheck } from './CopyRightCheck';

const texts: Record<string, string> = { text90001: 'Korvel', text90002: 'K.' };
vi.mock('../../../core/text/LanguageMgr', () => ({ getText: (key: string) => texts[key] ?? '' }));

it.each([
  ['ride_ufo_1', 'zuoji_feidie1', 'idle1'],
  ['ride2_5', 'zuoji_tianma2', ''],
  ['ride_7', 'zuoji2', ''],
])('idles on %s', (ride, anim, effect) => {
  expect([AvatarConst.getRideIdleAnim(ride), AvatarConst.getRideIdleEffect(ride)]).toEqual([anim, effect]);
});

it('lets pets dance together only when all of them are there', () => {
  const some = 'hair_1,pet_haidiao,pet_other,pet_tuolu';
  expect(CheerCombination.check(some)).toBeUndefined();
  expect(CheerCombination.check(`${some},pet_meizhoubao`)?.anim).toBe('dance2');
});

it('replaces characters of the review edition', () => {
  expect(CopyRightCheck.checkSkin('korvel')).toBe('bskorvel');
  expect(CopyRightCheck.checkHead('folmet')).toBe('folmet');
  expect(CopyRightCheck.textFilter('Korvel, not korvel: Korvel')).toBe('K., not korvel: K.');
});
