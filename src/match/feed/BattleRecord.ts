import { Tool } from '../../core/util/Tool';
import type { Frame } from '../../model/records/match/Frame';
import type { HalfTimeRecord, MatchPush, MatchRecord, Replay } from '../../model/records/match/MatchRecord';
import type { MatchResult } from '../../model/records/match/MatchResult';

const stamped = (text: string): string => `${Tool.getCurrTime()}#${text}`;

/** All that a match has received and asked for: what is sent in when it is stuck. */
export class BattleRecord {
  readonly initData: MatchRecord;
  readonly events: Frame[] = [];
  readonly halfData: HalfTimeRecord[] = [];
  result?: MatchResult;
  /** The frames of a replay that are still to come. */
  readonly vedioData?: Frame[];
  frame?: number;
  round?: number;
  readonly eventMsg: string[] = [];
  readonly log: string[] = [];
  readonly reportMsg: string[] = [];

  constructor(data: MatchRecord, replay?: Replay) {
    this.initData = structuredClone(data);
    this.result = replay?.result;
    this.vedioData = replay?.events.filter((entry): entry is Frame => !('input' in entry));
  }

  push({ event, halfTime, result }: MatchPush): void {
    if (halfTime) this.halfData.push(halfTime);
    else if (result) this.setResult(result);
    else if (event) this.events.push(event);
  }

  pop(): Frame | undefined {
    return this.vedioData?.shift();
  }

  setResult(result: MatchResult): void {
    this.result = result;
  }

  setData(frame: number, round: number): void {
    this.frame = frame;
    this.round = round;
  }

  setMessage(text: string): void {
    this.eventMsg.push(stamped(text));
  }

  setLog(text: string): void {
    this.log.push(stamped(text));
  }

  setReport(text: string): void {
    this.reportMsg.push(stamped(text));
  }
}
