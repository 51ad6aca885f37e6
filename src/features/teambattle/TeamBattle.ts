import { FullPanel } from '../../common/screen/FullPanel';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { TopUILayout } from '../../names/screens/topBar';
import { TeamBattleCtrl } from './TeamBattleCtrl';
import { TeamBattleData } from './TeamBattleData';
import { TeamBattleView } from './TeamBattleView';

/** The panel of the team battle, in which two managers field one team. */
export class TeamBattle extends FullPanel {
  declare args: [enterTeam?: boolean | number | null];
  protected readonly settings = { name: 'TeamBattle', layout: TopUILayout.teambattle };
  readonly data = new TeamBattleData(this);
  view!: TeamBattleView;
  ctrl!: TeamBattleCtrl;

  protected onOpen(): void {
    this.view = new TeamBattleView(this);
    this.ctrl = new TeamBattleCtrl(this);
    this.data.getMissionData(() => {
      this.data.getCurrMissionData(() => this.view.mission.show());
      if (this.args[0]) this.ctrl.enterTeam();
      else this.data.hasTeam(isInTeam => isInTeam && this.ctrl.enterTeam());
    });
    User.Instance.removeTipsMap('fcMatch');
  }

  protected override onLeave(): void {
    this.view.destroy();
    this.ctrl.destroy();
  }

  protected override argsOnReturn(): unknown[] {
    return [];
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'teambattle:prefab_teambattle': TeamBattle['args'];
  }
}
registerComponent('TeamBattle', TeamBattle);
