import type { TipOf, Tips } from '../../src/model/records/Tips';
import type { Account } from './Account';
import { noonOf } from './days';
import type { World } from './World';

type Tip<Told = object> = (account: Account, world: World) => Told | null;

const tips = new Map<string, Tip>();

/**
 * Adds a feature's red dots under the key that the client knows them by. The record's fields name the single dots; it is
 * pushed at login and whenever it has changed. It is never left out: the client keeps the last one it was told, until null takes it back.
 */
export function defineTip<Key extends string>(key: Key, tip: Tip<NoInfer<TipOf<Key>>>): void {
  if (tips.has(key)) throw new Error(`Two tips are named ${key}.`);
  tips.set(key, tip);
}

defineTip('date', (_account, world) => ({ time: noonOf(world.clock.now()) }));

export const tipsOf = (account: Account, world: World): Tips =>
  Object.fromEntries([...tips].map(([key, tip]) => [key, tip(account, world)])) as Tips;
