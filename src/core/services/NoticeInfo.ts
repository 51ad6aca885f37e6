/** A message with up to two buttons; a button is there when its function is given. */
export interface NoticeInfo {
  content: string;
  leftStr?: string;
  leftFunc?: () => void;
  rightStr?: string;
  rightFunc?: () => void;
  /** With it, a tick box keeps one of the two values under this storage key. */
  noticeKey?: string;
  noticeChooseValue?: string;
  noticeUnchooseValue?: string;
}
