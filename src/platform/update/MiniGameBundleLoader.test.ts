import { expect, it, vi } from 'vitest';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { setPlatform } from '../../engine/platform/current';
import { httpResponse } from '../../engine/platform/FetchClient';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { MiniGameBundleLoader } from './MiniGameBundleLoader';

/** Null stands for a request that gets no answer. */
it.each([
  [[null, null, '0,version=7', '{"bag":"b7"}'], 'b7'],
  [[null, null, null, '0,version=7'], undefined],
  [['1,version=7', '{"bag":"b7"}'], undefined],
  [['0,version=7', 'broken'], undefined],
])('after the answers %j, the version of a bundle is %s', async (answers, version) => {
  const left = [...answers];
  const send = async () => {
    const text = left.shift();
    return httpResponse(text ? 200 : 0, new TextEncoder().encode(text ?? ''));
  };
  const setBundleVersionHandler = vi.fn();
  setPlatform(new HeadlessPlatform({ http: { send } }));
  Object.assign(core, { loader: { setBundleVersionHandler }, log: { warn: () => {} } });
  Object.assign(gcore, { config: { gameId: 'football', channelId: 'local' } });
  await MiniGameBundleLoader.init('/check', '/remote');
  expect(setBundleVersionHandler.mock.lastCall?.[0]('bag')).toBe(version);
});
