import type { ItemRecord } from '../../../model/records/ItemRecord';
import type { PlayerRecord } from '../../../model/records/PlayerRecord';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import type { ChatPayload } from '../../../model/records/society/ChatPayload';
import type { LaolunsiHandlerType, LaolunsiStep, LaolunsiType } from '../../../names/society/plazaScenes';
import type { PresenceEvent } from '../records';

/** Somebody on the stage, with the fields of his kind of feat. */
export interface Performer {
  playerId: string;
  playerName: string;
  avatar: string;
  serverName?: string | null;
  cards?: PlayerRecord[] | null;
  equips?: ItemRecord[] | null;
  coaches?: PlayerRecord[] | null;
  /** Wins, or penalty kicks. */
  num?: number;
  info?: {
    formationInfo?: { pic: string; lv: number } | null;
    memberInfo?: PlayerRecord | null;
    coachInfo?: PlayerRecord | null;
  } | null;
  card?: PlayerRecord | null;
}

export interface StepRecord {
  step: LaolunsiStep;
  type?: LaolunsiType;
  players?: Performer[] | null;
  /** Rounds that are still to come. */
  leftNum?: number;
}

/** The show as one who enters finds it. */
export interface ShowRecord extends StepRecord {
  /** Milliseconds until it begins. */
  cd: number;
  /** The player's flowers of this round, and how many fill a box. */
  myFlowerNum: number;
  boxFlowerNum: number;
  currBoxNum: number;
  boxLimitNum: number;
  /** 1 when the tutorial's show is over. */
  laurensFinish?: number;
}

export type StageLine = Pick<ChatPayload, 'type' | 'fromId' | 'msg'>;

export type StageEvent =
  | PresenceEvent
  | { eventType: LaolunsiHandlerType.step; data: StepRecord }
  | { eventType: LaolunsiHandlerType.flower; data: { playerId: string; myFlowerNum: number } }
  | { eventType: LaolunsiHandlerType.destroy }
  | { eventType: LaolunsiHandlerType.box; data: { reward: RewardRecord } }
  | { eventType: LaolunsiHandlerType.chat; data: StageLine };

declare module '../../../net/Replies' {
  interface Replies {
    'push@laurens': { event?: { events?: StageEvent[] | null } | null };
    'push@laurensInvite': { invite?: { flag: number } };
    'laurens@enter': ShowRecord;
    'laurens@refresh': ShowRecord;
    'laurens@createGuideLaurens': ShowRecord;
    'laurens@guideRefreshView': ShowRecord;
  }
}
