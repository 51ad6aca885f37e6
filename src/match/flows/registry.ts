import type { LinkSkill, NumberSkill, Skill, VedioSkill } from '../../names/match/skills';
import type { AnyFlow } from './BaseFlow';

/** The plays that have an operation of their own in `WorkFlow`. */
export type Play =
  | 'PassGuoren'
  | 'PassShoot'
  | 'Break'
  | 'MoveJGXL'
  | 'ShootDoor'
  | 'GoalKeeperSkill'
  | 'JS'
  | 'Dianqiu'
  | 'DianqiuDazhan'
  | 'Renyiqiu'
  | 'Line3HorizontalPass'
  | 'Line4HorizontalPass'
  | 'Line4GaokongHorizontalPass'
  | 'Line3Intercept'
  | 'Line4Intercept'
  | 'XJZJ'
  | 'JWQ'
  | 'BWCSCounter'
  | 'XJTTFJCounter'
  | 'QDBS'
  | 'SPQFJ'
  | 'YuanShe'
  | 'KSFJ'
  | 'Wulong';

/** Plain plays, and the flows of active, partner, number and video skills. */
export type FlowFamily = 'play' | 'skill' | 'link' | 'number' | 'vedio';

type FlowClass = new () => AnyFlow;

/** By family and code, as "skill:SDJG". */
export const flowClasses = new Map<string, FlowClass>();

/** When an active skill is played that has a flow of its own: in the order of an attack, each with what follows. */
export type Moment =
  /** The round has opened. The play goes on. */
  | 'opening'
  /** A midfielder comes to his markers. Their duel follows. */
  | 'beforeDuel'
  /** While they fight. The duel ends the step. */
  | 'besideDuel'
  /** In place of their duel. It ends the attack. */
  | 'insteadOfDuel'
  /** In place of their duel. The next step follows, or what the midfielder does at 'solo'. */
  | 'pastMarkers'
  /** The midfielder's own, in place of duel and pass. It leads to the shot. */
  | 'solo'
  /**
   * The midfielder's own, in place of his part in the duel. It has his markers tackle (`playLine2Resist`), and shows what
   * he loses (`passer_def_dam`). The pass follows.
   */
  | 'dribble'
  /** In place of the pass to the shooter. It ends the attack. */
  | 'insteadOfPass'
  /** The passer's own, in place of his high pass. It makes the receiver `ballOwner` and `shootter`. The choice follows. */
  | 'lob'
  /** Against a forward to whom another one plays the ball; the entry's `targetId` names him. It ends the attack. */
  | 'squarePass'
  /** A forward comes to his markers. Their duel follows. */
  | 'beforeBreak'
  /** He has got past them. The choice follows. */
  | 'afterBreak'
  /** The choice has been made. The shot follows. */
  | 'beforeShot'
  /** The same, when none of those is played. There is no shot. */
  | 'insteadOfShot'
  /** The keeper's own. The shot follows. */
  | 'keeper'
  /** The shot turns out to be something else. It leads to another choice, or ends the attack. */
  | 'cross'
  /** The shooter's own. The shot follows. */
  | 'runUp'
  /** The shooter's own, in place of the usual shot, with all that can come of it: see `CurledShot`. It ends the attack. */
  | 'ownShot';

/** What a step or another flow plays by its name. Every other skill says when it is played. */
interface Named {
  play: Play;
  /** They make something of a save. */
  skill: typeof Skill.bwcs | typeof Skill.sjk | typeof Skill.xjttfj;
  link: (typeof LinkSkill)['txfc' | 'dzsy' | 'fjlx' | 'fjlx_counter' | 'xzq' | 'ydjg' | 'hlfr'];
  number: typeof NumberSkill.cqby_2;
  vedio: typeof VedioSkill.fxzd;
}

/** Of several in a frame, the first one is played. */
const codesAt = new Map<Moment, string[]>();

export const skillsAt = (moment: Moment): readonly string[] => codesAt.get(moment) ?? [];

/** Gives active skills their flows, and says when they are played. An upper row goes before those below it. */
export function defineSkillFlows(
  rows: Partial<Record<Skill, { flow: FlowClass; at: Moment | readonly Moment[] }>>,
): void {
  for (const [code, { flow, at }] of Object.entries(rows)) {
    flowClasses.set(`skill:${code}`, flow);
    for (const moment of [at].flat()) codesAt.set(moment, [...skillsAt(moment), code]);
  }
}

/** The partners' skills that are played once the choice has been made, one after the other. */
export const partnerSkills: LinkSkill[] = [];

/** Gives them their flows, in that order. */
export function definePartnerFlows(classes: Partial<Record<LinkSkill, FlowClass>>): void {
  for (const [code, flow] of Object.entries(classes)) {
    flowClasses.set(`link:${code}`, flow);
    partnerSkills.push(code as LinkSkill);
  }
}

/** Gives a family's codes their flows: `defineFlows('link', { [LinkSkill.xzq]: XZQFlow })`. */
export function defineFlows<F extends FlowFamily>(family: F, classes: Partial<Record<Named[F], FlowClass>>): void {
  for (const [code, type] of Object.entries(classes)) flowClasses.set(`${family}:${code}`, type as FlowClass);
}
