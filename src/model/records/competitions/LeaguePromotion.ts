import type { PlayerRecord } from '../PlayerRecord';

/** The step into a higher league, and what it brings. */
export interface LeaguePromotion {
  oldLeagueLv: number;
  leagueLv: number;
  /** The football players' new level cap, when there is one. */
  memberLimitLv?: number | null;
  /** Shown as they come. */
  goldAdd: number | string;
  fansAdd: number | string;
  /** Who is on the market from now on. */
  marketMemberShopList?: PlayerRecord[] | null;
}
