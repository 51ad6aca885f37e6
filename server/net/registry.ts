import type { ServerType } from '../../src/names/ServerType';
import type { Account } from '../world/Account';
import type { World } from '../world/World';
import type { Arguments } from './Arguments';

/** What a handler is given. */
export interface Request {
  /** The player who asks. */
  account: Account;
  world: World;
  args: Arguments;
  /** The kind of server that the request was sent to. */
  server: ServerType;
}

/**
 * Answers the reply's data. It changes saved slices in place; when it throws, all of that is undone.
 * It runs to its end at once: no promises.
 */
export type Handler = (request: Request) => object | undefined;

const handlers = new Map<string, Handler>();

const keyOf = (command: string, server?: ServerType) => (server ? `${command}#${server}` : command);

/** Sets the handler of a command; with `server`, only of those sent to that kind of server. */
export function register(command: string, handler: Handler, server?: ServerType): void {
  const key = keyOf(command, server);
  if (handlers.has(key)) throw new Error(`${key} has a handler already.`);
  handlers.set(key, handler);
}

export const findHandler = (command: string, server: ServerType): Handler | undefined =>
  handlers.get(keyOf(command, server)) ?? handlers.get(command);
