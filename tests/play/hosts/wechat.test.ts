import { createCipheriv } from 'node:crypto';
import { beforeAll, expect, it, vi } from 'vitest';
import { gcore } from '../../../src/core/gcore';
import { GameModule } from '../../../src/names/GameModule';
import { SubscribeType } from '../../../src/names/hosts/host';
import { Actions, Network } from '../../../src/net/Network';
import { MiniGameUtil } from '../../../src/platform/hosts/MiniGameUtil';
import { hostApi } from '../../../src/platform/hosts/mini/HostApi';
import { compareVersionGreaterOrEqual } from '../../../src/platform/hosts/shell/versionGate';
import { SdkManager } from '../../../src/platform/sdk/SdkManager';
import { playGame } from '../harness/playGame';
import { withoutGuides } from '../harness/withoutGuides';
import { StandInHost } from './StandInHost';

const game = playGame({ system: { kind: 'miniGame', os: 'android' }, flags: { miniGame: 'wechat' } });
const host = new StandInHost(answer => game.platform.clock.setTimeout(answer, 50));
host.surroundPage();
const sdk = () => SdkManager.Instance.sdk;

beforeAll(() => {
  withoutGuides();
  return game.enterByHost();
});

it('knows the invitation that it was opened by, and each way in', () => {
  expect(sdk().appointShareFromPlayer?.name).toBe('朋友');
  const wayOf = (scene: number) => {
    host.tell('show', { scene });
    return sdk().wxEnterGameFromScene;
  };
  expect([1023, 1089, 1000].map(wayOf)).toEqual(['desk', 'myProgram', '']);
});

it('leads to the switches of its messages, and says how to allow them when they are refused', async () => {
  host.mood = 'refusing';
  await game.open('prefab_subscribe', GameModule.Wechatoperations);
  await game.tap('prefab_subscribe/window/btn_subscribe');
  await game.tap('prefab_setting/bg/subscribe/scrollView/view/content/item1/trigger');
  await game.tap('prefab_subscribe_openpush/window/btn_close');
  expect(SdkManager.Instance.subcribeData.hasSubscribeViewPos).toBe(true);
  gcore.uiMgr.closeAllDialog();
});

it('takes one accepted message for a yes, and messages that are switched off for a no', async () => {
  const verdicts: number[] = [];
  for (const mood of ['refusing', 'willing'] as const) {
    host.mood = mood;
    SdkManager.Instance.subscribe(SubscribeType.Activity, verdict => verdicts.push(verdict), true);
    await game.advance(0.5);
    verdicts.push(Number(SdkManager.Instance.subcribeData.isSubcribe(SubscribeType.Activity)));
  }
  expect(verdicts).toEqual([2, 0, 1, 1]);
});

it('has the server open what the game club tells, and marks what was done there', async () => {
  const [key, iv] = [Buffer.alloc(16, 1), Buffer.alloc(16, 2)];
  const dataList = [6, 7, 8].map(type => ({ dataType: { type }, value: type % 2 ? 0 : 1 }));
  const cipher = createCipheriv('aes-128-cbc', key, iv);
  const sealed = Buffer.concat([cipher.update(JSON.stringify({ dataList })), cipher.final()]);
  SdkManager.Instance.sessionKey = key.toString('base64');
  hostApi('wx').getGameClubData = ({ success }) =>
    success?.({ iv: iv.toString('base64'), encryptedData: sealed.toString('base64') });
  const send = vi.spyOn(Network.Instance, 'send');
  sdk().getGameClubData();
  await game.advance(0.5);
  expect(send).toHaveBeenCalledWith(Actions.ActivityMarkFinish, expect.any(Function), 27, '6,8,');
});

it.each([
  ['1.0.10', true],
  ['1.0.3.0', true],
  ['1.0', false],
  ['', false],
])('an app of version "%s" is at least 1.0.3: %s', (version, isEnough) => {
  expect(compareVersionGreaterOrEqual(version, '1.0.3')).toBe(isEnough);
});

it.each([
  ['https://a?appId=1', { message: '! 非 alipays: 开头' }],
  ['alipays://a?appId=123', { message: "! 非 16 位 appId '123'" }],
  ['alipays://a?chInfo=back&url=%2Fb%3Fc%3D1', { params: { startParam: { chInfo: 'back' }, url: '/b?c=1' } }],
])('reads the link %s', (link, read) => {
  expect(MiniGameUtil.schemaToParams(link)).toEqual(read);
});
