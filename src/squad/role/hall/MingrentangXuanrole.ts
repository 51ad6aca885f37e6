import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { askThen } from '../../../common/tips/askThen';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { CardRecord } from '../../../model/records/squad/CardRecord';
import type { GreatMemberRecord } from '../../../model/records/squad/GreatMemberRecord';
import { PARTNER_LEVEL } from '../../../names/squad/growth';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';

type Legend = Pick<GreatMemberRecord, 'greatMemberId' | 'type'>;

/** The players whom a great member can be tied to: his own first, then free ones, each group by worth. */
function partnersFor({ greatMemberId, type }: Legend, roster: readonly CardRecord[]): CardRecord[] {
  const tie = ({ greatMember }: CardRecord) => (greatMember === greatMemberId ? 2 : Number(!greatMember));
  return roster
    .filter(({ memberType, memberLv }) => memberType === type && memberLv >= PARTNER_LEVEL)
    .sort((a, b) => tie(b) - tie(a) || b.quality - a.quality || b.star - a.star || b.memberLv - a.memberLv);
}

/** Chooses the player to whom a great member is tied. */
export class MingrentangXuanrole extends WindowDialog {
  declare args: [{ curInfo: Legend }, detail: unknown, onClosed?: () => void];

  protected onOpen(): void {
    const list = new RecordList<CardRecord>(this, 'window/ItemList', 'prefab_mingrentangSelectItem', (cell, card) =>
      this.fillCell(cell, card),
    );
    Network.Instance.send(
      Actions.MemberInfo,
      this.whileOpen(({ data }) => list.show(partnersFor(this.legend, data.memberList))),
    );
  }

  protected override onLeave(): void {
    this.args[2]?.();
  }

  private get legend(): Legend {
    return this.args[0].curInfo;
  }

  private fillCell(cell: Node, card: CardRecord): void {
    const isHis = card.greatMember === this.legend.greatMemberId;
    CardFactory.Instance.setCommonRoleCard(cell, card, true, true);
    if (card.maxStar > 0) CardFactory.Instance.setStar(cell.find('starGroup'), card);
    this.setShown(cell.find('mask'), !!card.greatMember);
    this.setShown(cell.find('tiedHere'), isHis);
    this.setShown(cell.find('tiedElsewhere'), !!card.greatMember && !isHis);
    this.onClickNode(cell, () => this.choose(card));
  }

  private choose({ playerMemberId, greatMember }: CardRecord): void {
    const { greatMemberId } = this.legend;
    const tie = () =>
      Network.Instance.send(Actions.GreatMemberTakeSkill, () => this.handleClose(), playerMemberId, greatMemberId);
    if (greatMember === greatMemberId) toast('text02158');
    else if (greatMember) askThen(getText('text02159'), tie);
    else tie();
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'mingrentang:prefab_linkrole': MingrentangXuanrole['args'];
  }
}
registerComponent('MingrentangXuanrole', MingrentangXuanrole);
