/*
 * Checks the display tables at their edges: steps between grades, unlisted values, and the keys
 * and values that reach `getText`. The text lookup is replaced by a function that joins its
 * arguments with spaces, so an expected string shows both the chosen key and what was passed with
 * it.
 */
import { expect, it, vi } from 'vitest';
import { AttrConst } from './AttrConst';
import { ChestConst } from './ChestConst';
import { CoachConst } from './CoachConst';
import { LeagueConst } from './LeagueConst';
import { payConst } from './payConst';
import { QualityTagStr } from './QualityTagStr';
import { TalkConst } from './TalkConst';
import { txtColor } from './txtColor';

// A text is its key and its values.
vi.mock('../../../core/text/LanguageMgr', () => ({ getText: (...parts: unknown[]) => parts.join(' ') }));

// The middle value of each row is computed while this table is built, before the cases run, so a
// lookup that throws stops the whole file from loading instead of failing its own case.
it.each<[what: string, is: unknown, expected: unknown]>([
  ['formation quality below the first step', CoachConst.getFormatQuality(29), 2],
  ['formation quality at a step', CoachConst.getFormatQuality(30), 3],
  ['formation quality at the last step', CoachConst.getFormatQuality(90), 5],
  ['formation quality of nothing', CoachConst.getFormatQuality(0), 2],
  ['home of an unknown continent', CoachConst.getHome('XX'), undefined],
  ['tag of an ordinary card', QualityTagStr.getQualityTagWithSpStr(4, 0), 'text01628 e98900'],
  ['tag of a special card', QualityTagStr.getQualityTagWithSpStr(4, 1), 'text01629 d12020'],
  ['tag of a card that is never special', QualityTagStr.getQualityTagWithSpStr(5, 1), undefined],
  ['colour of the best equipment', txtColor.getEquipColor(10), 'FF4242'],
  ['colour beyond it', txtColor.getEquipColor(11), undefined],
  ['highest league', LeagueConst.getLeague(15).lv, 14],
  ['chest with two colours', ChestConst.getChestConst(4).intro, 'text01645 8129c5 fade24'],
  ['period of an offer without a limit', payConst.getTypeStr(0), ''],
  ['limit with its amount', payConst.getPayConst2(2, 5), 'text01266 5'],
  ['talk goes round', TalkConst.getRandomTalkConst(4), 'text01610'],
  ['first of two attributes', AttrConst.getAttrCharConst('text01493 text01490')?.type, 'def'],
  ['no attribute', AttrConst.getAttrCharConst('?'), undefined],
])('%s', (_, is, expected) => {
  expect(is).toBe(expected);
});

it('hands out copies', () => {
  // Grades 5 and 10 share one entry with a single colour. If the getter handed out that array
  // itself, this pop would empty it and the length below would be 0.
  ChestConst.getChestConst(5).color.pop();
  expect(ChestConst.getChestConst(10).color).toHaveLength(1);
});
