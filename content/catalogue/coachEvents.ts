import { coaches } from './squad/coaches';

const red = coaches.filter(({ quality }) => quality === 5);
const best = coaches.filter(({ quality }) => quality === 6);

/** For each edition of the coach event: its three candidates, and the coach at the end of the week's milestones. */
export const coachEditions = [0, 1, 2].map(n => ({
  candidates: [red[3 * n]!, red[3 * n + 1]!, best[3 * n]!],
  prize: red[3 * n + 2]!,
}));
