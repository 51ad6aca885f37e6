import { svg } from '../paint/svg';
import type { PuppetLook } from './look';
import { drawn, FINENESS, frameOf, type PartName } from './parts';

/** Pieces that come as one picture. */
const sheets = {
  /** What a head brings with it. */
  person: ['wholeHead', 'hand', 'foreArm', 'upperArm', 'shin', 'foot', 'longSleeve', 'lowerSleeve'],
  clothes: ['head', 'face', 'hair', 'torso', 'hips', 'skirt', 'thigh', 'sleeve', 'glove', 'openGlove'],
  signs: [
    'question',
    'surprise',
    'anger',
    'heart',
    'note',
    'spark',
    'tears',
    'sweat',
    'ball',
    'hammer',
    'mower',
    'tray',
  ],
  rides: ['horse', 'cartBody', 'cartBack', 'cartSeat', 'wheel'],
} satisfies Record<string, PartName[]>;

type Sheet = keyof typeof sheets;
type Area = [x: number, y: number, width: number, height: number];

const WIDTH = 280;
/** So that no piece shows the edge of its neighbour. */
const GAP = 4;

/** Row by row, as the pieces come. */
function arrange(parts: readonly PartName[]): { areas: Map<PartName, Area>; height: number } {
  const areas = new Map<PartName, Area>();
  let [x, y, bottom] = [0, 0, 0];
  for (const part of parts) {
    const { width, height } = frameOf(part);
    if (x + width > WIDTH) [x, y] = [0, bottom];
    areas.set(part, [x, y, width, height]);
    x += width + GAP;
    bottom = Math.max(bottom, y + height + GAP);
  }
  return { areas, height: bottom };
}

const arranged = new Map(Object.entries(sheets).map(([name, parts]) => [name, arrange(parts)]));

export const isSheet = (name: string): name is Sheet => name in sheets;

/** Where each piece lies in its sheet's picture. */
export const pieces: Record<string, Area> = Object.fromEntries(
  [...arranged.values()].flatMap(({ areas }) =>
    [...areas].map(([part, area]) => [part, area.map(value => value * FINENESS) as Area]),
  ),
);

/** The path of a piece with the look of a person: the usual one's when the key is empty. */
export function piecePath(part: PartName, person = ''): string {
  const [sheet] = [...arranged].find(([, { areas }]) => areas.has(part))!;
  return `puppet/${sheet}${person && `/${person}`}#${part}`;
}

export function drawSheet(name: Sheet, look: PuppetLook): string {
  const { areas, height } = arranged.get(name)!;
  const body = [...areas]
    .map(([part, [x, y]]) => `<g transform="translate(${x} ${y})">${drawn(part, look)}</g>`)
    .join('');
  return svg(WIDTH * FINENESS, height * FINENESS, `<g transform="scale(${FINENESS})">${body}</g>`);
}
