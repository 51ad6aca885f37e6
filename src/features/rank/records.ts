export enum rankType {
  power = 1,
  mission = 2,
  match = 3,
  overlord = 7,
}

export interface RankEntry {
  /** -1: not ranked. */
  rank: number;
  playerId: string;
  playerName: string;
  avatar: string;
  rankValue: number;
  /** Of the campaign "chapter,stage,stars"; of the league "tier,points". */
  param?: string | null;
}

export interface RankInfo {
  rankInfo: RankEntry[];
  myRank: RankEntry;
  maxNum: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'rank@getRankInfo': RankInfo;
  }
}
