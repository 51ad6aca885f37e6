/** Where the list of players opens. Whoever was sent from there to a campaign stage comes back with it. */
export interface SquadPlace {
  /** With it, `line` counts. */
  changeShowType?: boolean;
  line?: number;
  roleTag?: number | null;
  /** The card that opens with the list. */
  playerMemberId?: number;
  gotoStr?: string;
}
