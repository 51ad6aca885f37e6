import { CupSchedule, type StageSchedule } from '../../../common/tournament/CupSchedule';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { CupType } from '../../../names/competitions/cup';
import { Stage } from '../../../names/competitions/tournament';
import { GameModule } from '../../../names/GameModule';
import { generations, type ScheduleArgument } from '../generations';

/** The matches of the user's group, or of a knockout. */
export class SpSaiCheng extends CupSchedule {
  declare args: [ScheduleArgument];

  protected readonly generation: Generation = 1;

  protected scheduleOf(stage: Stage): StageSchedule {
    const [{ cupType }] = this.args;
    const { groupSchedule, schedules } = generations[this.generation];
    const row: StageSchedule['row'] = ['prefab_lineNode', GameModule.KF_Match_Dialog_MatchInfo];
    if (stage === Stage.groups) return { action: groupSchedule, name: 'text01544', row };
    return { action: schedules[cupType], name: cupType === CupType.champion ? 'text01546' : 'text01545', row };
  }
}

export class SpSaiCheng2 extends SpSaiCheng {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'spcup-matchinfo:prefab_saicheng': SpSaiCheng['args'];
    'spcup-matchinfo:prefab_saicheng2': SpSaiCheng2['args'];
  }
}
registerComponent('SpSaiCheng', SpSaiCheng);
registerComponent('SpSaiCheng2', SpSaiCheng2);
