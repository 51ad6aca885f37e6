import { Refusal, ReplyState } from '../net/Refusal';
import { type Answer, jsonAnswer } from './Answer';
import type { ServiceRequest } from './services';

type GatewayHandler = (request: ServiceRequest) => object;

const handlers = new Map<string, GatewayHandler>();

/** Sets the handler of a command that is asked over HTTP, before there is a socket. */
export function registerGateway(command: string, handler: GatewayHandler): void {
  if (handlers.has(command)) throw new Error(`${command} has a handler already.`);
  handlers.set(command, handler);
}

export function answerGateway(request: ServiceRequest): Answer {
  const command = request.query.get('command') ?? '';
  const handler = handlers.get(command);
  if (!handler) return jsonAnswer({ state: ReplyState.refused, data: { msg: `未知的命令：${command}` } });
  try {
    return jsonAnswer({ state: ReplyState.done, data: request.world.run(() => handler(request)) });
  } catch (error) {
    if (error instanceof Refusal) return jsonAnswer({ state: error.state, data: { msg: error.message } });
    console.error(`${command} failed:`, error);
    return jsonAnswer({ state: ReplyState.refused, data: { msg: '服务器出错了，请稍后再试' } });
  }
}
