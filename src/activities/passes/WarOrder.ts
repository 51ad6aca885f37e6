import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { PassSettings } from '../frame/PassWindow';
import { LinkedPass } from './LinkedPass';

/** The season's pass, with levels and tasks. */
export class WarOrder extends LinkedPass {
  protected readonly settings: PassSettings = {
    id: ActivityId.WarOrder,
    opening: 'dialogFirst',
    infoParam: 1,
  };
}

registerComponent('WarOrder', WarOrder);
