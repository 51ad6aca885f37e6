/*
 * Holds the data of the town's camera tours: where the camera goes, where circle, arrow and road
 * marker stand, and where the player's figure is put. Small builders turn bare numbers into
 * partial tours, and the tables merge these by spreading them into one object. Some tours, such as
 * `stove` and `toGate`, are one object under several keys, so code that reads a tour must not
 * change it.
 */
import type { TownPoint } from './Town';

/** How the town shows the player a place. */
export interface Tour {
  /**
   * May be missing: task 1 has marks and a road but no camera position.
   */
  cameraPos?: TownPoint;
  circlePos?: TownPoint;
  circleSize?: { width: number; height: number };
  /** The layer below "mid" that holds the circle. */
  circleLayer?: string;
  arrowPos?: TownPoint;
  /**
   * `look` sets this together with `noArrow`, and its tours carry no positions for either mark.
   */
  noCircle?: boolean;
  noArrow?: boolean;
  /** Where the marker on the road stands. */
  roadEndPos?: TownPoint;
  /** The player is to walk there, so nothing is locked. */
  needMove?: boolean;
}

/**
 * `marks` also uses it for a width and a height, in spite of the labels.
 */
type Pair = [x: number, y: number];

/**
 * The z of every camera position built here; points on the ground have 0.
 */
const CAMERA_HEIGHT = 5000;

const ground = ([x, y]: Pair): TownPoint => ({ x, y, z: 0 });
const camera = (x: number, y = 0): Tour => ({ cameraPos: { x, y, z: CAMERA_HEIGHT } });
/**
 * `look(12)` gives a camera position of x 12, y 0, z 5000 and both flags.
 */
const look = (x: number, y = 0): Tour => ({ ...camera(x, y), noCircle: true, noArrow: true });
const road = (end: Pair): Tour => ({ roadEndPos: ground(end) });

/**
 * Takes the circle's position, its size and the arrow's position. All three have the same type, so
 * the compiler does not notice when they are swapped.
 */
const marks = (circle: Pair, [width, height]: Pair, arrow: Pair): Tour => ({
  circlePos: ground(circle),
  circleSize: { width, height },
  circleLayer: 'back',
  arrowPos: ground(arrow),
});

/**
 * Serves both the word `MakeFood` and task 4004; a change of its numbers moves both.
 */
const stove: Tour = { ...camera(-1965), ...marks([-1960, 280], [600, 350], [-1955, 600]) };

/** Tours by the word of a goto entry. */
export const taskGotoConfig: Readonly<Record<string, Tour>> = {
  MakeFood: stove,
  GetFood: { ...camera(-2420), ...marks([-2573, 293], [600, 350], [-1955, 600]) },
  StructureField: look(12),
  StructureRestaurant: look(-2287),
  StructureGrandStand1: look(-1731),
  StructureGrandStand2: look(-730, 100),
  StructureGrandStand3: look(-40, 100),
  StructureFanShop: look(1800, 100),
  StructureTicket: look(700),
  StructureFitnessroom: look(2850),
  StructureChinaTown: look(2213),
  StructureWall: look(-2600),
  StructureBeachTicket: look(1367),
  StructureVideo: look(3340),
};

/**
 * Has no road marker, which is how task 3003 uses it; `toGate` adds one.
 */
const gate: Tour = { ...camera(154), ...marks([147, 298], [500, 300], [154, 423]) };
/**
 * The builders `road`, `camera` and `marks` fill separate fields, so the order of the spreads does
 * not matter. Should two parts ever set the same field, the later one would win.
 */
const toGate: Tour = { ...road([154, 280]), ...gate };
const toKitchen: Tour = { ...road([-2014, 350]), ...camera(-1990), ...marks([-2007, 329], [600, 250], [-2014, 469]) };
/**
 * Leaves the camera out on purpose of its two users: task 1 adds `needMove` instead, and task 2
 * adds a camera position.
 */
const toCounter: Tour = { ...road([-2500, 300]), ...marks([-2491, 280], [400, 200], [-2491, 600]) };

/** Tours by the id of a main task; 1 and 2 are tasks that a tutorial sets. */
export const taskIdConfig: Readonly<Record<number, Tour>> = {
  1: { ...toCounter, needMove: true },
  2: { ...toCounter, ...camera(-2350) },
  1001: { ...road([-795, 484]), ...camera(-750), ...marks([-822, 365], [1800, 750], [-795, 484]) },
  1002: { ...road([-1000, 350]), ...camera(-1000), ...marks([-1050, 388], [700, 400], [-1028, 543]) },
  1003: { ...road([559, 350]), ...camera(560), ...marks([551, 356], [700, 400], [559, 509]) },
  1004: toKitchen,
  1005: { ...road([1600, 270]), ...camera(1800), ...marks([1583, 281], [600, 350], [1607, 419]) },
  1006: { ...road([1910, 270]), ...camera(1800), ...marks([1900, 300], [500, 250], [1916, 432]) },
  1007: toGate,
  2001: toKitchen,
  2002: toGate,
  2003: { ...road([-2430, 350]), ...camera(-2420), ...marks([-2439, 333], [500, 250], [-2430, 450]) },
  2004: toGate,
  2005: { ...road([-2246, 280]), ...camera(-2310), ...marks([-2266, 301], [1000, 450], [-2246, 466]) },
  2006: toGate,
  3001: toGate,
  3003: gate,
  3004: { ...road([-3009, 350]), ...camera(-3018), ...marks([-3028, 334], [800, 250], [-3009, 471]) },
  3005: { ...road([-3053, 150]), ...camera(-3096), ...marks([-3084, 139], [1000, 500], [-3053, 237]) },
  4004: stove,
};

/** Where the player's figure is put, by the name of a place. */
export const posTypeGotoConfig: Readonly<Record<string, { pos: TownPoint }>> = {
  StructureFanShop: { pos: ground([1826, 104]) },
  GetFood: { pos: ground([-2527, 90]) },
  StructureChinaTown: { pos: ground([2213, 270]) },
  StructureBarbecue: { pos: ground([-1708, 278]) },
  StructureWall: { pos: ground([-2600, 278]) },
  StructureBeachTicket: { pos: ground([1367, 178]) },
  StructureVideo: { pos: ground([3340, 252]) },
};
