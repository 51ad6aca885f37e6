/** The club as its manager sees it. Times are milliseconds of the server's clock. */
export interface TeamInfo {
  nowTime: number;
  /** The name may be changed again from then on. */
  afterNameTime?: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'player@getTeamInfo': TeamInfo;
  }
}
