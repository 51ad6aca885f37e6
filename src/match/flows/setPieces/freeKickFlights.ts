import type { Arc } from '../../actors/orders';
import type { Vector } from '../../clock/BattleTween';
import type { Cell } from '../shared/kicks';

/** The way of a free kick towards the right goal, for each manner of striking it. */
export interface Flight {
  seconds: number;
  /** Struck straight: the cell at the right goal and that at the left one, and the ball's height. */
  straight: [right: Cell, left: Cell, arc: Arc];
  /** Curled: where it ends, in pixels, and how far it bends. */
  end: Vector;
  bend: number;
  /** The bend of the combination's kick. Without one the ball stays where it is. */
  trick?: number;
}

/** Where a curled ball starts, in pixels. */
export const CURL_START = { x: 170, y: 0 };

const SECONDS = 0.8;
const RISE: Arc = [SECONDS, 88];
const AT_GOAL = { seconds: SECONDS, end: { x: 835, y: 70 }, bend: 120 };

/** By what comes of the kick. */
export const flights = {
  goal: { ...AT_GOAL, trick: -300, straight: [[40.5, 8.6], [-1.2, 8.6], RISE] },
  save: { ...AT_GOAL, straight: [[38, 9.2], [2, 9.2], RISE] },
  over: { seconds: SECONDS, straight: [[46, 16], [-7, 16], RISE], end: { x: 1200, y: 200 }, bend: 60 },
  post: {
    seconds: SECONDS,
    straight: [
      [38.7, 8.7],
      [0.5, 8.7],
      [0.5, 130],
    ],
    end: { x: 780, y: 57 },
    bend: 160,
    trick: -300,
  },
  wall: {
    seconds: 0.4,
    straight: [
      [30, 9.55],
      [10, 9.55],
      [0.4, 88],
    ],
    end: { x: 385, y: 120 },
    bend: 60,
    trick: 60,
  },
} satisfies Record<string, Flight>;
