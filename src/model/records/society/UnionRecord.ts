/** The association whose plaza the player walks. */
export interface UnionRecord {
  name: string;
  lv: number;
  exp: number;
  /** 0 at the highest level. */
  needExp: number;
  /** Key of its emblem. */
  pic: string;
}
