import { animalOf } from '../../../pets/animals';
import { type PuppetLook, puppetLook } from '../../../puppet/look';
import { frameOf, type PartName, part } from '../../../puppet/parts';
import { personLook } from '../../../puppet/people';
import { icon } from '../../icon';
import type { RuleSet } from '../../rules';
import { group, svg } from '../../svg';

const SIDE = 100;

/** A piece of a puppet, with its joint seen from the middle of the picture. */
type Placed = [name: PartName, x: number, y: number];

const body = (picture: string): string => picture.replace(/^<svg[^>]*>|<\/svg>$/g, '');

/** Some pieces of a puppet as they are worn, so many times as large. */
function worn(look: PuppetLook, size: number, pieces: Placed[]): string {
  const drawn = pieces.map(([name, x, y]) => {
    const joint = frameOf(name);
    return group(`translate(${x - joint.x} ${y - joint.y}) scale(.5)`, body(part(name, look)));
  });
  return svg(SIDE, SIDE, group(`translate(${SIDE / 2} ${SIDE / 2}) scale(${size})`, ...drawn));
}

/** Hair, face and clothes as things that can be won: each drawn from the key that dresses the puppet with it. */
export const rules: RuleSet = {
  avatar: [
    [
      /^hair\/(?:hair_)?(.+)$/,
      key =>
        worn(personLook(key), 0.9, [
          ['head', 2, 44],
          ['face', 2, 44],
          ['hair', 2, 44],
        ]),
    ],
    [
      /^face\/(?:face_)?(.+)$/,
      key =>
        worn(personLook(key), 1, [
          ['head', 0, 40],
          ['face', 0, 40],
        ]),
    ],
    [
      /^cloth\/[^_]+_?(.*)$/,
      key =>
        worn(personLook(key), 1.9, [
          ['sleeve', 12, -4],
          ['torso', 0, 18],
          ['sleeve', -12, -4],
        ]),
    ],
    [
      /^pant\/[^_]+_?(.*)$/,
      key =>
        worn(personLook(key), 2.2, [
          ['thigh', 6, 0],
          ['thigh', -6, 0],
          ['hips', 0, 0],
        ]),
    ],
    [/^ride\/.*ufo/, async () => svg(SIDE, SIDE, await icon('flying-saucer', 50, 50, 84, 3))],
    [/^ride\/ride2/, async () => svg(SIDE, SIDE, await icon('horse', 50, 50, 84, 3))],
    [
      /^ride\/(.+)$/,
      key =>
        worn(puppetLook(key), 0.66, [
          ['cartBack', 0, 40],
          ['cartSeat', 0, 40],
          ['cartBody', 0, 40],
          ['wheel', -34, 26],
          ['wheel', 34, 26],
        ]),
    ],
    [/^pet\/(.+)$/, async pet => svg(SIDE, SIDE, await icon(animalOf(pet), 50, 50, 84, 3))],
    [
      /^suit\/(.+)$/,
      key =>
        worn(personLook(key), 0.84, [
          ['sleeve', 11, 29],
          ['torso', 0, 50],
          ['head', 2, 21],
          ['face', 2, 21],
          ['hair', 2, 21],
          ['sleeve', -11, 29],
        ]),
    ],
  ],
  pet: [[/^pet\/(.+)$/, async pet => svg(SIDE, SIDE, await icon(animalOf(pet), 50, 50, 92, 3))]],
};
