/** A food in the bag. */
export interface BagFood {
  itemId: number;
  num: number;
  name: string;
  pic: string;
}

/** A food on the shelves. */
export interface ShelvedFood {
  /** Its slot, from 1. */
  index: number;
  pic: string;
  num: number;
  /** It is being eaten. */
  currCost?: boolean;
  leftProcess: number;
  maxProcess: number;
  /** Numbers joined by ","; the first is the seconds that it lasts. */
  param1: string;
}

export interface FridgeInfo {
  bagFoodList: BagFood[];
  foodList: ShelvedFood[];
  /** The most of a food in one slot. */
  maxFoodNum: number;
  /** Seconds. */
  allFoodCostTime: number;
  allFoodGetReward: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'player@getShelvesFoodInfo': FridgeInfo;
  }
}

/** The share of a food that is left. */
export const shareLeft = (food: ShelvedFood): number => (food.currCost ? food.leftProcess / food.maxProcess : 1);

export const secondsLeft = (food: ShelvedFood): number => Number.parseFloat(food.param1) * shareLeft(food);
