import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { BaseDialog } from '../../core/view/BaseDialog';
import { registerComponent } from '../../engine/scene/registry';
import { EditBox } from '../../engine/widgets/EditBox';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { toast } from '../tips/toast';

/** Makes the player type a word before a special card is given away. */
export class ConfirmSp extends BaseDialog {
  declare args: [agree: () => void, roleInfo: PlayerRecord];

  override onCreate(): void {
    const [agree, roleInfo] = this.args;
    this.showCard(roleInfo);
    core.uiMgr.showDialog(this);
    core.uiMgr.scaleWindowAnim(this, this.node, () => this.bindButtons(agree));
  }

  private showCard(roleInfo: PlayerRecord): void {
    const card = CardFactory.Instance.createCommonRoleCard(roleInfo, true, true);
    if (!card) return;
    this.getNode('window/cardParent')?.addChild(card);
  }

  private bindButtons(agree: () => void): void {
    const close = () => core.uiMgr.closeDialog(this);
    this.onClickNode('window/btn_close', close);
    this.onClickNode('mask', close);
    this.onClickNode('window/btn_ok', () => this.confirm(agree));
  }

  private confirm(agree: () => void): void {
    if (this.findComponent('window/input', EditBox)?.text !== getText('text01795')) return toast('text00510');
    agree();
    core.uiMgr.closeDialog(this);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:prefab_confirm_sp': ConfirmSp['args'];
  }
}
registerComponent('ConfirmSp', ConfirmSp);
