import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { LadderWindow } from '../frame/LadderWindow';
import { holiday } from './holiday';

/** The recharge ladder of Women's Day. */
export class WomenLeiChong extends LadderWindow {
  protected readonly settings = holiday(ActivityId.WomenLeiChong);
  protected readonly cell = 'leichong/prefab_women_accumulatecharge_node';
}

registerComponent('WomenLeiChong', WomenLeiChong);
