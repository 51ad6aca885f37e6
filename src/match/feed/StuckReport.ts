import { TipManager } from '../../common/tips/TipManager';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { Base64 } from '../../core/util/texts/Base64';
import { Actions, Network } from '../../net/Network';
import type { BattleEngine } from '../BattleEngine';
import type { BattleRecord } from './BattleRecord';

/** Real seconds without a step or a frame. */
const STUCK_AFTER = 16;

/** Offers the way out of a match that has stopped, and sends its log in if the user agrees. */
export class StuckReport {
  private reportTaskId?: number;
  private isAsking = false;

  constructor(
    private readonly battle: BattleEngine,
    private readonly record: BattleRecord,
  ) {}

  /** The offer is on its way. */
  get isDue(): boolean {
    return this.reportTaskId !== undefined;
  }

  /** Starts the wait anew, unless the user is reading a tip: the play that it interrupts may begin behind it. */
  readonly report = (reason: string): void => {
    this.removeReportTask('开始新的汇报任务移除旧的汇报任务');
    if (!this.battle.isValid || this.battle.isHeld) return;
    this.record.setReport(`卡死汇报任务开始计时 原因：${reason}`);
    this.reportLater(true);
  };

  /** For whoever makes the match wait for a good reason, or leads it on: an offer that shows is out of date. */
  readonly removeReportTask = (reason: string): void => {
    if (this.isAsking) TipManager.Instance.closeWindow();
    this.isAsking = false;
    if (this.reportTaskId === undefined) return;
    this.record.setReport(`卡死汇报任务取消 原因：${reason}`);
    core.scheduler.removeTask(this.reportTaskId);
    this.reportTaskId = undefined;
  };

  /** From the developer's console: the match goes on after the upload. */
  reportBug2(): void {
    this.ask();
  }

  private reportLater(mayWait: boolean): void {
    this.reportTaskId = core.scheduler.delayTask(() => this.reportBug(mayWait), STUCK_AFTER);
  }

  private reportBug(mayWait: boolean): void {
    this.reportTaskId = undefined;
    const { end, qteOpenFinish, inGuide, frameNum, currRound } = this.battle.blackBoard;
    // An end whose result never comes is stuck, too.
    if ((end && this.record.result) || qteOpenFinish || inGuide)
      return this.record.setReport(`卡死bug弹窗弹出被阻止 qteOpenFinish:${qteOpenFinish}, inGuide:${inGuide}`);
    // A file that is late is waited for once more, and so is a lost connection.
    const isLate = core.loader.isLoading || !Network.Instance.connMgr.isConnected();
    if (mayWait && isLate) return this.reportLater(false);
    this.record.setReport(`卡死bug弹窗弹出 frame:${frameNum} round:${currRound}`);
    this.ask(this.battle.forceQuit);
  }

  private ask(afterUpload?: () => void): void {
    const [question, yes, no] = ['text01232', 'text01221', 'text01222'].map(key => getText(key));
    const upload = () => this.upload(afterUpload);
    const onState = (state: string) => {
      this.isAsking = state === 'show';
      // Who closes it may have nothing else to tap.
      if (state === 'close' && afterUpload) this.report('离开提示已关闭');
    };
    TipManager.Instance.showWindow(question, yes, no, upload, this.battle.forceQuit, undefined, undefined, onState);
  }

  private upload(onSent?: () => void): void {
    const { record } = this;
    record.setData(this.battle.blackBoard.frameNum, this.battle.blackBoard.currRound);
    const text = Base64.encode(encodeURIComponent(JSON.stringify(record)));
    Network.Instance.safeSend(Actions.MatchReport, () => onSent?.(), text);
  }
}
