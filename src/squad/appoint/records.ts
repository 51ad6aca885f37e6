/** A player in a seat. `effect` is his bonus in percent. */
export interface SeatedPlayer {
  name: string;
  pic: string;
  quality: number;
  effect: number;
  effectLv: number;
  attributeValue: number;
}

/** A seat that is empty has no name. */
export type Seat<Holder> = Holder | { name?: undefined } | null;

interface Post<Holder> {
  type: number;
  name: string;
  pic: string;
  /** The sum of its seats, as a fraction. */
  allEffect: number;
  indexInfo: Seat<Holder>[];
}

export interface PostRecord extends Post<SeatedPlayer> {
  intro: string;
  /** The team level that opens the first seat, and the structure's levels that open the others, joined by ",". */
  unlock: string;
  structureLv: number;
  structureName: string;
}

/** `extInfo` is the address of the friend's picture on the host. */
export type InvitePost = Post<{ name: string; effect: number; extInfo: string }>;

export interface AppointInfo {
  playerLv: number;
  appointInfo: PostRecord[];
}

/** The bonus that each value of an attribute brings. */
export interface EffectTable {
  attribute: string;
  effectInfo: { attributeValue: number; effect: number }[];
}

/** A seated player's bonus has risen. */
export interface AppointRise {
  lv: number;
  pic: string;
  upgradeIntro: string;
}

declare module '../../net/Replies' {
  interface Replies {
    'structure@getAppointInfo': AppointInfo;
    'structure@getAppointEffect': EffectTable;
    'structure@getInviteAppointInfo': { appointInfo: InvitePost[] };
  }
}

declare module '../../model/records/Tips' {
  interface TipRecords {
    appoint: { hasTips?: boolean; hasInviteTips?: boolean };
  }
}
