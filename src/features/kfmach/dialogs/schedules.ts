import { ScheduleDialog, type ScheduleSettings } from '../../../common/tournament/ScheduleDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { generations } from '../generations';

/** All matches of the user's side in a stage. */
export class SaiCheng extends ScheduleDialog {
  declare args: [clubId: string, matchId: number, matchRound: number, season?: number];

  protected readonly generation: Generation = 1;

  protected describe(): ScheduleSettings {
    const [clubId, matchId, matchRound, season] = this.args;
    const { schedule, suffix } = generations[this.generation];
    return {
      action: schedule,
      values: [clubId, matchId],
      row: `prefab_lineNode${suffix}`,
      caption: round => getText('text00742', this.generation === 1 ? matchRound : season, round),
    };
  }
}

export class SaiCheng2 extends SaiCheng {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'kfmach-dialog-matchinfo:prefab_saicheng': SaiCheng['args'];
    'kfmach-dialog-matchinfo:prefab_saicheng2': SaiCheng2['args'];
  }
}
registerComponent('SaiCheng', SaiCheng);
registerComponent('SaiCheng2', SaiCheng2);
