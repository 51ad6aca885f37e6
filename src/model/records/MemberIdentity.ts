/** The names under which records carry the id of a football player. */
export interface MemberIdentity {
  playerMemberId?: number | string;
  id?: number | string;
  memberId?: number | string;
}

/** The first one that is there: the player's own card before the catalogue's. */
export const memberIdOf = ({ playerMemberId, id, memberId }: MemberIdentity): number | string | undefined =>
  playerMemberId ?? id ?? memberId;
