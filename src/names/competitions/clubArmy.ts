/** The id of the first page of the club-army challenge. */
export const FIRST_REGION = 101;

/** Whether an army can be played. */
export enum ArmyState {
  /** The one before it is not beaten. */
  unreached = 0,
  open = 1,
  /** Its day has not come. */
  later = 2,
}
