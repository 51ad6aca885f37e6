/*
 * Connects the plaza's pictures to their painters: street strips, buildings, floats, cards and
 * ability icons. The pattern for buildings is built from the keys of `houses`, so a new house
 * there is reachable without a change here, and a matched name is sure to have a painter. Digits
 * in names are turned into numbers where a painter or a table needs them.
 */
import { icon } from '../../icon';
import { color, qualityTone, tones } from '../../palette';
import { houses, paradeFloat, shopDoor } from '../../plaza/houses';
import { squareStrips } from '../../plaza/square';
import type { RuleSet } from '../../rules';
import { ellipse, rect, svg } from '../../svg';
import { ink } from '../../town/parts';
import { abilityIcons } from '../features';

/**
 * Indexed directly by the digit in `sprite_path`, so positions must not shift: 5 is the bus and 7
 * the red envelope.
 */
const CARD_PICTURES = ['', 'pickup-truck', 'automobile', 'minibus', '', 'bus', 'racing-car', 'red-envelope'];

/** The plaza, its floats and its hall. */
export const rules: RuleSet = {
  union: [
    [/^street\/(sky|distance|ground|front)$/, strip => squareStrips[strip]()],
    [new RegExp(`^buildings/(${Object.keys(houses).join('|')})$`), name => houses[name]()],
    [/^buildings\/sprite_union_shop_door(open|close)$/, state => shopDoor(state === 'open')],
    [/^float\/(\d)$/, quality => paradeFloat(Number(quality))],
    [
      /^ring$/,
      () =>
        svg(
          300,
          150,
          ellipse(150, 75, 143, 68, { fill: tones.green.light, opacity: 0.35 }) +
            ellipse(150, 75, 143, 68, { line: color.white, width: 5 }),
        ),
    ],
  ],
  unionhuache: [
    [/^sprite_path(\d)$/, async path => svg(130, 130, await icon(CARD_PICTURES[Number(path)], 65, 65, 116, 3))],
    [/^sprite_bg_node(\d)$/, quality => svg(150, 150, rect(3, 3, 144, 144, 20, ink(qualityTone(quality).light)))],
  ],
  'union-ui': [[/^icon\/(\w+)$/, async attr => svg(96, 96, await icon(abilityIcons[attr], 48, 48, 84, 2))]],
};
