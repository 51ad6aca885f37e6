import { zipSync } from 'fflate';
import { expect, it, vi } from 'vitest';
import { answerZip } from '../../../server/http/zipBundles';
import { Logger } from '../../core/log/Logger';
import type { BundleSource } from '../../engine/assets/BundleSource';
import { setPlatform } from '../../engine/platform/current';
import { httpResponse } from '../../engine/platform/FetchClient';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { ZipLoader } from './ZipLoader';

vi.spyOn(Logger, 'info').mockImplementation(() => {});
vi.spyOn(Logger, 'error').mockImplementation(() => {});

const BAG = 'module-bag-prefab';
const PATH = 'rows/prefab_row';
const bytes = (text: string) => new TextEncoder().encode(text);

const source = (origin: string): BundleSource => ({
  index: async () => ({ dependencies: [], assets: { [PATH]: 'prefab' } }),
  read: async (_bundle, path) => bytes(`${origin} ${path}`),
});

/** `archive` takes the place of the server's own. */
async function startLoader(archive?: Uint8Array) {
  const asked: string[] = [];
  const send = async ({ url }: { url: string }) => {
    asked.push(url);
    const { status, body } = await answerZip(source('packed'), url.replace('/remote/', ''));
    return httpResponse(status, typeof body === 'string' ? bytes(body) : (archive ?? body));
  };
  setPlatform(new HeadlessPlatform({ http: { send } }));
  const loader = new ZipLoader('/remote', source('single'));
  await loader.init();
  const read = async (bundle: string, path: string) =>
    new TextDecoder().decode(await loader.read(bundle, path, 'prefab'));
  return { loader, asked, read };
}

it('fetches a bundle once as an archive, and what that lacks by itself', async () => {
  const { loader, asked, read } = await startLoader();
  await Promise.all([loader.index(BAG), loader.index(BAG)]);
  expect(asked).toEqual(['/remote/zip-bundle-config', `/remote/${BAG}.zip`]);
  expect([await read(BAG, PATH), await read(BAG, 'other')]).toEqual([`packed ${PATH}`, 'single other']);
});

it.each([
  ['is damaged', bytes('PK no archive')],
  [
    'has a path that leads to another bundle',
    zipSync({ '.._module-task-prefab_prefab_rows_prefab%5Frow': bytes('harm') }),
  ],
])('loads file by file when an archive %s', async (_what, archive) => {
  const { loader, read } = await startLoader(archive);
  expect((await loader.index(BAG)).assets).toEqual({ [PATH]: 'prefab' });
  expect([await read(BAG, PATH), await read('module-task-prefab', PATH)]).toEqual([`single ${PATH}`, `single ${PATH}`]);
});
