/*
 * Registers `SJKFlow` for the skill `sjk` as the module is loaded.
 */
import { Skill } from '../../../names/match/skills';
import { defineFlows } from '../registry';
import { SJKFlow } from './SJKFlow';

defineFlows('skill', { [Skill.sjk]: SJKFlow });
