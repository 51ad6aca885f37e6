import { core } from '../core/core';
import { getText } from '../core/text/LanguageMgr';
import { numberFormat } from '../core/util/numberFormat';
import { BaseView } from '../core/view/BaseView';
import { LayerName } from '../core/view/Layer';
import { Sprite } from '../engine/draw/sprite/Sprite';
import { registerComponent } from '../engine/scene/registry';
import { User } from '../model/User';
import { Events } from '../names/Events';
import { Pay } from '../platform/pay/Pay';
import { CardFactory } from '../widgets/cards/CardFactory';

/** The main scene: who plays, and what they have. */
export class MainView extends BaseView {
  override onCreate(): void {
    this.showToLayer(LayerName.UI);
    core.message.on(Events.Event_PlayerInfoUpdate, this.showPlayer, this);
    this.showPlayer();
    Pay.Instance.queryPayInit();
    Pay.Instance.requestProductIdList();
  }

  private showPlayer(): void {
    const { playerId, playerName, playerLv, playerExp, playerNextExp, avatar } = User.Instance;
    const { gold, diam, energy, maxEnergy } = User.Instance;
    const top = this.getNode('top')!;
    const write = (path: string, text: string) => this.setLabel(top.find(path), text);
    // The tutorial asks new players for their names.
    write('label_name', playerName || `经理${playerId}`);
    write('label_lv', getText('text00010', playerLv));
    write('res_gold/label_num', numberFormat(gold));
    write('res_diam/label_num', numberFormat(diam));
    write('res_energy/label_num', `${energy}/${maxEnergy}`);
    this.findComponent('exp/sprite_progress', Sprite, top)!.fillRange = Math.min(1, playerExp / (playerNextExp || 1));
    CardFactory.Instance.setAvatarHead(top.find('head')!, avatar);
  }
}

registerComponent('Main', MainView);
