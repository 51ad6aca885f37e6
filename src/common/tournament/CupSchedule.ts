import { getText } from '../../core/text/LanguageMgr';
import { SuperCupConst } from '../../model/const/display/SuperCupConst';
import { Stage } from '../../names/competitions/tournament';
import { ScheduleDialog, type ScheduleSettings } from './ScheduleDialog';

/** The command of a stage, the key of its name, and the prefab of its rows. */
export type StageSchedule = Pick<ScheduleSettings, 'action' | 'row'> & { name: string };

/** The schedule of a cup's groups or of its knockout. It is opened with `{ stage, matchId }`. */
export abstract class CupSchedule extends ScheduleDialog {
  declare args: [{ stage: Stage; matchId: number | string }];

  protected abstract scheduleOf(stage: Stage): StageSchedule;

  protected describe(): ScheduleSettings {
    const [{ stage, matchId }] = this.args;
    const { action, row, name } = this.scheduleOf(stage);
    const caption = (round: number) =>
      stage === Stage.groups
        ? getText('text01002', getText(name), round)
        : getText('text00455', getText(name), SuperCupConst.getRoundTxt(round) ?? '');
    return { action, values: [matchId], row, caption };
  }
}
