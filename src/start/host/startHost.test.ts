import { beforeEach, expect, it, vi } from 'vitest';
import type { GameConfig } from '../../core/config/GameConfig';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import type { DirectPlayStatus } from '../../core/services/HostPage';
import type { HostSdk } from '../../core/services/HostSdk';
import { slots } from '../../core/slots';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { startHost } from './startHost';

vi.spyOn(Logger, 'info').mockImplementation(() => {});

/** What happened, in order. Logins end when the test says so. */
let done: string[];
let endLogin: { succeed: () => void; fail: () => void };
let sdk: HostSdk;
let isSdkBroken: boolean;
const enter = () => void done.push('enter');
const ADVERT: DirectPlayStatus = { isInDirectGameAd: true, isInMask: true, isEndByAbnormal: false };

function start(miniGame: string, config: Partial<GameConfig> = {}, adapter: Partial<HostSdk['sdk']> = {}): void {
  setPlatform(new HeadlessPlatform({ flags: { miniGame }, system: { kind: miniGame ? 'miniGame' : 'headless' } }));
  gcore.config = { setSoloMode: on => Object.assign(gcore.config, { isSoloMode: on }), ...config } as GameConfig;
  Object.assign(sdk, { sdk: { gid: 'g', pid: 'p', ...adapter } });
  startHost(enter);
}

beforeEach(() => {
  done = [];
  isSdkBroken = false;
  sdk = {
    loginSdkFinish: false,
    initMiniSDK: (ready, fail) => {
      done.push('sdk');
      if (isSdkBroken) fail?.();
      else ready();
    },
    loginSdk: (succeed, fail = () => {}) => {
      done.push('login');
      endLogin = { succeed, fail };
    },
    reportCustomEvent: (_name, id) => void done.push(String(id)),
    checkDouyinFeedScene: () => void done.push('feed'),
  };
  slots.sdk = sdk;
  slots.host = {};
  slots.createAutoLogin = () => ({ start: (_splash, isDirect) => void done.push(`auto ${isDirect}`) });
});

const LOGIN = ['sdk', '1002', 'login'];

it.each<[string, string, Partial<GameConfig>, string[]]>([
  ['a plain page', '', {}, ['enter']],
  ['WeChat', 'wechat', { isWechatPlatform: true }, [...LOGIN, 'enter']],
  ['Alipay', 'alipay', {}, [...LOGIN, 'enter']],
  ['Douyin', 'douyin', {}, [...LOGIN, 'enter']],
  ['Kuaishou', '', { isKuaishouPlatform: true }, [...LOGIN, 'enter']],
  ['Huawei', 'huawei', {}, ['sdk', 'enter']],
  ['vivo', 'vivo', { isVIVO_QUICKGAME_Alliance: true }, [...LOGIN, 'enter']],
  ['Honor', '', { isVIVO_QUICKGAME_Alliance: true, isHonorPlatform: true }, ['sdk', 'enter']],
  ['Hupu', '', { isHupuPlatform: true }, ['1002', 'login', 'enter']],
  ['H5', '', { isH5Platform: true }, ['1002', 'login']],
])('starts on %s', (_name, miniGame, config, expected) => {
  start(miniGame, config);
  expect(done).toEqual(expected);
});

it.each(['succeed', 'fail'] as const)('lets the player in when a login that it waits for does %s', end => {
  start('', { isH5Platform: true });
  expect(gcore.config.channelId).toBe('g_p');
  endLogin[end]();
  expect(done.at(-1)).toBe('enter');
});

it.each([
  ['023041', true, ['feed', ...LOGIN]],
  ['021001', false, [...LOGIN, 'enter']],
])('checks a Douyin launch from scene %s', (scene, isFromFeedAd, expected) => {
  slots.host = { launchOptions: () => ({ scene }) };
  start('douyin', {}, { isFromFeedAd });
  expect(done).toEqual(expected);
  endLogin.succeed();
  expect(done).toContain('enter');
});

it('lets a player from the Douyin feed in, though the SDK does not start', () => {
  isSdkBroken = true;
  start('douyin', {}, { isFromFeedAd: true });
  expect(done).toEqual(['sdk', 'enter']);
});

it.each(['succeed', 'fail'] as const)('plays offline until the advert ends, also when a login does %s', end => {
  let tell = (_status: DirectPlayStatus) => {};
  slots.host = {
    directPlay: () => ADVERT,
    onDirectPlayChange: listener => {
      tell = listener;
    },
  };
  start('wechat', { isWechatPlatform: true });
  tell(ADVERT);
  expect([done, gcore.config.isSoloMode]).toEqual([['sdk', 'enter'], true]);
  tell({ ...ADVERT, isInMask: false });
  expect(done.splice(0)).toEqual(['sdk', 'enter', '1002', 'login']);
  Object.assign(sdk, { loginSdkFinish: true });
  const left = { isInDirectGameAd: false, isInMask: false, isEndByAbnormal: false };
  tell({ ...left, isEndByAbnormal: true });
  tell(left);
  tell(left);
  endLogin[end]();
  expect([done, gcore.config.isSoloMode]).toEqual([['1002', 'login', 'auto true'], false]);
});
