/*
 * Draws the hall of the stage show and the separate things placed in it. The hall is one tall
 * picture, painted from the dark backdrop through boards and curtains to the floor and the
 * footlights. `stageThings` holds functions by name, some of which return text and some a promise,
 * so a caller has to be ready for both.
 */
import { letters } from '../lettering';
import { color, tones } from '../palette';
import { circle, ellipse, path, rect, star, svg } from '../svg';
import { bar, ink, standing, times } from '../town/parts';

const CURTAIN = { main: '#c2283f', dark: '#931b33' };

/**
 * 60 wide, but partly outside: placed at -22 and at 712, each curtain shows 38 units of the 750.
 * Its foot at 1020 overlaps the boards, which begin at 1010.
 */
const curtain = (left: number) =>
  rect(left, 0, 60, 1020, 0, ink(CURTAIN.main)) +
  path(`M${left + 20} 0v1020M${left + 42} 0v1020`, { line: CURTAIN.dark, width: 6 });

/** The hall, for the highest screen: curtains, the boards of the stage, its apron with footlights, and the audience's floor. */
export const stageHall = (): string =>
  svg(
    750,
    1670,
    rect(0, 0, 750, 1670, 0, { fill: '#231640' }) +
      times(40, i => path(star((i * 191) % 750, (i * 137) % 1000, 7), { fill: '#ffe98f', opacity: 0.5 })) +
      rect(-6, 1010, 762, 140, 0, ink('#d99a5b')) +
      path(
        times(13, i => `M${i * 62} 1012l${(i - 6) * 10} 136`),
        { line: '#bd7e42', width: 3 },
      ) +
      curtain(-22) +
      curtain(712) +
      times(6, i =>
        path(`M${i * 130 - 15} 0v280a65 44 0 0 0 130 0V0Z`, { fill: CURTAIN.main, line: color.gold, width: 6 }),
      ) +
      rect(0, 1200, 750, 470, 0, { fill: '#45307a' }) +
      times(7, row =>
        times(8, i => path(`M${i * 104 + (row % 2) * 52} ${1216 + row * 64}l34 24-34 24-34-24Z`, { fill: '#533c90' })),
      ) +
      rect(-6, 1146, 762, 60, 0, ink(CURTAIN.dark)) +
      times(
        13,
        i =>
          circle(i * 60 + 15, 1176, 20, { fill: '#ffe98f', opacity: 0.3 }) +
          circle(i * 60 + 15, 1176, 10, ink('#fff3a8', 2)),
      ),
  );

/** What the stage show is furnished with. */
export const stageThings: Record<string, () => string | Promise<string>> = {
  // The bulbs sit in the middle of the frame: between its edge at 4 and the screen at 26 that is
  // 15. The rows above and below run from 30 to 670, those at the sides from 40 to 584.
  screen: () =>
    svg(
      700,
      620,
      rect(4, 4, 692, 612, 22, ink(tones.yellow.dark, 6)) +
        rect(26, 26, 648, 568, 10, ink('#16244d', 4)) +
        times(21, i => times(2, row => circle(30 + i * 32, 15 + row * 590, 6, { fill: '#fff8d0' }))) +
        times(18, i => times(2, side => circle(15 + side * 670, 40 + i * 32, 6, { fill: '#fff8d0' }))),
    ),
  // Six spans of 140 reach from -420 to 420, past the picture's 390 on both sides, so the rope
  // seems to go on. The five posts stand where two spans meet and are drawn over the joints. The
  // control point of 34 makes each span sag by 17.
  rope: () =>
    standing(
      780,
      90,
      times(6, i => bar(`M${i * 140 - 420} -44q70 34 140 0`, tones.red.main, 5)),
      times(5, i => bar(`M${i * 140 - 280} 0v-48`, color.gold, 6) + circle(i * 140 - 280, -52, 8, ink(color.gold, 3))),
    ),
  exit: () => standing(220, 80, rect(-90, -48, 180, 48, 12, ink(tones.green.dark)), letters('出口', 0, -24, 30)),
  // Two see-through ellipses on one middle, so that the light is brighter at the centre.
  point: () =>
    svg(
      160,
      60,
      ellipse(80, 30, 76, 26, { fill: '#fff8d0', opacity: 0.45 }) +
        ellipse(80, 30, 50, 16, { fill: color.white, opacity: 0.4 }),
    ),
};

/** Two beams that meet on the stage. */
export const beams = (): string =>
  svg(480, 600, path('M20 0L120 600H330L50 0ZM460 0L360 600H150L430 0Z', { fill: '#fff3b8', opacity: 0.1 }));

/** The switch of the automatic sender. */
export const autoSwitch = (isOn: boolean): string =>
  svg(
    110,
    56,
    rect(3, 3, 104, 50, 25, ink(isOn ? tones.green.main : tones.gray.dark)) +
      circle(isOn ? 82 : 28, 28, 19, ink(color.white, 3)),
  );
