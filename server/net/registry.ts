import type { ServerType } from '../../src/names/ServerType';
import type { Command, DataOf, KeyOf } from '../../src/net/Replies';
import type { Account } from '../world/Account';
import type { World } from '../world/World';
import type { Arguments } from './Arguments';

/** What a handler is given. */
export interface Request<Key extends string = string> {
  /** The player who asks. */
  account: Account;
  world: World;
  args: Arguments<Key>;
  /** The kind of server that the request was sent to. */
  server: ServerType;
}

/**
 * Answers the reply's data. It changes saved slices in place; when it throws, all of that is undone.
 * It runs to its end at once: no promises.
 */
export type Handler<C extends Command> = (request: Request<KeyOf<C>>) => DataOf<C, object | undefined>;

type AnyHandler = (request: Request) => object | undefined;

const handlers = new Map<string, AnyHandler>();

const keyOf = (command: string, server?: ServerType) => (server ? `${command}#${server}` : command);

/** Sets the handler of a command; with `server`, only of those sent to that kind of server. */
export function register<C extends Command>(command: C, handler: NoInfer<Handler<C>>, server?: ServerType): void {
  const key = keyOf(command, server);
  if (handlers.has(key)) throw new Error(`${key} has a handler already.`);
  handlers.set(key, handler as AnyHandler);
}

export const findHandler = (command: string, server: ServerType): AnyHandler | undefined =>
  handlers.get(keyOf(command, server)) ?? handlers.get(command);
