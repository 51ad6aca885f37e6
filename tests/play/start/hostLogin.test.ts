import '../../../server/host/publisher.js';
import { expect, it, vi } from 'vitest';
import { core } from '../../../src/core/core';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { GameScene } from '../../../src/names/GameScene';
import { returnToLogin } from '../../../src/net/connection/returnToLogin';
import type { ServerRecord } from '../../../src/platform/entry/ServerRecord';
import { SdkManager } from '../../../src/platform/sdk/SdkManager';
import { shown } from '../harness/findNode';
import { playGame } from '../harness/playGame';

const game = playGame({ flags: { isH5Platform: '1' } });
// Who has played before sees the login scene.
game.platform.storage.set('FirstPlay', '1');

const LOGIN = 'loginsdk/btn_login';
const SERVER = 'loginsdk/btn_server';
const SERVERS = 'loginsdk/serverList/prefab_server_window/window';
const NOTICES = 'loginsdk/notice/prefab_notice/window';

const choose = async (zone: string, server: string) => {
  await game.tap(SERVER);
  await game.tapText(`${SERVERS}/left`, zone);
  await game.tapText(`${SERVERS}/right`, server);
};

it('logs in behind the question for consent, and shows the notices', async () => {
  await game.waitFor('loginsdk/userAgreementWindow');
  await game.waitFor(SERVER);
  await game.tap('loginsdk/userAgreementWindow/window/btn_user');
  await game.waitFor('prefab_useragreement/window/ScrollView/view/content/item_txt');
  await game.tap('prefab_useragreement/window/btn_close');
  await game.tap('loginsdk/userAgreementWindow/window/btn_yes');
  await game.tapText(`${NOTICES}/left`, '球场守则');
  expect(game.textOf(`${NOTICES}/right`)).toContain('请文明发言');
  await game.tap(`${NOTICES}/btn_close`);
  expect(game.textOf(SERVER)).toContain('绿茵一区');
});

it('lets closed servers be chosen, but not entered', async () => {
  await choose('新秀专区', '绿茵三区');
  expect(game.textOf('loginsdk/remind/prefab_remind/window/label_time')).toContain('开服时间');
  await game.tap('loginsdk/remind/prefab_remind/window/btn_close');
  await choose('经典专区', '荣耀二区(S3)');
  await game.advance(2);
  await game.tap(LOGIN);
  expect(game.textOf('Toast')).toBe('服务器正在维护，请稍后再来');
});

it('enters a server of a merged group', async () => {
  await choose('经典专区', '荣耀五区');
  await game.tap(LOGIN);
  await game.waitFor('main');
  expect(User.Instance).toMatchObject({ serverName: '荣耀五区', autoLogin: false });
});

it('comes back to the server that was played on, among those with a club', async () => {
  returnToLogin();
  await game.tap(`${NOTICES}/btn_close`);
  expect(game.textOf(SERVER)).toContain('荣耀五区');
  await game.tap(SERVER);
  await game.tapText(`${SERVERS}/left`, '我的');
  expect(game.textOf(`${SERVERS}/right`)).toContain('荣耀五区');
  await game.tap(`${SERVERS}/btn_close`);
});

it('leaves the notices open that two quick taps have opened', async () => {
  const place = { ...(await game.waitFor('loginsdk/btn_notice')).worldPosition };
  await game.advance(1);
  game.finger.tap(place);
  await game.advance(0.1);
  game.finger.tap(place);
  await game.advance(1);
  expect(shown(NOTICES)).toBeDefined();
  await game.tap(`${NOTICES}/btn_close`);
});

it('enters once with the answer of a slow gateway, however often a player presses', async () => {
  const { http } = game.platform;
  const answer = http.send;
  const waiting: (() => void)[] = [];
  http.send = request => new Promise(done => waiting.push(() => done(answer.call(http, request))));
  await game.tap(LOGIN);
  await game.advance(6);
  expect(game.textOf('Toast')).toBe('登录超时，请重试');
  await game.tap(LOGIN);
  http.send = answer;
  const changes = vi.spyOn(core.uiMgr, 'changePrefabSceneForce');
  expect(waiting).toHaveLength(1);
  waiting[0]!();
  await game.waitFor('main');
  await game.advance(3);
  expect(changes.mock.calls.map(([scene]) => scene)).toEqual([GameScene.Main]);
});

it('changes to another server, as a player of that one', async () => {
  const { body } = await game.server.get(new URL('http://local.server/getZoneServerList?zoneId=2'));
  const servers: ServerRecord[] = JSON.parse(String(body)).data.lastestZoneServerList;
  SdkManager.Instance.switchServerInfo = servers.find(({ serverName }) => serverName === '绿茵二区');
  void core.uiMgr.changePrefabScene(GameScene.SwitchServerScene, GameModule.SwitchServerScene);
  await game.waitFor('switchserver');
  await game.waitFor('main');
  expect(User.Instance).toMatchObject({ serverName: '绿茵二区', autoLogin: true });
});
