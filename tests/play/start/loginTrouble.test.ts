import { expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { gcore } from '../../../src/core/gcore';
import { returnToLogin } from '../../../src/net/connection/returnToLogin';
import { Network } from '../../../src/net/Network';
import { pageHook } from '../../../src/start/pageHook';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';

const game = playGame({}, /http#error/);
const BUTTON = 'login/btn_login';

it('lets a player try again when nobody answers', async () => {
  game.network.cut();
  await game.type('login/input_username/input', 'kim');
  await game.tap(BUTTON);
  expect(game.textOf('Toast')).toContain('无法连接服务器');
  game.network.restore();
  await game.type('login/input_password/input', 'wrong');
  await game.advance(3);
  await game.tap(BUTTON);
  expect(game.textOf('Toast')).toBe('账号或密码错误');
});

it('shows that it waits for a slow gateway, and lets the player try again', async () => {
  const { http } = game.platform;
  const answer = http.send;
  http.send = () => new Promise(() => {});
  await game.tap(BUTTON);
  await game.advance(3);
  expect(game.textOf('Modal')).toContain('请稍候');
  await game.advance(2.5);
  await game.tap('Modal/btn_retry');
  http.send = answer;
  await game.tap(BUTTON);
  expect(game.textOf('Toast')).toBe('账号或密码错误');
  await game.advance(5);
  expect(game.textOf('Toast')).toBeUndefined();
});

it('gives up on a gateway that never answers', async () => {
  const { http } = game.platform;
  const answer = http.send;
  http.send = () => new Promise(() => {});
  await game.tap(BUTTON);
  await game.advance(14);
  expect(game.textOf('Toast')).toBeUndefined();
  await game.advance(1.5);
  expect(game.textOf('Toast')).toBe('登录超时，请重试');
  expect(game.textOf('Modal')).toBeUndefined();
  http.send = answer;
  await game.advance(3);
});

it('gives up when the connection stays away', async () => {
  await game.type('login/input_password/input', '');
  await game.tap(BUTTON);
  game.network.cut();
  await game.advance(5);
  expect(game.textOf('Toast')).toBe('登录超时，请重试');
  game.network.restore();
});

it('gets in when the connection is lost on the way', async () => {
  await game.tap(BUTTON);
  game.network.cut();
  await game.advance(2);
  expect(game.textOf(BUTTON)).toBe('登录');
  game.network.restore();
  await game.waitFor('main');
});

it('goes back to the login when the account is used elsewhere', async () => {
  await TestPlayer.enter(game.server, 'kim', '');
  await game.waitFor('login');
});

it('gets in when the connection is lost while the town is loaded', async () => {
  const { uiMgr } = gcore;
  const load = uiMgr.load.bind(uiMgr);
  vi.spyOn(uiMgr, 'load').mockImplementationOnce((...args: Parameters<typeof load>) => {
    game.network.cut();
    game.clock.setTimeout(() => load(...args), 500);
    game.clock.setTimeout(() => game.network.restore(), 1500);
  });
  await game.tap(BUTTON);
  await game.waitFor('main');
  await game.waitFor(() => Network.Instance.connMgr.isConnected());
});

it('gets in at a server that takes its time with every answer, also when each wait is tapped away', async () => {
  returnToLogin();
  game.network.delay = 3250;
  await game.tap(BUTTON);
  for (let seconds = 0; seconds < 90 && !pageHook.isTownSeen(); seconds++) {
    await game.advance(1);
    if (shows('Modal/btn_retry')) await game.tap('Modal/btn_retry');
  }
  expect(pageHook.isTownSeen()).toBe(true);
});
