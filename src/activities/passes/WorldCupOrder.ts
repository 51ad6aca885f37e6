import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { type PassSettings, PassWindow } from '../frame/PassWindow';
import { PASS_TIME } from './passTime';

/** The pass of the world tournament, with two paid tracks. */
export class WorldCupOrder extends PassWindow {
  protected readonly settings: PassSettings = { id: ActivityId.WorldCupOrder, opening: 'dialogFirst', time: PASS_TIME };
}

registerComponent('WorldCupOrder', WorldCupOrder);
