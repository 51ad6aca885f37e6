import { platform } from '../../engine/platform/current';
import { Events } from '../../names/Events';
import { AssetTrace } from '../assets/AssetTrace';
import { ResLoader } from '../assets/ResLoader';
import { core } from '../core';
import { gcore } from '../gcore';
import { Logger } from '../log/Logger';
import { type LogLevel, parseLogLevel } from '../log/LogLevel';
import { slots } from '../slots';
import { buildSettings } from './buildSettings';
import { chooseConfigFile, hostFlag } from './configFile';
import { pageFlag, runtime } from './runtime';
import { SdkConfig } from './SdkConfig';
import { readVersionFile } from './versionFile';

/** The device as the native shell describes it. */
export interface NativeDevice {
  deviceId?: string;
  appVersion?: string;
  deviceName?: string;
  phoneModel?: string;
  phoneVersion?: string;
  opengles?: string;
  maxRamSize?: string;
  screenResolution?: string;
  [key: string]: unknown;
}

const BUNDLE = 'res-config';
/** Plain entries of the platform's storage: they are read before the encrypted one is ready, or written by others. */
const STORED_LEVEL = 'logLevel';
const STORED_VERSION = 'gameVersion';
const STORED_DEVICE = 'deviceId';
const DEVICE_ID_DIGITS = 16;

/**
 * The configuration of the run. Which host it is for is known at once; the host's file loads in the background, and
 * `Event_LoadConfigFinish` says that it is there.
 */
export class GameConfig {
  data: Record<string, unknown> | null = null;
  isInit = false;

  readonly isWechatPlatform: boolean;
  readonly isKuaishouPlatform: boolean;
  readonly isBiliBiliPlatform: boolean;
  readonly isHonorPlatform: boolean;
  readonly isH5Platform: boolean;
  readonly isHupuPlatform: boolean;
  /** A mini game or a page inside another app. */
  readonly isMiniPlatform: boolean;
  readonly isConfigDebugMode: boolean;

  /** The game is played offline, inside an advert. */
  isSoloMode = false;
  clientVersion = '';
  buildNumber = 0;
  resVersion = '';
  localResVersion = '';
  appVersion = '';
  deviceName = '';

  private _channelId = '';
  private _deviceId = '';
  private device: NativeDevice | null = null;

  constructor() {
    SdkConfig.assertImplemented();
    const { file, host } = chooseConfigFile();
    const flag = hostFlag();
    this.isWechatPlatform = flag === 'wechat';
    this.isKuaishouPlatform = flag === 'kuaishou';
    this.isBiliBiliPlatform = flag === 'biliBili';
    this.isHonorPlatform = flag === 'honor';
    this.isH5Platform = host === 'h5';
    this.isHupuPlatform = host === 'hupu';
    this.isMiniPlatform = host !== undefined;
    this.isConfigDebugMode = file.includes('debug');
    this.load(file);
  }

  get isVIVO_QUICKGAME_Alliance(): boolean {
    return this.isHonorPlatform || ['vivo', 'oppo', 'xiaomi'].includes(runtime());
  }

  get isAndroid_Huawei(): boolean {
    const { gid, pid } = buildSettings.huaweiPackage;
    const publisher = slots.sdk?.sdk;
    return gid !== '' && publisher?.gid === gid && publisher.pid === pid;
  }

  /** The address of the server list; its "%s" takes the operation. */
  get serverUrl(): string {
    return this.text('serverUrl');
  }

  /** The login gateway; "{0}" takes the command and "{1}" its arguments. */
  get gameUrl(): string {
    return this.text('gameUrl');
  }

  get mlistUrl(): string {
    return this.text('mlistUrl');
  }

  get teamSpriteUrl(): string {
    return this.text('teamSpriteUrl');
  }

  get ipUrl(): string {
    return this.text('ipUrl');
  }

  get gameId(): string {
    return this.text('gameId', 'football');
  }

  /** Taps on the hidden place in the settings that open the developer console. */
  get consoleTaps(): number {
    return Number(this.data?.consoleTaps ?? 7);
  }

  get language(): string {
    return this.text('language', 'zh');
  }

  get logLevel(): LogLevel {
    return parseLogLevel((this.data?.log as { logLevel?: unknown } | undefined)?.logLevel);
  }

  get enableTraceAsset(): boolean {
    return this.data?.traceAsset === true;
  }

  /** Whether game servers compress their replies. */
  get compress(): boolean {
    return this.data?.compress === true;
  }

  get bundleEnable(): unknown {
    return this.bundle?.enable;
  }

  get bundleServer(): unknown {
    return this.bundle?.server;
  }

  get bundleName(): unknown {
    return this.bundle?.name;
  }

  get bundleVersion(): unknown {
    return this.bundle?.version;
  }

  /** What was set during the run, else what the file says. */
  get channelId(): string {
    return this._channelId || this.text('channelId');
  }

  set channelId(value: string) {
    this._channelId = value;
    // An empty one must not cover what the file says.
    if (value && this.data) this.data.channelId = value;
  }

  /** One id for the device, made at its first use and kept. */
  get deviceId(): string {
    this._deviceId ||= platform().storage.get(STORED_DEVICE) ?? '';
    if (!this._deviceId) this.deviceId = newDeviceId();
    return this._deviceId;
  }

  set deviceId(value: string) {
    this._deviceId = value;
    if (value) platform().storage.set(STORED_DEVICE, value);
  }

  set nativeData(device: NativeDevice) {
    this.device = device;
    if (device.deviceId) this.deviceId = device.deviceId;
    if (device.appVersion) this.appVersion = device.appVersion;
    gcore.statMgr?.reportDeviceInfo();
  }

  getNativeInfo(key: string): unknown {
    return this.device?.[key] ?? null;
  }

  /** Any value of the file; null before it has loaded. */
  getConfig(key: string): unknown {
    return this.data ? this.data[key] : null;
  }

  setSoloMode(on: boolean): void {
    this.isSoloMode = on;
  }

  /** Puts the loaded file into force. */
  init(): void {
    this.isInit = true;
    const stored = platform().storage.get(STORED_LEVEL);
    Logger.LogLevel = stored ? parseLogLevel(stored) : this.logLevel;
    Logger.showColor = false;
    AssetTrace.enableTrace(this.enableTraceAsset);
    this.readVersions();
    core.message.dispatchEvent(Events.Event_LoadConfigFinish);
  }

  private load(file: string): void {
    const loader = new ResLoader('GameConfig');
    const fail = () => Logger.error('config {} is missing or broken', file);
    loader.loadAsset(
      file,
      BUNDLE,
      'json',
      ({ value }) => {
        loader.destroy();
        if (!isRecord(value)) return fail();
        this.data = value;
        this.init();
      },
      null,
      fail,
    );
  }

  private readVersions(): void {
    if (this.isMiniPlatform) this.buildNumber = Number(pageFlag('buildNo')) || 0;
    else if (platform().system.kind === 'native') {
      const { version, versionCode } = readVersionFile();
      this.localResVersion = version;
      this.resVersion = platform().storage.get(STORED_VERSION) || version;
      this.buildNumber = versionCode;
    }
    gcore.statMgr?.reportOpen();
  }

  private get bundle(): Record<string, unknown> | undefined {
    return this.data?.bundle as Record<string, unknown> | undefined;
  }

  private text(key: string, fallback = ''): string {
    const value = this.data?.[key];
    return typeof value === 'string' || typeof value === 'number' ? String(value) : fallback;
  }
}

function isRecord(data: unknown): data is Record<string, unknown> {
  return typeof data === 'object' && data !== null && !Array.isArray(data);
}

function newDeviceId(): string {
  return Array.from({ length: DEVICE_ID_DIGITS }, () => Math.floor(platform().random() * 16).toString(16)).join('');
}
