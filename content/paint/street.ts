import { icon } from './icon';
import { color, type ToneName, tones } from './palette';
import { circle, ellipse, group, path, rect } from './svg';

/** Where houses meet the pavement. */
const GROUND = 1010;
const WIDTH = 750;

interface House {
  x: number;
  width: number;
  height: number;
  tone: ToneName;
  roof: ToneName;
  /** A shop has an awning and a sign. */
  sign?: string;
}

const HOUSES: House[] = [
  { x: -30, width: 196, height: 400, tone: 'cream', roof: 'red' },
  { x: 178, width: 176, height: 300, tone: 'orange', roof: 'brown', sign: 'hot-beverage' },
  { x: 366, width: 210, height: 440, tone: 'blue', roof: 'purple', sign: 't-shirt' },
  { x: 588, width: 196, height: 330, tone: 'pink', roof: 'green' },
];

const pane = (x: number, y: number, width = 44, height = 56) =>
  rect(x, y, width, height, 8, { fill: '#cdeefb', line: color.ink }) +
  path(`M${x + width / 2} ${y}v${height}M${x} ${y + height / 2}h${width}`, { line: color.ink, width: 3 }) +
  rect(x - 6, y + height - 2, width + 12, 10, 4, { fill: color.white, line: color.ink, width: 3 });

const awning = (x: number, y: number, width: number, tone: ToneName) => {
  const stripe = width / 6;
  const stripes = Array.from({ length: 6 }, (_, i) => {
    const left = x + i * stripe;
    const fill = i % 2 ? color.white : tones[tone].main;
    return path(`M${left} ${y}h${stripe}v44a${stripe / 2} 14 0 0 1 ${-stripe} 0Z`, {
      fill,
      line: color.ink,
      width: 3,
    });
  });
  return stripes.join('');
};

async function house({ x, width, height, tone, roof, sign }: House): Promise<string> {
  const top = GROUND - height;
  const { main, dark, light } = tones[tone];
  const gap = (width - 2 * 44) / 3;
  const floors = Math.floor((height - 190) / 90);
  const panes = Array.from({ length: floors }, (_, floor) =>
    [0, 1].map(column => pane(x + gap + column * (44 + gap), top + 34 + floor * 90)).join(''),
  );
  const middle = x + width / 2;
  const door = sign
    ? rect(x + 20, GROUND - 108, width - 40, 78, 8, { fill: '#fff3c4', line: color.ink }) +
      awning(x + 8, GROUND - 146, width - 16, roof) +
      (await icon(sign, middle, GROUND - 62, 56))
    : rect(middle - 32, GROUND - 112, 64, 112, 12, { fill: tones[roof].main, line: color.ink }) +
      circle(middle + 18, GROUND - 54, 5, { fill: color.gold, line: color.ink, width: 2 }) +
      path(`M${middle - 50} ${GROUND - 118}h100`, { line: color.ink, width: 10 });
  return (
    rect(x, top, width, height, 6, { fill: main, line: color.ink, width: 5 }) +
    rect(x + 5, top + 5, 16, height - 8, 0, { fill: light, opacity: 0.6 }) +
    rect(x + width - 22, top + 5, 18, height - 8, 0, { fill: dark, opacity: 0.35 }) +
    path(`M${x - 16} ${top + 8}L${x + 18} ${top - 74}H${x + width - 18}L${x + width + 16} ${top + 8}Z`, {
      fill: tones[roof].main,
      line: color.ink,
      width: 5,
    }) +
    path(`M${x + 6} ${top - 18}H${x + width - 6}M${x + 14} ${top - 46}H${x + width - 14}`, {
      line: tones[roof].dark,
      width: 5,
    }) +
    panes.join('') +
    door
  );
}

const lamp = (x: number) =>
  rect(x - 5, GROUND - 214, 10, 250, 4, { fill: '#56707c', line: color.ink, width: 3 }) +
  circle(x, GROUND - 232, 24, { fill: '#fff6c0', line: color.ink }) +
  path(`M${x - 28} ${GROUND - 246}q28-30 56 0Z`, { fill: '#56707c', line: color.ink, width: 3 });

const tree = (x: number, scale: number) =>
  group(
    `translate(${x} ${GROUND + 26}) scale(${scale})`,
    rect(-13, -90, 26, 92, 6, { fill: '#9a6236', line: color.ink }),
    circle(0, -150, 74, { fill: '#4fb85a', line: color.ink, width: 5 }),
    circle(-22, -170, 34, { fill: '#7bd672', opacity: 0.7 }),
  );

const clouds = [
  [90, 330, 1],
  [520, 250, 1.2],
  [330, 440, 0.7],
]
  .map(([x, y, scale]) =>
    group(
      `translate(${x} ${y}) scale(${scale})`,
      path('M0 40a28 28 0 0 1 20-48a44 44 0 0 1 82-8a34 34 0 0 1 30 56Z', { fill: color.white, opacity: 0.9 }),
    ),
  )
  .join('');

/** The street in which the club's town begins. */
export async function street(): Promise<string> {
  const houses = await Promise.all(HOUSES.map(house));
  const slabs = Array.from({ length: 9 }, (_, i) => `M${i * 94 + 40} ${GROUND + 4}l${(i - 4) * 12} 96`).join('');
  return (
    '<linearGradient id="g" x2="0" y2="1"><stop offset="0" stop-color="#58b6ea"/><stop offset=".6" stop-color="#d3f1fb"/></linearGradient>' +
    rect(0, 0, WIDTH, 1670, 0, { fill: 'url(#g)' }) +
    clouds +
    path(`M-20 760Q170 590 380 720T780 660V${GROUND}H-20Z`, { fill: '#9bd99a', line: color.ink, width: 4 }) +
    (await icon('stadium', 250, 650, 210, 4)) +
    houses.join('') +
    rect(-10, GROUND, 770, 104, 0, { fill: '#e9d9b6', line: color.ink, width: 5 }) +
    path(slabs, { line: '#cdb88e', width: 4 }) +
    rect(-10, GROUND + 100, 770, 26, 0, { fill: '#b9b0a2', line: color.ink, width: 4 }) +
    lamp(172) +
    tree(360, 0.66) +
    lamp(582) +
    rect(-10, GROUND + 126, 770, 300, 0, { fill: '#6d7a84' }) +
    path(`M-30 ${GROUND + 276}H780`, { line: '#ffffffcc', width: 12 }).replace('/>', ' stroke-dasharray="90 60"/>') +
    (await icon('bus', 570, GROUND + 196, 200, 4)) +
    rect(-10, GROUND + 424, 770, 300, 0, { fill: '#4db65f', line: color.ink, width: 5 }) +
    [80, 300, 470, 690].map(x => ellipse(x, GROUND + 500 + (x % 7) * 10, 54, 12, { fill: '#3fa954' })).join('')
  );
}
