import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { type PassSettings, PassWindow } from '../frame/PassWindow';
import { PASS_TIME } from './passTime';

/** The resource pass, with two paid tracks. */
export class ZiYuanPass extends PassWindow {
  protected readonly settings: PassSettings = { id: ActivityId.ZiYuanPass, opening: 'dialogFirst', time: PASS_TIME };
}

registerComponent('ZiYuanPass', ZiYuanPass);
