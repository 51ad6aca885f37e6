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

/** Gives codes their flows: `defineFlows('skill', { [Skill.sdjg]: SDJGFlow })`. */
export function defineFlows(family: 'play', classes: Partial<Record<Play, FlowClass>>): void;
export function defineFlows(family: Exclude<FlowFamily, 'play'>, classes: Record<string, FlowClass>): void;
export function defineFlows(family: FlowFamily, classes: Record<string, FlowClass>): void {
  for (const [code, type] of Object.entries(classes)) flowClasses.set(`${family}:${code}`, type);
}
