import { icon } from '../icon';
import { letters } from '../lettering';
import { color, type Tone } from '../palette';
import { ribbon } from '../surfaces';
import { circle, ellipse, group, path, rays, rect, svg } from '../svg';

const SKIN = '#f6c79a';
const INK = { line: color.ink, width: 6 };

/** Where the referee holds both hands, and what is in the right one: an icon, or a card's colour. */
export interface Signal {
  left: [x: number, y: number];
  right: [x: number, y: number];
  holds?: string;
}

const arm = (shoulder: number, [x, y]: [number, number]): string =>
  path(`M${shoulder} 250L${x} ${y}`, { line: color.ink, width: 40 }) +
  path(`M${shoulder} 250L${x} ${y}`, { line: SKIN, width: 28 }) +
  circle(x, y, 22, { fill: SKIN, ...INK });

const body =
  path('M186 390V270q0-46 46-46h56q46 0 46 46V390Z', { fill: color.white, ...INK }) +
  [204, 249, 294].map(x => rect(x, 230, 22, 158, 6, { fill: '#2b2b33' })).join('');

const head =
  circle(260, 160, 70, { fill: SKIN, ...INK }) +
  path('M190 156q-6-76 70-76t70 76q-18-38-70-40t-70 40Z', { fill: '#4a2c17', ...INK }) +
  path('M218 142l28 10M302 142l-28 10', { line: color.ink, width: 7 }) +
  ellipse(234, 166, 7, 10, { fill: color.ink }) +
  ellipse(286, 166, 7, 10, { fill: color.ink }) +
  rect(250, 192, 44, 16, 6, { fill: color.gold, line: color.ink }) +
  circle(290, 208, 14, { fill: color.gold, line: color.ink });

async function held({ right: [x, y], holds }: Signal): Promise<string> {
  if (!holds) return '';
  if (!holds.startsWith('#')) return icon(holds, x + 14, y - 36, 104, 4);
  return group(`rotate(12 ${x} ${y})`, rect(x - 36, y - 100, 72, 98, 10, { fill: holds, ...INK }));
}

/** The referee gives a signal over a ribbon with the call. */
export async function refereeCall(text: string, tone: Tone, signal: Signal): Promise<string> {
  return svg(
    520,
    470,
    circle(260, 230, 200, { fill: tone.dark, opacity: 0.75 }) +
      path(rays(260, 230, 226, 12), { fill: tone.light, opacity: 0.6 }) +
      arm(206, signal.left) +
      (await held(signal)) +
      arm(314, signal.right) +
      body +
      head +
      group('translate(10 342)', ribbon(500, 124, tone)) +
      (await letters(text, 260, 392, 72, { maxWidth: 350 })),
  );
}

/** What somebody shouts. */
export const shout = async (text: string): Promise<string> =>
  svg(
    300,
    130,
    path('M30 6H270q24 0 24 24V76q0 24-24 24H166l-26 24-6-24H30Q6 100 6 76V30Q6 6 30 6Z', {
      fill: color.cream,
      ...INK,
    }) + (await letters(text, 150, 53, 46, { fill: '#c93a32', lineWidth: 0.8, line: '#c93a32', maxWidth: 256 })),
  );

/** A screen on which a scene is looked at again; a portrait stands in it. */
export const appealFrame = async (tone: Tone): Promise<string> =>
  svg(
    520,
    520,
    rect(50, 50, 420, 350, 30, { fill: '#2b2b33', ...INK }) +
      rect(70, 70, 380, 310, 18, { fill: tone.main }) +
      circle(104, 104, 12, { fill: color.red, line: color.white }) +
      group('translate(10 384)', ribbon(500, 124, tone)) +
      (await letters('录像申诉', 260, 434, 72)),
  );
