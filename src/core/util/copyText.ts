import { platform } from '../../engine/platform/current';
import { Config } from '../config/Config';
import { Platform } from '../config/Platform';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { slots } from '../slots';

/** Hosts with a clipboard of their own, and what their failures are logged as. */
const HOST_FAILURES: Partial<Record<Platform, string>> = {
  [Platform.Wechat]: '微信小游戏复制失败',
  [Platform.Douyin]: '抖音小程序复制失败',
  [Platform.Kuaishou]: '快手小游戏复制失败',
  [Platform.Ali]: '支付宝小程序复制失败',
  [Platform.Huawei]: '华为快游戏复制失败',
  [Platform.Vivo]: '联盟快游戏复制失败',
  [Platform.Oppo]: '联盟快游戏复制失败',
  [Platform.Xiaomi]: '联盟快游戏复制失败',
  [Platform.Honor]: '联盟快游戏复制失败',
  [Platform.BiliBili]: 'bilibili复制失败',
};

/** Hands a text to the clipboard. True when something has taken it. */
export async function copyText(text: string | null | undefined): Promise<boolean> {
  if (!text) {
    Logger.warn('copyTextToClipboard 输入不是有效的字符串 ');
    return false;
  }
  try {
    const failure = HOST_FAILURES[Config.Instance.platform];
    if (failure && slots.host?.copyText) return await copyByHost(text, failure);
    if (Config.Instance.isHarmonyOS() && slots.shell) return copyByShell(text);
    return await copyByPlatform(text);
  } catch (error) {
    Logger.warn('copyTextToClipboard 复制文本失败 {}', error);
    return false;
  }
}

async function copyByHost(text: string, failure: string): Promise<boolean> {
  const isCopied = await slots.host!.copyText!(text);
  if (!isCopied) Logger.warn(`copyTextToClipboard ${failure}`);
  return isCopied;
}

/** The native shell answers nothing. */
function copyByShell(text: string): boolean {
  Logger.info('copyTextToClipboard 鸿蒙平台复制文本: {}', text);
  core.native.callNative('copyTextToClipboard', { text });
  return true;
}

async function copyByPlatform(text: string): Promise<boolean> {
  const way = platform().system.kind === 'native' ? '原生' : '浏览器';
  Logger.info(`copyTextToClipboard ${way}复制文本: {}`, text);
  const isCopied = await platform().copyText(text);
  if (!isCopied) Logger.warn('copyTextToClipboard 复制文本失败');
  return isCopied;
}
