import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, expect, it, vi } from 'vitest';
import type { Release } from '../../../server/http/updates';
import type { NativeFiles } from '../../../src/core/services/NativeFiles';
import { gameOnHost } from './gameOnHost';

const WINDOW = 'versionupdate/mid/tip/window';
const SHIPPED = { 'game.js': 'old code', 'art/ball.svg': 'ball' };
const NEWER = { ...SHIPPED, 'game.js': 'new code', 'art/goal.svg': 'goal' };

let scratch = '';
afterEach(() => rmSync(scratch, { recursive: true, force: true }));

function write(path: string, content: string | Uint8Array): void {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}

function publish(folder: string, version: string, files: Record<string, string>): void {
  const entry = (text: string) => ({ md5: createHash('md5').update(text).digest('hex'), size: text.length });
  const assets = Object.fromEntries(Object.entries(files).map(([path, text]) => [path, entry(text)]));
  for (const [path, text] of Object.entries(files)) write(join(scratch, folder, path), text);
  write(join(scratch, folder, 'project.manifest'), JSON.stringify({ version, assets }));
}

/** An Android app of build 5 with version 1 of the resources, and a server that has version 2. */
async function installApp(release: Release) {
  scratch = mkdtempSync(join(tmpdir(), 'hot-update-'));
  publish('app', '1', SHIPPED);
  publish('updates/2', '2', NEWER);
  write(join(scratch, 'app/version'), '{"version":"1","versionCode":5}');
  write(join(scratch, 'updates/release.json'), JSON.stringify(release));
  const files: NativeFiles = {
    writablePath: `${scratch}/data/`,
    searchPaths: [`${scratch}/app/`],
    isDirectoryExist: existsSync,
    removeDirectory: path => rmSync(path, { recursive: true, force: true }),
    read: path => (existsSync(path) ? readFileSync(path) : null),
    write,
  };
  const read = (name: string) =>
    files.searchPaths
      .map(path => files.read(path + name))
      .find(Boolean)
      ?.toString() ?? null;
  const started = await gameOnHost({ system: { kind: 'native', os: 'android' }, updates: join(scratch, 'updates') });
  started.host.surroundApp(files);
  (await import('../../../src/core/slots')).slots.readNativeFile = read;
  return { ...started, files, read };
}

it('uses nothing of an update with a damaged file, and fetches only that file when it tries again', async () => {
  const { game, read } = await installApp({ version: '2' });
  write(join(scratch, 'updates/2/game.js'), 'bad code');
  await game.start();
  await game.waitFor(WINDOW);
  expect([game.textOf(`${WINDOW}/label_tip`), read('game.js'), read('art/goal.svg')]).toEqual([
    expect.stringContaining('6'),
    'old code',
    null,
  ]);

  write(join(scratch, 'updates/2/game.js'), 'new code');
  const send = vi.spyOn(game.platform.http, 'send');
  await game.tap(`${WINDOW}/btn_left`);
  await game.tapText(WINDOW, '重启游戏');
  expect(send.mock.calls.map(([{ url }]) => url).filter(url => url.startsWith('/cdn'))).toEqual([
    '/cdn/2/project.manifest',
    '/cdn/2/game.js',
  ]);
  expect(Object.keys(NEWER).map(read)).toEqual(Object.values(NEWER));
  expect([game.platform.done.restarts, game.platform.storage.get('gameVersion')]).toEqual([1, '2']);
});

it('refuses a manifest whose paths lead out of its folder', async () => {
  const { game } = await installApp({ version: '2' });
  publish('updates/2', '2', { '../2/game.js': 'harm' });
  await game.start();
  await game.waitFor(WINDOW);
  expect([game.textOf(`${WINDOW}/label_tip`), readdirSync(scratch)]).toEqual([
    expect.stringContaining('5'),
    ['app', 'updates'],
  ]);
});

it('is the version that it came as when the folder of its update has gone', async () => {
  const { game } = await installApp({ version: '1' });
  game.platform.storage.set('HotUpdateSearchPaths', JSON.stringify([join(scratch, 'gone/')]));
  game.platform.storage.set('gameVersion', '2');
  await game.start();
  await game.enterByHost();
  expect(game.platform.storage.get('gameVersion')).toBeNull();
});

it('fetches an update anew of which a dead battery has left half a manifest', async () => {
  const { game, files, read } = await installApp({ version: '2' });
  const folder = join(scratch, 'data/remote-asset/2/');
  write(`${folder}project.manifest`, '{"version":"2","ass');
  files.searchPaths.unshift(folder);
  game.platform.storage.set('HotUpdateSearchPaths', JSON.stringify(files.searchPaths));
  game.platform.storage.set('gameVersion', '2');
  await game.start();
  await game.tapText(WINDOW, '重试');
  await game.tapText(WINDOW, '重启游戏');
  expect(Object.keys(NEWER).map(read)).toEqual(Object.values(NEWER));
});

it.each([{ latestBuild: 6 }, { minBuild: 6 }])(
  'only lets a player leave for whom there is a new app: %j',
  async app => {
    const { game, host } = await installApp({ version: '1', ...app });
    await game.start();
    await game.waitFor(WINDOW);
    expect(game.textOf(`${WINDOW}/btn_right`)).toBeUndefined();
    await game.tap(`${WINDOW}/btn_left`);
    expect(host.asked(/^exitGame$/)).toHaveLength(1);
  },
);
