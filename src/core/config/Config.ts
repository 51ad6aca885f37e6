import { platform } from '../../engine/platform/current';
import { screen } from '../../engine/scene/Screen';
import { core } from '../core';
import { gcore } from '../gcore';
import { Logger } from '../log/Logger';
import type { HostSystemInfo } from '../services/HostPage';
import { slots } from '../slots';
import { type ChannelRecord, channelOf } from './channels';
import { detectHost } from './detectHost';
import { gatewayUrl } from './gatewayUrl';
import { hostMargins, type Margins } from './hostMargins';
import { Platform } from './Platform';
import { SdkConfig } from './SdkConfig';

const ALIPAY_WAIT = 2;
const DESKTOP_NAMES = ['windows', 'mac', 'ohos_pc'];
const HARMONY_NAMES = ['ohos', 'ohos_pc', 'harmony'];
const CAPSULE_CAPABILITY = 'MiniGame.MenuButtonBoundingRect';

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Says which host the client runs on. Made on first use, which must come after `config` of `gcore`. */
export class Config {
  private static instance: Config | undefined;

  static get Instance(): Config {
    Config.instance ??= new Config();
    return Config.instance;
  }

  readonly platform: Platform;
  /** The channel's record; absent in the editor. */
  readonly config: ChannelRecord | undefined;
  /** The part of the screen that nothing covers, in design units. */
  readonly safeArea: Area;
  systemInfo: HostSystemInfo | null = null;
  /** Added to the margins of top and bottom bars, in design units. */
  offset_top = 0;
  offset_bottom = 0;

  private isAliPc = false;

  constructor() {
    SdkConfig.assertImplemented();
    this.platform = detectHost();
    this.config = channelOf(this.platform);
    this.safeArea = safeArea();
    if (this.platform === Platform.Ali) this.askAlipay();
    else this.readHost();
    Logger.info('[config] offset_top: {}', this.offset_top);
    Logger.info(`[config] set platform:${this.platform}`);
  }

  get isAliPcPlatform(): boolean {
    return this.isAliPc;
  }

  get iszfbIOS(): boolean {
    return this.platform === Platform.Ali && platform().system.os === 'ios';
  }

  isHarmonyOS(): boolean {
    if (platform().system.os === 'harmony') return true;
    try {
      const info = this.systemInfo ?? slots.host?.systemInfo?.();
      return HARMONY_NAMES.includes(info?.platform ?? '');
    } catch (error) {
      Logger.info('系统信息获取失败:{}', error);
      return false;
    }
  }

  /** Native apps log in through the publisher's SDK by themselves. */
  isCurPlatformNeedAutoLogin(): boolean {
    return [Platform.Android, Platform.iOS, Platform.HarmonyOS].includes(this.platform);
  }

  setFrameRate(fps: number): void {
    slots.setFrameRate?.(fps);
  }

  /** The address that turns a chosen server into the records of the gateway and the game server. */
  linkLoginUrl(
    pid: string,
    gid: string,
    yx: string,
    platform: string,
    token: string,
    serverId: string | number,
    host: string,
    ip: string,
    port: string | number,
    cid: string,
    userId = '',
  ): string {
    const server = [platform, token, serverId, host, ip, port, cid];
    const values = SdkConfig.isCN ? [pid, gid, yx, ...server] : [gcore.config.channelId, yx, ...server, userId];
    return gatewayUrl(`${host}gateway.action?command={0}&{1}`, this.config?.name, 'login', values);
  }

  /** The address that turns the SDK's token into the user's id. */
  linkGetUserIdUrl(pid: string, gid: string, token: string, userId = ''): string {
    const values = SdkConfig.isCN ? [pid, gid, token] : [gcore.config.channelId, token, userId];
    return gatewayUrl(gcore.config.gameUrl, this.config?.name, 'getUserID', values);
  }

  /** The address that confirms a payment. Only the overseas edition has one. */
  linkPayUrl(orderId: string, playerId: string): string {
    return gatewayUrl(gcore.config.gameUrl, this.config?.name, 'pay', [gcore.config.channelId, orderId, playerId]);
  }

  private readHost(): void {
    this.systemInfo = slots.host?.systemInfo?.() ?? null;
    this.setMargins(hostMargins(this.platform, slots.host, this.systemInfo));
    if (this.platform === Platform.Wechat && this.isDesktop()) this.setMargins({ top: 0, bottom: 0 });
    if (this.platform === Platform.Huawei) this.refineHuawei();
  }

  private setMargins({ top, bottom }: Margins): void {
    this.offset_top = top;
    this.offset_bottom = bottom;
  }

  private isDesktop(): boolean {
    return platform().system.os === 'windows' || DESKTOP_NAMES.includes(this.systemInfo?.platform ?? '');
  }

  /** This host answers late, and its window takes a while to get its final size. */
  private askAlipay(): void {
    slots.host?.querySystemInfo?.(info => {
      this.systemInfo = info;
      this.isAliPc = info.pcPlatform === 'Browser' || info.platform === 'Browser';
    });
    core.scheduler.delayTask(() => {
      const info = slots.host?.systemInfo?.() ?? this.systemInfo;
      this.setMargins(hostMargins(this.platform, slots.host, info));
    }, ALIPAY_WAIT);
  }

  private refineHuawei(): void {
    const { host } = slots;
    host?.hasCapability?.(CAPSULE_CAPABILITY, exists => {
      if (!exists || !host.capsule) return;
      try {
        const { statusBarHeight = 0, screenHeight = 0, safeArea = { height: screenHeight } } = this.systemInfo ?? {};
        const capsule = host.capsule();
        this.offset_top = statusBarHeight + (capsule ? capsule.top + screenHeight - safeArea.height + 5 : 50);
      } catch (error) {
        Logger.warn('[config] capsule: {}', error);
      }
    });
  }
}

function safeArea(): Area {
  const { top, bottom, left, right } = platform().system.safeInsets();
  const { scale, width, height } = screen;
  return {
    x: left / scale,
    y: top / scale,
    width: width - (left + right) / scale,
    height: height - (top + bottom) / scale,
  };
}
