import { gcore } from '../../core/gcore';
import type { CardDetail } from '../../model/records/squad/GrowthRecord';
import { CardMode } from '../roledetail/CardSource';

/** The card dialog, as the dialogs that it opens get it. */
export interface RoleCardHandle {
  readonly playerMemberId: number;
  readonly memberType: number;
  readonly pioneerType: number;
  readonly roleInfo: CardDetail;
  /** Redraws, with `refetch` after asking the server; then calls `done`. */
  updateMemberInfo(done?: (() => void) | null, refetch?: boolean): void;
  handleClose(): void;
  /** The banners that tell of a suit that has become active. */
  animSuitNumber(): void;
  animSuitEquip(): void;
}

const WHOLE_SUIT = 3;
/** With so many pieces of his number, a player's number suit is active. */
const NUMBER_SUIT = 2;

const countWorn = ({ equipInfo = [] }: CardDetail, state: 'numState' | 'suitState'): number =>
  equipInfo.filter(slot => !slot.isEmpty && slot[state] === 1).length;

/** After a change of what the card wears: refetches it, plays the banners of suits that it has gained, calls `done`. */
export function refetchOutfit(card: RoleCardHandle, done?: () => void): void {
  const before = card.roleInfo;
  card.updateMemberInfo(() => {
    const [numbered, suited] = [countWorn(before, 'numState'), countWorn(before, 'suitState')];
    if (numbered < NUMBER_SUIT && countWorn(card.roleInfo, 'numState') > numbered) card.animSuitNumber();
    if (suited < WHOLE_SUIT && countWorn(card.roleInfo, 'suitState') === WHOLE_SUIT) card.animSuitEquip();
    done?.();
  }, true);
}

/** Opens the card dialog to work on one of the user's cards. */
export function openOwnCard(playerMemberId: number, onClosed: () => void): void {
  void gcore.uiMgr.openCommUI('role/prefab_commonRoleDetail', null, CardMode.edit, playerMemberId, onClosed, false);
}
