import type { PointData } from '../../engine/pixi';
import { CityPlayerAnim } from '../../names/town';
import type { BoxInfo } from '../boxes/records';
import { BlackBoard } from '../walk/figure/BlackBoard';

/** A straight way in a given time. */
export interface AutoMoveOrder {
  pos: PointData;
  seconds: number;
  anim: string;
  onEnd?: (() => void) | null;
}

/** A run around the user, or with `stay` a cheer on the spot. */
export interface PartyOrder {
  seconds: number;
  anim: string;
  /** Which banner is held, and where: a number is its x. */
  holdSprite?: string | number;
  holdPos?: PointData | number | null;
  onEnd?: (() => void) | null;
  stay?: boolean;
}

/** A street box to be brought to the user. */
export interface FollowOrder {
  anim: string;
  dropBox: boolean;
  boxInfo: BoxInfo;
  holdY: number;
  /** Units a second. */
  moveSpeed: number;
}

/** With the latest order of each kind, which its state reads when it is entered. */
export class CityPlayerBlackBoard extends BlackBoard {
  move2_anim: string = CityPlayerAnim.move2;
  autoMove!: AutoMoveOrder;
  party!: PartyOrder;
  follow!: FollowOrder;
}
