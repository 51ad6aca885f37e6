/*
 * Draws items, equipment, the quality frames behind them and shirts with numbers. An item's path
 * gives a picture name, which is looked up in the catalogue and, failing that, turned into an icon
 * by its words; `itemPicture` then sets the icon on a square canvas. That function and the shirt
 * are exported, so a change to their size or coordinates reaches other painters too.
 */
import { itemByPic } from '../../catalogue/items';
import { icon } from '../icon';
import { letters } from '../lettering';
import { color, qualityTone, tones } from '../palette';
import type { RuleSet } from '../rules';
import { circle, outlined, path, rect, svg } from '../svg';
import { iconForName } from '../words';

const SIDE = 100;

/** An item's picture: an icon, with a small one at its corner where two things say what it is. */
export async function itemPicture(icons: string | [string, string]): Promise<string> {
  // A single string is wrapped in a list, which leaves `corner` undefined. With two icons the main
  // one shrinks from 80 to 76 and moves up and left to make room for the other.
  const [main, corner] = typeof icons === 'string' ? [icons] : icons;
  if (!corner) return svg(SIDE, SIDE, await icon(main, 50, 50, 80, 3));
  return svg(SIDE, SIDE, (await icon(main, 46, 46, 76, 3)) + (await icon(corner, 74, 74, 42, 3)));
}

/** The frame behind an item, in the colour of its quality, with a light from above. */
function qualityFrame(quality: string): string {
  const { light, main, dark } = qualityTone(quality);
  // Only qualities from 5 up get the two diagonal streaks; for the rest the empty string adds
  // nothing to the frame.
  const shine =
    Number(quality) > 4
      ? path('M14 60 60 14h22L14 82ZM14 98 98 14h8L14 106Z', { fill: color.white, opacity: 0.28 })
      : '';
  return svg(
    120,
    120,
    rect(3, 3, 114, 114, 22, { fill: dark, line: color.ink, width: 5 }) +
      rect(8, 8, 104, 100, 17, { fill: main }) +
      rect(14, 14, 92, 88, 13, { fill: light, opacity: 0.55 }) +
      shine +
      rect(22, 11, 76, 6, 3, { fill: color.white, opacity: 0.6 }),
    [36, 36, 36, 36],
  );
}

export const SHIRT = 'M32 12 12 22 4 44 20 50V92Q50 98 80 92V50L96 44 88 22 68 12Q60 22 50 22T32 12Z';

/** A shirt with a number on it. */
export async function numberShirt(number: string, tone = tones.blue): Promise<string> {
  // Returns bare shapes for a space of 100 by 100, not a finished picture, so the caller must wrap
  // them in `svg` and may scale them first. The shaded side and the collar repeat points of SHIRT
  // and have to move with it.
  return (
    outlined(path(SHIRT, { fill: tone.main }), 3) +
    path('M20 50V92Q30 95 36 95V30Q20 24 12 22L4 44Z', { fill: tone.light, opacity: 0.35 }) +
    path('M32 12Q40 22 50 22T68 12', { line: color.white, width: 5 }) +
    (await letters(number, 50, 58, 44, { lineWidth: 4 }))
  );
}

const float = async (quality: string) => {
  const { main, dark, light } = qualityTone(quality);
  return svg(
    SIDE,
    SIDE,
    outlined(
      path('M10 62h80l-8 18H18Z', { fill: dark }) +
        rect(20, 42, 60, 22, 6, { fill: main }) +
        path('M50 8 62 42H38Z', { fill: light }) +
        circle(28, 82, 9, { fill: '#57463a' }) +
        circle(72, 82, 9, { fill: '#57463a' }),
      3,
    ) + (await icon('soccer-ball', 50, 34, 26, 2)),
  );
};

/**
 * The first match wins, and a pattern may match anywhere in the name in either case, so the order
 * of entries decides for a name that fits several. `kuzi` reaches the shorts.
 */
const equipment: [RegExp, string][] = [
  [/shoe|boot|xie/i, 'running-shoe'],
  [/glove|shoutao/i, 'gloves'],
  [/sock|wa/i, 'socks'],
  [/short|ku/i, 'shorts'],
  [/shirt|yi/i, 'running-shirt'],
  [/watch|band/i, 'watch'],
  [/guard|hu/i, 'shield'],
];
const anyEquipment = ['running-shoe', 'gloves', 'socks', 'shorts', 'running-shirt', 'watch'];

/**
 * A name that no pattern knows is given an icon by its length: `equip_03` has 8 characters, 8 % 6
 * = 2, so socks. Names of equal length therefore look alike.
 */
const equipmentIcon = (pic: string): string =>
  equipment.find(([pattern]) => pattern.test(pic))?.[1] ?? anyEquipment[pic.length % anyEquipment.length]!;

/** Currencies that the top bar knows by other names than their records do. */
const BAR_NAMES: Record<string, string> = {
  gold: 'icon_money',
  icon_competiton: 'icon_kfmatch3',
  icon_tour: 'icon_chuanpiao',
};

/**
 * Under `texture/res`, the shirt and float rules come before the general one, whose pattern fits
 * their paths too. The general rule tries the name or its alias from BAR_NAMES, then the name with
 * `icon_` in front, and last its words.
 */
export const rules: RuleSet = {
  common: [
    [/^texture\/bg\/sprite_item_bg(\d+)$/, qualityFrame],
    [/^texture\/res\/sprite_icon_number(\d+)$/, async number => svg(SIDE, SIDE, await numberShirt(number))],
    [/^texture\/res\/sprite_icon_huache(\d+)$/, float],
    [
      /^texture\/res\/sprite_(?:res_)?(?!collect_|icon_expressbox)(\w+)$/,
      pic => itemPicture((itemByPic(BAR_NAMES[pic] ?? pic) ?? itemByPic(`icon_${pic}`))?.icon ?? iconForName(pic)),
    ],
    [
      /^texture\/equip\/icon_equipNum(\d+)$/,
      async number =>
        svg(
          48,
          48,
          circle(24, 24, 21, { fill: tones.blue.main, line: color.ink }) + (await letters(number, 24, 24, 28)),
        ),
    ],
    [/^texture\/equip\/(\w+)$/, pic => itemPicture(equipmentIcon(pic))],
    [/^texture\/pipei\/sprite_icon_(\w+)$/, pic => itemPicture(['wrapped-gift', iconForName(pic)])],
  ],
  equip: [
    [
      /^numIcon\/_(\d+)$/,
      async number =>
        svg(
          48,
          48,
          rect(3, 3, 42, 42, 12, { fill: tones.purple.main, line: color.ink }) +
            (await letters(`+${number}`, 24, 24, 24)),
        ),
    ],
  ],
};
