import type { MemberIdentity } from './MemberIdentity';

/** Whatever the game hands out, sells or holds, as cards show it. Which fields are there depends on the kind. */
export interface ItemRecord extends MemberIdentity {
  /** One of `DropTypes`, or a further kind, which is shown like a common item; absent on football players. */
  dropType?: number;
  /** Key of the icon. */
  pic?: string;
  /** Of a jersey number and its pieces: the number. */
  action?: string | number | null;
  name?: string;
  /** 1 to 6. */
  quality?: number;
  num?: number;
  star?: number;
  /** Position of a football player, -1 for none; part of the body (`AvatarType`) of an avatar part. */
  type?: number;
  memberType?: number;
  /** 1 on special ones. */
  sp?: number;
  /** 99 is the special season. */
  season?: number;
  /** Random equipment: the position that it is for, and its chance in percent. */
  param?: number | string;
  prob?: number | string;
  /** Piece of equipment: the number on it. */
  param2?: number | string;
  /** Avatar part lent for some minutes; -1 is without end. */
  trial?: number;
  timeLimit?: number;
  /** Equipment: level, level of its break, jersey number and whether the number counts. */
  lv?: number;
  breakLv?: number;
  numFlag?: number;
  numState?: number | boolean;
  /** Set by screens: a tap opens the equipment's dialog, which calls `closeFunc` at its end. */
  gotoDetail?: boolean;
  closeFunc?: () => void;
  /** Goods: percent of the full price, -1 for what nobody should miss. */
  discount?: number;
}
