import { BaseSkill } from './BaseSkill';

/** A skill that has nothing of its own to show: the server computes it, and a flow or a banner tells of it. */
export class SkillCommon extends BaseSkill {}
