import type { ActivityId } from '../../../names/activities/ActivityId';
import type { Attrs } from '../../../names/squad/attrs';
import type { EquipPool } from '../../../names/squad/equip';
import type { RewardRecord } from '../RewardRecord';
import type { EquipRecord } from './EquipRecord';
import type { Refund } from './GrowthRecord';

export interface EquipList {
  playerEquipList: EquipRecord[];
  /** The player holds more than the bag allows. */
  equipExceedMaxSize?: boolean;
}

/** What a step would change. The first attribute is the one to show. */
export interface StepPreview {
  beforeAttrs: Partial<Attrs>;
  afterAttrs: Partial<Attrs>;
}

export interface BreakPreview extends StepPreview {
  /** In percent, with both kinds of luck. */
  prob: number;
  luckyPoint: number;
  privilegeLuckyPoint: number;
  /** After the break. */
  currMaxLv: number;
}

/** What can be spent on a break, each with what it adds to the chance. */
export interface BreakCosts {
  list: (EquipRecord & { prob: number })[];
  itemInfo: (RewardRecord & { prob?: number })[];
  /** The most that is chosen without the player. */
  needNum: number;
}

export interface NumberOffer {
  numFlag: number;
  skillId: number;
  have: boolean;
}

export interface NumberPreview {
  cost: RewardRecord[];
  changeNumberSkill: NumberOffer[];
}

/** What a pool of equipment costs and promises now. */
export interface EquipPoolRecord {
  type: EquipPool;
  itemOneCost: RewardRecord;
  /** Only of red pools, as `redLeftTimes`. */
  diamOneCost?: RewardRecord;
  diamTenCost?: RewardRecord;
  freeTimes: number;
  /** Milliseconds, or `NO_WAIT`. */
  freeLeftTime: number;
  dayDrawTimes: number;
  maxDayDrawTimes: number;
  yellowLeftTimes: number;
  redLeftTimes?: number;
}

export interface EquipOdds {
  /** By quality, in percent. */
  equipProbInfo: { collections: { collection: number; prob: number }[] };
}

export type EventPoolRecord = EquipPoolRecord & { leftTime: number };

declare module '../../../net/Replies' {
  interface Replies {
    'equip@getEquipInfo': EquipRecord;
    'equip@getNpcEquipInfo': EquipRecord;
    'equip@getEquipList': EquipList;
    'equip@getList': EquipList;
    'equip@previewBreak': BreakPreview;
    'equip@getEquipBreakCostList': BreakCosts;
    'equip@break': EquipRecord & Partial<Refund> & Pick<StepPreview, 'afterAttrs'> & { breakFlag: boolean };
    'equip@previewStar': StepPreview;
    'equip@upStar': EquipRecord;
    'equip@previewDecompose': Refund;
    'equip@decompose': Refund;
    'equip@previewChangeEquipNumber': NumberPreview;
    'equip@changeEquipNumber': EquipRecord;
    'cardShop@getCallEquipInfo': { typeInfo: EquipPoolRecord[] };
    'cardShop@callEquip': Refund;
    'cardShop@getEquipProb': EquipOdds;
  }

  interface ActivityInfos {
    [ActivityId.EquipSpecDrop]: EventPoolRecord;
    [ActivityId.EquipSpecDrop2]: EventPoolRecord;
    [ActivityId.EquipSpecDrop3]: EventPoolRecord;
    [ActivityId.EquipSpecDrop4]: EventPoolRecord;
  }
}
