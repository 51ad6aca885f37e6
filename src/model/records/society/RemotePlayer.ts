import type { CardView } from '../squad/CardRecord';
import type { FriendEntry } from './FriendEntry';

/** What anybody may know of another player. */
export interface RemotePlayer extends Pick<FriendEntry, 'playerId' | 'name' | 'lv' | 'role' | 'vipLv' | 'serverName'> {
  playerBattlePoint: number;
  badge: string;
  star: number;
  avatar: string;
  clubInfo?: { name: string; pic: string };
  /** His line-up. */
  memberList: CardView[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'player@getRemotePlayerInfo': { relation: number; data: RemotePlayer };
  }
}
