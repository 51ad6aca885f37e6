import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { BaseView } from '../../core/view/BaseView';
import { popMgr } from '../../core/view/popup/popMgr';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { triggerStep } from '../../model/guideEvents';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { Actions, Network } from '../../net/Network';

/** Seconds after which the other windows wait no longer for one that has got no answer. */
const PATIENCE = 6;

/** A new VIP level and what it brings. It shows once the server has said that. */
export class VipLevelUpDialog extends BaseView {
  declare args: [oldLv: number, newLv: number];

  override onCreate(): void {
    const [, level] = this.args;
    this.setLabel('tip/level/intro', level);
    this.onClickNode('mask', () => this.end());
    Network.Instance.send(
      Actions.GetVipInfo,
      this.whileOpen(({ data }) => this.showPrivileges(data.vips?.[level]?.intro ?? '')),
    );
    this.delayTask(() => this.node.parent || this.end(), PATIENCE);
  }

  private showPrivileges(intro: string): void {
    const texts = intro.split(';').slice(0, -1);
    core.audioMgr.playEffect(MusicRes.VipUp, GameModule.Music);
    this.setShown('sprite_bg', texts.length > 0);
    for (const [i, line] of this.getNode('sprite_bg')!.children.slice(0, texts.length).entries()) {
      line.active = true;
      this.setRichText(line.find('intro'), getText('text00530', texts[i]));
    }
    gcore.uiMgr.showDialog(this);
  }

  private end(): void {
    gcore.uiMgr.closeDialog(this);
    popMgr.Instance.closePopup();
    triggerStep(GameConst.Vip_LevelUp_Close);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:prefab_vipLevelUp_popWindow': VipLevelUpDialog['args'];
  }
}
registerComponent('VipLevelUpDialog', VipLevelUpDialog);
