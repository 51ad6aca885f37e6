/*
 * Paints the vehicle shop: vehicle cards, the grounds behind them and a landscape heading for each
 * kind of way. `WAYS` is put together once when the module loads, which is why `repeat` and `band`
 * have to be defined above it.
 */
import { vehicles } from '../../catalogue/vehicles';
import { icon } from '../icon';
import { color, type Tone, tones } from '../palette';
import type { Painter, RuleSet } from '../rules';
import { circle, ellipse, path, rect, svg } from '../svg';

/**
 * A picture that is missing from the catalogue is shown as a bus.
 */
const vehicle: Painter = async pic =>
  svg(240, 240, await icon(vehicles.find(one => one.pic === pic)?.icon ?? 'bus', 120, 120, 220, 5));

const ground = ({ light, main }: Tone) =>
  svg(
    200,
    290,
    rect(3, 3, 194, 284, 22, { fill: main, line: color.ink }) + rect(12, 12, 176, 266, 15, { fill: light }),
  );

const repeat = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
/**
 * Its lower corners follow the rounded frame in `scenery`, radius 22, so a change to one needs the
 * same change to the other.
 */
const band = (fill: string) => path('M3 180H723V245Q723 267 701 267H25Q3 267 3 245Z', { fill });

/** What a vehicle goes on. */
const WAYS: Record<string, string> = {
  transport: band('#6f7480') + repeat(8, i => rect(24 + i * 90, 208, 50, 8, 4, { fill: color.cream })),
  tiegui:
    band(color.sand) +
    repeat(17, i => rect(18 + i * 42, 196, 16, 30, 3, { fill: color.woodDark })) +
    rect(4, 204, 718, 8, 0, { fill: tones.gray.dark }),
  youlun: band(tones.blue.main) + repeat(8, i => path(`M${24 + i * 88} 206q14 -12 28 0t28 0`, { line: color.white })),
};

/**
 * The way is laid over hills and icons, and the frame is drawn again last, as a line without fill,
 * because the band would cover its lower part. The rule's pattern admits just the three keys of
 * `WAYS`.
 */
const scenery: Painter = async way =>
  svg(
    726,
    270,
    rect(3, 3, 720, 264, 22, { fill: color.sky }) +
      circle(640, 58, 32, { fill: color.gold }) +
      ellipse(130, 56, 62, 18, { fill: color.white }) +
      ellipse(520, 84, 48, 14, { fill: color.white }) +
      path('M3 182Q120 90 260 160T520 150T723 160V182Z', { fill: color.pitchLight }) +
      (await icon('deciduous-tree', 80, 140, 90, 3)) +
      (await icon('stadium', 610, 136, 110, 3)) +
      WAYS[way] +
      rect(3, 3, 720, 264, 22, { line: color.ink, width: 5 }),
  );

export const rules: RuleSet = {
  shop: [
    [/^texture\/card\/(?:small\/)?(\w+)$/, vehicle],
    [/^texture\/head_bg_(transport|tiegui|youlun)$/, scenery],
    [/^texture\/sprite_cardshop_nomal$/, () => ground(tones.cream)],
    [/^texture\/sprite_cardshop_hasbuy$/, () => ground(tones.gray)],
    [/^texture\/sprite_carshop_choose$/, () => ground(tones.green)],
  ],
};
