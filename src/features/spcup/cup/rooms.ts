import { CupRoom, type CupRoomArgument, type CupRoomSettings } from '../../../common/tournament/room/CupRoom';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { CupType } from '../../../names/competitions/cup';
import { Stage } from '../../../names/competitions/tournament';
import { generations, openSchedule } from '../generations';
import type { CupEntry } from '../records';

/** The room of a cup match. */
export class SPCupPrepare extends CupRoom<CupRoomArgument & { enterData: CupEntry; type: CupType }> {
  protected readonly generation: Generation = 1;

  protected describeCup(): CupRoomSettings {
    const { live, cheer, groups } = generations[this.generation];
    const { type, stage } = this.argument;
    return {
      live,
      cheer,
      title:
        getText(type === CupType.champion ? 'text01007' : 'text01008') +
        getText(stage === Stage.groups ? 'text01547' : 'text01548'),
      resultKind: groups.kind,
      cheerWindow: 'prefab_spcup_cup_guwu_window',
    };
  }

  protected clickMatchInfo(): void {
    const { type, stage, enterData } = this.argument;
    openSchedule(this.generation, { cupType: type, stage, matchId: enterData.matchId });
  }
}

export class SPCupPrepare2 extends SPCupPrepare {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'spcup-prepare:prefab_spcup_prepare': SPCupPrepare['args'];
    'spcup-prepare:prefab_spcup_prepare2': SPCupPrepare2['args'];
  }
}
registerComponent('SPCupPrepare', SPCupPrepare);
registerComponent('SPCupPrepare2', SPCupPrepare2);
