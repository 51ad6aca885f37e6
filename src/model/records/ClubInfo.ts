/** What the server tells of the player's club. */
export interface ClubInfo {
  hasClub: boolean;
}

declare module '../../net/Replies' {
  interface Replies {
    'club@getInfo': ClubInfo;
  }
}
