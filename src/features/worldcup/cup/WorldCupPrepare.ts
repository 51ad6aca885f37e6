import { CupRoom, type CupRoomArgument, type CupRoomSettings } from '../../../common/tournament/room/CupRoom';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { Stage } from '../../../names/competitions/tournament';
import { BattleType } from '../../../names/match/battle';
import { Actions } from '../../../net/Network';
import type { WorldCupInfo } from '../records';
import { live, openSchedule } from './settings';

/** The wait for the kickoff of the user's country. */
export class WorldCupPrepare extends CupRoom<CupRoomArgument & { enterData: WorldCupInfo }> {
  protected describeCup(): CupRoomSettings {
    return {
      live,
      title: getText('text01149') + getText(this.argument.stage === Stage.groups ? 'text01605' : 'text01606'),
      resultKind: BattleType.WorldCup_xiaozu,
      cheer: Actions.WorldCupGuwu,
      cheerWindow: 'prefab_worldcup_cup_guwu_window',
    };
  }

  protected clickMatchInfo(): void {
    openSchedule(this.argument.stage, this.argument.enterData);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'worldcup-prepare:prefab_worldcup_prepare': WorldCupPrepare['args'];
  }
}
registerComponent('WorldCupPrepare', WorldCupPrepare);
