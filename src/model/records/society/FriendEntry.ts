/** A player as the lists of the friend server show them. */
export interface FriendEntry {
  playerId: string;
  name: string;
  lv: number;
  /** Role string. */
  role: string;
  vipLv: number;
  state: number;
  combatPower: number;
  serverName: string;
  /** Seconds. */
  lastLoginTime?: number;
}

/** What it takes to begin a conversation with somebody. */
export type ChatPartner = Omit<FriendEntry, 'state' | 'combatPower'>;

/** Somebody asks to be a friend. `friendState` is 1 for a new request. */
export interface FriendRequest {
  friendId: string;
  friendState: number;
  [field: string]: unknown;
}

/** Somebody whom a search has found. `relation` is 2 for a friend. */
export interface FriendMatch {
  info: FriendEntry;
  relation: number;
}

/** The content of "push@friend": any of its parts may be there. */
export interface FriendPush {
  friend?: FriendRequest;
  /** The whole list of friends. */
  info?: { info: FriendEntry[] };
  apply?: { info: FriendEntry[] };
  search?: { players?: FriendMatch[] | null };
}

declare module '../../../net/Replies' {
  interface Replies {
    'push@friend': FriendPush;
  }
}
