import { platform } from '../../engine/platform/current';
import { Events } from '../../names/Events';
import { runtime } from '../config/runtime';
import { core } from '../core';
import { gcore } from '../gcore';
import { Logger } from '../log/Logger';
import { slots } from '../slots';
import { format } from '../util/texts/StringHelper';
import { FrameRateMeter } from './FrameRateMeter';
import { ReplyTimes } from './ReplyTimes';
import type { ReportSender } from './ReportSender';

const TAG = 'stats';
const STORED_STARTS = 'open_num';
const FPS_INTERVAL = 6;
const MAX_ERRORS = 3;
/** Milliseconds between two requests after which the reply times so far are reported. */
const QUIET_TIME = 60000;

/** Sends usage events and errors to the publisher's log service, when the configuration wants them. */
export class StatisticsManager {
  enableStatReport = false;
  private reportUrl = '';
  private errorUrl = '';

  private readonly frameRate = new FrameRateMeter();
  private readonly replyTimes = new ReplyTimes();
  private lastSendTime = 0;
  private errorCount = 0;
  private isOpenWaiting = false;

  constructor(private readonly sender: ReportSender) {}

  get fps(): number {
    return this.frameRate.fps;
  }

  /** Starts as soon as the configuration is there. */
  init(): void {
    const { config } = gcore;
    const bus = core.message;
    if (!config.isInit) {
      bus.keepOn(Events.Event_LoadConfigFinish, this.init, this);
      return;
    }
    bus.off(Events.Event_LoadConfigFinish, this.init, this);
    if (config.getConfig('enableReport') !== true || this.enableStatReport) return;
    this.enableStatReport = true;
    this.reportUrl = format(String(config.getConfig('reportUrl') ?? ''), config.gameId);
    this.errorUrl = String(config.getConfig('reportErrorUrl') ?? '');
    core.scheduler.renderUpdateTask(this.statFPS, this);
    core.scheduler.intervalTask(this.checkFPSUpdate, FPS_INTERVAL, this);
    bus.keepOn(Events.Event_EnterBackground, () => this.report('touchHome'), this);
    bus.keepOn(Events.Event_EnterForeground, () => this.report('resumeGame'), this);
    Logger.addErrorLogCallback((message, stack) => this.reportError(stack, message.trim()));
    if (this.isOpenWaiting) this.reportOpen();
  }

  report(event: string, ...values: unknown[]): void {
    if (!this.enableStatReport) return;
    this.attempt(() => {
      const line = eventLine(event, values);
      this.log(line, this.reportUrl);
      this.sender.get(this.reportUrl + encodeURIComponent(line));
    });
  }

  reportBilibili(event: string, ...values: unknown[]): void {
    if (gcore.config.isBiliBiliPlatform) this.report(event, ...values);
  }

  reportImportantNode(name: string, value: unknown): void {
    this.report('monitor', name, value);
  }

  reportDeviceInfo(): void {
    const info = (key: string, otherwise = '') => gcore.config.getNativeInfo(key) ?? otherwise;
    const { os, kind } = platform().system;
    this.report(
      'device',
      info('deviceName', os),
      info('phoneModel', runtime()),
      info('phoneVersion', kind),
      info('opengles'),
      info('maxRamSize'),
      info('screenResolution'),
    );
  }

  reportNetworkLoading(command: string, requestId: number, serverId: number | string): void {
    this.report('networkLoading', command, requestId, serverId);
  }

  reportNetworkTimeout(command: string, requestId: number, serverId: number | string): void {
    this.report('networkTimeout', command, requestId, serverId);
  }

  /** Counts a start of the game on this device. Waits until reporting is on. */
  reportOpen(): void {
    this.isOpenWaiting = !this.enableStatReport;
    if (this.isOpenWaiting) return;
    const { storage } = platform();
    const starts = Number(storage.get(STORED_STARTS)) || 0;
    if (starts === 0) this.report('firstOpen');
    storage.set(STORED_STARTS, String(starts + 1));
    this.report('open');
  }

  /** At most three a second: a failing frame would otherwise report itself sixty times. */
  reportError(stack: string, ...values: unknown[]): void {
    if (!this.enableStatReport || stack === '' || this.errorCount >= MAX_ERRORS) return;
    this.errorCount++;
    this.attempt(() => {
      const line = eventLine('error', values);
      this.log(line, this.errorUrl);
      this.sender.post(this.errorUrl, {
        game: gcore.config.gameId,
        log: encodeURIComponent(line),
        errorStack: encodeURIComponent(`\n[Error Start]${stack}\n[Error End]`),
      });
    });
  }

  recordSendRequest(requestId: number): void {
    if (!this.enableStatReport) return;
    const now = platform().clock.now();
    if (this.lastSendTime && now - this.lastSendTime > QUIET_TIME) {
      const { mean, lowest, highest } = this.replyTimes;
      this.report('networkCostTime', oneDecimal(mean), oneDecimal(lowest), oneDecimal(highest));
    }
    this.replyTimes.sent(requestId, now);
    this.lastSendTime = now;
  }

  recordReturnRequest(requestId: number): void {
    if (this.enableStatReport) this.replyTimes.answered(requestId, platform().clock.now());
  }

  private statFPS(dt: number): void {
    if (this.frameRate.count(dt)) this.errorCount = 0;
  }

  private checkFPSUpdate(): void {
    const rates = this.frameRate.sample();
    if (rates) this.report('fps', oneDecimal(rates.mean), oneDecimal(rates.lowest));
  }

  private log(line: string, url: string): void {
    Logger.tag(TAG, 'msg#{}', line);
    Logger.tag(TAG, 'url#{}', url);
  }

  private attempt(send: () => void): void {
    try {
      send();
    } catch (error) {
      Logger.warn('report error:{}', error);
    }
  }
}

function eventLine(event: string, values: unknown[]): string {
  const { channelId, deviceId, resVersion, clientVersion, buildNumber } = gcore.config;
  const { userId = '', playerId = '', playerName = '' } = slots.player?.() ?? {};
  const fields = [channelId, event, deviceId, resVersion, clientVersion, buildNumber, userId, playerId, playerName];
  return [...fields, ...values].map(value => format('{}', value)).join('#');
}

function oneDecimal(value: number): number {
  return Math.round(value * 10) / 10;
}
