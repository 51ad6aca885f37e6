import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import type { Insets } from '../../engine/platform/Platform';
import { screen } from '../../engine/scene/Screen';
import { type HostWindow, hostApi } from '../hosts/mini/HostApi';

/** What notches and bars cover of each edge, in design units. */
export type SafeArea = Insets;

const NONE: Insets = { top: 0, bottom: 0, left: 0, right: 0 };
const UNKNOWN = 'unknown';
const WITH_NOTCH = /iPhone (X|1[1-6])/;
/** In the host's pixels. */
const NOTCH = 44;
const HOME_BAR = 34;

/** Where the publisher's pages may draw. Measured once, unless asked to measure again. */
export class BXSafeAreaUtils {
  private static instance?: BXSafeAreaUtils;

  static getInstance(): BXSafeAreaUtils {
    BXSafeAreaUtils.instance ??= new BXSafeAreaUtils();
    return BXSafeAreaUtils.instance;
  }

  private _cachedSafeArea?: SafeArea;

  getSafeArea(refresh = false): SafeArea {
    if (refresh || !this._cachedSafeArea) this._cachedSafeArea = this._calculateSafeArea();
    return { ...this._cachedSafeArea };
  }

  /** Only WeChat tells more than the size of the game's own screen. */
  getDeviceInfo() {
    const info = wechatWindow();
    const model = info?.model || UNKNOWN;
    const screenSize = { width: info?.screenWidth ?? 0, height: info?.screenHeight ?? 0 };
    return {
      platform: info?.platform || UNKNOWN,
      model,
      brand: info?.brand || UNKNOWN,
      isIPhoneX: WITH_NOTCH.test(model),
      pixelRatio: info?.pixelRatio || 1,
      statusBarHeight: info?.statusBarHeight ?? 0,
      screenSize,
      windowSize: { width: info?.windowWidth || screenSize.width, height: info?.windowHeight || screenSize.height },
      engineSize: { width: screen.width, height: screen.height },
    };
  }

  /** Design units for one of the host's pixels. */
  getScaleRatio(): number {
    const { width } = this.getDeviceInfo().windowSize;
    return width ? screen.width / width : 1 / screen.scale;
  }

  logicalToEngine(pixels: number): number {
    return pixels * this.getScaleRatio();
  }

  engineToLogical(units: number): number {
    return units / this.getScaleRatio();
  }

  isWechatEnvironment(): boolean {
    return 'wx' in globalThis;
  }

  private _calculateSafeArea(): SafeArea {
    if (!this.isWechatEnvironment()) return scaled(platform().system.safeInsets(), this.getScaleRatio());
    const info = wechatWindow();
    return scaled(info ? insetsOf(info) : { ...NONE, top: NOTCH }, this.getScaleRatio());
  }
}

function wechatWindow(): HostWindow | undefined {
  const wx = hostApi('wx');
  try {
    return wx.getWindowInfo?.() ?? wx.getSystemInfoSync?.();
  } catch (error) {
    core.log.warn('[publisher] window: {}', error);
    return undefined;
  }
}

/** Where the host does not say, the kind of device does. */
function insetsOf(info: HostWindow): Insets {
  const { safeArea: safe, statusBarHeight: bar, model = '', brand = '', platform: system } = info;
  const [width, height] = [info.windowWidth || info.screenWidth, info.windowHeight || info.screenHeight];
  if (safe) return { top: safe.top, bottom: height - safe.bottom, left: safe.left, right: width - safe.right };
  if (WITH_NOTCH.test(model)) return { ...NONE, top: bar || NOTCH, bottom: HOME_BAR };
  if (system === 'ios' || /iphone/i.test(brand)) return { ...NONE, top: bar || 20 };
  return { ...NONE, top: bar || (system === 'android' ? 24 : 0) };
}

const scaled = ({ top, bottom, left, right }: Insets, scale: number): SafeArea => ({
  top: top * scale,
  bottom: bottom * scale,
  left: left * scale,
  right: right * scale,
});
