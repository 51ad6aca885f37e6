/*
 * Checks that each word `waysTo` gives, for the items and for a bare thing of each drop type, has
 * a label.
 */
import { expect, it } from 'vitest';
import { gotoLabel } from '../../src/common/goto/gotoLabel';
import { LanguageMgr } from '../../src/core/text/LanguageMgr';
import { DropTypes } from '../../src/names/DropTypes';
import { items } from './items';
import { waysTo } from './ways';

it('leads to nothing without a name', () => {
  LanguageMgr.table = new Proxy({}, { get: (_table, key) => key });
  const kinds = Object.values(DropTypes).filter(kind => typeof kind === 'number');
  const things = [...items, ...kinds.map(dropType => ({ pic: '', dropType }))];
  const words = new Set(things.flatMap(thing => waysTo(thing).gotostr.split(';')).filter(Boolean));
  // Without this, the last check would also pass if `waysTo` gave no words at all.
  expect(words.size).toBeGreaterThan(20);
  expect([...words].filter(word => !gotoLabel(word))).toEqual([]);
});
