import { icon } from '../../icon';
import { color, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { svg } from '../../svg';
import { goal, grandstand, kerb, pitch } from '../../town/ground';
import { standing, weeds } from '../../town/parts';
import { chest, props, wall } from '../../town/props';
import * as shops from '../../town/shops';
import { strips } from '../../town/strips';

const HOME_GOALS: [number, number] = [300, 2110];
const BEACH_GOALS: [number, number] = [350, 1990];

/** Each with the picture that stands for it in dialogs. */
const structures: Record<string, [icon: string, draw: (level: number, isBeach: boolean) => string | Promise<string>]> =
  {
    field: ['stadium', (level, isBeach) => pitch(level, isBeach ? BEACH_GOALS : HOME_GOALS, isBeach)],
    ticket: ['admission-tickets', shops.ticket],
    grandStand1: ['seat', level => grandstand(level === 3 ? 540 : 420, level)],
    grandStand2: ['seat', level => grandstand(660, level)],
    grandStand3: ['seat', level => grandstand(960, level)],
    fanShop: ['t-shirt', shops.fanShop],
    restaurant: ['fork-and-knife-with-plate', shops.restaurant],
    fitnessroom: ['person-lifting-weights', shops.fitnessroom],
    barbecue: ['cut-of-meat', shops.barbecue],
    video: ['film-projector', shops.video],
    qiuyi: ['running-shirt', shops.qiuyi],
  };

const STRUCTURE = `(${Object.keys(structures).join('|')})`;

const structure: Painter = (name, level, path) =>
  structures[name][1](Math.min(3, Math.max(1, Number(level))), path.includes('/brazil/'));

const CHESTS: Record<string, keyof typeof tones> = {
  lv: 'green',
  lan: 'blue',
  zi: 'purple',
  huang: 'yellow',
  hong: 'red',
};
const GRADES = Object.values(CHESTS);

const things: Record<string, () => string | Promise<string>> = {
  ...props,
  kiosk: shops.kiosk,
  scout: shops.scout,
  station: shops.busStation,
  chinatown: shops.chinatown,
  wasteland: () => pitch(0, [300, 1880]),
  plainChest: () => chest({ light: color.paper, main: color.sand, dark: color.wood }),
};

/** The town: streets, buildings and what lies about in them. */
export const rules: RuleSet = {
  main: [
    [new RegExp(`structure/building/sprite_building_${STRUCTURE}_(\\d+)$`), structure],
    [
      new RegExp(`structure/icon/sprite_(?:building_)?${STRUCTURE}`),
      async name => svg(200, 200, await icon(structures[name][0], 100, 100, 180, 4)),
    ],
    [/sprite_field_(left|right)Door_([0-3])$/, (side, level) => goal(Number(level), 0, side === 'right')],
    [/sprite_field_maluya_([0-3])$/, level => kerb(Number(level))],
    [
      /field\/sprite_mid_door_(left|right)(?:_broke([0-2]))?$/,
      (side, stage) => goal(1, stage ? 3 - Number(stage) : 0, side === 'right'),
    ],
    [/wall\/sprite_mid_wall\d(?:_half(\d)|_(break))?$/, (blows, isBroken) => wall(isBroken ? 6 : Number(blows ?? 0))],
    [
      /grass\/sprite_mid_glass(?:_half(\d))?$/,
      left => standing(130, 130, weeds(-14, -8, 34 * Number(left ?? 3)), weeds(10, 4, 28 * Number(left ?? 3))),
    ],
    [
      /^textures\/city\/street\/(home|brazil|spring)\/(sky|distance|ground|front)$/,
      (look, strip) => strips[strip](look),
    ],
    [/mods\/spring\/sprite_map_frontbg$/, () => strips.front('spring')],
    [/mods\/spring\/sprite_mod_backbg$/, () => strips.distance('spring')],
    [/mods\/spring\/sprite_mod_backbg2$/, () => strips.sky('spring')],
    [/^textures\/city\/chest\/(lv|lan|zi|huang|hong)$/, grade => chest(tones[CHESTS[grade]])],
    [/^textures\/player\/sprite_player_hold([12])$/, number => props[`banner${number}`]()],
    [/guide\/sprite_city_guide_jihuashu$/, () => props.plan()],
    [new RegExp(`^textures/city/things/(${Object.keys(things).join('|')})$`), name => things[name]()],
  ],
  common: [
    [/^guide\/road$/, () => props.arrow()],
    [/^texture\/res\/sprite_icon_expressbox0(\d+)$/, grade => chest(tones[GRADES[Number(grade) - 1] ?? 'red'])],
  ],
};
