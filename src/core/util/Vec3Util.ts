/** A place or direction in space: y is the height over the ground. */
export interface Vec3 {
  readonly x: number;
  readonly y: number;
  readonly z: number;
}

/** Every operation answers a new vector. */
export const Vec3Util = {
  zero: { x: 0, y: 0, z: 0 } as Vec3,
  add: (a: Vec3, b: Vec3): Vec3 => ({ x: a.x + b.x, y: a.y + b.y, z: a.z + b.z }),
  sub: (a: Vec3, b: Vec3): Vec3 => ({ x: a.x - b.x, y: a.y - b.y, z: a.z - b.z }),
  mul: (v: Vec3, k: number): Vec3 => ({ x: v.x * k, y: v.y * k, z: v.z * k }),
  length: (v: Vec3): number => Math.hypot(v.x, v.y, v.z),
};
