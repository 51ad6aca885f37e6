import type { Account } from '../../../server/world/Account';
import { currencies, playerOf } from '../../../server/world/player';
import { bagContent } from '../../../server/world/things/items';

/** Amounts by the command that moved them. */
export type Flow = Map<string, number>;

/** Amounts by the pictures of currencies and items. */
export type Holdings = Map<string, number>;

export function holdingsOf(account: Account): Holdings {
  const player = playerOf(account);
  const held: Holdings = new Map(bagContent(account).map(({ pic, num }) => [pic, num]));
  for (const [field, pic] of Object.entries(currencies)) held.set(pic, player[field as keyof typeof currencies]);
  return held;
}

/** Books what an account gains and loses. It looks into the server, and tells the player nothing. */
export class Ledger {
  readonly earned = new Map<string, Flow>();
  readonly spent = new Map<string, Flow>();
  private held: Holdings = new Map();

  /** Puts all that has changed since the last call down to a command. */
  book(account: Account, command: string): void {
    const now = holdingsOf(account);
    for (const pic of new Set([...now.keys(), ...this.held.keys()])) {
      const change = (now.get(pic) ?? 0) - (this.held.get(pic) ?? 0);
      if (change === 0) continue;
      const side = change > 0 ? this.earned : this.spent;
      const flow: Flow = side.get(pic) ?? new Map();
      side.set(pic, flow.set(command, (flow.get(command) ?? 0) + Math.abs(change)));
    }
    this.held = now;
  }
}
