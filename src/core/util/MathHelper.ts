export class MathHelper {
  /** The largest whole number not above `x`. */
  static toInt(x: number): number {
    return Math.floor(x);
  }
}
