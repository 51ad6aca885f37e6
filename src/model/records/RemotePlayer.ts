import type { FriendEntry } from './FriendEntry';

/** What anybody may know of another player. */
export interface RemotePlayer extends Pick<FriendEntry, 'playerId' | 'name' | 'lv' | 'role' | 'vipLv' | 'serverName'> {
  playerBattlePoint: number;
  badge: string;
  star: number;
  clubInfo?: { name: string };
}

declare module '../../net/Replies' {
  interface Replies {
    'player@getRemotePlayerInfo': { relation: number; data: RemotePlayer };
  }
}
