import type { PointData } from '../../engine/pixi';
import { BrazilTask } from '../../names/town';
import { CityLayer } from '../city/CityConst';

/** One prop of the street. The tasks are main tasks; each rule holds once its task is done. */
export interface BuildingRecord {
  buildingName: string;
  pos: PointData;
  layer: string;
  /** Higher ones are drawn over lower ones. */
  index: number;
  /** Belongs to the ground as it was found, and goes with it. */
  needChange?: true;
  /** Goes when the story is over. */
  isOfStory?: true;
  /** After either of these two it is gone. */
  showTask?: number;
  hiedFinishTask?: number;
  createTask?: number;
  fixedTask?: number;
  fixedSprite?: string;
  nextTask?: number;
  nextPatternSprite?: string;
  showPicTask?: number;
  hideColliderTask?: number;
  /** Where dust rises while it is built. */
  structureAnimPos?: readonly PointData[];
}

/** Props by the keys under which scripts add them. */
export type Level = Readonly<Record<string, BuildingRecord>>;

type Rules = Partial<BuildingRecord>;

const IN_FRONT = 999;

const behind = (buildingName: string, x: number, y: number, index: number, rules?: Rules): BuildingRecord => ({
  buildingName,
  pos: { x, y },
  layer: CityLayer.mid_back,
  index,
  ...rules,
});

const oldField = (name: string, x: number, y: number, rules?: Rules) =>
  behind(name, x, y, IN_FRONT, { layer: CityLayer.mid_mid, needChange: true, ...rules });

const wall = (showTask: number, nextTask: number, stem: string): Rules => ({
  showTask,
  nextTask,
  nextPatternSprite: `mid/wall/sprite_mid_${stem}_break`,
});

const KITCHEN: Rules = { createTask: 50001, isOfStory: true };

const withoutWalls: Level = {
  5: behind('house1', 2231, 327, 5, {
    needChange: true,
    hiedFinishTask: 1005,
    nextTask: 1006,
    nextPatternSprite: 'mid/structure/building/sprite_building_fanShop_1',
  }),
  8: oldField('border_mid', -851.22, 212.7),
  9: oldField('border_mid2', 839.26, 212.7),
  10: oldField('border_right', 1235.12, 413),
  11: behind('ornament_dianxiangan', -2605.46, 315, 4, { isOfStory: true }),
  12: oldField('door_left', -1041.1, 350.02, { fixedTask: 1002, fixedSprite: 'door_left' }),
  13: oldField('door_right', 540.07, 309, { fixedTask: 1003, fixedSprite: 'door_right' }),
  14: behind('house2', -2003, 292, 1, { needChange: true, createTask: 2007 }),
  15: behind('ornament_qiecai', -2212, 257, IN_FRONT, KITCHEN),
  16: behind('ornament_chaocai', -2450, 261, IN_FRONT, KITCHEN),
  17: behind('bus_station', -3271, 274, 0, { createTask: 3005 }),
};

/** The props of the first town. */
export const CityLevel1: Record<'map' | 'map_guidetype1', Level> = {
  map: {
    1: behind('wall2', -2404.68, 364, 2, wall(2007, 2003, 'wall2')),
    2: behind('wall3', -1963.61, 364, 3, wall(2007, 1004, 'wall2')),
    3: behind('wall1', -2988, 364, 4, wall(3005, 3004, 'wall1')),
    ...withoutWalls,
  },
  map_guidetype1: { ...withoutWalls, 17: { ...withoutWalls[17], buildingName: 'bus_station_guidetype1' } },
};

/** The props of the second town. */
export const CityLevelBrazil: Record<'map', Level> = {
  map: {
    2: behind('chinatown', 2188, 294, 0, {
      showPicTask: BrazilTask.chinatown,
      hideColliderTask: BrazilTask.chinatown,
      structureAnimPos: [...[295, 539].flatMap(y => [1977, 2216, 2474].map(x => ({ x, y }))), { x: 2216, y: 779 }],
    }),
  },
};
