import type { FuncId } from '../../../src/names/FuncId';
import type { Account } from '../Account';
import { isFunctionOpen } from '../functions';
import { defineSlice } from '../Owner';

/** The competitions whose entries a manager has opened, by their functions. */
const looks = defineSlice('competitionLooks', () => ({ gates: [] as FuncId[] }));

export function noteLook(account: Account, gate: FuncId): void {
  if (!looks(account).gates.includes(gate)) looks(account).gates.push(gate);
}

/**
 * A competition's notices reach all who may take part. The ready accounts have every function from their first login:
 * they are told once they have looked in, or three announcements would greet them.
 */
export const isToldOf = (account: Account, gate: FuncId): boolean =>
  isFunctionOpen(account, gate) && (account.start !== 'veteran' || looks(account).gates.includes(gate));
