import { Anim } from '../../names/match/Anim';
import { BallEffectType, ShowSKillViewFlow } from '../../names/match/BattleConst';
import { Effect } from '../../names/match/Effect';
import { Skill } from '../../names/match/skills';

/** How an active skill is shown. Times are seconds of match time. */
export interface SkillLook {
  /** In place of the usual tackle, pass, shot or keeper's move. */
  anim?: Anim;
  loop?: boolean;
  /** When a keeper's skill, or the effect on the ball, is over. */
  endTime?: number;
  /** What a keeper holds afterwards. */
  endAnim?: Anim;

  keeperEffect?: Effect;
  /** The effect is a prefab that plays by itself. */
  keeperEffectPrefab?: boolean;
  keeperEfeectDuration?: number;
  keeperEffectPos?: 'keeperPos';
  keeperEffectScale?: number;
  keeperEffectAnim?: string;

  /** The passer's move past his marker. */
  breakTime?: number;
  breakAnim?: Anim;

  ballEffect?: Effect;
  ballEffectLoop?: boolean;
  ballEffectType?: BallEffectType;
  ballEffectAnimName?: string;
  hideBall?: boolean;

  showSkillView?: boolean;
  /** The pass flow when absent. */
  showSKillViewFlow?: ShowSKillViewFlow;
  excuteSkill?: boolean;
  /** In place of `KICK_SEQUENCE`. */
  sequence?: string;
  dontPlayIdle?: boolean;
  /** The skill's effects start with the shot's animation, not at the kick. */
  playSkillStep?: 'begin';
  animStartHideBall?: boolean;
  /** What a marker holds when the duel has taken his last hit point. */
  dieAnim?: Anim;
  resistAnimLoop?: boolean;
  /** Before the flow goes on. */
  delay?: number;
}

/** The script of a kick whose foot meets the ball after so many seconds. */
export const kickAfter = (seconds: number): string => `sleep=${seconds}|shoot=0|sleep=0.5`;

/** The script of an ordinary kick. */
export const KICK_SEQUENCE = kickAfter(0.35);

const looped = (anim: Anim | undefined, more: SkillLook = {}): SkillLook => ({
  anim,
  loop: true,
  endTime: 1.1,
  ...more,
});

const onBall = (ballEffect: Effect, ballEffectAnimName = 'idle'): SkillLook => ({
  ballEffect,
  ballEffectLoop: true,
  ballEffectType: BallEffectType.front,
  ballEffectAnimName,
});

const banner = { showSkillView: true };
const tackle = looped(Anim.sliding_tackle);
const throwToShooter: SkillLook = {
  ...banner,
  showSKillViewFlow: ShowSKillViewFlow.passShoot,
  sequence: kickAfter(0.5),
  dontPlayIdle: true,
};

const skills: Record<string, SkillLook> = {
  [Skill.mq]: looped(Anim.line0_skill_adddef, {
    keeperEffect: Effect.keeper_adddef,
    keeperEffectPrefab: true,
    keeperEfeectDuration: 1.1,
    keeperEffectPos: 'keeperPos',
    keeperEffectScale: 1,
    keeperEffectAnim: 'idle',
  }),
  [Skill.lsshs]: looped(Anim.skill_lsshs),
  [Skill.bctl]: looped(Anim.line0_skill_addhp),
  [Skill.flzz]: { anim: Anim.skill_flzz, loop: false, endTime: 1.8, endAnim: Anim.none },
  [Skill.jgb]: looped(Anim.line0_skill_disruption),
  [Skill.gtgr]: looped(Anim.skill_gtgr),

  [Skill.jzqd]: looped(Anim.line12_skill_jingzhunqiangduan),
  [Skill.xmqd]: looped(Anim.line12_skill_xiongmengqiangduan),
  [Skill.jjxt]: tackle,
  [Skill.fsbq]: tackle,
  [Skill.gs]: tackle,
  [Skill.gqfs]: tackle,
  [Skill.sys]: tackle,
  [Skill.SM]: tackle,
  [Skill.yhby]: tackle,
  [Skill.dgyr]: tackle,
  [Skill.ctzj]: tackle,
  [Skill.mzz]: { ...tackle, ...banner },
  [Skill.rzcq]: looped(Anim.skill_rzcq, banner),
  [Skill.rxcq]: looped(Anim.skill_rxcq, banner),
  [Skill.xfdtt]: looped(Anim.skill_xfdtt, banner),
  [Skill.MGSJ]: looped(Anim.skill_mgsj1, { ...banner, dieAnim: Anim.skill_mgsj2 }),
  [Skill.kkkk]: { anim: Anim.skill_kkkk, resistAnimLoop: true, endTime: 1.1, ...banner },

  [Skill.xjtp]: looped(Anim.shoot, { breakTime: 0.3, breakAnim: Anim.line4_skill_break }),
  [Skill.zsgr]: looped(Anim.short_pass2, { loop: false, excuteSkill: true, breakAnim: Anim.skill_zsgr, ...banner }),
  [Skill.asyq]: { anim: Anim.short_pass1 },
  [Skill.chgr]: { anim: Anim.short_pass1 },
  [Skill.dmzs]: looped(Anim.short_pass2, { endTime: 0.6, ...onBall(Effect.ball_dmzs), hideBall: true }),
  [Skill.cccd]: looped(Anim.short_pass2, { ...onBall(Effect.ball_cccd), hideBall: true }),
  [Skill.szyq]: looped(Anim.short_pass2, { ...onBall(Effect.ball_szyq), hideBall: true }),
  [Skill.qjj]: looped(Anim.skill_qjj, throwToShooter),
  [Skill.bsmc]: looped(Anim.skill_bsmc, { ...throwToShooter, endTime: 1.6, playSkillStep: 'begin' }),
  [Skill.yhcd]: looped(Anim.skill_xingshi, {
    endTime: 2,
    ...banner,
    sequence: kickAfter(0.9),
    animStartHideBall: true,
    ...onBall(Effect.skill_yhcd, 'idle1'),
  }),
};

const openers: Record<string, SkillLook> = {
  [Skill.jjxt]: looped(Anim.skill_jjxt, { ...banner, excuteSkill: true, delay: 0.8 }),
  [Skill.fsbq]: looped(undefined, { ...banner, excuteSkill: true, delay: 0.5 }),
};

/** How active skills are shown, by their codes. One without a row plays with the usual animations. */
export class SkillData {
  static readonly skillMap: ReadonlyMap<string, SkillLook> = new Map(Object.entries(skills));
  /** For skills that open a dribble or a duel. */
  static readonly specialSkillMap: ReadonlyMap<string, SkillLook> = new Map(Object.entries(openers));
}
