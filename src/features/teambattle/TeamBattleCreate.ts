import { registerComponent } from '../../engine/scene/registry';
import { EditBox } from '../../engine/widgets/EditBox';
import { Events } from '../../names/Events';
import { strengthOf } from './members';
import { TeamPopup } from './TeamPopup';

/** Asks for the settings of a new team. */
export class TeamBattleCreate extends TeamPopup {
  protected override readonly guideEvent = Events.Event_Guide_Trigger_EnterTeamBattleCreate;
  private auto = false;

  override onCreate(): void {
    const { view, ctrl } = this.panel;
    const input = this.findComponent('window/limit/input_power', EditBox)!;
    this.onClosers(() => view.close('create'));
    this.onClickNode('window/auto/btn_choose', () => this.setAuto(!this.auto));
    this.onClickNode('window/btn_create', () => ctrl.createTeam(this.auto, strengthOf(input.text)));
  }

  refresh(): void {
    this.setAuto(false);
  }

  private setAuto(auto: boolean): void {
    this.auto = auto;
    this.setShown('window/auto/btn_choose/sprite_tick', auto);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'teambattle:prefab_teambattle_create': TeamBattleCreate['args'];
  }
}
registerComponent('TeamBattleCreate', TeamBattleCreate);
