import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { SocketResponse } from '../SocketResponse';
import { type Reply, type ReplyCallback, ReplyState } from './Reply';
import type { RequestInfo } from './RequestInfo';
import { isRaw } from './rawCommands';
import { returnToLogin } from './returnToLogin';

/** Matches replies to their requests and applies the rules that all failures share. */
export class ReplyDesk {
  private readonly requestCallbackMap = new Map<number, ReplyCallback>();
  private readonly requestDirectCallbackMap = new Map<number, ReplyCallback>();

  expect(requestId: number, { callback, directCallback }: RequestInfo): void {
    if (!callback) return;
    this.requestCallbackMap.set(requestId, callback);
    if (directCallback) this.requestDirectCallbackMap.set(requestId, callback);
  }

  isWaiting(requestId: number): boolean {
    return this.requestCallbackMap.has(requestId);
  }

  /** A success that comes after this reaches nobody; a failure still reaches a direct callback. */
  discard(requestId: number): void {
    this.requestCallbackMap.delete(requestId);
  }

  forget(requestId: number): void {
    this.requestCallbackMap.delete(requestId);
    this.requestDirectCallbackMap.delete(requestId);
  }

  /** For a new session: nothing asked in the one before is answered any more. */
  clear(): void {
    this.requestCallbackMap.clear();
    this.requestDirectCallbackMap.clear();
  }

  /** A direct callback hears of it as of a refusal, and of no later answer. */
  drop({ requestId = 0, command }: RequestInfo): void {
    const direct = this.requestDirectCallbackMap.get(requestId);
    this.forget(requestId);
    try {
      direct?.({ state: ReplyState.Dropped, data: {} });
    } catch (error) {
      logFault(error, { requestId, command: command.command });
    }
  }

  answer(response: SocketResponse): void {
    const { requestId, command } = response;
    const callback = this.requestCallbackMap.get(requestId);
    const direct = this.requestDirectCallbackMap.get(requestId);
    this.forget(requestId);
    try {
      if (isRaw(command)) callback?.(response as never);
      else settle(readReply(response), callback, direct);
    } catch (error) {
      logFault(error, response);
    }
  }
}

/** Brings a reply to a caller: a failure only to one that takes those himself. */
export function settle(reply: Reply, callback?: ReplyCallback | null, direct?: ReplyCallback | null): void {
  if (reply.state === ReplyState.Success) callback?.(reply);
  else if (direct) direct(reply);
  else showFailure(reply);
}

/** A body that is no reply counts as a failure without a message, so that whoever waits for it hears of it. */
function readReply(response: SocketResponse): Reply {
  try {
    const reply = JSON.parse(response.getTextContent());
    if (typeof reply?.state === 'number') return reply;
    throw new Error('reply without a state');
  } catch (error) {
    logFault(error, response);
    return { state: ReplyState.Failed, data: {} };
  }
}

/** What a refusal does: for callers that take failed replies themselves, too. */
export function showFailure({ state, data }: Reply): void {
  const message = state === ReplyState.ErrorCode ? data?.errorCode : data?.msg;
  if (message != null && message !== '') gcore.uiMgr.toast(String(message));
  if (state === ReplyState.LoggedOut) returnToLogin();
}

function logFault(error: unknown, { requestId, command }: Pick<SocketResponse, 'requestId' | 'command'>): void {
  core.log.error(error as Error, 'cmgr#handle request data error. requestId:{}, command:{}', requestId, command);
}
