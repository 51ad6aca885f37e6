/*
 * Draws marks, word tags, stamps, titles and the ground of a fame card. Fixed marks come from a
 * table by name, while tags, stamps and titles take their text straight from the path, so a new
 * word needs no new rule. Tags and stamps can also name their tone there, and one that the palette
 * lacks becomes green. Long words are kept inside by widening the tag, capping the lettering's
 * width or shrinking the letters.
 */
import { icon } from '../icon';
import { type LetterStyle, letters } from '../lettering';
import { color, type ToneName, tones } from '../palette';
import type { RuleSet } from '../rules';
import { scene } from '../scenes';
import { circle, ellipse, group, path, rays, rect, star, svg } from '../svg';

/** A slanted tag with a word. */
async function wordTag(word: string, tone: ToneName, width = 110): Promise<string> {
  const { main, dark } = tones[tone];
  // The right edge is given relative to the width, so the slant stays the same at any length. The
  // lighter face ends at 43 and the dark shape at 52, which leaves a dark rim below. The path rule
  // allows 32 per character: two characters make a tag 114 wide.
  return svg(
    width,
    56,
    path(`M12 4H${width - 4}L${width - 12} 52H4Z`, { fill: dark, line: color.ink }) +
      path(`M14 8H${width - 9}L${width - 15} 43H10Z`, { fill: main }) +
      (await letters(word, width / 2, 26, 30, { lineWidth: 4, maxWidth: width - 26 })),
  );
}

/** A rubber stamp. */
export async function stamp(word: string, tone: ToneName): Promise<string> {
  const { main, dark } = tones[tone];
  // Taking the inset off both sides keeps the rings centred: 6 gives 188 by 98, the size of the
  // cream ground, and 17 gives 166 by 76.
  const ring = (inset: number, width: number) =>
    rect(inset, inset, 200 - 2 * inset, 110 - 2 * inset, 18, { line: main, width });
  return svg(
    200,
    110,
    rect(6, 6, 188, 98, 18, { fill: color.cream, opacity: 0.92 }) +
      ring(6, 8) +
      ring(17, 3) +
      (await letters(word, 100, 55, 54, { fill: main, line: dark, lineWidth: 1, maxWidth: 160 })),
  );
}

/**
 * The entries are functions, so only the mark that is asked for gets drawn. A name missing here is
 * drawn as `new` by the rule, which is why that entry must stay.
 */
const marks: Record<string, () => string | Promise<string>> = {
  piece: async () => svg(64, 64, await icon('puzzle-piece', 32, 32, 52, 3)),
  special: async () =>
    svg(
      64,
      64,
      path(star(32, 34, 30, 20, 10), { fill: tones.red.main, line: color.ink }) +
        (await letters('SP', 32, 34, 25, { fill: '#fff2a8', lineWidth: 3 })),
    ),
  unknown: async () =>
    svg(100, 100, await letters('?', 50, 50, 72, { fill: '#ffffffcc', line: '#3b241766', lineWidth: 6 })),
  trial: () => wordTag('试用', 'blue'),
  on: () => wordTag('上阵', 'green'),
  appoint: () => wordTag('委任', 'purple'),
  new: () => wordTag('新', 'red', 72),
  hot: () => wordTag('热卖', 'orange'),
  done: async () =>
    svg(
      120,
      120,
      rect(0, 0, 120, 120, 22, { fill: '#17241c', opacity: 0.62 }) + (await icon('check-mark-button', 60, 60, 62, 3)),
    ),
  lock: async () => svg(64, 64, await icon('locked', 32, 32, 54, 3)),
  chosen: async () => svg(96, 96, await icon('check-mark-button', 48, 48, 76, 4)),
  link: async () =>
    svg(64, 64, circle(32, 32, 28, { fill: tones.yellow.main, line: color.ink }) + (await icon('link', 32, 32, 34, 2))),
  discount: async () =>
    svg(
      100,
      100,
      path(star(50, 50, 47, 38, 14), { fill: tones.red.main, line: color.ink }) +
        (await letters('折', 68, 52, 32, { lineWidth: 3 })),
    ),
  must: async () =>
    svg(
      100,
      100,
      path(star(50, 50, 47, 38, 14), { fill: tones.orange.main, line: color.ink }) +
        (await letters('必买', 50, 50, 36, { lineWidth: 4 })),
    ),
  player: () =>
    svg(
      120,
      120,
      `<g opacity=".5">${circle(60, 38, 24, { fill: color.white })}${path('M14 112Q14 66 60 66T106 112Z', { fill: color.white })}</g>`,
    ),
};

/**
 * The clip holds the rays and the glow inside the purple panel; the glow alone runs from 5 to 225
 * across, past the panel's edges at 12 and 218. The clip's rectangle repeats the panel's numbers,
 * so change both together.
 */
const fameGround = () =>
  svg(
    230,
    340,
    rect(2.5, 2.5, 225, 335, 24, { fill: color.gold, line: color.ink, width: 5 }) +
      rect(6, 6, 218, 322, 20, { fill: '#ffe98f' }) +
      rect(12, 12, 206, 310, 15, { fill: '#7a2f5c' }) +
      `<clipPath id="f"><rect x="12" y="12" width="206" height="310" rx="15"/></clipPath><g clip-path="url(#f)">` +
      path(rays(115, 140, 340, 10), { fill: '#a34a7d', opacity: 0.8 }) +
      ellipse(115, 300, 110, 40, { fill: '#ffc93c', opacity: 0.5 }) +
      '</g>',
    [32, 32, 32, 36],
  );

/** A title in big letters on a bow. All outlines lie below all letters. */
async function titleArt(word: string): Promise<string> {
  const signs = [...word];
  // Up to four signs keep the full 150; five shrink to 132 so that the row still fits. The rule's
  // pattern demands at least one character, so the division never meets a zero.
  const size = Math.min(150, 660 / signs.length);
  const bow = (style: LetterStyle) =>
    signs.map(async (sign, i) => {
      // Counted from the middle of the word, so the bow is symmetrical: five signs run from -2 to
      // 2. The outer two sit 20 lower than the middle one and tilt by 8 degrees, one each way.
      const from = i - (signs.length - 1) / 2;
      return group(
        `translate(${360 + from * size * 0.98} ${120 + from * from * 5}) rotate(${from * 4})`,
        await letters(sign, 0, 0, size, style),
      );
    });
  // Three passes over the whole word, widest outline first. Finishing one sign before the next
  // would lay an outline over its neighbour's face. `Promise.all` returns the results in list
  // order, so the layers stay right whichever lettering is ready first.
  const layers = [
    ...bow({ fill: color.ink, line: color.ink, lineWidth: size * 0.15 }),
    ...bow({ fill: '#c8452c', line: '#c8452c', lineWidth: size * 0.11 }),
    ...bow({ fill: '#fff2a8', lineWidth: 0 }),
  ];
  return svg(720, 250, (await Promise.all(layers)).join(''));
}

export const rules: RuleSet = {
  common: [
    [/^ui\/mark\/(\w+)$/, name => (marks[name] ?? marks.new!)()],
    [
      /^ui\/word\/([a-z]+)\/(.+)$/,
      (tone, word) => wordTag(word, tone in tones ? (tone as ToneName) : 'green', 50 + 32 * [...word].length),
    ],
    [/^ui\/stamp\/sold$/, () => stamp('已售罄', 'red')],
    [/^ui\/stamp\/got$/, () => stamp('已领取', 'green')],
    [/^ui\/stamp\/([a-z]+)\/(.+)$/, (tone, word) => stamp(word, tone in tones ? (tone as ToneName) : 'green')],
    [/^ui\/card\/fame$/, fameGround],
    [/^ui\/bg\/(\w+)$/, scene],
    [/^ui\/title\/(.+)$/, titleArt],
  ],
};
