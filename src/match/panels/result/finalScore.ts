/** One side of a result. */
export interface SideScore {
  total: number;
  /** Goals of the shoot-out; absent where none is shown. */
  spot?: number;
}

/** Reads "2:2;4:3". Where a shoot-out counts, its goals are part of the totals. */
export function finalScore(result: string, countsShootout: boolean): [host: SideScore, guest: SideScore] {
  const [goals, spots = []] = result
    .split(';')
    .map(part => part.split(':').map(text => Number.parseInt(text, 10) || 0));
  const hasShootout = countsShootout && spots.some(spot => spot > 0);
  const side = (i: number): SideScore => {
    const [scored = 0, spot = 0] = [goals[i], spots[i]];
    return hasShootout ? { total: scored + spot, spot } : { total: scored };
  };
  return [side(0), side(1)];
}
