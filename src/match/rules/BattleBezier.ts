import type { PointData } from '../../engine/pixi';

const ZERO: PointData = { x: 0, y: 0 };
const minus = (a: PointData, b: PointData): PointData => ({ x: a.x - b.x, y: a.y - b.y });

/** The bend of a curve from `a` to `b` that is drawn towards `c`: how far it has left its first tangent at a moment. */
export class BattleBezier {
  vector_a = ZERO;
  vector_b = ZERO;
  point_c = ZERO;
  vector_ac = ZERO;
  vector_bc = ZERO;

  set(a: PointData, b: PointData, c: PointData): void {
    this.vector_a = a;
    this.vector_b = b;
    this.point_c = c;
    this.vector_ac = minus(c, a);
    this.vector_bc = minus(b, c);
  }

  get(t: number): PointData {
    const { x, y } = minus(this.vector_bc, this.vector_ac);
    return { x: t * t * x, y: t * t * y };
  }
}
