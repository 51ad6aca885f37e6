import { beforeEach, expect, it, vi } from 'vitest';
import { DataAsset } from '../../engine/assets/DataAsset';
import { setPlatform } from '../../engine/platform/current';
import { type HeadlessOptions, HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { Events } from '../../names/Events';
import type { LoadManager, LoadRequest } from '../assets/LoadManager';
import { core } from '../core';
import { MessageManager } from '../events/MessageManager';
import { gcore } from '../gcore';
import { Logger, LogLevel } from '../log/Logger';
import { TaskScheduler } from '../scheduler/TaskScheduler';
import type { HostPage, HostSystemInfo } from '../services/HostPage';
import { slots } from '../slots';
import { buildSettings } from './buildSettings';
import { Config } from './Config';
import { GameConfig } from './GameConfig';

for (const kind of ['log', 'warn', 'error'] as const) vi.spyOn(console, kind).mockImplementation(() => {});

let answer: (data: unknown) => void;
let file: string;
const info: HostSystemInfo = {
  platform: 'phone',
  screenWidth: 375,
  screenHeight: 800,
  statusBarHeight: 20,
  safeArea: { y: 30, height: 760 },
};
const capsule = () => ({ top: 24, bottom: 56, height: 32 });

beforeEach(() => {
  core.message = new MessageManager();
  core.scheduler = new TaskScheduler();
  core.loader = {
    load: ({ path = '', onComplete }: LoadRequest) => {
      file = path;
      answer = data => onComplete?.(data ? new DataAsset('json', 'res-config', path, data) : null);
    },
  } as unknown as LoadManager;
  slots.host = undefined;
  buildSettings.sdkKey = 'cn_1';
});

function start(system: HeadlessOptions['system'], flags: Record<string, string> = {}, host?: HostPage): Config {
  setPlatform(new HeadlessPlatform({ system, flags }));
  slots.host = host;
  gcore.config = new GameConfig();
  return new Config();
}

const mini = (host: string) => ({ miniGame: host });
const game = (os: 'ios' | 'android' | 'windows') => ({ kind: 'miniGame', os }) as const;
const phone: HostPage = { systemInfo: () => info, capsule };

it.each([
  ['page on Windows', { os: 'windows' }, {}, undefined, 'editor', 'config_win', undefined, 0, 0],
  ['page elsewhere', { os: 'macos' }, {}, undefined, 'editor', 'config_comm', undefined, 0, 0],
  ['iOS app', { kind: 'native', os: 'ios' }, {}, undefined, 'ios', 'config_ios', 'ios', 0, 25],
  ['WeChat', game('ios'), mini('wechat'), phone, 'wechat', 'config_wechat_ios', 'wechat_and', 55, 25],
  ['WeChat on a PC', game('windows'), mini('wechat'), phone, 'wechat', 'config_wechat_android', 'wechat_and', 0, 0],
  ['Douyin', game('android'), mini('douyin'), phone, 'douyin', 'config_dy_android', 'douyin_and', 89, 0],
  ['Kuaishou, silent', {}, { isKSGame: '1' }, undefined, 'kuaishou', 'config_ks_android', 'kuaishou_and', 150, 25],
  ['Huawei', game('android'), mini('huawei'), phone, 'huawei', 'config_huawei_android', 'huawei_and', 135, 0],
  [
    'vivo without a capsule',
    game('android'),
    { ...mini('vivo'), isVivoPlatform: '1' },
    { systemInfo: () => info },
    'vivo',
    'config_vivo_android',
    'vivo_and',
    160,
    0,
  ],
  ['Honor', {}, { isHonorPlatform: '1' }, phone, 'honor', 'config_vivo_android', 'honor_and', 124.8, 0],
  ['Hupu', { os: 'android' }, { isHupuPlatform: '1' }, undefined, 'hupu', 'config_hupu_android', 'hupu_and', 55, 0],
  ['Bilibili', { os: 'ios' }, { isBiliBiliPlatform: '1' }, phone, 'biliBili', 'config_bili_ios', 'bili_ios', 124.8, 25],
] as const)('knows the host: %s', (_, system, flags, host, platform, name, channel, top, bottom) => {
  const config = start(system, flags as unknown as Record<string, string>, host);
  expect([config.platform, file, config.config?.name]).toEqual([platform, name, channel]);
  expect(config.offset_top).toBeCloseTo(top);
  expect(config.offset_bottom).toBe(bottom);
});

it('moves in the bars of Alipay two seconds later', () => {
  core.scheduler = new TaskScheduler();
  const config = start(game('ios'), mini('alipay'), {
    ...phone,
    querySystemInfo: done => done({ ...info, platform: 'Browser' }),
  });
  expect([config.offset_top, config.offset_bottom, config.isAliPcPlatform, config.iszfbIOS]).toEqual([
    0,
    0,
    true,
    true,
  ]);
  for (let step = 0; step < 60; step++) core.scheduler.update(1 / 30);
  expect([config.offset_top, config.offset_bottom]).toEqual([99, 25]);
});

it('loads in the background, then applies the file and says so', () => {
  const loaded = vi.fn();
  core.message.on(Events.Event_LoadConfigFinish, loaded);
  start({}, { isQuiloDebugMode: '1' });
  const { config } = gcore;
  expect([file, config.isConfigDebugMode, config.isInit, config.channelId]).toEqual([
    'config_comm_debug',
    true,
    false,
    '',
  ]);
  answer({ channelId: 'file', log: { logLevel: 'warn' }, gameUrl: 'http://g/' });
  expect(loaded).toHaveBeenCalledTimes(1);
  expect([Logger.LogLevel, config.gameId, config.gameUrl]).toEqual([LogLevel.Warn, 'football', 'http://g/']);
  config.channelId = '';
  expect(config.channelId).toBe('file');
  config.channelId = '7_8';
  expect([config.channelId, config.getConfig('channelId')]).toEqual(['7_8', '7_8']);
});

it.each([null, [], 'text'])('stays unloaded when the file is %j', data => {
  start({});
  answer(data);
  expect([gcore.config.isInit, gcore.config.getConfig('any')]).toEqual([false, null]);
});

it.each([
  ['{"version":"1.2.0","versionCode":7}', '1.2.3', '1.2.3', '1.2.0', 7],
  [' ', null, '1.0.0', '1.0.0', 1],
])('reads the version of a native build from %j', (text, stored, res, local, build) => {
  start({ kind: 'native', os: 'android' });
  slots.readNativeFile = () => text;
  const host = new HeadlessPlatform({ system: { kind: 'native', os: 'android' } });
  if (stored) host.storage.set('gameVersion', stored);
  setPlatform(host);
  answer({});
  const { resVersion, localResVersion, buildNumber } = gcore.config;
  expect([resVersion, localResVersion, buildNumber]).toEqual([res, local, build]);
});

it('keeps one id for the device', () => {
  start({});
  const id = gcore.config.deviceId;
  expect(id).toMatch(/^[0-9a-f]{16}$/);
  expect(new GameConfig().deviceId).toBe(id);
  gcore.config.nativeData = { deviceId: 'native' };
  expect(new GameConfig().deviceId).toBe('native');
});

it('builds the gateway addresses of both editions', () => {
  const config = start({ kind: 'native', os: 'android' });
  answer({ gameUrl: 'http://g/{0}?{1}', channelId: 'c' });
  const login = (on: Config) =>
    on.linkLoginUrl('p', 'g', 'y', 'android', 't%2B&x=1', 5, 'http://s/', '1.2', 80, 'cid', 'u');
  expect(login(config)).toBe(
    'http://s/gateway.action?command=yxBXANDLogin&pid=p&gid=g&yxSource=y&platform=android&type=1&token=t%2B%26x=1&serverId=5&host=http://s/&ip=1.2&port=80&cid=cid',
  );
  expect(config.linkGetUserIdUrl('p', 'g', 't')).toBe('http://g/yxBXANDGetUserId?pid=p&gid=g&token=t');
  buildSettings.sdkKey = 'br_1';
  expect(new Config().linkPayUrl('o', 'me')).toBe('http://g/voskPay?channelId=c&orderId=o&playerId=me');
});

it('does not start an edition without an SDK', () => {
  buildSettings.sdkKey = 'tw_1';
  expect(() => new GameConfig()).toThrow('[SDK] tw_1 繁体 SDK 尚未接入，请先实现该渠道。');
});
