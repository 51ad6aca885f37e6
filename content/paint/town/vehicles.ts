import { puppetLook } from '../../puppet/look';
import { torso } from '../../puppet/parts/body';
import { hair } from '../../puppet/parts/hair';
import { face, head } from '../../puppet/parts/head';
import { color, type Tone, tones } from '../palette';
import { circle, ellipse, group, path, rect } from '../svg';
import { GLASS, ink, STEEL, shadow, standing, times } from './parts';

// All of them drive to the left.

const TYRE = '#4d4a48';

const wheel = (x: number, radius: number): string =>
  circle(x, 6 - radius, radius, ink(TYRE, 5)) + circle(x, 6 - radius, radius * 0.48, ink('#e9e5de'));

const glass = (d: string): string => path(d, ink(GLASS));

/** The body, with its shaded lower edge, and the lights at both ends. */
const hull = (d: string, left: number, right: number, y: number, tone: Tone): string =>
  path(d, ink(tone.main, 5)) +
  rect(left + 4, -50, right - left - 8, 15, 4, { fill: tone.dark }) +
  rect(left - 3, y, 20, 30, 7, ink('#fff6c0')) +
  rect(right - 15, y, 18, 30, 7, ink(tones.red.main));

const HAT = '#f2c35a';
const straw =
  path('M-24-56Q-26-92 5-92Q35-92 33-56Z', ink(HAT, 2.6)) +
  path('M-24-62Q5-52 33-62', { line: tones.red.main, width: 6 }) +
  ellipse(4, -54, 52, 9, ink(HAT, 2.6));

function farmer(key: string, x: number, y: number): string {
  const look = puppetLook(key, { skin: '#ffd9b0', shirt: '#4db4f2', trim: '#ffffff', pattern: 0 });
  return group(
    `translate(${x} ${y}) scale(-1.25 1.25)`,
    torso(look),
    group('translate(2 -34)', head(look), face(look), hair(look), straw),
  );
}

export const vehicles = {
  bus: () =>
    standing(
      380,
      340,
      shadow(340),
      path('M-154-120V-262Q-152-284-130-284H132Q154-284 154-262V-120Z', ink(color.cream, 5)),
      glass('M-154-142V-252H-112V-142Z') + times(3, i => glass(`M${-92 + i * 80}-142v-110h68v110Z`)),
      hull('M-154-36V-122H154V-36Z', -154, 154, -100, tones.orange),
      wheel(-86, 40) + wheel(84, 40),
    ),
  taxi: () =>
    standing(
      400,
      380,
      shadow(360),
      rect(-26, -238, 52, 32, 8, ink(color.white)),
      path('M-106-128L-62-204Q-58-212-46-212H66Q76-212 82-204L128-128Z', ink(tones.yellow.main, 5)),
      glass('M-80-132L-46-194H-4V-132Z') + glass('M14-132V-194H62L98-132Z'),
      hull('M-172-36V-86Q-168-122-104-134H132Q172-130 172-92V-36Z', -172, 172, -104, tones.yellow),
      path('M4-132V-52', { line: color.ink, width: 3 }),
      times(10, i => rect(-60 + i * 13, i % 2 ? -88 : -101, 13, 13, 0, { fill: color.ink })),
      wheel(-96, 42) + wheel(98, 42),
    ),
  truck: () =>
    standing(
      400,
      380,
      shadow(360),
      farmer('farmer', 54, -124) + farmer('peasant', 126, -124),
      path('M-118-128L-70-204Q-64-212-54-212H0Q12-212 12-200V-128Z', ink(tones.red.main, 5)),
      glass('M-92-130L-54-194H-10V-130Z'),
      hull('M-172-36V-96Q-170-126-128-132H172V-36Z', -172, 172, -108, tones.red),
      path('M12-132V-52', { line: color.ink, width: 3 }),
      rect(10, -146, 172, 20, 8, ink(tones.red.dark, 5)),
      wheel(-104, 42) + wheel(100, 42),
    ),
  tractor: () =>
    standing(
      400,
      380,
      shadow(360),
      path('M-84-168V-212', { line: color.ink, width: 19 }) + path('M-84-168V-209', { line: STEEL, width: 11 }),
      path('M-36-150L-4-268H116V-150Z', ink(tones.green.dark, 5)),
      glass('M-14-156L12-252H44V-156Z') + glass('M58-156V-252H100V-156Z'),
      rect(-26, -286, 160, 24, 11, ink(tones.green.main, 5)),
      path('M-170-44V-140Q-168-168-138-170H150V-44Z', ink(tones.green.main, 5)),
      times(3, i => path(`M-156 ${-142 + i * 20}h26`, { line: color.ink, width: 6 })),
      path('M-8-70Q-4-160 96-160Q160-160 184-112', { line: color.ink, width: 23 }),
      path('M-8-70Q-4-160 96-160Q160-160 184-112', { line: tones.green.dark, width: 14 }),
      wheel(-104, 44) + wheel(92, 70),
    ),
};
