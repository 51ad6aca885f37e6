/** An upright rectangle in world units. */
export interface Area {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

/** Boxes that stand side by side touch, too. */
const TOUCH = 0.5;

export function touches(a: Area, b: Area): boolean {
  return (
    a.left <= b.right + TOUCH && b.left <= a.right + TOUCH && a.bottom <= b.top + TOUCH && b.bottom <= a.top + TOUCH
  );
}

/** How far `area` can go along x before a wall stops it. Walls that it already stands in let it out. */
export function freeWayX(area: Area, way: number, walls: readonly Area[]): number {
  let free = way;
  for (const wall of walls) {
    if (wall.top <= area.bottom || wall.bottom >= area.top) continue;
    if (way > 0 && wall.left >= area.right) free = Math.min(free, wall.left - area.right);
    if (way < 0 && wall.right <= area.left) free = Math.max(free, wall.right - area.left);
  }
  return free;
}

/** The same along y. */
export function freeWayY(area: Area, way: number, walls: readonly Area[]): number {
  const turned = (a: Area): Area => ({ left: a.bottom, right: a.top, bottom: a.left, top: a.right });
  return freeWayX(turned(area), way, walls.map(turned));
}

export function moved(area: Area, x: number, y: number): Area {
  return { left: area.left + x, right: area.right + x, bottom: area.bottom + y, top: area.top + y };
}
