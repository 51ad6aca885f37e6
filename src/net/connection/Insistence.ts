import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { type Reply, ReplyState } from './Reply';
import { showFailure } from './ReplyDesk';
import type { RequestInfo } from './RequestInfo';

/** When a request is sent again: after the server has refused it, and after it or its reply has got lost. */
export interface Repeats {
  refused?: boolean;
  lost?: boolean;
  /** It saves a whole state: a repetition carries the newest one, lest it overwrite that. */
  isSave?: boolean;
}

/** What the insistence needs of the connection. */
interface Sender {
  transmit(request: RequestInfo): void;
  nextId(): number;
}

/** Seconds before each repetition of a refused request. After the last one, the refusal stands. */
const PAUSES = [0.5, 1.5, 3];

/** Sees requests through for a player who can't ask again by himself, because a tutorial holds the controls. */
export class Insistence {
  /** Set by whoever holds them. */
  rule?: (command: string) => Repeats | undefined;
  /** The tasks of the repetitions to come, with the ids under which the request modal waits for them. */
  private readonly pauses = new Map<number, number>();
  private readonly newestSaves = new Map<string, RequestInfo['args']>();

  constructor(private readonly sender: Sender) {}

  /** The request as it is to be sent. */
  adopt(request: RequestInfo): RequestInfo {
    const { command } = request.command;
    const rule = this.rule?.(command);
    if (rule?.isSave || this.newestSaves.has(command)) this.newestSaves.set(command, request.args);
    if (!rule) return request;
    const kept = { ...request, isVital: true, needRetry: request.needRetry || !!rule.lost };
    return rule.refused ? this.repeating(kept, PAUSES) : kept;
  }

  /** For a new session. */
  clear(): void {
    for (const [modalId, task] of this.pauses) {
      core.scheduler.removeTask(task);
      gcore.uiMgr.closeModal(modalId);
    }
    this.pauses.clear();
    this.newestSaves.clear();
  }

  private repeating(request: RequestInfo, [pause, ...later]: number[]): RequestInfo {
    if (pause === undefined) return request;
    const callback = (reply: Reply) => {
      const isRefused = reply.state !== ReplyState.Success && reply.state !== ReplyState.LoggedOut;
      if (isRefused) this.sendLater(this.repeating(request, later), pause);
      else if (reply.state === ReplyState.Success || request.directCallback) request.callback?.(reply);
      else showFailure(reply);
    };
    return { ...request, callback, directCallback: true };
  }

  /** The modal stays meanwhile, so that no tap asks for the same thing. */
  private sendLater(request: RequestInfo, seconds: number): void {
    const { command } = request.command;
    const requestId = this.sender.nextId();
    const send = () => {
      this.pauses.delete(requestId);
      gcore.uiMgr.closeModal(requestId);
      this.sender.transmit({ ...request, args: this.newestSaves.get(command) ?? request.args });
    };
    if (request.modalEnable) gcore.uiMgr.openModal({ requestId, command });
    this.pauses.set(requestId, core.scheduler.delayTask(send, seconds));
  }
}
