import { defineFlows } from '../registry';
import { PassShootFlow } from './PassShootFlow';

defineFlows('play', { PassShoot: PassShootFlow });
