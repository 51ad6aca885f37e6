import { ScheduleDialog, type ScheduleSettings } from '../../../common/tournament/ScheduleDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { generations } from '../generations';

/** All matches of the user's side in a stage. */
export class SaiCheng extends ScheduleDialog {
  protected readonly generation: Generation = 1;

  protected describe(): ScheduleSettings {
    const [clubId, matchId, matchRound, season] = this.args as [string, number, number, number];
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

registerComponent('SaiCheng', SaiCheng);
registerComponent('SaiCheng2', SaiCheng2);
