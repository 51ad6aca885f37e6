export * from './dealt';
export type { SkillEffect } from './SkillRow';
export * from './table';
