import { AssetTrace } from '../../core/assets/AssetTrace';
import { buildSettings } from '../../core/config/buildSettings';
import { Config } from '../../core/config/Config';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { LogLevel } from '../../core/log/LogLevel';
import { format } from '../../core/util/texts/StringHelper';
import { assets } from '../../engine/assets/current';
import { platform } from '../../engine/platform/current';
import { screen } from '../../engine/scene/Screen';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { GameScene } from '../../names/GameScene';
import { Actions, Network } from '../../net/Network';
import { lastServer } from '../../platform/entry/lastServer';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { makeAdmin, makeSuper, replay, sendGameMaster } from './gameMaster';
import type { Output } from './Output';

/** Gets the line's words; the first is the command itself. */
type Command = (output: Output, words: string[]) => void;

const DEFAULT_LINES = 100;
const DONE = '发送成功';
const FLOOD = { messages: 401, pause: 0.01, chatType: 10 };
const STORED_LEVEL = 'logLevel';

/** A line runs the first command whose word it begins with: longer words stand before those that they begin with. */
const commands: [word: string, run: Command][] = [
  ['gm', sendGameMaster],
  ['super', makeSuper],
  ['admin', makeAdmin],
  ['guideReport', reportGuideEnd],
  ['guide', saveGuide],
  ['memory', logAssets],
  ['stats', toggleStats],
  ['device', showDevice],
  ['showlog', output => toggleLog(output, LogLevel.Info, 'info', '显示日志')],
  ['trace', toggleTrace],
  ['error', showErrors],
  ['version', showVersions],
  ['logout', () => void gcore.uiMgr.changePrefabScene(GameScene.LoginSdk, GameModule.LoginSdk)],
  ['openWeb', () => SdkManager.Instance.openWebUrl(buildSettings.consoleWebPage)],
  ['play', replay],
  ['report', () => core.message.dispatchEvent(Events.Event_Report_Battle)],
  ['好评', () => SdkManager.Instance.showGoodReview()],
  ['config', showConfig],
  ['server', showServerUrl],
  ['log', showLog],
  ['clear', output => output.clear()],
  ['testchat', floodChat],
  ['debug', output => toggleLog(output, LogLevel.Debug, 'debug', '设置日志等级为Debug')],
];

export function runCommand(line: string, output: Output): void {
  const command = commands.find(([word]) => line.startsWith(word));
  if (command) command[1](output, line.split(/\s+/));
  else output.createItem(format('未知指令:{}', line));
}

/** The address that the client asks for its servers. It is only shown. */
export function showServerUrl(output: Output): void {
  const { serverUrl, gameId, channelId, buildNumber } = gcore.config;
  const { yx, sdkUserId } = SdkManager.Instance;
  const serverId = lastServer().split('|')[1];
  const query = new URLSearchParams({
    gameId,
    channelId,
    yx,
    buildNo: String(buildNumber),
    userId: sdkUserId,
    args: '',
    ...(serverId && { serverId }),
  });
  output.createItem(`serverUrl:  ${serverUrl.replace('%s', 'getServersListForClient')}?${query}`);
}

function reportGuideEnd(): void {
  SdkManager.Instance.overGuideScene();
  SdkManager.Instance.reportCustomEvent('新手引导结束', 1010);
}

function saveGuide(output: Output, [, step]: string[]): void {
  if (!step) return output.createItem('guide 步骤');
  User.Instance.saveGuide(step);
  Network.Instance.send(Actions.SaveGuide, null, User.Instance.getGuideStr());
}

function logAssets(output: Output): void {
  for (const bundle of assets().loadedBundles())
    for (const { path, name, refCount } of bundle.loadedAssets())
      Logger.info('asset#{}#{}#{}', `${bundle.name}:${path}`, name, refCount);
  output.createItem(DONE);
}

function toggleStats(output: Output): void {
  output.toggleStats();
  output.createItem(DONE);
}

/** A load test of the world's chat. */
function floodChat(): void {
  for (let k = 0; k < FLOOD.messages; k++)
    core.scheduler.delayTask(
      () => Network.Instance.send(Actions.ChatSend, null, '0', k, FLOOD.chatType),
      k * FLOOD.pause,
    );
}

function showDevice(output: Output): void {
  const { width, height } = screen.window;
  output.createItem(format('设备信息:{}', platform().system.os));
  output.createItem(format('屏幕信息: width:{} height:{} scale:{}', width, height, height / width));
  output.createItem(format('平台信息:{}', Config.Instance.platform));
}

/** Between the given level and a quiet log. */
function toggleLog(output: Output, level: LogLevel, name: string, message: string): void {
  const isQuiet = Logger.LogLevel > LogLevel.Info;
  Logger.LogLevel = isQuiet ? level : LogLevel.Warn;
  platform().storage.set(STORED_LEVEL, isQuiet ? name : 'warn');
  output.createItem(isQuiet ? message : '关闭日志');
}

function toggleTrace(output: Output): void {
  AssetTrace.enableTrace(!AssetTrace.traceSwitch);
  output.createItem(AssetTrace.traceSwitch ? '开启追踪资源' : '关闭追踪资源');
}

function showErrors(output: Output): void {
  output.createItem('错误日志:');
  for (const [i, { date, message, stack }] of [...output.errorLogList.entries()].reverse()) {
    output.createItem(`#${i}: ${date} ${message}`);
    output.createItem(stack);
  }
}

function showVersions(output: Output): void {
  const { resVersion, localResVersion, buildNumber, clientVersion, channelId, deviceId } = gcore.config;
  const facts = { resVersion, localResVersion, buildNo: buildNumber, clientVersion, channelId, deviceId };
  for (const [name, value] of Object.entries(facts)) output.createItem(`${name}: ${value}`);
}

function showConfig(output: Output): void {
  output.createItem(DONE);
  for (const [key, value] of Object.entries(gcore.config.data ?? {}))
    output.createItem(`${key}:${typeof value === 'object' ? JSON.stringify(value) : value}`);
}

function showLog(output: Output, [, count]: string[]): void {
  const { logList } = Logger;
  const wanted = count === undefined ? DEFAULT_LINES : Number(count);
  output.createItem(`日志长度:${logList.length} 打印长度 ${count ?? DEFAULT_LINES}`);
  for (const line of wanted > 0 ? logList.slice(-wanted) : [...logList]) output.createItem(line);
}
