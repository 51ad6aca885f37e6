import type { BuildingPlace } from './plaza';

export enum CoffeeRole {
  orderer = 1,
  maker = 2,
}

/** What a drink is made of. A recipe is a cup and then its ingredients in ascending order, joined by ",". */
export const CoffeePart = { coffeecup: 1, cup: 2, coffee: 3, ice: 4, milk: 5 } as const;

export type CoffeeStation = keyof typeof CoffeePart;

/** What any cup restores; the rest is the maker's skill. */
export const PLAIN_ENERGY = 60;

const MOST_INGREDIENTS = 2;

export const isCup = (part: number): boolean => part <= CoffeePart.cup;

/** Whether a part can be added to those on a plate: first a cup, then up to two different ingredients. */
export const fitsOnPlate = (plate: readonly number[], part: number): boolean =>
  isCup(part) ? plate.length === 0 : plate.length > 0 && plate.length <= MOST_INGREDIENTS && !plate.includes(part);

/** The cup, then the ingredients in ascending order. */
export const recipeOf = (plate: readonly number[]): string => [...plate].sort((a, b) => a - b).join(',');

/** The station at which a part is taken. */
export const stationOf = (part: number): CoffeeStation | undefined =>
  (Object.keys(CoffeePart) as CoffeeStation[]).find(station => CoffeePart[station] === part);

/** The recipe of each drink, by its type: latte, americano and iced milk. */
export const COFFEE_RECIPES: Readonly<Partial<Record<number, string>>> = { 1: '1,3,5', 2: '2,3,4', 3: '2,4,5' };

/** What becomes of a drink. */
export enum CoffeeOp {
  served = 1,
  thrown = 2,
}

export enum CoffeeEventType {
  make_coffee = 1,
  role_enter = 2,
  coffee_finish = 3,
  role_kick = 4,
  destroy = 5,
  role_operate = 6,
}

/** Where a figure stands that is led to a station, to the table or to the bin. */
export const COFFEE_SPOTS = {
  coffeecup: { x: 290, y: 75 },
  cup: { x: 145, y: 75 },
  coffee: { x: -20, y: 75 },
  ice: { x: -156, y: 75 },
  milk: { x: -312, y: 75 },
  table: { x: 0, y: -84 },
  trash: { x: -250, y: -84 },
};

/** The furniture of the coffee house, in the order in which it is loaded. */
export const coffeeBuildings = {
  table: { word: '桌子', pos: [0, -217] },
  order: { word: '订单', pos: [-241, -480], range: [-154, -460, 200, 200] },
  trash: { word: '垃圾桶', pos: [-358.5, -75], scale: 0.75 },
  exit: { word: '离开', pos: [0, -605] },
  milk: { word: '牛奶', pos: [-281, 155] },
  ice: { word: '制冰机', pos: [-116, 155] },
  coffee: { word: '咖啡机', pos: [-3, 149] },
  cup: { word: '玻璃杯', pos: [155, 135] },
  coffeecup: { word: '咖啡杯', pos: [302, 135] },
} satisfies Record<string, BuildingPlace>;

export const stageBuildings = { exit: { pos: [0, -725] }, obstacle: { pos: [0, -410] } } satisfies Record<
  string,
  BuildingPlace
>;

/** Where the audience of the stage show stands. */
export const AUDIENCE = { left: -231, right: 231, bottom: -569, top: -430 } as const;

export enum LaolunsiStep {
  comming = -1,
  preview = 0,
  onstage = 1,
  praise = 2,
  reward = 3,
  end = 4,
  quit = 5,
}

/** What performers are on the stage for. */
export enum LaolunsiType {
  memberCall = 1,
  equipCall = 2,
  coach = 3,
  fifaArena = 4,
  dianqiu = 5,
}

/** The events of the stage show beside those of presence. */
export enum LaolunsiHandlerType {
  step = 6,
  flower = 7,
  destroy = 8,
  box = 9,
  chat = 10,
}

/** The clips of a figure in the scenes. */
export const ScenePlayerAnim = {
  idle: 'idle',
  tuopanIdle: 'idle_tuopan',
  move1: 'move',
  move2: 'move_tuopan',
  drink: 'drink',
  tu: 'tu',
  cheer: 'cheer',
} as const;
