import { glyph } from '../glyphs';
import { icon } from '../icon';
import { color, line, type Tone, toneOf, tones } from '../palette';
import type { RuleSet } from '../rules';
import { raised, ribbon, sheet } from '../surfaces';
import { circle, ellipse, path, rays, rect, star, svg } from '../svg';

const panels: Record<string, () => string> = {
  window: () =>
    svg(
      120,
      120,
      sheet(120, 120, 30, color.cream, color.paperDark, line.thick) +
        rect(26, 10, 68, 8, 4, { fill: color.white, opacity: 0.9 }),
      [44, 44, 44, 44],
    ),
  card: () => svg(80, 80, sheet(80, 80, 18, color.cream, color.paperDark), [28, 28, 28, 28]),
  row: () =>
    svg(
      72,
      72,
      rect(2, 2, 68, 68, 16, { fill: color.paper, line: color.sand, width: 3 }) +
        rect(8, 6, 56, 5, 2.5, { fill: color.white, opacity: 0.8 }),
      [24, 24, 24, 24],
    ),
  inset: () =>
    svg(
      64,
      64,
      rect(1.5, 1.5, 61, 61, 14, { fill: '#f2dcae', line: '#dcb877', width: 3 }) +
        rect(5, 5, 54, 8, 4, { fill: '#dcb877', opacity: 0.45 }),
      [22, 22, 22, 22],
    ),
  field: () => svg(64, 64, rect(2, 2, 60, 60, 14, { fill: color.white, line: color.sand, width: 3 }), [22, 22, 22, 22]),
  note: () =>
    svg(
      72,
      72,
      rect(2, 2, 68, 68, 24, { fill: '#24402f', opacity: 0.95, line: color.ink, width: 4 }) +
        rect(20, 8, 32, 5, 2.5, { fill: color.white, opacity: 0.18 }),
      [28, 28, 28, 28],
    ),
  purse: () =>
    svg(
      48,
      42,
      rect(1.5, 1.5, 45, 39, 18, { fill: '#17241c', opacity: 0.8, line: color.ink, width: 3 }),
      [21, 20, 21, 20],
    ),
  dark: () => svg(56, 56, rect(0, 0, 56, 56, 16, { fill: '#17241c', opacity: 0.72 }), [20, 20, 20, 20]),
  // Nothing shines through it, so that a red price or a grey line can be read on any ground.
  deep: () =>
    svg(56, 56, rect(1, 1, 54, 54, 15, { fill: '#0c1711', line: tones.night.light, width: 2 }), [20, 20, 20, 20]),
  soft: () => svg(56, 56, rect(0, 0, 56, 56, 16, { fill: color.white, opacity: 0.28 }), [20, 20, 20, 20]),
  green: () => svg(80, 80, sheet(80, 80, 18, color.pitch, color.pitchDark), [28, 28, 28, 28]),
  night: () => svg(80, 80, sheet(80, 80, 18, '#235c40', color.night), [28, 28, 28, 28]),
  wood: () => svg(80, 80, sheet(80, 80, 18, color.wood, color.woodDark), [28, 28, 28, 28]),
  // Bars at the screen's edges have no outline on the side that touches the edge.
  top: () =>
    svg(
      80,
      96,
      rect(-40, -30, 160, 118, 22, { fill: color.pitchDark, line: color.ink }) +
        rect(-40, -30, 160, 106, 18, { fill: color.pitch }) +
        rect(0, 0, 80, 10, 0, { fill: color.pitchLight, opacity: 0.6 }),
      [4, 20, 4, 34],
    ),
  bottom: () =>
    svg(
      80,
      96,
      rect(-40, 8, 160, 120, 22, { fill: color.pitchDark, line: color.ink }) +
        rect(-40, 12, 160, 8, 4, { fill: color.pitch }),
      [4, 34, 4, 20],
    ),
};

/** The filling of a progress bar. */
const bar = ({ light, main, dark }: Tone, width = 40, height = 24) =>
  rect(0, 0, width, height, height / 2, { fill: dark }) +
  rect(0, 0, width, height * 0.8, height * 0.4, { fill: main }) +
  rect(height * 0.3, height * 0.15, width - height * 0.6, height * 0.2, height * 0.1, { fill: light, opacity: 0.9 });

/** The place of something that is not there yet. */
const socket = (sign = '') =>
  svg(120, 120, rect(3, 3, 114, 114, 20, { fill: '#00000022', line: color.sand, width: 4 }) + sign, [30, 30, 30, 30]);

const marks: Record<string, () => string> = {
  white: () => svg(8, 8, rect(0, 0, 8, 8, 0, { fill: color.white })),
  dot: () =>
    svg(
      32,
      32,
      circle(16, 16, 13, { fill: tones.red.main, line: color.white, width: 4 }) +
        ellipse(12, 11, 4, 3, { fill: color.white, opacity: 0.7 }),
    ),
  glow: () =>
    svg(
      400,
      400,
      `<radialGradient id="g"><stop offset="0" stop-color="#fff6c0"/><stop offset=".45" stop-color="#ffe27a" stop-opacity=".75"/><stop offset="1" stop-color="#ffe27a" stop-opacity="0"/></radialGradient>` +
        `<mask id="m"><circle cx="200" cy="200" r="200" fill="url(#f)"/></mask><radialGradient id="f"><stop offset=".2" stop-color="#fff"/><stop offset="1" stop-color="#000"/></radialGradient>` +
        circle(200, 200, 130, { fill: 'url(#g)' }) +
        `<g mask="url(#m)">${path(rays(200, 200, 200, 12), { fill: '#ffe98f', opacity: 0.85 })}</g>`,
    ),
  shadow: () => svg(120, 40, ellipse(60, 20, 58, 18, { fill: color.shade, opacity: 0.25 })),
  /** A marked place on the ground. */
  spot: () =>
    svg(
      240,
      84,
      ellipse(120, 42, 114, 36, { fill: color.white, opacity: 0.3 }) +
        ellipse(120, 42, 114, 36, { line: color.white, width: 7 }),
    ),
  spinner: () =>
    svg(
      96,
      96,
      circle(48, 48, 36, { line: '#ffffff55', width: 12 }) +
        path('M48 12A36 36 0 0 1 84 48', { line: color.gold, width: 12 }),
    ),
  box: () => svg(48, 48, rect(3, 3, 42, 42, 11, { fill: color.white, line: color.inkSoft }), [16, 16, 16, 16]),
  tick: () => svg(48, 48, glyph('check', 0, 0, 48, tones.green.main, color.ink)),
  frame: () => svg(48, 48, rect(4, 4, 40, 40, 10, { line: color.ink, width: 7 }), [16, 16, 16, 16]),
  select: () => svg(96, 96, rect(4, 4, 88, 88, 20, { line: color.gold, width: 7 }), [30, 30, 30, 30]),
  line: () => svg(24, 4, rect(0, 0, 24, 4, 2, { fill: color.sand }), [4, 1, 4, 1]),
  bubble: () =>
    svg(
      96,
      84,
      path('M20 4h56q16 0 16 16v30q0 16-16 16H56L48 80 40 66H20Q4 66 4 50V20Q4 4 20 4Z', {
        fill: color.cream,
        line: color.ink,
      }),
      [24, 24, 24, 34],
    ),
  socket: () => socket(),
  // Its plus stretches too: it is for squares.
  slot: () => socket(path('M60 42v36M42 60h36', { line: color.sand, width: 9 })),
};

const starTones: Record<string, [string, string]> = {
  light: [color.gold, '#fff0a8'],
  dark: ['#8d8478', '#a9a094'],
  red: ['#ff5c50', '#ffb09f'],
};

/** A star with its highlight, in a square. */
export const starMark = (fill: string, shine: string, side = 48): string =>
  svg(
    side,
    side,
    `<g transform="scale(${side / 48})">${path(star(24, 25, 20, 10.5), { fill, line: color.ink, width: 4.5 })}${path(star(22, 20, 8, 4.5), { fill: shine, opacity: 0.9 })}</g>`,
  );

/** Pictures that any screen may use, by what they are. */
export const rules: RuleSet = {
  common: [
    [/^ui\/panel\/(\w+)$/, name => (panels[name] ?? panels.card!)()],
    [/^ui\/btn\/(\w+)$/, tone => svg(96, 84, raised(96, 84, 24, toneOf(tone)), [34, 34, 34, 40])],
    [/^ui\/round\/(\w+)$/, tone => svg(84, 88, raised(84, 88, 42, toneOf(tone)))],
    [
      /^ui\/round\/(\w+)\/(\w+)$/,
      (tone, sign) => svg(84, 88, raised(84, 88, 42, toneOf(tone)) + glyph(sign, 16, 14, 52, color.white, color.ink)),
    ],
    [/^ui\/ribbon\/(\w+)$/, tone => svg(320, 84, ribbon(320, 84, toneOf(tone)), [100, 20, 100, 30])],
    [
      /^ui\/tab\/(on|off)$/,
      state => svg(96, 72, raised(96, 72, 20, state === 'on' ? tones.yellow : tones.cream, 6), [32, 28, 32, 34]),
    ],
    [
      /^ui\/tag\/(\w+)$/,
      tone => {
        const { main, dark } = toneOf(tone);
        return svg(48, 36, rect(1.5, 1.5, 45, 33, 10, { fill: main, line: dark, width: 3 }), [16, 14, 16, 14]);
      },
    ],
    [
      /^ui\/bar\/back$/,
      () => svg(44, 30, rect(1.5, 1.5, 41, 27, 13.5, { fill: '#6b5138', line: color.ink, width: 3 }), [16, 12, 16, 12]),
    ],
    [
      /^ui\/bar\/(\w+)\/(\d+)x(\d+)$/,
      (tone, width, height) => svg(Number(width), Number(height), bar(toneOf(tone), Number(width), Number(height))),
    ],
    [/^ui\/bar\/(\w+)$/, tone => svg(40, 24, bar(toneOf(tone)), [13, 10, 13, 10])],
    [
      /^ui\/burst\/(\w+)$/,
      tone => svg(100, 100, path(star(50, 50, 47, 39, 14), { fill: toneOf(tone).main, line: color.ink })),
    ],
    [/^ui\/star\/(\w+)$/, name => starMark(...(starTones[name] ?? starTones.light!))],
    [/^ui\/glyph\/(\w+)$/, name => svg(48, 48, glyph(name, 0, 0, 48, color.white, color.ink))],
    [/^ui\/icon\/([\w-]+)$/, async name => svg(96, 96, await icon(name, 48, 48, 80, 3))],
    [/^ui\/bigIcon\/([\w-]+)$/, async name => svg(240, 240, await icon(name, 120, 120, 200, 6))],
    [/^ui\/(\w+)$/, name => (marks[name] ?? marks.white!)()],
  ],
};
