import type { Anim } from '../../../names/match/Anim';
import type { BallEffectType } from '../../../names/match/BattleConst';
import type { Effect } from '../../../names/match/Effect';
import type { Arc } from '../../actors/orders';
import type { Cell } from '../shared/kicks';

/** What depends on the row that a shot comes from. */
export interface Band {
  KeeperAnim: Anim;
  /** Added to the ball's y as the field sorts: below 0 it is drawn in front. */
  BallOffset: number;
  /** Seconds by which the keeper catches or falls before the ball has reached him. */
  OffsetTime: number;
  /** The aim of the left team, and of the right one. */
  ShootPos: Cell;
  RightShootPos: Cell;
  /** How high the ball comes back from the post or the keeper's hands. */
  BorderY: number;
  /** The row in which a shot over the bar leaves the pitch. */
  FlyY?: number;
}

/** From the lower touchline to the upper one. */
export type Bands = Record<'line2' | 'line5' | 'line8' | 'line12' | 'line15', Band>;

/** All that sets a kind of shot apart. What is absent is not shown. Times are seconds of match time. */
export interface ShotTuning {
  // The kick
  anim: Anim;
  sequence: string;
  loop?: boolean;
  /** The shooter's active skill is executed as the kick begins. */
  excuteSkill?: boolean;
  /** He turns his back to the goal, for so long. */
  playerMirrorBackTime?: number;
  /** He sets the ball up first; the offsets are columns forward and rows. */
  ballMove?: { power: number; time: number; xOffset: number; yOffset: number; fallTime?: number; fallY?: number };

  // The flight
  /** Columns a second. */
  speed: number;
  shootPower: number;
  shootArc: Arc;
  /** Of a shot over the bar. */
  flyArc: Arc;
  bands: Bands;
  /** From the start of the kick to the end of the flow. */
  endTime: number;

  // Effects
  ballEffect?: { effect: Effect; anim: string; type: BallEffectType; loop: boolean; timeScale?: number };
  /** The trail takes the ball's place. */
  hideBall?: boolean;
  /** Copies that the ball leaves behind it. */
  shootEffect?: { effect: Effect; anim: string; interval: number; times: number };
  /** One that stands at the goal, or in the middle of the pitch. */
  shootEffectCustom?: { effect: Effect; anim: string; duration: number; pos: 'door' | 'middle' };
  shootBodyEffect?: { effect: Effect; anim: string; loop: boolean; time: number };

  // A goal
  doorAnim: Anim;
  /** The net moves when the ball is in it, or just after it has passed the keeper. */
  doorAnimTime: 'enter' | 'touch';
  ballEffectOffsetTime?: number;
  winHideBall?: boolean;
  /** The ball rolls back out of the net, by `xOffset` columns. */
  ballWinMove?: { power: number; duration: number; xOffset: number; arc: Arc };
  /** A number beyond all measure stands over the goal, in place of the keeper's damage. */
  showFakeDam?: boolean;
  /** The keeper vanishes behind an effect instead of falling. */
  loseKeeperEffect?: { effect: Effect; anim: string; hideTime: number };
  /** He lies there in love. */
  keeperFallDownAnim?: 'aixin';
}

/** The band of a row; beyond the pitch it is the outermost. */
export function bandOf({ bands }: ShotTuning, row: number, lastMiddleRow = 9): Band {
  if (row <= 3) return bands.line2;
  if (row <= 7) return bands.line5;
  if (row <= lastMiddleRow) return bands.line8;
  return row <= 13 ? bands.line12 : bands.line15;
}
