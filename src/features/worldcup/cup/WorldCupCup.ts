import { CupPage } from '../../../common/tournament/CupPage';
import type { CupSettings } from '../../../common/tournament/settings';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { WorldTeamType } from '../../../names/competitions/worldCup';
import { GameModule } from '../../../names/GameModule';
import { TopUILayout } from '../../../names/screens/topBar';
import type { CupInfo, WorldCupInfo } from '../records';
import { betsOf, bracketOf, groups, live, openSchedule } from './settings';

/** The cup of the countries. */
export class WorldCupCup extends CupPage {
  declare args: [WorldCupInfo, CupInfo];
  protected readonly settings = { name: 'WorldCupCup', layout: TopUILayout.worldcup };

  protected describe(): CupSettings {
    const [enterData, data] = this.args;
    return {
      live,
      groups,
      title: getText('text01149'),
      matchId: enterData.matchId,
      prefab: 'prefab_worldcup_cup',
      isInGroups: data.teamType === WorldTeamType.player,
      firstStage: enterData.currMatchType,
      bracket: bracketOf(data),
      bets: betsOf(enterData),
      openRoom: (myMatch, stage) =>
        gcore.uiMgr.openUI('prefab_worldcup_prepare', GameModule.WorldCup_Dialog_Parpare, null, {
          enterData,
          myMatch,
          stage,
        }),
      openSchedule: stage => openSchedule(stage, enterData),
    };
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'worldcup-cup:prefab_worldcup_cup': WorldCupCup['args'];
  }
}
registerComponent('WorldCupCup', WorldCupCup);
