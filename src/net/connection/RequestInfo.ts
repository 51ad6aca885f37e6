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
  /** How often the player may tap the wait for it away before it is sent again. Without a number, his tap ends it. */
  patience?: number;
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
