import type { MemberIdentity } from './MemberIdentity';

/** A football player or a coach, as cards show him. */
export interface PlayerRecord extends MemberIdentity {
  name?: string;
  /** Key of his portraits. */
  pic?: string;
  /** 1 to 6. */
  quality?: number;
  star?: number;
  /** 1 on special ones. */
  sp?: number;
  /** The position, from 0 (goalkeeper) to 4 (forward), under one of three names. */
  type?: number;
  memberType?: number;
  line?: number;
  memberLv?: number;
  lv?: number;
  /** Above 0 for coaches. */
  coachId?: number;
  /** 1 when he is in the line-up. */
  group?: number;
  /** Above 0 when he holds an office. */
  appointType?: number;
  /** Forwards: 1 shoots, others head. */
  attType?: number;
  overlapNum?: number;
}
