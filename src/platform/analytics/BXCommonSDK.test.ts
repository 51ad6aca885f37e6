import { expect, it, vi } from 'vitest';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { BXCommonSDK } from './BXCommonSDK';

it('leaves an SDK alone that throws at its start', () => {
  const platform = new HeadlessPlatform();
  setPlatform(platform);
  Object.assign(core, { log: { error: () => {} } });
  const init = vi.fn(() => {
    throw new Error('no storage');
  });
  vi.stubGlobal('analyticsSdk', { init });
  new BXCommonSDK().initWithConfig({ appId: 'project', serverUrl: '/events' });
  platform.clock.advance(60_000);
  expect(init).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});

it('waits for an SDK that comes late, drops what comes before it, and names only what is known of the player', () => {
  const platform = new HeadlessPlatform();
  setPlatform(platform);
  Object.assign(gcore, { uiMgr: { sceneName: 'Main' } });
  const sdk = { init: vi.fn(), track: vi.fn(), login: vi.fn(), setSuperProperties: vi.fn() };
  const common = BXCommonSDK.getInstance();
  common.initWithConfig({ appId: 'project', serverUrl: '/events' });
  common.login({ uid: 7 });
  platform.clock.advance(1000);
  vi.stubGlobal('analyticsSdk', sdk);
  platform.clock.advance(3000);
  common.login({ uid: 7, drlevel: 0, drid: 3, cid: '' });
  expect(sdk.init).toHaveBeenCalledOnce();
  expect(sdk.track.mock.calls.map(([event]) => event)).toEqual(['app_start', 'user_login']);
  expect(sdk.setSuperProperties).toHaveBeenLastCalledWith({ uid: '7', drid: '3' });
});
