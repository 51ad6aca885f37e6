import { SERVER_NAME } from '../net/serverKinds';
import { defineSlice, type Owner } from './Owner';
import type { Told } from './pushChanges';
import type { Slices } from './save/Slices';
import type { World } from './World';

interface AccountData {
  userName: string;
  /** Salt and hash of the password, never the password. */
  password: string;
  /** The channel that the account came from. */
  source: string;
  start: Owner['start'];
  /** Seconds. */
  createTime: number;
  /** The server of the list that this player has joined. */
  serverId: string;
  serverName: string;
  /** Hash of the session that may bind a socket. A new login replaces it. */
  session: string;
  /** The client of that session has loaded the player record, and counts on pushes from then on. */
  hasLoaded: boolean;
}

/** Who the player is outside the game. */
export const accountData = defineSlice<AccountData>('account', () => ({
  userName: '',
  password: '',
  source: '',
  start: 'new',
  createTime: 0,
  serverId: '1',
  serverName: SERVER_NAME,
  session: '',
  hasLoaded: false,
}));

/** The open connection to a player. */
export interface Link {
  push(command: string, data: object): void;
  /** Ends the connection. */
  close(): void;
}

/** One player of this server, with everything saved about them. */
export class Account implements Owner {
  link?: Link;
  /** Absent until the player's client has loaded the player record. */
  told?: Told;

  constructor(
    readonly playerId: string,
    readonly slices: Slices,
    readonly world: World,
  ) {}

  get start(): Owner['start'] {
    return accountData(this).start;
  }
}
