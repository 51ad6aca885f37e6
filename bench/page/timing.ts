/** Lets the browser take a breath between measured frames. */
export const pause = () => new Promise(done => requestAnimationFrame(done));

export const mean = (values: number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

/** The mean of the middle half. */
export function typical(times: number[]): number {
  return mean([...times].sort((a, b) => a - b).slice(times.length / 4, (times.length * 3) / 4));
}
