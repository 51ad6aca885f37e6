import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { PassSettings } from '../frame/PassWindow';
import { LinkedPass } from './LinkedPass';
import { PASS_TIME } from './passTime';

/** The season's pass, with levels and tasks. */
export class WarOrder extends LinkedPass {
  protected readonly settings: PassSettings = {
    id: ActivityId.WarOrder,
    opening: 'dialogFirst',
    infoParam: 1,
    time: PASS_TIME,
  };
}

registerComponent('WarOrder', WarOrder);
