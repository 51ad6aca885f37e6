import type { ItemRecord } from '../../model/records/ItemRecord';
import type { BadgeRecord } from '../../widgets/cards/BadgeFactory';

/** One place of any ranking, as rows and podiums show it. Each ranking makes it from its own records. */
export interface RankLine {
  /** Below 1 for whoever is not ranked. */
  rank: number;
  /** Key of what he reads in place of it; "text00304" when absent. */
  unranked?: string;
  name: string;
  /** A tap on the head opens this player's detail. */
  playerId?: string;
  /** On the podium, and the head in his row unless he has a badge there. */
  avatar?: string | null;
  badge?: BadgeRecord;
  /** Nobody has the place yet: a question mark stands for the head. */
  isVacant?: boolean;
  score?: string | number;
  /** In place of the row's own picture beside the score. */
  scoreIcon?: readonly [path: string, module: string];
  /** A small line below the name. */
  detail?: string;
  rewards?: readonly ItemRecord[] | null;
}
