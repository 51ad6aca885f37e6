import type { PlayerInfo } from './PlayerInfo';

type Kept =
  | 'playerName'
  | 'playerLv'
  | 'playerExp'
  | 'playerNextExp'
  | 'playerLimitExp'
  | 'playerBattlePoint'
  | 'armyId'
  | 'leagueTimes'
  | 'dlcVersion'
  | 'gold'
  | 'diam'
  | 'energy'
  | 'maxEnergy'
  | 'coachexp'
  | 'memberExp'
  | 'payPoint'
  | 'limitPayPoint'
  | 'brick'
  | 'kfCoin'
  | 'clubCoin'
  | 'zan'
  | 'redItemNum'
  | 'yellowItemNum'
  | 'purpleItemNum'
  | 'playerRole'
  | 'avatar'
  | 'clubName';

/** A button of the publisher's campaign windows. */
export interface CampaignWindow {
  buttonId: string;
  /** When it ends, in milliseconds since 1970. */
  cd: number;
  /** It has a red dot until it is first opened. */
  red: boolean;
  name: string;
  /** Number of its icon. */
  type: number;
  url: string;
}

/** The content of "push@update": whatever has changed of the player. */
export interface PlayerUpdate extends Partial<Pick<PlayerInfo, Kept>> {
  kfPvpCoin?: number;
  fifaPoint?: number;
  fifaContribution?: number;
  fifaArenaPoint?: number;
  guessPoint?: number;
  cpWindows?: CampaignWindow[];
}

declare module '../../net/Replies' {
  interface Replies {
    /** With `isRepeat` it tells all after a reconnection, also what the client knows. */
    'push@update': { update?: PlayerUpdate; isRepeat?: boolean };
    'push@player': { lvUp?: { currLv: number } };
  }
}
