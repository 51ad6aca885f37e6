const LAPS = 2;
const WAIT = { first: 0.03, more: 0.22 };

/** The way of the light over so many slots, from its place of rest to the one that is won: ever slower. */
export function walkSteps(slots: number, rest: number, won: number): { place: number; wait: number }[] {
  const length = LAPS * slots + ((((won - rest) % slots) + slots) % slots);
  return Array.from({ length }, (_, step) => ({
    place: (rest + step + 1) % slots,
    wait: WAIT.first + WAIT.more * (1 - (1 - step / length) ** 2),
  }));
}
