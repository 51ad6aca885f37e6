import { TipManager } from '../../common/tips/TipManager';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { getText } from '../../core/text/LanguageMgr';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import type { Frame } from '../../model/records/match/Frame';
import type { FrameReply } from '../../model/records/match/MatchRecord';
import { BattleType } from '../../names/match/battle';
import type { ArgumentValue } from '../../net/frame/argumentText';
import { Actions, Network } from '../../net/Network';
import type { ActionAnswering } from '../../net/Replies';
import type { BattleEngine } from '../BattleEngine';
import type { BattleRecord } from './BattleRecord';
import { readFrame } from './readRecords';

/** What a step does with its frame. */
export type OnFrame = (frame: Frame) => void;

/** One question for a frame. `name` is for the log. */
interface Ask {
  name: 'StartRound' | 'DoUpdate';
  action: ActionAnswering<FrameReply>;
  values: ArgumentValue[];
  frameNum: number;
}

/** Real seconds after which a frame that has not come is asked for again. */
const RESEND_AFTER = 3;
/** So many repetitions put off the offer to leave. In a live match others may be choosing. */
const PATIENCE = { live: 15, alone: 1 };

/** Brings each frame to the step that waits for its number: from the server, from those that came early, or from a replay. */
export class FrameRequests {
  private readonly requestMap = new Map<number, OnFrame>();
  /** Frames that have come before anybody has asked. */
  private readonly pushDataMap = new Map<number, Frame>();
  private lastPlayed = 0;
  private reDoUpdateTaskId?: number;

  constructor(
    private readonly battle: BattleEngine,
    private readonly record: BattleRecord,
  ) {}

  get isWaiting(): boolean {
    return this.requestMap.size > 0;
  }

  /** The first frame of a round. */
  readonly getNewRoundData = (round: number, frameNum: number, onFrame: OnFrame): void => {
    this.requestMap.set(frameNum, onFrame);
    if (this.battle.isVedio) return this.playRecorded(frameNum);
    const action = this.battle.traits.realtime ? Actions.KFMatchBattleStartRound : Actions.MatchStartRound;
    this.ask({ name: 'StartRound', action, values: [round, frameNum], frameNum });
  };

  /** Any other frame; `choice` is empty where the user had none. */
  readonly getFrameData = (choice: string, frameNum: number, onFrame: OnFrame): void => {
    this.requestMap.set(frameNum, onFrame);
    if (this.battle.isVedio) return this.playRecorded(frameNum);
    if (this.playParked(frameNum)) return;
    this.ask({ name: 'DoUpdate', action: this.updateAction(), values: [choice, frameNum], frameNum });
  };

  /** Hands a frame to its step, or parks it. */
  excuteFrame(frame: Frame): void {
    const { frameNum } = frame;
    const onFrame = this.requestMap.get(frameNum);
    // A question that was repeated may be answered twice.
    if (!onFrame && frameNum <= this.lastPlayed) return;
    TipManager.Instance.closeWindow();
    if (!onFrame) return this.park(frame);
    this.stopResending();
    this.requestMap.delete(frameNum);
    this.pushDataMap.delete(frameNum);
    this.lastPlayed = frameNum;
    this.battle.pushHandler.report(`执行新的帧_帧号:${frameNum}`);
    onFrame(readFrame(frame, this.battle));
  }

  /** No frame is wanted any more. */
  clear(): void {
    this.stopResending();
    this.requestMap.clear();
  }

  private updateAction(): Ask['action'] {
    if (!this.battle.traits.realtime) return Actions.MatchDoUpdate;
    return this.battle.blackBoard.isViewer ? Actions.KFMatchBattleDoWaitUpdate : Actions.KFMatchBattleDoUpdate;
  }

  private playRecorded(frameNum: number): void {
    Logger.info('[battle]回放获取新回合数据第{}帧', frameNum);
    const frame = this.record.pop();
    if (!frame) return;
    this.record.push({ event: frame });
    this.excuteFrame({ ...frame, frameNum });
  }

  private playParked(frameNum: number): boolean {
    const frame = this.pushDataMap.get(frameNum);
    if (frame) this.excuteFrame(frame);
    return !!frame;
  }

  /** The server has gone on without the user's choice: the panel gives way, and its step finds the frame here. */
  private park(frame: Frame): void {
    Logger.info('[battle] 帧处理 没有request暂存Frame data.frame:{}', frame.frameNum);
    this.pushDataMap.set(frame.frameNum, frame);
    const { view, traits, battleType, blackBoard } = this.battle;
    if (!blackBoard.qteOpenFinish) return;
    if (battleType === BattleType.team) view.qteSkill.teamBattleEnd();
    else if (traits.live && view.qteSkill.getQteActive()) view.qteSkill.kfMatchEnd();
  }

  private ask(ask: Ask): void {
    const { name, action, values, frameNum } = ask;
    this.record.setMessage(`第${frameNum}帧开始发送${name}请求`);
    const onReply = ({ state, data }: { state: number; data: FrameReply }) => {
      this.record.setMessage(`第${frameNum}帧收到${name}回复 state:${state}`);
      this.handleReply(ask, data);
      if (this.requestMap.has(frameNum) && !this.playParked(frameNum)) this.resendLater(ask);
    };
    Network.Instance.safeSend(action, onReply, ...values);
  }

  private handleReply({ frameNum }: Ask, { succ, msg }: FrameReply): void {
    if (succ !== 0 || !this.requestMap.has(frameNum)) return;
    TipManager.Instance.showWindow(escapeText(msg ?? ''), getText('text01221'), null, this.battle.forceQuit);
  }

  private resendLater(ask: Ask, repeats = 0): void {
    this.stopResending();
    this.reDoUpdateTaskId = core.scheduler.delayTask(() => {
      Logger.info('[battle][重新请求] 开始重新请求{} frame：{}', ask.name, ask.frameNum);
      // Once the server is past this frame, asking is of no use, and the offer to leave has to come.
      if ([...this.pushDataMap.keys()].every(parked => parked < ask.frameNum)) {
        this.resendLater(ask, repeats + 1);
        const { pushHandler, traits } = this.battle;
        if (repeats < PATIENCE[traits.realtime ? 'live' : 'alone'])
          pushHandler.report(ask.name === 'DoUpdate' ? 'startReDoupdate' : 'startReGetNewRound');
      } else this.battle.pushHandler.report('frame missed');
      Network.Instance.send(ask.action, ({ data }) => this.handleReply(ask, data), ...ask.values);
    }, RESEND_AFTER);
  }

  private stopResending(): void {
    core.scheduler.removeTask(this.reDoUpdateTaskId);
  }
}
