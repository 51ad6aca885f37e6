import type { PointData } from '../../engine/pixi';
import type { BallEffectType, Directional } from '../../names/match/BattleConst';
import type { BaseSkill } from '../skills/BaseSkill';

/** An argument that callers may leave out. */
export type Maybe<T> = T | null | undefined;
/** What is done at the end of a motion, if anything. */
export type Action = Maybe<() => void>;

/** What somebody on the pitch has been told to do. */
export interface Order {
  /** For whoever waits for it: `act` comes in place of its callback when it is refused, or when another order takes its place. */
  ifCalledOff(act: () => void): void;
}

/** For one who takes no orders now. */
export const REFUSED: Order = { ifCalledOff: act => act() };

// Times are seconds of match time, heights and points are pixels.

/** How a player runs. */
export interface Run {
  /** He arrives a moment later, which adds up in a chain of short runs. */
  seconds: number;
  /** Without one he goes on with what he plays. */
  anim?: Maybe<string>;
  /** The animation is not repeated. */
  once?: boolean;
  /** He does not turn to where he runs. */
  keepsFacing?: boolean;
}

/** How a player shows a skill. */
export interface SkillShow {
  anim?: Maybe<string>;
  loop?: Maybe<boolean>;
  /** It acts at the step "effect" of the script. */
  skill?: Maybe<BaseSkill>;
  script: string;
  /** How he stands afterwards: "none" leaves him as he is. */
  endAnim?: Maybe<string>;
}

/** The ball's height on its way: up to `riseY`, then down to `fallY`. Either part may be left out. */
export type Arc = [riseTime?: Maybe<number>, riseY?: Maybe<number>, fallTime?: Maybe<number>, fallY?: Maybe<number>];

/** What a hard kick gives the ball, in degrees a second. */
export const SPIN = 1000;

/** How the ball goes. */
interface Way {
  seconds: number;
  /** Where it turns to. A ball that is kicked starts on that side of the kicker's foot. */
  dir: Directional;
  /** Degrees a second, when it is not that of a hard kick. */
  spin?: number;
  arc?: Arc;
}

/** To a cell. */
export interface Kick extends Way {
  to: readonly [column: number, row: number];
  /** It starts where it is, not at its owner's foot. */
  fromHere?: boolean;
}

/** To a point. */
export interface Roll extends Way {
  to: PointData;
}

/** To another player. */
export interface Pass extends Pick<Kick, 'seconds' | 'spin' | 'fromHere'> {
  /** So many columns before him, as the kicker attacks. */
  ahead: number;
}

/** To a cell, with a bend at each end of the way. */
export interface Bend extends Pick<Kick, 'seconds' | 'dir' | 'to'> {
  bend: readonly [x1: number, x2: number, y1: number, y2: number];
}

/** Between two points: past a third one, or so far above the end, halfway along. */
export interface Bow {
  from: PointData;
  to: PointData;
  seconds: number;
  above?: number;
  past?: PointData;
}

/** What shows on the ball. */
export interface BallEffect {
  anim?: string;
  loop?: boolean;
  /** Before it, when left out. */
  type?: BallEffectType;
  /** Degrees. */
  angle?: number;
  /** How many times as fast as the match it runs. */
  timeScale?: number;
  /** For copies that stay on the pitch: how many, and the seconds between them. */
  count?: number;
  interval?: number;
  /** Without one it is turned to the attack. */
  scale?: PointData;
}
