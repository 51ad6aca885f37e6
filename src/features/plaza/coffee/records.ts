import type { CoffeeEventType, CoffeeOp, CoffeeRole } from '../../../names/society/plazaScenes';
import type { PlazaRank } from '../records';

/** One of the two in a room of the coffee house. */
export interface CoffeePlayer {
  playerId: string;
  playerName: string;
  avatar: string;
  coffeeRole: CoffeeRole;
  coffeeLv: number;
  serverName?: string | null;
  /** The role string, for the badge. */
  pic: string;
}

export interface CoffeeRoom {
  players: CoffeePlayer[];
  /** The drink that is ordered; 0 for none. */
  coffeeType: number;
  menuList: { type: number }[];
  /** Milliseconds until the maker may be sent away. */
  kickCd?: number | null;
  /** Set by the client that enters for the tutorial. */
  isGuide?: boolean;
}

export interface MadeDrink {
  recipe: string;
  opType: CoffeeOp;
}

/** What a right drink has brought one of the two. */
export interface CoffeeResult {
  reward: { pic: string; num: number }[];
  buffInfo?: { intro: string; buffTime: number } | null;
  isFriend: boolean;
  addExp: number;
  weekExp: number;
}

/** A step of the maker: `command` is a station, `args` is "move", "get" or "leave". */
export interface StationCommand {
  playerId: string;
  command: string;
  args: string;
}

export interface MakeCoffeeEvent extends MadeDrink {
  eventType: CoffeeEventType.make_coffee;
  playerId: string;
  isValid: boolean;
}

export type CoffeeEvent =
  | MakeCoffeeEvent
  | ({ eventType: CoffeeEventType.role_enter; kickCd: number } & CoffeePlayer)
  | ({ eventType: CoffeeEventType.coffee_finish } & CoffeeResult)
  | { eventType: CoffeeEventType.role_kick; playerId: string }
  | { eventType: CoffeeEventType.destroy }
  | { eventType: CoffeeEventType.role_operate; commands: StationCommand[] };

export interface PastOrder {
  roomId: number;
  players: CoffeePlayer[];
  recipeList: MadeDrink[];
}

/** Somebody who may be invited. */
export interface Recommended extends Omit<CoffeePlayer, 'coffeeRole' | 'avatar'> {
  onlineState: number;
}

export interface CoffeeLevel {
  coffeeLv: number;
  maxLv: number;
  exp: number;
  needExp: number;
  expList: { lv: number; energyAdd: number }[];
}

export interface CoffeeRankEntry extends PlazaRank {
  coffeeLv: number;
}

declare module '../../../net/Replies' {
  interface Replies {
    'push@coffee': { event?: { event?: CoffeeEvent | null } | null };
    'fifaCoffee@enterRoom': CoffeeRoom;
    'fifaCoffee@getRecommendList': { recommendList: Recommended[] };
    'fifaCoffee@getHistoryOrder': { orderInfo?: PastOrder | null };
    'fifaCoffee@getRankInfo': { rankInfo: CoffeeRankEntry[]; myRank: CoffeeRankEntry; lvInfo: CoffeeLevel };
  }
}
