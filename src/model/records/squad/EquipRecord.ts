import type { Attrs } from '../../../names/squad/attrs';
import type { RewardRecord } from '../RewardRecord';

/** What a suit does once enough of it is worn. */
export interface SuitEffect {
  suitName: string;
  /** Pieces that it needs. */
  suitNum: number;
  /** 0 while it is not active. */
  state: number;
  /** Names the stars of its levels between "到" and "时". */
  suitIntro: string;
  skillInfo: { intro: string; star: number };
}

/** A piece of equipment, owned or of the catalogue. */
export interface EquipRecord {
  /** Id of the owned piece; 0 on those of the catalogue. */
  id: number;
  equipId: number;
  /** The card that wears it; 0 for none. */
  pmId: number;
  memberName?: string;
  name: string;
  pic: string;
  /** Its slot, 1 to 3. */
  type: number;
  quality: number;
  /** Positions that may wear it, joined by ",". */
  memberType: string;
  lv: number;
  /** The highest level before the next break, and the highest of all. */
  currMaxLv: number;
  equipMaxLv: number;
  star: number;
  maxStar: number;
  breakLv: number;
  maxBreakLv: number;
  luckyPoint: number;
  score: number;
  /** Its main attribute. */
  intro: string;
  entryIntro: string;
  /** The jersey number on it; -1 when none is known. */
  numFlag: number;
  /** 1 while its number, and its suit, count for the wearer. */
  numState: number;
  suitState: number;
  /** The effect of the number, then that of the suit. */
  suitInfo?: SuitEffect[];
  /** Absent when the level cannot be raised. */
  upLvCost?: RewardRecord[];
  upNextLvCost?: RewardRecord[];
  upStarCost?: RewardRecord[];
  canUpLv?: boolean;
  canBreak?: boolean;
  canUpStar?: boolean;
  canReplace?: boolean;
  gotoStr?: string;
  gotoType?: string;
  afterAttrs?: Partial<Attrs>;
  /** Set by the client. */
  select?: boolean;
  dropType?: number;
}

/** One of a card's three slots. */
export type EquipSlot = ((EquipRecord & { isEmpty?: false }) | { isEmpty: true; type: number }) & { hasTips: boolean };
