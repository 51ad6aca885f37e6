/** The scenes that players walk together. */
export enum SceneType {
  coffee = 1,
  laolunsi = 2,
}

/** Buildings of the town. */
export enum StructureType {
  field = 1,
  ticket = 2,
  grandStand1 = 3,
  grandStand2 = 4,
  grandStand3 = 5,
  fanShop = 6,
  restaurant = 7,
  fitnessroom = 8,
}

/** Posts in the town that a football player is appointed to. */
export enum AppointType {
  cook = 1,
  fridge = 2,
  seller = 3,
}

/** When a pointing hand shows. */
export enum handTiming {
  setinfo = 1,
  trigger = 2,
  finish = 3,
}
