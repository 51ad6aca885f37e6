import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { askThen } from '../../../common/tips/askThen';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { Button } from '../../../engine/widgets/Button';
import { isUser } from '../../../model/isUser';
import type { CardRecord } from '../../../model/records/squad/CardRecord';
import { LEAST_RENT_QUALITY } from '../../../names/society/club';
import type { MemberPosType } from '../../../names/squad/member';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { RentEntry } from '../records';
import type { UnionRentView } from './UnionRentView';

const FEET = { L: 'text00652', R: 'text00653', B: 'text00654' } as const;
const FREE_PLACE = 0;

/** The choice of an own player for a place of the rental board. */
export class UnionRentSelect extends WindowDialog {
  declare args: [
    board: Pick<UnionRentView, 'refresh' | 'putOffMember'>,
    selfInfo: RentEntry[],
    type: MemberPosType,
    listed: number[],
    replaced?: RentEntry,
  ];

  protected onOpen(): void {
    const list = new RecordList<CardRecord>(this, 'window/table', 'node/prefab_roleCard_rent', (cell, card) =>
      this.updateCard(cell, card),
    );
    Network.Instance.send(
      Actions.MemberInfo,
      this.whileOpen(({ data }) => list.show(this.offered(data.memberList))),
    );
  }

  protected override onLeave(): void {
    this.args[0].refresh();
  }

  private get replaced(): RentEntry | undefined {
    return this.args[4];
  }

  /** He is the one who stands on the place now. */
  private isListedHere({ playerMemberId }: CardRecord): boolean {
    return !!this.replaced && isUser(this.replaced.playerId) && this.replaced.playerMemberId === playerMemberId;
  }

  private offered(cards: CardRecord[]): CardRecord[] {
    const [, selfInfo, type] = this.args;
    const isFree = (card: CardRecord) => selfInfo.every(({ playerMemberId }) => playerMemberId !== card.playerMemberId);
    return cards
      .filter(
        card =>
          card.quality >= LEAST_RENT_QUALITY && card.memberType === type && (isFree(card) || this.isListedHere(card)),
      )
      .sort((a, b) => Number(this.isListedHere(b)) - Number(this.isListedHere(a)) || b.quality - a.quality);
  }

  private updateCard(cell: Node, card: CardRecord): void {
    const { replaced } = this;
    const isListed = this.isListedHere(card);
    const isSame = this.args[3].includes(card.memberId) && card.memberId !== replaced?.memberId;
    const isWeaker = !isSame && !isListed && !!replaced && card.battlePoint < replaced.battlePoint;
    CardFactory.Instance.setRoleCard(cell, card, false, () =>
      isListed ? this.putOffMember(replaced!) : this.putOnMember(card),
    );
    cell.get(Button)!.interactable = !isSame && !isWeaker;
    setShown(cell.find('mask'), isSame || isWeaker || isListed);
    setShown(cell.find('same'), isSame);
    setShown(cell.find('weaker'), isWeaker);
    setShown(cell.find('listed'), isListed);
    setLabel(cell.find('foot'), getText(FEET[card.foot]));
  }

  private putOnMember({ playerMemberId }: CardRecord): void {
    const targetId = this.replaced?.rentId ?? FREE_PLACE;
    Network.Instance.send(Actions.ClubRentPutOnMember, this.whileOpen(this.handleClose), playerMemberId, targetId);
  }

  private putOffMember({ rentId }: RentEntry): void {
    askThen(getText('text01593'), () => this.args[0].putOffMember(rentId, this.whileOpen(this.handleClose)));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'unionteam:view/prefab_rent_select': UnionRentSelect['args'];
  }
}
registerComponent('UnionRentSelect', UnionRentSelect);
