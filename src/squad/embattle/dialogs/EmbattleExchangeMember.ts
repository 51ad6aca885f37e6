import { gcore } from '../../../core/gcore';
import { BaseDialog } from '../../../core/view/BaseDialog';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { GameConst } from '../../../model/const/GameConst';
import { triggerGuide } from '../../../model/guideEvents';
import type { PlayerRecord } from '../../../model/records/PlayerRecord';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { EmbattleView } from '../EmbattleView';
import type { Exchange } from '../rules';

/** Offers a newcomer the level of the player whom he has replaced. */
export class EmbattleExchangeMember extends BaseDialog {
  declare args: [...Exchange, editor: EmbattleView, onFinish?: (() => void) | null, parent?: Node | null];

  override onCreate(): void {
    const [outgoingId, , , , parent] = this.args;
    gcore.uiMgr.showDialog(this);
    if (parent) this.node.parent = parent;
    this.onClickNode('window/btn_change', () => this.handleClose());
    this.onClickNode('window/btn_specChange', this.exchange);
    gcore.uiMgr.scaleWindowAnim(this, this.node, () =>
      Network.Instance.send(Actions.SimMemberInfo, ({ data }) => this.showCards(data), outgoingId),
    );
  }

  override onClose(): void {
    const [, , , onFinish] = this.args;
    onFinish?.();
  }

  private readonly showCards = this.whileOpen((outgoing: PlayerRecord) => {
    const [, incoming] = this.args;
    CardFactory.Instance.setRoleViewCard(this.getNode('window/card1')!, outgoing);
    CardFactory.Instance.setRoleViewCard(this.getNode('window/card2')!, incoming);
    triggerGuide(GameConst.ChangeMember_Enter);
  });

  private exchange(): void {
    const [outgoingId, incoming, editor] = this.args;
    Network.Instance.send(
      Actions.ExchangeMemberLv,
      ({ data }) => {
        this.banBtn('window/btn_specChange');
        editor.refreshUI(this.whileOpen(this.handleClose));
        gcore.uiMgr.showDropReward(data?.reward);
      },
      outgoingId,
      incoming.playerMemberId,
    );
  }

  private handleClose(): void {
    gcore.uiMgr.closeDialog(this);
    triggerGuide(GameConst.ChangeMember_Close);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'embattle:prefab_embattle_exchangeMember': EmbattleExchangeMember['args'];
  }
}
registerComponent('EmbattleExchangeMember', EmbattleExchangeMember);
