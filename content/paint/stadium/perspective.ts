/** A point of the pitch as the match counts it: from the centre, y upwards. */
export type Point = [x: number, y: number];

/** The far and the near touch line, and the line through both goals' middles. */
export const FAR = 340;
export const NEAR = -410;
export const MIDDLE = -22;

/** How far the goal lines are from the halfway line: the pitch is seen from a stand, and narrows with the distance. */
export const halfLength = (y: number): number => 775 - 0.21 * y;

/** `along` is -1 on the left goal line and 1 on the right one. */
export const onPitch = (along: number, y: number): Point => [along * halfLength(y), y];

/** The path through points, in a picture whose y grows downwards. */
export const through = (points: Point[]): string =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${(-y).toFixed(1)}`).join('L')}`;

/** So many steps from 0 to 1, both ends included. */
export const steps = (count: number): number[] => Array.from({ length: count + 1 }, (_, i) => i / count);
