import { WindowDialog } from '../../../common/screen/WindowDialog';
import { registerComponent } from '../../../engine/scene/registry';
import { triggerGuide } from '../../../model/guideEvents';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { type ClubEntry, UnionTeamCtrl } from './UnionTeamCtrl';
import { UnionTeamList } from './UnionTeamList';
import { UnionTeamModel } from './UnionTeamModel';

/** Where a player without a club finds or founds one. Until its list is there, its mask closes it. */
export class UnionTeamView extends WindowDialog implements ClubEntry {
  readonly model = new UnionTeamModel();
  readonly ctrl: UnionTeamCtrl = new UnionTeamCtrl(this);
  private listView?: UnionTeamList;

  override handleClose(): void {
    triggerGuide(Events.Event_Guide_Trigger_CloseUnionTeamCreate);
    super.handleClose();
  }

  protected onOpen(): void {
    this.ctrl.getTeamInfo(() =>
      this.loadPrefab('view/prefab_teamList', GameModule.UnionTeam, prefab => {
        triggerGuide(Events.Event_Guide_Trigger_EnterUnionTeamArena);
        this.listView = new UnionTeamList(this, this.node.addChild(prefab.instantiate()));
      }),
    );
  }

  protected override onLeave(): void {
    if (this.listView) triggerGuide(Events.Event_Guide_Trigger_CloseUnionTeamArena);
    this.listView = undefined;
  }
}

registerComponent('UnionTeamView', UnionTeamView);
