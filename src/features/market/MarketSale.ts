import { RecordList } from '../../common/screen/RecordList';
import { seenFirst } from '../../common/screen/secondTap';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { askThen } from '../../common/tips/askThen';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import type { CardRecord, RosterEntry } from '../../model/records/squad/CardRecord';
import { Events } from '../../names/Events';
import { CAN_LIST_PLAYER } from '../../names/guide/tutorial';
import { BEST_SOLD_QUALITY } from '../../names/shop';
import { CardState } from '../../names/squad/member';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { ListingPanel } from './ListingPanel';
import { FILTERS } from './playerFace';
import type { Listing } from './records';

/** The player whose sale a tutorial follows. */
const TUTORIAL_PLAYER = 1001;
const GUIDE_DELAY = 0.1;

/** Those who are missed least come first. */
const scoreOf = ({ group, appointType, quality, memberLv }: CardRecord) =>
  100_000 * group + (appointType > 0 ? 100_000 : 0) + 10_000 * quality + memberLv;

/** What keeps a player busy, with the question before he is listed all the same. */
function dutyOf({ group, appointType }: CardRecord): [state: CardState, question?: string] {
  if (group === 1) return [CardState.hasOn, 'text01484'];
  return appointType > 0 ? [CardState.appoint, 'text01485'] : [CardState.empty];
}

/** Puts one of the club's players up for sale, and answers the offers for him. */
export class MarketSale extends WindowDialog {
  declare args: [matchView?: { updateSellTip(): void } | null];
  protected override readonly settings = { grows: true };
  private readonly updateTotal = this.whileOpen(this.fetch);
  private readonly panel = new ListingPanel(this, this.updateTotal);
  private list!: RecordList<CardRecord>;
  private listing?: Listing;
  private members: CardRecord[] = [];
  private position?: number;

  protected onOpen(): void {
    this.list = new RecordList(this, 'window/table_view', 'prefab_saleCard', (cell, one) => this.fill(cell, one));
    const filters = FILTERS.map((position, i) => [`Toggle${i + 1}`, { onEnter: () => this.filter(position) }]);
    new TabHost(this, 'window/ToggleGroup', Object.fromEntries(filters)).select('Toggle1');
    branchGuide.addGuideFunc(CAN_LIST_PLAYER, () => !this.listing);
    this.updateTotal();
  }

  protected override onLeave(): void {
    branchGuide.removeGuideFunc(CAN_LIST_PLAYER);
  }

  private fetch(): void {
    const net = Network.Instance;
    // After a sale another player lies where the last one was.
    net.send(Actions.getSellInfo, ({ data: { sellInfo } }) =>
      net.send(Actions.MemberInfo, this.whileOpen(seenFirst(({ data }) => this.showAll(sellInfo[0], data.memberList)))),
    );
  }

  private showAll(listing: Listing | undefined, members: RosterEntry[]): void {
    const place = (player: CardRecord) => (this.isListed(player) ? -1 : scoreOf(player));
    this.listing = listing;
    this.members = members
      .filter(({ star, currQuality }) => star === 0 && currQuality <= BEST_SOLD_QUALITY)
      .sort((a, b) => place(a) - place(b));
    this.args[0]?.updateSellTip();
    this.panel.show(listing);
    if (listing?.memberInfo.memberId === TUTORIAL_PLAYER)
      core.message.dispatchEvent(Events.Event_MarketSaleHasOnSaleKorvel);
    this.filter(this.position);
    triggerGuide(Events.Event_Guide_Trigger_EnterDSLSSale);
  }

  private filter(position?: number): void {
    this.position = position;
    this.list.showFromStart(this.members.filter(({ memberType }) => position === undefined || memberType === position));
  }

  private isListed({ playerMemberId }: CardRecord): boolean {
    return playerMemberId === this.listing?.memberInfo.playerMemberId;
  }

  private fill(cell: Node, player: CardRecord): void {
    const isListed = this.isListed(player);
    const state = isListed ? CardState.select : dutyOf(player)[0];
    const card = cell.find('card')!;
    cell.name = player.pic;
    CardFactory.Instance.setCommonRoleCard(card, player, true, true);
    CardFactory.Instance.setCardState(card.find('stateNode')!, state);
    setShown(card.find('mask'), state !== CardState.empty);
    this.onClickNode(cell, () => (isListed ? this.panel.cancel(player.playerMemberId) : this.startSale(player)));
    if (player.memberId === TUTORIAL_PLAYER)
      this.delayTask(() => core.message.dispatchEvent(Events.Event_MarketSaleHasInitKorvel), GUIDE_DELAY);
  }

  private startSale(player: CardRecord): void {
    if (this.listing) return toast('text00812');
    const [, question] = dutyOf(player);
    // The server answers in order, and the list is true after a refusal, too.
    const sell = () => {
      Network.Instance.send(Actions.sellRole, () => {}, player.playerMemberId);
      this.updateTotal();
    };
    const goOn = () => (player.sp === 1 ? gcore.uiMgr.openCommUI('prefab_confirm_sp', null, sell, player) : sell());
    if (question) askThen(getText(question), goOn);
    else goOn();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'market:prefab_marketSale': MarketSale['args'];
  }
}
registerComponent('MarketSale', MarketSale);
