/*
 * Draws the plaza's background as four strips of equal width and different heights: sky with
 * towers, a row of trees, the paved ground and a canal wall with flowers. Every strip is painted
 * from back to front. Positions that look scattered are remainders of multiples of the index, so a
 * strip is the same each time.
 */
import { color, tones } from '../palette';
import { path, rect, svg } from '../svg';
import { along, bush, flower, ink, STRIP_WIDTH, times, tree } from '../town/parts';

const TOWERS = ['#b9b6e6', '#a9c3ea', '#d3b9df', '#9fb1d9'];

/**
 * The first colour fills the area and slanted tiles of the second lie on it, 75 wide in steps of
 * 150. Odd rows shift by 75, which makes a chequered pattern; starting at -75 fills the left edge.
 */
const tiles = (top: number, rows: number, height: number, [one, other]: string[]) =>
  rect(0, top, STRIP_WIDTH, rows * height, 0, { fill: one }) +
  times(rows, row =>
    times(11, i =>
      path(`M${i * 150 + (row % 2) * 75 - 75} ${top + row * height}h75l-16 ${height}h-75Z`, { fill: other }),
    ),
  );

/** The strips of the plaza from far to near: a city square in the late afternoon. */
export const squareStrips: Record<string, () => string> = {
  sky: () =>
    svg(
      STRIP_WIDTH,
      760,
      '<linearGradient id="k" x2="0" y2="1"><stop stop-color="#6f8fe0"/><stop offset=".55" stop-color="#f6c3d0"/><stop offset="1" stop-color="#ffe6b8"/></linearGradient>' +
        rect(0, 0, STRIP_WIDTH, 760, 0, { fill: 'url(#k)' }) +
        along(5, (x, i) => rect(x - 90, 150 + ((i * 97) % 190), 180, 34, 17, { fill: color.white, opacity: 0.55 })) +
        along(12, (x, i) => {
          // Tops lie between 380 and 569: tower 3 gets 380 + 249 % 190 = 439. Clouds end at 373 at
          // the lowest and so stay above all towers.
          const top = 380 + ((i * 83) % 190);
          // Three columns and four rows. The last row ends 172 below the top, at 741 for the
          // lowest possible tower, still inside the strip.
          const windows = times(12, n =>
            rect(x - 36 + (n % 3) * 28, top + 22 + Math.floor(n / 3) * 42, 16, 24, 3, {
              fill: '#fff3c9',
              opacity: 0.8,
            }),
          );
          return rect(x - 54, top, 108, 760 - top, 6, { fill: TOWERS[i % TOWERS.length] }) + windows;
        }),
    ),
  // The railing starts at -9 and is 18 wider than the strip, so its outlines at the sides fall
  // outside the picture. The trees come first and stand behind it.
  distance: () =>
    svg(
      STRIP_WIDTH,
      280,
      along(10, (x, i) => tree(x, 250, 1 + (i % 3) * 0.11, i % 3 === 1 ? tones.pink : tones.green)) +
        rect(-9, 208, STRIP_WIDTH + 18, 14, 0, ink('#fffdf6', 3)) +
        along(50, x => rect(x - 7, 222, 14, 58, 6, ink('#f3ead6', 2))),
    ),
  // Five rows of 32 end at 160, where the kerb of 12 begins. The seven larger rows from 172 on
  // reach 564, enough for the strip's 560.
  ground: () =>
    svg(
      STRIP_WIDTH,
      560,
      tiles(0, 5, 32, ['#e2d5c0', '#d9cab1']) +
        rect(0, 160, STRIP_WIDTH, 12, 0, { fill: '#c98f6b' }) +
        tiles(172, 7, 56, ['#f8ecd8', '#f0d5bb']),
    ),
  // The wall covers the water's upper edge, and the pale coping covers the top of the wall. Bushes
  // and flowers come last and grow over the coping.
  front: () =>
    svg(
      STRIP_WIDTH,
      540,
      rect(0, 80, STRIP_WIDTH, 460, 0, { fill: '#6cc7e8' }) +
        along(14, (x, i) =>
          path(`M${x - 30} ${210 + ((i * 71) % 290)}q15-10 30 0t30 0`, { line: color.white, width: 4, opacity: 0.7 }),
        ) +
        rect(-9, 70, STRIP_WIDTH + 18, 84, 0, ink('#d3c4a4')) +
        along(20, x => path(`M${x} 92v60`, { line: '#b5a37e', width: 3 })) +
        rect(-9, 60, STRIP_WIDTH + 18, 28, 0, ink('#fffdf6')) +
        along(
          5,
          x =>
            bush(x, 76, 0.75) +
            times(4, i => flower(x - 33 + i * 22, 48 + (i % 2) * 12, i % 2 ? color.white : '#ff8fb3')),
        ),
    ),
};
