export { BattleType } from './battle';

/** How what is drawn follows what is computed. Distances are pixels of the pitch. */
export class BattleConst {
  /** Rate at which a drawn position catches up with its logical one. */
  static readonly SmoothSpeed = 25;
  /** A move has arrived when the squared distance to its target is below this. */
  static readonly ArriveDistance = 0.05;
  /** A drawn ball that lags further behind its height jumps to it. */
  static readonly BallYMaxDiff = 10;
}

/** The side of an actor: `left` is the record's `attTeam`, `right` its `defTeam`. */
export enum BattleTeam {
  left = 'left',
  right = 'right',
  ball = 'ball',
}

/** The side that attacks in a round. */
export enum AttSide {
  left = 1,
  right = 2,
}

/** The line in which a member plays. */
export enum BattleLine {
  goal_keeper = 0,
  back = 1,
  def_midfield = 2,
  att_midfield = 3,
  foward = 4,
}

/** Keys of an actor's components. */
export enum BattleComponent {
  animation = 0,
  move = 1,
  hud = 2,
  fly = 3,
  against = 4,
}

/** The steps of a round. `zhanshu` stands for the tactics panel, and only the tutorial is asked with it. */
export enum BattleStep {
  zhanshu = 0,
  init = 1,
  break = 2,
  pass_guoren = 3,
  pass_skill = 4,
  pass_shoot = 5,
  shoot_skill = 6,
  goalKeeper_enemy_skill = 7,
  goalKeeper_user_skill = 8,
  shoot = 9,
  qte_shoot = 10,
  qte_def = 11,
  turn_end = 12,
  js = 13,
  dianqiu = 14,
  dianqiu_dazhan = 15,
  renyiqiu = 16,
  jiaoqiu = 17,
  fjlx = 18,
}

/** The states of an actor; `shootted` and those that begin with "ball" are the ball's. */
export enum FSMState {
  none = 0,
  idle = 1,
  move = 2,
  shoot = 3,
  shootted = 4,
  ball_move = 5,
  ball_move_worldpos = 6,
  ball_bezier = 7,
  ball_curve = 8,
  skill = 9,
}

/** The way a player faces, or the ball travels and spins. */
export enum Directional {
  left = 0,
  right = 1,
}

/** Along the ground, or over the top. */
export enum PassType {
  floor = '5',
  overHead = '6',
}

/** How a shot is struck: placed, with power, with the head, as a volley, or by one of two skills. */
export enum ShootType {
  tuishe = 0,
  choushe = 1,
  touqiu = 2,
  lingkong = 3,
  skill_dgjg = 4,
  skill_blcs = 5,
}

/** What came of a shot, as flows show it. Frames have other numbers: `ShotCode`. */
export enum ShootResult {
  lose = 0, // saved
  win = 1, // goal
  fly = 2, // off target
  doorBorder = 3, // post
  wulong = 4, // own goal
  win2 = 6, // goal without a dive
  jiaoqiu = 13, // corner
  tuoshou = 15, // parried
}

/** The skill whose counter-attack a round is. */
export enum RoundType {
  none = 0,
  xjttfj = 1,
  vedio_djfj = 2,
  link_fjlx = 3,
}

/** A penalty for a foul, or one that a skill has won. */
export enum DianQiuType {
  normal = 0,
  ZFYTL = 1,
}

/** The decision that a frame announces: `DM` before a shot from the ground, `GK` after a high ball. */
export enum PanelType {
  TP = 1,
  DM = 2,
  GK = 3,
  DQ = 4,
  SM = 5,
  RYQ = 6,
  DD = 7,
}

/** The forms of the choice panel: shot, penalty, free kick. */
export enum QteType {
  normal = 'normal',
  dianqiu = 'dianqiu',
  renyiqiu = 'renyiqiu',
}

/** The kind of play in progress. */
export enum BattleFlow {
  none = 0,
  pass = 1,
  break = 2,
  shoot = 3,
}

/** The flow in which a skill's banner shows. */
export enum ShowSKillViewFlow {
  pass = 0,
  passShoot = 1,
}

/** A member holds at most one skill of each kind. `heti` is a combination, `link` a partner's skill. */
export enum SkillType {
  active = 1,
  equip = 2,
  number = 3,
  vedio = 4,
  heti = 11,
  link = 12,
  skin = 99,
}

/** Keys of what lies on a player. */
export const Buff = {
  xuanyun: 'xuanyun', // stunned
  zhongshang1: 2, // heavily injured
  zhongshang2: 3,
  controlled: 4,
  jijia: 'jijia', // armoured
  shihua: 'shihua', // petrified
  shoushang: 'shoushang', // injured
  forbidSkill: 'forbidSkill',
  frzs: 'frzs', // shielded
} as const;
export type Buff = (typeof Buff)[keyof typeof Buff];

/** A controlled player ignores orders to run and to tackle. */
export enum PlayerState {
  none = 0,
  controlled = 1,
}

/** Icons over a player: injured, silenced. */
export enum Status {
  blpq = 1,
  chenmo = 2,
}

/** The pooled bars, numbers and banners over players. */
export enum HudType {
  leftHp = 0,
  rightHp = 1,
  dam = 2,
  cripDam = 3,
  recover = 4,
  sprite = 5,
  fly = 6,
  equip = 7,
  vedio = 8,
  against = 9,
  mrt = 10,
}

/** Where an effect of the ball is shown. */
export enum BallEffectType {
  back = 0,
  front = 1,
  ground_back = 2,
  ground_front = 3,
  /** Copies that stay where the ball was. */
  unfollow_multi_intervals = 4,
  ball_pos = 5,
}

/** The phases of a zoom: in, holding, back. */
export enum CameraFocus {
  none = 0,
  foucs = 1,
  wait = 2,
  caustics = 3,
}

/** The referee's calls: offside, free kick, corner, appeal against a goal. */
export enum RefereeType {
  yuewei = 1,
  renyiqiu = 2,
  jiaoqiu = 3,
  jinqiuShensu = 4,
}

/** The faces of a keeper as the shot comes: a grimace, or all attention. */
export enum Emoji {
  guilian = 'guilian',
  renzhen = 'renzhen',
}

/** What the choice panel tells the match. */
export enum BattleHandleType {
  onOpenQte = 1,
  onOpenQteEnd = 2,
}
