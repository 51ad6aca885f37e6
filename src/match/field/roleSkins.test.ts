import { expect, it } from 'vitest';
import figures from '../../../content/data/playerspine/figures.json';
import type { ResLoader } from '../../core/assets/ResLoader';
import { extraPictures, loadRoleSkin, type RoleSkin } from './roleSkins';

type LoadAsset = ResLoader['loadAsset'];

function roleOf(skinKey: string, isKeeper: boolean, table?: object): RoleSkin | undefined {
  const loadAsset = ((_path, _module, _type, onDone, _owner, onFail) =>
    table ? onDone({ value: table } as never) : onFail?.()) as LoadAsset;
  let found: RoleSkin | undefined;
  loadRoleSkin({ loadAsset } as ResLoader, skinKey, isKeeper, role => {
    found = role;
  });
  return found;
}

it('takes a figure from its row, and makes one without a row, or without a table, as usual', () => {
  const row = { skin: 'tou/hat', spine: 'football_body_b' };
  expect(roleOf('m1', false, { m1: row })).toEqual(row);
  expect(extraPictures('m1', row)).toEqual([]);
  for (const table of [{ m1: row }, undefined])
    expect(roleOf('m2', false, table)).toMatchObject({ skin: 'tou/m2', spine: 'football_body_a' });
});

it('gives the goalkeeper of the penalty match seven gloves', () => {
  expect(extraPictures('penaltyKeeper', roleOf('penaltyKeeper', true, figures)!)).toHaveLength(7);
});
