import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import type { HalfTimeRecord, MatchPush, Replay } from '../../model/records/match/MatchRecord';
import type { MatchResult } from '../../model/records/match/MatchResult';
import { Events } from '../../names/Events';
import { BattleType, isFullMatch } from '../../names/match/battle';
import { Actions, Network } from '../../net/Network';
import type { BattleEngine } from '../BattleEngine';
import { BattleRecord } from './BattleRecord';
import { FrameRequests } from './FrameRequests';
import { readRecord } from './readRecords';
import { StuckReport } from './StuckReport';

/** Seconds of match time between the last play and its result. */
const RESULT_DELAY = 1;

/** The match's one road to the server's data: frames, half times and the result. */
export class BattlePushHandler {
  readonly record: BattleRecord;
  readonly getNewRoundData: FrameRequests['getNewRoundData'];
  readonly getFrameData: FrameRequests['getFrameData'];
  readonly report: StuckReport['report'];
  readonly removeReportTask: StuckReport['removeReportTask'];
  private readonly frames: FrameRequests;
  private readonly stuck: StuckReport;
  /** The half times of a replay that are still to come. */
  private readonly halfData: HalfTimeRecord[];
  /** The first of the record's half times that has not been applied. */
  private halfDataIndex = 0;

  constructor(
    private readonly battle: BattleEngine,
    replay?: Replay,
  ) {
    const recorded = replay && readRecord(replay);
    this.record = new BattleRecord(battle.data, recorded);
    this.halfData = recorded?.halfData ?? [];
    this.frames = new FrameRequests(battle, this.record);
    this.stuck = new StuckReport(battle, this.record);
    this.getNewRoundData = this.frames.getNewRoundData;
    this.getFrameData = this.frames.getFrameData;
    this.report = this.stuck.report;
    this.removeReportTask = this.stuck.removeReportTask;

    Network.Instance.addPushListener(Actions.MatchPush, this.hear);
    core.message.on(Events.Event_StartReconnect, this.handleNetReconnectStart, this);
    core.message.on(Events.Event_Reconnect, this.handleNetReconnectSucc, this);
    core.message.on(Events.Event_Report_Battle, this.stuck.reportBug2, this.stuck);
  }

  /** A step waits for its frame. */
  get isWaiting(): boolean {
    return this.frames.isWaiting;
  }

  /** The match is to offer the way out soon, unless it moves. */
  get isReporting(): boolean {
    return this.stuck.isDue;
  }

  /** A replay has a half time still to come. */
  get hasHalfData(): boolean {
    return this.halfData.length > 0;
  }

  /** Notes in the match's log how far it has come. */
  pushLog(text: string): void {
    this.record.setLog(text);
  }

  /** Shows the end of a match whose result is at hand. */
  pushEndData(): void {
    const { view, traits, blackBoard, isVedio, battleType, forceQuit } = this.battle;
    if (traits.qualifier || (isVedio && traits.cup)) {
      blackBoard.end = true;
      return view.showZhanshu(forceQuit);
    }
    if (this.record.result) blackBoard.takeResult(this.record.result);
    this.showResult(traits.live || (battleType === BattleType.rank && !blackBoard.jump));
  }

  /** In a replay: the next half time comes, as if the server had sent it. */
  pushMiddleRestData(): void {
    const halfTime = this.halfData.shift();
    if (halfTime) this.getPushData({ halfTime });
  }

  /** In a live match: applies a half time that has come before the break began. */
  excuteMiddleRestData(): void {
    if (this.halfDataIndex < this.record.halfData.length) this.takeHalfTime(this.record.halfData.at(-1)!);
  }

  /** The rest is skipped. Its result may have come before the answer that says so. */
  handleSkip(): void {
    this.report('战斗跳过');
    this.frames.clear();
    if (this.battle.blackBoard.result) this.showResult(false);
  }

  /** The match is over; its result may still be pushed. */
  offListener(): void {
    core.message.offOwner(this);
  }

  destroy(): void {
    this.frames.clear();
    this.removeReportTask('destroy');
    // The screen of the next match may be there already.
    Network.Instance.removePushListener(Actions.MatchPush, this.hear);
    this.offListener();
    core.message.offOwner(this.stuck);
  }

  /** Of the match that it shows, a replay takes only a result that it came without. */
  private readonly hear = ({ data }: { data: MatchPush }): void =>
    this.battle.isVedio ? this.takeLateResult(data) : this.getPushData(data);

  /** What the match waits for may get lost with the connection. */
  private handleNetReconnectStart(): void {
    if (this.isReporting) this.report('网络开始重连');
  }

  /** What was asked has only now been sent again. */
  private handleNetReconnectSucc(): void {
    if (this.isReporting) this.report('网络重连成功');
  }

  private getPushData(pushed: MatchPush): void {
    const { data, blackBoard, isVedio } = this.battle;
    const push = readRecord(pushed);
    const { event, halfTime, result } = push;
    const matchId = (event ?? result ?? halfTime)?.matchId;
    if (!isVedio && String(matchId) !== String(data.matchId))
      return Logger.info('[battle] 收到其他比赛的matchId return 本场比赛id：{} 收到的id：{}', data.matchId, matchId);
    if (isVedio && blackBoard.end) return;

    if (halfTime && this.isRepeated(halfTime)) return;
    const hadResult = !!this.record.result;
    this.record.push(push);
    if (result && !hadResult) this.takeResult(result);
    if (halfTime) this.takeHalfTime(halfTime);
    if (!event || blackBoard.jump) return;
    this.record.setMessage(
      `第${blackBoard.currRound}回合,第${blackBoard.frameNum}帧收到推送，推送帧号${event.frameNum}`,
    );
    this.frames.excuteFrame(event);
  }

  /** A ranked match is shown as a replay, which can begin before the server has counted its result. */
  private takeLateResult({ result }: MatchPush): void {
    const { battleType, data, blackBoard, view } = this.battle;
    if (!result || this.record.result || battleType !== BattleType.rank) return;
    if (String(result.matchId) !== String(data.matchId)) return;
    this.record.push(readRecord({ result }));
    if (blackBoard.end) this.pushEndData();
    else view.zhanshu?.showJump();
  }

  private get awaitsLineUps(): boolean {
    const { inMiddleRest, redCardEmbattle } = this.battle.blackBoard;
    return inMiddleRest || redCardEmbattle;
  }

  /** A break that was ended twice is answered twice. Kept, the second answer would pass for an early half time. */
  private isRepeated(halfTime: HalfTimeRecord): boolean {
    return !this.awaitsLineUps && JSON.stringify(halfTime) === JSON.stringify(this.record.halfData.at(-1));
  }

  private takeHalfTime(halfTime: HalfTimeRecord): void {
    const { battleType, blackBoard } = this.battle;
    if (battleType === BattleType.team || !this.awaitsLineUps) return;
    this.halfDataIndex = this.record.halfData.length;
    blackBoard.redCardEmbattle = false;
    this.battle.middleRest(structuredClone(halfTime));
  }

  private takeResult(result: MatchResult): void {
    const { blackBoard, traits, battleType, data, task } = this.battle;
    if (traits.realtime) {
      // It waits for the last round to be shown; only a team match does not ask for it then.
      if (battleType === BattleType.team && blackBoard.end) this.pushEndData();
      return;
    }
    this.removeReportTask('战斗结束2');
    blackBoard.takeResult(result);
    if (blackBoard.jump) return this.showResult(false);
    const hasPanel = traits.closingPanel === 'always' || (traits.closingPanel === 'full' && isFullMatch(data.attType));
    task.delayTask(() => this.showResult(hasPanel && !blackBoard.wczs_end), RESULT_DELAY);
  }

  private showResult(afterTacticsPanel: boolean): void {
    const { view } = this.battle;
    if (afterTacticsPanel) view.showZhanshu(() => view.showResult());
    else view.showResult();
  }
}
