import { core } from '../core/core';
import { BaseView } from '../core/view/BaseView';
import { LayerName } from '../core/view/Layer';
import { registerComponent } from '../engine/scene/registry';
import type { MatchRecord, Replay } from '../model/records/match/MatchRecord';
import { Events } from '../names/Events';
import { BattleEngine } from './BattleEngine';

/** The screen of every match, live or replayed. It shows nothing itself: its engine lives and ends with it. */
export class Battle extends BaseView {
  declare args: [record: MatchRecord | Replay];

  battle?: BattleEngine;

  override onCreate(): void {
    this.showToLayer(LayerName.Game);
    this.battle = new BattleEngine(this.args[0]);
    this.battle.init(() => this.initBattleFinish());
  }

  override onClose(): void {
    this.battle?.destroy();
    core.uiMgr.showLayer();
  }

  private initBattleFinish(): void {
    core.message.dispatchEvent(Events.Event_Battle_Init_Finish);
    this.battle?.start();
  }
}

declare module '../core/view/Views' {
  interface Views {
    'battle:battle': Battle['args'];
  }
}
registerComponent('Battle', Battle);
