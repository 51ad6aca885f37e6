import { svg } from '../../paint/svg';
import type { PuppetLook } from '../look';
import { type Frame, frames, type Piece } from '../pieces';
import * as body from './body';
import { hair } from './hair';
import { face, head } from './head';
import * as props from './props';

type Draw = (look: PuppetLook) => string;

const wholeHead: Draw = look => head(look) + face(look) + hair(look);

/** Every drawing that exists, with the piece whose room it fills. */
const drawings = {
  hand: ['hand', body.hand],
  foreArm: ['foreArm', body.foreArm],
  upperArm: ['upperArm', body.upperArm],
  sleeve: ['sleeve', body.sleeve],
  longSleeve: ['sleeve', body.longSleeve],
  lowerSleeve: ['lowerSleeve', body.lowerSleeve],
  foot: ['foot', body.foot],
  shin: ['shin', body.shin],
  trouserShin: ['shin', body.trouserShin],
  thigh: ['thigh', body.thigh],
  trouserThigh: ['thigh', body.trouserThigh],
  hips: ['hips', body.hips],
  skirt: ['skirt', body.skirt],
  torso: ['torso', body.torso],
  glove: ['glove', body.glove],
  openGlove: ['glove', body.openGlove],
  head: ['head', head],
  face: ['face', face],
  hair: ['hair', hair],
  wholeHead: ['hair', wholeHead],
  question: ['symbol', props.symbols.question],
  surprise: ['symbol', props.symbols.surprise],
  anger: ['symbol', props.symbols.anger],
  heart: ['symbol', props.symbols.heart],
  note: ['symbol', props.symbols.note],
  spark: ['symbol', props.symbols.spark],
  tears: ['tears', props.tears],
  sweat: ['tears', props.sweat],
  ball: ['ball', props.ball],
  hammer: ['tool', props.hammer],
  mower: ['tool', props.mower],
  tray: ['tool', props.tray],
  cartBody: ['cart', props.cartBody],
  cartBack: ['cart', props.cartBack],
  cartSeat: ['seat', props.cartSeat],
  wheel: ['wheel', props.wheel],
  horse: ['horse', props.horse],
} satisfies Record<string, [Piece, Draw]>;

export type PartName = keyof typeof drawings;

/** The room of a drawing. */
export const frameOf = (name: PartName): Frame => frames[drawings[name][0] as Piece];

/** Figures are also shown larger than they are built, so their pictures have twice the size. */
export const FINENESS = 2;

/** One piece in its room, from the upper left corner. */
export function drawn(name: PartName, look: PuppetLook): string {
  const { x, y } = frameOf(name);
  const draw: Draw = drawings[name][1];
  return `<g transform="translate(${x} ${y})">${draw(look)}</g>`;
}

/** One piece of a puppet as a picture, ready for its slot. */
export function part(name: PartName, look: PuppetLook): string {
  const { width, height } = frameOf(name);
  return svg(width * FINENESS, height * FINENESS, `<g transform="scale(${FINENESS})">${drawn(name, look)}</g>`);
}
