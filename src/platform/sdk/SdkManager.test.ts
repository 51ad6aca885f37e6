import { expect, it, onTestFinished, vi } from 'vitest';
import { buildSettings } from '../../core/config/buildSettings';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { httpResponse } from '../../engine/platform/FetchClient';
import { Network } from '../../net/Network';
import { TestClient } from '../../net/testing/TestClient';
import type { ServerRecord } from '../entry/ServerRecord';
import { adapters } from './adapters';
import { BaseSdk } from './BaseSdk';
import { SdkManager } from './SdkManager';

class FakeSdk extends BaseSdk {
  override gid = 'g';
  override pid = 'p';
  override readonly login = vi.fn();
  override readonly changeAccount = vi.fn();
}

/** A game on a host whose gateway gives these answers in turn, or what they promise; nothing stands for a dead line. */
function gameOn(platform: Platform, ...answers: unknown[]) {
  const urls: string[] = [];
  const send = async ({ url }: { url: string }) => {
    urls.push(url);
    const answer = await answers.shift();
    return answer
      ? httpResponse(200, new TextEncoder().encode(JSON.stringify(answer)))
      : httpResponse(500, new Uint8Array());
  };
  const client = new TestClient('Splash', { http: { send } });
  Object.assign(gcore.config, { isInit: true, gameUrl: 'http://gate/?command={0}&{1}' });
  const config = Object.create(Config.prototype);
  Object.assign(Config, { instance: Object.assign(config, { platform, config: { name: 'h5_and' } }) });
  Object.assign(Network, { instance: undefined });
  Object.assign(SdkManager, { instance: undefined });
  adapters[platform] = () => new FakeSdk();
  const manager = SdkManager.Instance;
  return { client, urls, manager, sdk: manager.sdk as FakeSdk };
}

it('turns what the host knows of the player into a user of the game', async () => {
  const { manager, sdk, urls } = gameOn(Platform.Android, { state: 1, data: { userId: 'u7', yx: 'shop' } });
  const done = vi.fn();
  manager.loginSdk(done);
  const [params, succeed] = sdk.login.mock.lastCall!;
  expect(params).toEqual({ gid: 'g', pid: 'p' });
  succeed('{"userId":"","userName":"Kim","token":"t&1"}');
  await vi.waitFor(() => expect(done).toHaveBeenCalledOnce());
  expect(urls).toEqual(['http://gate/?command=yxBXANDGetUserId&pid=p&gid=g&token=t%261']);
  expect(manager).toMatchObject({ sdkUserId: 'u7', yx: 'shop', sdkUserName: 'Kim', loginSdkFinish: true });
});

it('says so when the gateway is dead, and asks it again without the host', async () => {
  const { manager, sdk } = gameOn(Platform.H5Game, 0, 0, 0, 0, { state: 0 });
  const [done, fail] = [vi.fn(), vi.fn()];
  manager.loginSdk(done, fail);
  sdk.login.mock.lastCall![1]({ token: 't', user: { uid: 'kim', uname: 'Kim' }, gid: '5', pid: '6' });
  await vi.waitFor(() => expect(fail).toHaveBeenCalledOnce());
  expect([sdk.gid, sdk.pid, gcore.config.channelId, done.mock.calls]).toEqual(['5', '6', '5_6', []]);
  manager.loginSdk(done, fail);
  await vi.waitFor(() => expect(done).toHaveBeenCalledOnce());
  expect([sdk.login.mock.calls.length, manager.yx, manager.sdkUserId]).toEqual([1, '', 'kim']);
});

it('goes on when the host logs in after all', async () => {
  const { manager, sdk } = gameOn(Platform.Android, { state: 1, data: { userId: 'u7' } });
  const [done, fail] = [vi.fn(), vi.fn()];
  manager.loginSdk(done, fail);
  const [, succeed, refuse] = sdk.login.mock.lastCall!;
  refuse('closed');
  succeed('{"userId":"kim","userName":"Kim","token":"t"}');
  await vi.waitFor(() => expect(done).toHaveBeenCalledOnce());
  expect([fail.mock.calls.length, manager.isSdkLoginFail]).toEqual([1, false]);
});

it('heeds no answer about an account that the player has left', async () => {
  let answerLate: (reply: unknown) => void = () => {};
  const late = new Promise(resolve => {
    answerLate = resolve;
  });
  const { manager } = gameOn(Platform.Android, late, { state: 1, data: { userId: 'new', yx: 'b' } });
  const [old, done] = [vi.fn(), vi.fn()];
  manager.onchangeAccount();
  manager.loginSdk(old);
  manager.loginSdk(done);
  await vi.waitFor(() => expect(done).toHaveBeenCalledOnce());
  answerLate({ state: 1, data: { userId: 'old', yx: 'a' } });
  await new Promise(resolve => setTimeout(resolve, 20));
  expect([manager.serverUserId, manager.yx, old.mock.calls.length]).toEqual(['new', 'b', 0]);
});

it('asks for another account after a logout', () => {
  const { manager, sdk } = gameOn(Platform.Android);
  manager.onlogoutSucc();
  manager.loginSdk();
  expect([sdk.login.mock.calls.length, sdk.changeAccount.mock.calls.length]).toEqual([0, 1]);
  manager.onchangeAccount();
  expect(manager).toMatchObject({ needChangeAccount: false, loginSdkFinish: true });
});

const SERVER = { serverId: 3, serverName: '三区', host: 'http://s3/', ip: '1.2.3.4', port: 80 } as ServerRecord;

it('logs in to a server, or tells why not', async () => {
  const records = { gateway: { sessionId: 's' }, gameServer: {} };
  const { client, manager, urls } = gameOn(
    Platform.H5Game,
    { state: 0, data: { msg: '维护中' } },
    { state: 1, data: { userId: 'u7' } },
    { state: 1, data: records },
  );
  const [done, fail] = [vi.fn(), vi.fn()];
  manager.loginServer(SERVER, done, fail);
  await vi.waitFor(() => expect(fail).toHaveBeenCalledOnce());
  expect([client.toasts, manager.serverInfo]).toEqual([['维护中'], undefined]);
  manager.loginServer(SERVER, done, fail);
  await vi.waitFor(() => expect(done).toHaveBeenCalledOnce());
  expect(manager).toMatchObject({ serverInfo: records, curServerId: 3, serverName: '三区' });
  expect(urls[2]).toMatch(/^http:\/\/s3\/gateway\.action\?command=yxBXANDLogin&pid=p&gid=g&yxSource=&platform=h5Game&/);
});

it.each<[string, boolean, unknown[]]>([
  ['refuses the user, too', false, [{ state: 0 }]],
  ['knows the user', true, [{ state: 1, data: { userId: 'u7' } }]],
  ['is gone then', true, [0, 0, 0, 0]],
])(
  'after a refused login to a server, a gateway that %s leaves the host logged in: %s',
  async (_name, stays, users) => {
    const { manager, urls } = gameOn(Platform.H5Game, { state: 0 }, ...users);
    manager.loginSdkFinish = true;
    manager.loginServer(SERVER, () => {});
    await vi.waitFor(() => expect(urls).toHaveLength(1 + users.length));
    await new Promise(resolve => setTimeout(resolve, 20));
    expect(manager.loginSdkFinish).toBe(stays);
  },
);

it('confirms after the next start what was paid and not confirmed', async () => {
  const stored = new Map<string, unknown>();
  const getJson = (key: string, fallback: unknown) => stored.get(key) ?? fallback;
  core.storage = { getJson, set: (key: string, value: unknown) => stored.set(key, value) } as never;
  onTestFinished(() => {
    buildSettings.sdkKey = 'cn_1';
  });
  buildSettings.sdkKey = 'br_1';
  const dead = gameOn(Platform.Android);
  Object.assign(Config.Instance, { config: { name: 'and_br' } });
  dead.manager.paySdk('o1', 'me');
  await vi.waitFor(() => expect(dead.urls).toHaveLength(4));
  const next = gameOn(Platform.Android, { state: 1 });
  await vi.waitFor(() => expect(stored.get('unconfirmedPayments')).toEqual([]));
  expect(next.urls).toEqual([dead.urls[0]]);
});
