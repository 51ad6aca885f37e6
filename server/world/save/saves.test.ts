import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Database from 'libsql';
import { expect, it, onTestFinished, vi } from 'vitest';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { defineSlice } from '../Owner';
import { earn, playerOf } from '../player';
import { SAVE_FILE, SaveFile } from './SaveFile';

interface Shelf {
  note?: string | null;
  rows: { id: number; marks: number[] }[];
}

const shelfOf = defineSlice<Shelf>('shelf', () => ({ rows: [] }));

function dataFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'saves-'));
  // Windows removes no file that is open: there it stays, as any temporary one.
  onTestFinished(() => rm(folder, { recursive: true }).catch(() => {}));
  return folder;
}

it('finds an account again after a restart, and tells its open page what has changed', async () => {
  const dataDir = dataFolder();
  const first = testServer({ dataDir });
  const player = await TestPlayer.enter(first);
  player.ask('gm@gmcommand', { cmd: 'diam', param: 100 });
  first.stop();
  const again = TestPlayer.resume(testServer({ dataDir }), player.sessionId);
  again.ask('gm@gmcommand', { cmd: 'diam', param: 677 });
  expect(again.pushed('push@update').map(({ update }) => update.diam)).toEqual([100, 777]);
});

it('has no second chest after a restart for one who has opened the first', async () => {
  const dataDir = dataFolder();
  const first = testServer({ dataDir });
  const player = await TestPlayer.enter(first, 'veteran');
  player.ask('kfpvp@getChestReward', { index: 1 });
  first.stop();
  const again = TestPlayer.resume(testServer({ dataDir }), player.sessionId);
  expect(again.refusal('kfpvp@getChestReward', { index: 1 })).toBe('这个位置没有宝箱');
});

it.each<[string, (shelf: Shelf) => unknown]>([
  ['a value deep down', shelf => shelf.rows[0].marks.fill(7)],
  ['a shorter list', shelf => shelf.rows.pop()],
  ['another order', shelf => shelf.rows.reverse()],
  ['a field that has gone', shelf => delete shelf.note],
  ['a field that is unset', shelf => Object.assign(shelf, { note: undefined })],
  ['a field in place of another', shelf => Object.assign(shelf, { note: undefined, other: null })],
])('saves %s', (_what, change) => {
  const dataDir = dataFolder();
  const { world } = testServer({ dataDir });
  const rows = [1, 2].map(id => ({ id, marks: [id] }));
  world.run(() => Object.assign(shelfOf(world.shared), { note: null, rows }));
  world.run(() => change(shelfOf(world.shared)));
  expect(shelfOf(testServer({ dataDir }).world.shared)).toEqual(shelfOf(world.shared));
});

it('neither writes nor serialises what a request only reads', () => {
  const { world } = testServer({ dataDir: dataFolder() });
  world.run(() => Object.assign(shelfOf(world.shared), { note: undefined, rows: [{ id: 1, marks: [] }] }));
  const [write, serialise] = [vi.spyOn(SaveFile.prototype, 'write'), vi.spyOn(JSON, 'stringify')];
  onTestFinished(() => void vi.restoreAllMocks());
  world.run(() => shelfOf(world.shared).rows.length);
  expect(serialise).not.toHaveBeenCalled();
  expect(write.mock.calls.flat(2)).toEqual([]);
});

it('changes neither of two players when the database fails for one of them, and goes on afterwards', () => {
  const dataDir = dataFolder();
  const { world } = testServer({ dataDir });
  const both = ['甲', '乙'].map(name => world.createAccount(name));
  const database = new Database(join(dataDir, SAVE_FILE));
  database.exec(`CREATE TRIGGER fails BEFORE INSERT ON slices WHEN new.owner = '${both[1].playerId}'
    BEGIN SELECT RAISE(ABORT, 'no room'); END`);
  const earnBoth = () => world.run(() => both.map(account => earn(account, 'diam', 30)));
  const saved = () => both.map(({ playerId }) => playerOf(testServer({ dataDir }).world.account(playerId)!).diam);
  expect(earnBoth).toThrow('no room');
  expect([...both.map(account => playerOf(account).diam), ...saved()]).toEqual([0, 0, 0, 0]);
  database.exec('DROP TRIGGER fails');
  earnBoth();
  expect(saved()).toEqual([30, 30]);
});
