/** How a cross-server competition stands, as the competition hub tells it. Times are milliseconds. */
export interface BannerRecord {
  /** Its phase; 0 while it does not run, 1 while it takes sign-ups. */
  step: number;
  cd: number;
  season: number;
  startTime: number;
  endTime: number;
  nextMatchInfo?: { startTime: number; endTime: number } | null;
}

declare module '../../../net/Replies' {
  interface Replies {
    'kl@getBannerInfo': BannerRecord;
    'cup2Match@getBannerInfo': BannerRecord;
    'worldCup@getBannerInfo': BannerRecord;
  }
}
