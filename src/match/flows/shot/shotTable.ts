/*
 * Describes the look of every kind of shot as data and picks the entry for a given choice. PLAIN
 * is the common base; blazing lays a trail and a hidden ball over it, and single entries override
 * what differs, the later spread winning. shotKeyOf turns the user's option, the pass type and the
 * skill into a key of skillMap. The spreads are shallow, so nested objects are shared between
 * entries.
 */
import { Anim } from '../../../names/match/Anim';
import { BallEffectType, PassType } from '../../../names/match/BattleConst';
import { Choice } from '../../../names/match/battle';
import { Effect } from '../../../names/match/Effect';
import { Costume, Skill } from '../../../names/match/skills';
import { SPIN } from '../../actors/orders';
import { Kick, Spin } from '../shared/kicks';
import type { Band, Bands, ShotTuning } from './ShotTuning';

/**
 * Both shooting positions are the same for every band; only the keeper's animation, the ball's
 * offset and timing, and the heights vary. FlyY stays undefined unless it is passed, as it is for
 * line8 alone.
 */
const band = (KeeperAnim: Anim, BallOffset: number, OffsetTime: number, BorderY: number, FlyY?: number): Band => ({
  KeeperAnim,
  BallOffset,
  OffsetTime,
  BorderY,
  FlyY,
  ShootPos: [41.5, 9],
  RightShootPos: [-1.2, 9],
});

/**
 * No shot below replaces these bands, so they all hold this one object: a change to a band alters
 * every shot, and changing it at run time would carry over to later shots. BorderY falls from 700
 * at line2 to 200 at line15.
 */
const BANDS: Bands = {
  line2: band(Anim.block_down, 120, 0.06, 700),
  line5: band(Anim.block_newdown, 0, 0.03, 700),
  line8: band(Anim.block_mid, -40, 0.03, 500, 1),
  line12: band(Anim.block_newup, 0, 0.03, 300),
  line15: band(Anim.block_up, 0, 0.03, 200),
};

const PLAIN: ShotTuning = {
  anim: Anim.shoot,
  sequence: Kick.normal,
  speed: 16,
  shootPower: SPIN,
  shootArc: [0.4, 70],
  flyArc: [0.6, 300],
  bands: BANDS,
  endTime: 2.6,
  doorAnim: Anim.door_middle,
  doorAnimTime: 'enter',
  // A net that bulges shows a ball of its own.
  winHideBall: true,
};

/** A shot whose ball has become its trail, and stays in the net. */
const blazing = (effect: Effect, rest: Partial<ShotTuning> = {}, anim = 'idle'): ShotTuning => ({
  ...PLAIN,
  sequence: Kick.long,
  speed: 20,
  endTime: 2.8,
  ballEffect: { effect, anim, type: BallEffectType.front, loop: true },
  hideBall: true,
  doorAnim: Anim.door_up,
  ...rest,
});

/**
 * The interval and times become the interval and count of ball.playEffect in playKickEffects, so 4
 * times at 0.08 covers about a third of a second.
 */
const marks = (effect: Effect, times: number) => ({ effect, anim: 'idle', interval: 0.08, times });

/**
 * The one shot here that keeps the ball visible after a goal: ballWinMove still has to move it,
 * which a hidden ball would not show.
 */
const tuishe: ShotTuning = {
  ...PLAIN,
  anim: Anim.short_pass2,
  speed: 13,
  shootArc: [0.3, 14],
  doorAnim: Anim.door_idle2,
  winHideBall: false,
  ballWinMove: { power: Spin.bounced, duration: 0.6, xOffset: 0.8, arc: [0.35, 0] },
};
/**
 * Also the base of sdsm, which replaces only the speed, 30 for 20, and adds effects. A new arc or
 * net animation here changes that shot too.
 */
const choushe: ShotTuning = { ...PLAIN, speed: 20, shootArc: [0.35, 95], doorAnim: Anim.door_up };
/**
 * Serves the skill mrcf as well, through KEYS, besides being the left option for a pass that is
 * not along the floor.
 */
const lingkong: ShotTuning = { ...PLAIN, anim: Anim.jump_shoot, speed: 18, shootArc: [0.4, 60] };
const touqiu: ShotTuning = {
  ...PLAIN,
  anim: Anim.jump_heading_shoot,
  speed: 14,
  shootArc: [0.6, 25],
  doorAnim: Anim.door_down,
};
/**
 * Kept apart because the table uses it twice: as it stands, and with marks added for the costume.
 * Its speed of 11 replaces the 20 from blazing, while the long kick and door_up are inherited.
 */
const qwsk = blazing(Effect.ball_qwsk, { anim: Anim.skill_qwsk, speed: 11, shootArc: [0.4, 190, 0.4, 60], endTime: 3 });

/** Every kind of shot, by its key. */
export const skillMap: Record<string, ShotTuning> = {
  tuishe,
  choushe,
  lingkong,
  touqiu,

  // Number skills
  lzqs: blazing(
    Effect.ball_number_lzqs,
    { speed: 12, endTime: 2.5, shootArc: [0.5, 100], flyArc: [], doorAnim: Anim.door_up2, showFakeDam: true },
    'idle2',
  ),
  sfss: blazing(Effect.ball_number_sfss, {
    speed: 13,
    shootArc: [0.5, 110],
    doorAnim: Anim.door_up2,
    showFakeDam: true,
  }),
  cqby: blazing(Effect.ball_number_cqby, { speed: 22, shootArc: [0.6, 130], endTime: 3.2 }),

  // Active skills
  blcs: blazing(Effect.ball_blcs, {
    anim: Anim.line4_skill_shoot,
    speed: 26,
    excuteSkill: true,
    doorAnim: Anim.door_break,
  }),
  dgjg: blazing(Effect.ball_trial, {
    anim: Anim.line4_skill_overhead_kick,
    excuteSkill: true,
    playerMirrorBackTime: 0.9,
    shootArc: [0.4, 50],
    doorAnim: Anim.door_break2,
  }),
  jzcs: blazing(Effect.ball_jzcs_ball, { anim: Anim.line4_skill_shoot, shootEffect: marks(Effect.ball_jzcs, 4) }),
  jztc: blazing(Effect.ball_jztc_ball, {
    anim: Anim.line4_jump_heading_shoot,
    shootArc: [0.4, 30],
    doorAnim: Anim.door_down,
  }),
  jdyz: blazing(Effect.ball_jdyz, {
    anim: Anim.skill_jdyz,
    ballMove: { power: Spin.bounced, time: 0.3, xOffset: 1, yOffset: 0, fallTime: 0.3, fallY: 40 },
  }),
  qwsk,
  [`qwsk_${Costume.qwsk}`]: { ...qwsk, shootEffect: marks(Effect.ball_gwzy, 6) },
  rxcs: blazing(Effect.ball_rxcs, { excuteSkill: true, speed: 24, doorAnim: Anim.door_fire, doorAnimTime: 'touch' }),
  dljgt: blazing(Effect.ball_dljgt, {
    anim: Anim.skill_dljgt,
    excuteSkill: true,
    speed: 24,
    doorAnim: Anim.door_break,
  }),
  mhsm: blazing(Effect.ball_ttcs, { speed: 12, keeperFallDownAnim: 'aixin', doorAnim: Anim.door_middle, endTime: 3.2 }),
  sdsm: {
    ...choushe,
    speed: 30,
    shootBodyEffect: { effect: Effect.effect_sdsm, anim: 'idle', loop: false, time: 0.6 },
    shootEffectCustom: { effect: Effect.effect_sdsm, anim: 'idle', duration: 0.8, pos: 'door' },
    loseKeeperEffect: { effect: Effect.effect_sdsm, anim: 'idle', hideTime: 0.6 },
  },
};

/** The active skills whose key is not their code in lower case. */
const KEYS: Record<string, string> = {
  [Skill.blcs]: 'blcs',
  [Skill.dgjg]: 'dgjg',
  [Skill.jztc]: 'jztc',
  [Skill.mrcf]: 'lingkong',
};

/** The key of a shot by what was chosen for it. A skill that has no look of its own is struck like the left option. */
export function shotKeyOf(attOpt: Choice | undefined, passType: PassType, action = '', avatar = ''): string {
  // The pass type settles the pair of ordinary shots, and the left one doubles as the fallback at
  // the end.
  const [left, right] = passType === PassType.floor ? ['tuishe', 'choushe'] : ['lingkong', 'touqiu'];
  // An explicit option wins over the action, which is not looked at in that case.
  if (attOpt === Choice.left) return left;
  if (attOpt === Choice.right) return right;
  const key = KEYS[action] ?? action.toLowerCase();
  // The costume's entry must be tried first, or the general one would always hide it. For rxcs
  // with an avatar that has no entry of its own, the first candidate misses and 'rxcs' is found;
  // an unknown action misses twice and gives the left shot.
  return [`${key}_${avatar}`, key].find(known => known in skillMap) ?? left;
}
