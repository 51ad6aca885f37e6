import { color, type ToneName, tones } from '../palette';
import type { RuleSet } from '../rules';
import { raised } from '../surfaces';
import { rect, type Slice, svg } from '../svg';

/** The buttons that code puts in place of others: by number or word, and by size. */
const colors: Record<string, ToneName> = {
  '1': 'green',
  '2': 'yellow',
  '3': 'blue',
  '4': 'red',
  '5': 'purple',
  gray: 'gray',
  light: 'yellow',
  pay: 'orange',
};
const sizes: Record<string, [number, number]> = {
  small: [150, 66],
  mid: [190, 76],
  '': [220, 84],
  new: [220, 84],
  big: [260, 92],
  vbig: [310, 100],
};

const slice: Slice = [34, 30, 34, 36];

export const rules: RuleSet = {
  common: [
    [
      /^texture\/btn\/sprite_btn_tag_(choose|unchoose)$/,
      state => svg(160, 70, raised(160, 70, 20, state === 'choose' ? tones.yellow : tones.cream, 6), slice),
    ],
    [
      /^texture\/btn\/sprite_btn_?([a-z]+|\d+)_?(new|small|mid|big|vbig)?$/,
      (name, size = '') => {
        const [width, height] = sizes[size] ?? sizes['']!;
        return svg(width, height, raised(width, height, 22, tones[colors[name] ?? 'green']), slice);
      },
    ],
    [
      /^texture\/bg\/sprite_btn_(selected|unslect|bg_xuanze2?)$/,
      state => {
        const on = state === 'selected' || state === 'bg_xuanze2';
        return svg(
          96,
          72,
          rect(3, 3, 90, 66, 18, { fill: on ? tones.yellow.main : color.paper, line: color.ink }),
          slice,
        );
      },
    ],
  ],
};
