/** The x of the place before each building at which a player arrives. */
export const UnionEnterPos = {
  stage: -4000,
  caipiao: -3008,
  union: -2228,
  donate: -1100,
  sign: -631,
  notice: 460,
  park: 1468,
  coffee: 2504,
  diamshop: 3184,
  normalshop: 3652,
  team: 4168,
} as const;

/** Half the street's width, and the heights between which it is walked. */
export const PLAZA_STREET = { limit: 4500, bottom: -20, top: 210 } as const;

/** Where a building of a shared field stands. */
export interface BuildingPlace {
  /** What the log calls it. */
  word?: string;
  pos: [x: number, y: number];
  scale?: number;
  /** Middle and size of the ring that it can show on the ground. */
  range?: [x: number, y: number, width: number, height: number];
}

/** The plaza's buildings, in the order in which they are loaded. */
export const plazaBuildings = {
  stage: { word: '大舞台', pos: [-3805, 264], scale: 1.75 },
  caipiao: { word: '彩票', pos: [-2780, 264], scale: 1.75 },
  station: { word: '车站', pos: [-14, 450] },
  notice: { word: '公告', pos: [642, 300] },
  park: { word: '公园', pos: [1700, 282] },
  union: { word: '大厅', pos: [-1897, 233] },
  donate: { word: '募捐', pos: [-954, 264], range: [-1080, 230, 500, 250] },
  sign: { word: '签到', pos: [-480, 270], range: [-680, 230, 500, 250] },
  coffee: { word: '咖啡', pos: [2650, 280], scale: 1.75 },
  shops: { word: '商店大楼', pos: [3750, 280], scale: 1.75 },
  normalshop: { word: '普通商店', pos: [3648, 270] },
  diamshop: { word: '钻石商店', pos: [3184, 270] },
  team: { word: '联队', pos: [4158, 270] },
} satisfies Record<string, BuildingPlace>;

export type PlazaBuilding = keyof typeof plazaBuildings;

/** Who comes, goes and walks: the same events in the plaza and at the stage show. */
export enum PresenceType {
  role_enter = 1,
  role_leave = 2,
  role_move = 3,
  role_refresh = 4,
}

/** The plaza's event that announces floats. */
export const FLOAT_EVENT = 5;

/** The grade of a chest that is a red packet. */
export const RED_PACKET = 10;

export enum UnionShopTag {
  normal = 1,
  diam = 2,
  club = 3,
}

/** What has become of the reward for a level of the association. */
export enum TechReward {
  notYet = 0,
  claimable = 1,
  claimed = 2,
}
