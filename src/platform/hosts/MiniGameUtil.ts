import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import { screen } from '../../engine/scene/Screen';
import { hostSettings } from '../sdk/hostSettings';
import { type HostApi, type HostButton, hostApi } from './mini/HostApi';
import type { Result } from './page/pageSdk';
import type { Fields } from './reports';

const NOT_ALIPAY = 'platform is not ALIPAY_MINI_GAME';
const APP_ID_LENGTH = 16;
const ON_IOS = '&startMultApp=YES';

const isHost = (host: Platform): boolean => Config.Instance.platform === host;

/** What screens ask of WeChat and Alipay without the publisher: buttons of the host, and Alipay's game centre. */
export class MiniGameUtil {
  /** The caller destroys it with its node. None on other hosts. */
  static wxSetGameClubButton(node: Node): HostButton | undefined {
    if (isHost(Platform.Wechat)) return clubButton(hostApi('wx'), node, '', '');
    if (!isHost(Platform.Ali)) return undefined;
    const button = clubButton(hostApi('my'), node, '.', hostSettings.links.gameClub);
    button?.show?.();
    return button;
  }

  static createMiniGameUserInfoButton(node: Node): HostButton | undefined {
    if (!isHost(Platform.Wechat)) return undefined;
    const wx = hostApi('wx');
    const style = { ...areaOf(node, wx), backgroundColor: 'rgba(255, 255, 255, 0.01)' };
    return wx.createUserInfoButton?.({ type: 'image', style });
  }

  /** Whether the game centre can be added to the player's home apps. */
  static alipayMiniGameCanShowFirstVisit(onYes: () => void, onNo: Result<string> = () => {}): void {
    if (!isHost(Platform.Ali)) return onNo(NOT_ALIPAY);
    const my = hostApi('my');
    const refuse = (reason: string) => {
      core.log.warn('{}', reason);
      onNo(reason);
    };
    if (Number(my.getLaunchOptionsSync?.()?.query?.gameCenterBackflow) === 0)
      return refuse('gameCenterBackflow is false');
    const fail = (answer: unknown) => refuse(`canAddGameCenterToMyApps fail. error: ${JSON.stringify(answer)}`);
    if (!my.canAddGameCenterToMyApps) return fail('not offered');
    my.canAddGameCenterToMyApps({ success: answer => (answer.canAddAppToMyApps ? onYes() : fail(answer)), fail });
  }

  /** Opens the game centre, with a way back to the game. */
  static alipayMiniGameJumpToGameCenter(appId: string, onOk?: Result, onFail?: Result): void {
    if (!isHost(Platform.Ali)) return onFail?.(NOT_ALIPAY);
    const { gameCenter, returnVisit } = hostSettings.links;
    const suffix = platform().system.os === 'ios' ? ON_IOS : '';
    const fill = (link: string) => link.replaceAll('{appId}', appId);
    if (hostApi('my').ap?.openURL)
      MiniGameUtil.jumpToGameCenterByOpenUrl(fill(gameCenter) + encodeURIComponent(suffix), onOk, onFail);
    else MiniGameUtil.navigateToMiniProgramBySchema(fill(returnVisit) + suffix, onOk, onFail);
  }

  static alipayMiniGameGetSourceChannel(): string {
    return isHost(Platform.Ali) ? String(hostApi('my').getLaunchOptionsSync?.()?.query?.sourceChannel ?? '') : '';
  }

  static jumpToGameCenterByOpenUrl(url: string, success?: Result, fail?: Result): void {
    core.log.info('[ali]openURL {}', url);
    hostApi('my').ap?.openURL?.({ url, success, fail });
  }

  /** The fields of a jump that an app link stands for, or what is wrong with it. */
  static schemaToParams(link: string): { params: Fields; message?: undefined } | { message: string } {
    if (!link.startsWith('alipays:')) return { message: '! 非 alipays: 开头' };
    const params: Fields = Object.create(null);
    for (const [key, value] of new URLSearchParams(link.slice(link.indexOf('?') + 1))) {
      if (key === 'appId' && value.length !== APP_ID_LENGTH) return { message: `! 非 16 位 appId '${value}'` };
      if (key === 'chInfo') params.startParam = { chInfo: value };
      else params[key] = value;
    }
    return { params };
  }

  static navigateToMiniProgramBySchema(link: string, success?: Result, fail?: Result): void {
    const read = MiniGameUtil.schemaToParams(link);
    if (read.message === undefined) return hostApi('my').navigateToMiniProgram?.({ ...read.params, success, fail });
    core.log.warn('{}', read.message);
    fail?.({ error: -1, errorMessage: `无效的小程序 schema ${link}: ${read.message}` });
  }
}

const clubButton = (host: HostApi, node: Node, text: string, openlink: string): HostButton | undefined =>
  host.createGameClubButton?.({ type: 'text', text, openlink, style: areaOf(node, host) });

/** Where a node of the interface lies, in the host's pixels from the upper left corner. */
function areaOf(node: Node, host: HostApi) {
  const own = platform().system.windowSize();
  const { screenWidth = own.width, screenHeight = own.height } = host.getWindowInfo?.() ?? {};
  const scale = screenHeight / screen.height;
  const { x, y } = node.worldPosition;
  const [width, height] = [node.width * scale, node.height * scale];
  const left = screenWidth / 2 + (x - screen.width / 2) * scale - width / 2;
  return { left, top: screenHeight - y * scale - height / 2, width, height };
}
