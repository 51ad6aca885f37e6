import { WindowDialog } from '../../../common/screen/WindowDialog';
import { core } from '../../../core/core';
import { registerComponent } from '../../../engine/scene/registry';
import { triggerGuide } from '../../../model/guideEvents';
import { User } from '../../../model/User';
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
    // A club may accept his application while he looks on.
    core.message.on(Events.Event_PlayerInfoUpdate, this.onUpdate, this);
    this.ctrl.getTeamInfo(() =>
      this.loadPrefab('view/prefab_teamList', GameModule.UnionTeam, prefab => {
        triggerGuide(Events.Event_Guide_Trigger_EnterUnionTeamArena);
        this.listView = new UnionTeamList(this, this.node.addChild(prefab.instantiate()));
      }),
    );
  }

  private onUpdate(_event: string, changed?: Record<string, true>): void {
    if (changed?.clubName && User.Instance.clubName) this.ctrl.enter();
  }

  protected override onLeave(): void {
    if (this.listView) triggerGuide(Events.Event_Guide_Trigger_CloseUnionTeamArena);
    this.listView = undefined;
  }
}

registerComponent('UnionTeamView', UnionTeamView);
