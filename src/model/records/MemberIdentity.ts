/** The names under which records carry the id of a football player. */
export interface MemberIdentity {
  playerMemberId?: number;
  id?: number;
  memberId?: number;
}

/** The first one that is there and not 0: the player's own card before the catalogue's. */
export const memberIdOf = ({ playerMemberId, id, memberId }: MemberIdentity): number | undefined =>
  playerMemberId || id || memberId;
