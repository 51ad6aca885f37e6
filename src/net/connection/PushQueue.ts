import { core } from '../../core/core';
import type { SocketResponse } from '../SocketResponse';
import { isRaw } from './rawCommands';

// biome-ignore lint/suspicious/noExplicitAny: each push has its own content, typed where it is read
export type PushListener = (push: any) => void;

const TAG = 'connectmanager';

/** Pushes wait here for the next logic step, so that no listener runs inside a reply's callback. */
export class PushQueue {
  private readonly listeners = new Map<string, PushListener>();
  private waiting: SocketResponse[] = [];

  /** One listener a command: a later one takes the place of an earlier one. */
  addPushListener(command: string, listener: PushListener): void {
    if (!command || !listener) return core.log.tag(TAG, '添加推送失败action或callback为空');
    this.listeners.set(command, listener);
  }

  /** With `own`, a listener that has taken its place stays. */
  removePushListener(command: string, own?: PushListener): void {
    if (!command) return core.log.tag(TAG, '移除推送失败action为空');
    if (own && this.listeners.get(command) !== own) return;
    this.listeners.delete(command);
    core.log.tag(TAG, '移除推送成功:{}', command);
  }

  add(push: SocketResponse): void {
    this.waiting.push(push);
  }

  clear(): void {
    this.waiting = [];
  }

  /** Hands over all that has come, also what comes meanwhile. */
  dispatch(): void {
    for (let push = this.waiting.shift(); push; push = this.waiting.shift()) this.deliver(push);
  }

  private deliver(push: SocketResponse): void {
    const listener = this.listeners.get(push.command);
    if (!listener) return;
    const content = isRaw(push.command) ? push : parse(push);
    if (content === undefined) return;
    try {
      listener(content);
    } catch (error) {
      core.log.error(error as Error, 'cmgr#handle push data error. command:{}', push.command);
    }
  }
}

function parse(push: SocketResponse): unknown {
  const text = push.getTextContent();
  try {
    return JSON.parse(text);
  } catch (error) {
    core.log.error(error as Error, 'cmgr#解析数据失败. text:{}', text);
  }
}
