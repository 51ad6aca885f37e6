/*
 * Registers PassShootFlow under the play name PassShoot, and CQBY2Flow under the code of its
 * number skill.
 */
import { NumberSkill } from '../../../names/match/skills';
import { defineFlows } from '../registry';
import { CQBY2Flow } from './CQBY2Flow';
import { PassShootFlow } from './PassShootFlow';

defineFlows('play', { PassShoot: PassShootFlow });
defineFlows('number', { [NumberSkill.cqby_2]: CQBY2Flow });
