import '../../../server/host/publisher.js';
import { expect, it } from 'vitest';
import { core } from '../../../src/core/core';
import { SdkManager } from '../../../src/platform/sdk/SdkManager';
import { playGame } from '../harness/playGame';

const game = playGame({ flags: { isH5Platform: '1' } }, /http#error/);
game.platform.storage.set('FirstPlay', '1');
game.platform.storage.set('UserAgreement', '1');
game.network.cut();

const LOGIN = 'loginsdk/btn_login';
const SERVER = 'loginsdk/btn_server';

it('goes on when a player tries again, be it the gateway or the list that did not answer', async () => {
  await game.waitFor(LOGIN);
  await game.advance(1);
  expect(game.textOf('Toast')).toBe('登录超时，请重试');
  game.network.restore();
  const { http } = game.platform;
  const answer = http.send;
  http.send = async request =>
    /ServersList/.test(request.url) ? { status: 500, bytes: new Uint8Array(), text: '' } : answer.call(http, request);
  await game.tap(LOGIN);
  await game.waitFor('prefab_tip_window');
  http.send = answer;
  await game.tap('prefab_tip_window/window/btn_left');
  await game.waitFor(SERVER);
});

it('waits for a slow list, however often a player presses', async () => {
  const { http } = game.platform;
  const answer = http.send;
  const asked: string[] = [];
  SdkManager.Instance.onchangeAccount();
  http.send = async request => {
    asked.push(request.url);
    if (/ServersList/.test(request.url)) await new Promise<void>(done => core.scheduler.delayTask(() => done(), 3));
    return answer.call(http, request);
  };
  await game.advance(0.5);
  await game.tap('loginsdk/notice/prefab_notice/window/btn_close');
  for (let press = 0; press < 2; press++) {
    await game.tap(LOGIN);
    await game.advance(1);
    expect(game.textOf('Toast')).toBe('正在获取服务器列表，请稍候再试');
  }
  await game.waitFor(SERVER, 2);
  http.send = answer;
  expect(asked.filter(url => /ServersList/.test(url))).toHaveLength(1);
});

it('starts anew for another account', async () => {
  const manager = SdkManager.Instance;
  Object.assign(manager, { sdkToken: 'lee', sdkUserId: 'lee' });
  manager.onchangeAccount();
  expect(game.textOf(SERVER)).toBeUndefined();
  await game.waitFor(SERVER);
  expect(manager.serverUserId).toBe('lee');
});
