import type { PointData } from '../../engine/pixi';
import { BrazilStructure, BrazilTask, StructureType } from '../../names/town';
import { CityLayer, isBrazil, isGuideType1 } from '../city/CityConst';

/** Where a structure stands in a town. */
export interface StructureConfig {
  type: number;
  buildingName: string;
  pos: PointData;
  /** Its place at the levels at which that is another. */
  posAtLevel?: Partial<Record<number, PointData>>;
  /** Where its price flies to, and where its reward flies from. */
  costResPos: PointData;
  rewardPos?: PointData;
  /** Where dust rises while it is built. */
  structureAnimPos: PointData[];
  layer: string;
  /** The main task that reveals it. */
  showBuildingTask?: number;
  /** Its picture is part of another building. */
  isHidePic?: boolean;
}

export const at = (x: number, y: number): PointData => ({ x, y });

/** From "x,y x,y …". */
const points = (text: string): PointData[] =>
  text.split(' ').map(pair => at(...(pair.split(',').map(Number) as [number, number])));

const shifted = ({ structureAnimPos }: StructureConfig, dx: number, dy: number) =>
  structureAnimPos.map(({ x, y }) => at(x + dx, y + dy));

const field: StructureConfig = {
  type: StructureType.field,
  buildingName: 'field',
  pos: at(-133, 356),
  costResPos: at(-73, 348),
  layer: CityLayer.mid_back,
  structureAnimPos: [
    '-1265,345 -1135,460 -976,568 -991,333 -881,433 -724,531 -764,332 -624,436 -492,551 -530,316 -394,429 -251,544',
    '-293,316 -145,441 0,551 -73,302 174,302 106,433 298,442 240,560 464,555 401,292 532,424 695,548 650,297',
    '767,426 926,550 916,315 1059,434 1168,550 1154,303 1307,434 1416,550 1397,301 1542,436 1651,546 1781,496',
  ].flatMap(points),
};

const ticket: StructureConfig = {
  type: StructureType.ticket,
  buildingName: 'ticket',
  pos: at(433, 224),
  costResPos: at(634, 341),
  rewardPos: at(276, 384),
  layer: CityLayer.mid_mid,
  structureAnimPos: points('495,311 336,304 360,191 510,190'),
};

const grandStand1: StructureConfig = {
  type: StructureType.grandStand1,
  buildingName: 'grandStand1',
  pos: at(-1803, 528),
  posAtLevel: { 1: at(-1803, 570), 2: at(-1803, 570), 3: at(-1945, 528) },
  costResPos: at(-1811, 351),
  layer: CityLayer.mid_mid,
  structureAnimPos: [
    '-1753,427 -1801,254 -1642,247 -1481,311 -1571,425 -1309,385',
    '-1416,490 -1418,651 -1743,601 -1576,586 -1450,762 -1613,718',
  ].flatMap(points),
};

const fanShop: StructureConfig = {
  type: StructureType.fanShop,
  buildingName: 'fanShop',
  pos: at(1435, 327),
  posAtLevel: { 3: at(1483, 327) },
  costResPos: at(1843, 442),
  rewardPos: at(1638, 506),
  layer: CityLayer.mid_back,
  structureAnimPos: points('1779,349 1571,338 2004,333 2216,380 2216,581 1951,546 1651,546 1593,744 1812,678 2071,740'),
};

const restaurant: StructureConfig = {
  type: StructureType.restaurant,
  buildingName: 'restaurant',
  pos: at(-2250, 293),
  costResPos: at(-2336, 371),
  layer: CityLayer.mid_back,
  structureAnimPos: points('-2591,341 -2454,529 -2310,338 -2162,507 -2041,313'),
};

const map: StructureConfig[] = [
  field,
  ticket,
  grandStand1,
  {
    type: StructureType.grandStand2,
    buildingName: 'grandStand2',
    pos: at(-670, 617),
    posAtLevel: { 3: at(-670, 647) },
    costResPos: at(-750, 629),
    layer: CityLayer.mid_back,
    structureAnimPos: points('-894,495 -702,487 -521,478 -791,604 -564,604'),
  },
  {
    type: StructureType.grandStand3,
    buildingName: 'grandStand3',
    pos: at(447, 630),
    posAtLevel: { 3: at(447, 659.6) },
    costResPos: at(-6, 628),
    layer: CityLayer.mid_back,
    structureAnimPos: points('17,478 219,484 428,473 648,484 860,480 991,562 743,589 534,567 85,569 299,579'),
  },
  fanShop,
  restaurant,
  {
    type: StructureType.fitnessroom,
    buildingName: 'fitnessroom',
    pos: at(2400, 327),
    costResPos: at(2860, 434),
    layer: CityLayer.mid_back,
    structureAnimPos: points('2557,338 2839,402 3074,325 3331,393 2628,544 3078,520'),
  },
];

const map_guideType1 = map.map(entry =>
  entry === field || entry === grandStand1 ? { ...entry, buildingName: `${entry.buildingName}_guidetype1` } : entry,
);

const map_brazil: StructureConfig[] = [
  { ...field, pos: at(284, 355), costResPos: at(344, 347), structureAnimPos: shifted(field, -417, -281) },
  {
    ...ticket,
    pos: at(1126, 214),
    costResPos: at(1327, 324),
    rewardPos: at(969, 367),
    structureAnimPos: shifted(ticket, 693, -17),
    showBuildingTask: BrazilTask.ticket,
  },
  {
    ...fanShop,
    pos: at(2164, 284),
    posAtLevel: undefined,
    costResPos: at(1843, 301),
    rewardPos: at(2378, 474),
    structureAnimPos: shifted(fanShop, 0, -141),
    isHidePic: true,
  },
  {
    ...restaurant,
    pos: at(2280, 284),
    costResPos: at(-2336, 230),
    structureAnimPos: shifted(restaurant, 0, -141),
    isHidePic: true,
  },
  {
    type: BrazilStructure.barbecue,
    buildingName: 'barbecue',
    pos: at(-1796, 290),
    costResPos: at(-1882, 358),
    layer: CityLayer.mid_back,
    structureAnimPos: points('-1933,328 -1682,328 -1423,328 -1845,570 -1453,570'),
  },
  {
    type: BrazilStructure.video,
    buildingName: 'video',
    pos: at(3230, 270),
    costResPos: at(3144, 341),
    layer: CityLayer.mid_back,
    structureAnimPos: points('2990,278 3222,278 3488,278 3758,278 2990,556 3222,556 3488,556 3758,556'),
    showBuildingTask: BrazilTask.video,
  },
  {
    type: BrazilStructure.qiuyi,
    buildingName: 'qiuyi',
    pos: at(-2600, 365),
    costResPos: at(-2550, 520),
    layer: CityLayer.mid_back,
    structureAnimPos: points('-2583,570 -2762,328 -2511,328 -2252,328 -2320,570'),
  },
];

/** The structures of the player's town, and the folder of their pictures. */
export function structuresOfTown(): { entries: StructureConfig[]; pictures: string } {
  if (isBrazil()) return { entries: map_brazil, pictures: 'textures/city/brazil' };
  if (isGuideType1()) return { entries: map_guideType1, pictures: 'textures/city/guidetype1' };
  return { entries: map, pictures: 'textures/city' };
}
