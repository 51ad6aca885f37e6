import type { ActionRecord } from '../actions/ActionRecord';
import type { ArgumentValue } from '../frame/argumentText';
import type { ReplyCallback } from './Reply';

/** All that is needed to send a request, once or again. */
export interface RequestInfo {
  command: ActionRecord;
  callback?: ReplyCallback | null;
  args: readonly ArgumentValue[];
  /** Shown in the request modal, which also times it out. */
  modalEnable: boolean;
  /** Sent again after a reconnection. */
  needRetry: boolean;
  /** It stays under way when the player taps the wait for it away. */
  isVital?: boolean;
  /** He has done so once. */
  hasWaited?: boolean;
  /** Failed replies go to the callback, too. */
  directCallback: boolean;
  requestId?: number;
  /** How many more cuts it outlives; any number, when absent. */
  lives?: number;
}

/** What the request modal waits for. */
export interface ModalEntry {
  /** 0 stands for the reconnection itself. */
  requestId: number;
  command: string;
  requestInfo?: RequestInfo;
}
