/*
 * Loading this module registers the goalkeeper-skill and shooting flows in the 'play' group.
 */
import { defineFlows } from '../registry';
import { GoalKeeperSkillFlow } from './GoalKeeperSkillFlow';
import { ShootDoorFlow } from './ShootDoorFlow';

defineFlows('play', { GoalKeeperSkill: GoalKeeperSkillFlow, ShootDoor: ShootDoorFlow });
