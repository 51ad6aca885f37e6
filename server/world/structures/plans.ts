import { BrazilStructure, BrazilTask, StructureType } from '../../../src/names/town';

/** What the next level of a structure asks. */
interface Step {
  gold: number;
  /** The team level from which it is offered. */
  teamLevel: number;
  seconds: number;
}

export interface Plan {
  /** In the names of its pictures. */
  key: string;
  /** To the levels 1, 2 and 3. */
  steps: Step[];
  /** What it does at a level. */
  effect(level: number): string;
  /** It stands in the second town, and may be built from this main task on. */
  brazilTask?: number;
}

/** Percent that each level adds: of pitch and stands to the takings, of the gym to the restaurant's yield. */
export const GATE_BONUS = 10;
export const GYM_BONUS = 20;

const SECONDS = [3, 5, 8];

/** Each step is a price in thousands and a team level. */
const steps = (...rows: [thousands: number, teamLevel: number][]): Step[] =>
  rows.map(([thousands, teamLevel], i) => ({ gold: thousands * 1000, teamLevel, seconds: SECONDS[i] }));

const drawsCrowds = (level: number) => `球迷增加，门票收入提升${level * GATE_BONUS}%`;
const yields = (what: string) => (level: number) => (level === 1 ? `开始产出${what}` : `${what}产量提升至${level}倍`);

export const plans: Readonly<Record<number, Plan>> = {
  [StructureType.field]: {
    key: 'field',
    steps: steps([0, 1], [200, 12], [1500, 32]),
    effect: drawsCrowds,
  },
  [StructureType.ticket]: {
    key: 'ticket',
    steps: steps([20, 3], [150, 10], [900, 26]),
    effect: yields('门票收入'),
  },
  [StructureType.grandStand1]: {
    key: 'grandStand1',
    steps: steps([30, 2], [260, 15], [1800, 35]),
    effect: drawsCrowds,
  },
  [StructureType.grandStand2]: {
    key: 'grandStand2',
    steps: steps([60, 6], [400, 18], [2400, 40]),
    effect: drawsCrowds,
  },
  [StructureType.grandStand3]: {
    key: 'grandStand3',
    steps: steps([100, 8], [600, 22], [3200, 45]),
    effect: drawsCrowds,
  },
  [StructureType.fanShop]: {
    key: 'fanShop',
    steps: steps([0, 1], [300, 16], [2000, 38]),
    effect: yields('球迷礼物'),
  },
  [StructureType.restaurant]: {
    key: 'restaurant',
    steps: steps([0, 1], [180, 13], [1200, 30]),
    effect: yields('球员经验'),
  },
  [StructureType.fitnessroom]: {
    key: 'fitnessroom',
    steps: steps([120, 9], [800, 24], [4000, 50]),
    effect: level => `球员胃口大开，餐厅产量提升${level * GYM_BONUS}%`,
  },
  [BrazilStructure.barbecue]: {
    key: 'barbecue',
    steps: steps([0, 1], [2000, 55], [6000, 65]),
    effect: yields('教练经验'),
    brazilTask: BrazilTask.chinatown,
  },
  [BrazilStructure.video]: {
    key: 'video',
    steps: steps([1000, 1], [3000, 60], [8000, 70]),
    effect: yields('比赛录像'),
    brazilTask: BrazilTask.video,
  },
  [BrazilStructure.qiuyi]: {
    key: 'qiuyi',
    steps: steps([1500, 1], [4000, 62], [9000, 75]),
    effect: yields('金丝线'),
    brazilTask: BrazilTask.qiuyi,
  },
};
