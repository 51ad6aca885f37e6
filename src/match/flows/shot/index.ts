import { defineFlows } from '../registry';
import { ShootDoorFlow } from './ShootDoorFlow';

defineFlows('play', { ShootDoor: ShootDoorFlow });
