/** The room that the drawing of a piece has: its size, and where in it the bone's joint lies, from the upper left. */
export interface Frame {
  width: number;
  height: number;
  x: number;
  y: number;
}

const frame = (width: number, height: number, x: number, y: number): Frame => ({ width, height, x, y });

/** All pieces that figures are put together from. Whatever is drawn for a piece fits every figure. */
export const frames = {
  hand: frame(24, 24, 12, 8),
  glove: frame(32, 32, 16, 10),
  foreArm: frame(18, 28, 9, 8),
  lowerSleeve: frame(20, 28, 10, 8),
  upperArm: frame(18, 28, 9, 8),
  sleeve: frame(26, 32, 13, 11),
  foot: frame(38, 32, 13, 18),
  shin: frame(22, 34, 11, 9),
  thigh: frame(28, 38, 14, 11),
  hips: frame(40, 30, 20, 14),
  skirt: frame(52, 40, 26, 12),
  torso: frame(46, 56, 23, 46),
  head: frame(100, 96, 50, 86),
  face: frame(100, 96, 50, 86),
  hair: frame(130, 124, 65, 100),
  symbol: frame(52, 52, 26, 26),
  tears: frame(100, 96, 50, 86),
  ball: frame(30, 30, 15, 15),
  tool: frame(90, 90, 20, 45),
  cart: frame(150, 96, 75, 84),
  horse: frame(190, 150, 95, 132),
  wheel: frame(40, 40, 20, 20),
  seat: frame(60, 60, 30, 50),
} satisfies Record<string, Frame>;

export type Piece = keyof typeof frames;
