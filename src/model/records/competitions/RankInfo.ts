export interface RankEntry {
  /** -1: not ranked. */
  rank: number;
  playerId: string;
  playerName: string;
  avatar: string;
  role: string;
  /** Key of his club's flag; empty without a club. */
  clubPic: string;
  rankValue: number;
  /** Of the campaign "chapter,stage,stars"; of the league "tier,points". */
  param?: string | null;
}

export interface RankInfo {
  rankInfo: RankEntry[];
  myRank: RankEntry;
  maxNum: number;
}

declare module '../../../net/Replies' {
  interface Replies {
    'rank@getRankInfo': RankInfo;
  }
}
