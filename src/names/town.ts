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

/** Animations of the figures in the town. */
export const CityPlayerAnim = {
  idle: 'idle',
  zuoji: 'zuoji',
  zuoji2: 'zuoji2',
  zuoji_tianma: 'zuoji_tianma',
  zuoji_tianma2: 'zuoji_tianma2',
  angry_idle: 'anger_idle',
  work_idle: 'idle_work',
  kaixin_idle: 'kaixin_idle',
  move1: 'move',
  move2: 'move2',
  angry_move: 'anger_move',
  huanhu_idle: 'hengfu_idle',
  huanhu_move: 'hengfu_move',
  lapao_idle: 'lapao_idle',
  lapao_move: 'lapao_move',
  box_idle: 'box_idle',
  box_move: 'box_move',
  user_caiqiu_fall1: 'user_caiqiu_fall1',
  user_caiqiu_fall2: 'user_caiqiu_fall2',
  user_caiqiu_idle: 'user_caiqiu_idle',
  user_caiqiu_jingya: 'user_caiqiu_idle2',
  user_caiqiu_move: 'user_caiqiu_move',
  user_yiwen_idle: 'user_yiwen_idle',
  user_gecao: 'user_gecao',
  user_qiaozhuan: 'user_qiaozhuan',
  user_xiufu: 'user_qiaowang',
  user_gecao_move: 'user_gecao_move',
  jingya: 'jingya_idle',
  battle_player_move: 'move',
  nanshou: 'nanshou_idle',
  jianxiao: 'jianxiao_idle',
  talk: 'talk',
  talk_move: 'talk_move',
  dance: 'dance',
  dance_: 'dance@',
  dance3: 'dance3',
  dance4: 'dance4',
  dance5: 'dance5',
  dance6: 'dance6',
  dance8: 'dance8',
  dance10: 'dance10',
  dance12: 'dance12',
  cheer: 'cheer',
  cheer_idle: 'cheer_idle',
  syr1: 'syr1',
  syr3: 'syr3',
  idle_tanqi: 'idle_tanqi',
} as const;

/** Groups of the town's boxes. */
export enum CityPhyGroup {
  /** Places that react to the user's figure. */
  interactive = 8,
}

/** The structures that only the second town has. */
export enum BrazilStructure {
  barbecue = 9,
  video = 10,
  qiuyi = 11,
}

/** Whether a structure can be built on. */
export enum StructureState {
  resting = 0,
  upgradable = 1,
  underConstruction = 2,
}

/** What is made while the player is away, by where. */
export enum IdleOutput {
  cookingPot = -1,
  restaurant = 1,
  barbecue = 2,
  video = 3,
  qiuyi = 4,
}

/** The `dlcVersion` of a player who has moved on to the second town. */
export const BRAZIL = 1;

/** After this main task the first town's ground is laid out anew. */
export const LAST_TASK_ON_OLD_GROUND = 2004;

/** The main tasks in which the second town is built. */
export const BrazilTask = { chinatown: 60010, barbecue: 60020, ticket: 60060, video: 60190, qiuyi: 60291 } as const;
