import '../../../server/host/publisher.js';
import { expect, it } from 'vitest';
import { core } from '../../../src/core/core';
import { returnToLogin } from '../../../src/net/connection/returnToLogin';
import { SdkManager } from '../../../src/platform/sdk/SdkManager';
import { playGame } from '../harness/playGame';

const game = playGame({ flags: { isH5Platform: '1' } }, /http#error/);
game.platform.storage.set('FirstPlay', '1');
game.platform.storage.set('UserAgreement', '1');
game.network.cut();

const LOGIN = 'loginsdk/btn_login';
const SERVER = 'loginsdk/btn_server';
const NOTICE_CLOSE = 'loginsdk/notice/prefab_notice/window/btn_close';

const { http } = game.platform;
const answer = http.send;
/** From now on, requests for the list of servers are answered this way. */
const answerLists = (list: typeof answer) => {
  http.send = request => (/ServersList/.test(request.url) ? list(request) : answer(request));
};
const refuse = async () => ({ status: 500, bytes: new Uint8Array(), text: '' });

it('goes on when a player tries again, be it the gateway or the list that did not answer', async () => {
  await game.waitFor(LOGIN);
  await game.advance(1);
  expect(game.textOf('Toast')).toBe('登录超时，请重试');
  game.network.restore();
  answerLists(refuse);
  await game.tap(LOGIN);
  await game.waitFor('prefab_tip_window');
  http.send = answer;
  await game.tap('prefab_tip_window/window/btn_left');
  await game.waitFor(SERVER);
});

it('waits for a slow list, however often a player presses', async () => {
  let asked = 0;
  SdkManager.Instance.onchangeAccount();
  answerLists(async request => {
    asked++;
    await new Promise<void>(done => core.scheduler.delayTask(() => done(), 3));
    return answer(request);
  });
  await game.advance(0.5);
  await game.tap(NOTICE_CLOSE);
  for (let press = 0; press < 2; press++) {
    await game.tap(LOGIN);
    await game.advance(1);
    expect(game.textOf('Toast')).toBe('正在获取服务器列表，请稍候再试');
  }
  await game.waitFor(SERVER, 2);
  http.send = answer;
  expect(asked).toBe(1);
});

it('starts anew for another account', async () => {
  const manager = SdkManager.Instance;
  Object.assign(manager, { sdkToken: 'lee', sdkUserId: 'lee' });
  manager.onchangeAccount();
  expect(game.textOf(SERVER)).toBeUndefined();
  await game.waitFor(SERVER);
  expect(manager.serverUserId).toBe('lee');
});

it('lets a newcomer in when his server opens, although the list was refused while he waited', async () => {
  answerLists(async request => {
    const reply = await answer(request);
    return { ...reply, text: reply.text.replace(/"statusValue":\d/g, '"statusValue":5') };
  });
  SdkManager.Instance.onchangeAccount();
  await game.waitFor(SERVER);
  answerLists(refuse);
  await game.advance(20);
  http.send = answer;
  await game.advance(15);
  await game.tap(NOTICE_CLOSE);
  await game.tap(LOGIN);
  await game.waitFor('main');
  returnToLogin();
  await game.tap(NOTICE_CLOSE);
});

it('leads back to the club of the first day when the list is refused once', async () => {
  const servers = 'loginsdk/serverList/prefab_server_window/window';
  await game.tap(SERVER);
  await game.tapText(`${servers}/left`, '经典专区');
  await game.tapText(`${servers}/right`, '荣耀一区(S3)');
  await game.tap(LOGIN);
  await game.waitFor('main');
  answerLists(() => {
    http.send = answer;
    return refuse();
  });
  returnToLogin();
  await game.waitFor(SERVER);
  expect(game.textOf(SERVER)).toContain('荣耀一区');
});
