/** Lets the browser take a breath between measured frames. */
export const pause = () => new Promise(done => requestAnimationFrame(done));

/** The mean of the middle half. */
export function typical(times: number[]): number {
  const sorted = [...times].sort((a, b) => a - b).slice(times.length / 4, (times.length * 3) / 4);
  return sorted.reduce((sum, time) => sum + time, 0) / sorted.length;
}
