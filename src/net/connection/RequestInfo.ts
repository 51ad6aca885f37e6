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
  /** Sent again after a time-out or a reconnection. */
  needRetry: boolean;
  /** As long as it has tries left, a question is sent again like that, and what must be answered is sent again at a tap. */
  triesLeft: number;
  /** Failed replies go to the callback, too. */
  directCallback: boolean;
  requestId?: number;
}

/** What the request modal waits for. */
export interface ModalEntry {
  /** 0 stands for the reconnection itself. */
  requestId: number;
  command: string;
  requestInfo?: RequestInfo;
}
