import { CupSchedule, type StageSchedule } from '../../../common/tournament/CupSchedule';
import { registerComponent } from '../../../engine/scene/registry';
import { Stage } from '../../../names/competitions/tournament';
import { Actions } from '../../../net/Network';

/** The matches of the world event's groups, or of its knockout. */
export class WorldCupSaicheng extends CupSchedule {
  protected scheduleOf(stage: Stage): StageSchedule {
    const row = 'prefab_lineNode';
    return stage === Stage.groups
      ? { row, action: Actions.WorldMatchGetMatchSchedule, name: 'text01547' }
      : { row, action: Actions.WorldMatchGetCSchedule, name: 'text01548' };
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'worldcup-saicheng:prefab_saicheng': WorldCupSaicheng['args'];
  }
}
registerComponent('WorldCupSaicheng', WorldCupSaicheng);
