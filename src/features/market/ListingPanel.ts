import type { DropRecord } from '../../common/reward/DropRecord';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import type { BaseView } from '../../core/view/BaseView';
import { tween } from '../../engine/motion/tween/Tween';
import { positionName } from '../../model/const/display/positionName';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import { SaleState } from '../../names/shop';
import { Actions, Network } from '../../net/Network';
import { openMemberDetail } from '../../widgets/cards/detailDialogs';
import { Answer } from './MarketTip';
import { footName, showPortrait, showQualityTag } from './playerFace';
import type { Listing } from './records';

const SELL = 'window/sell';
const ANSWERS = ['btn_agree', 'btn_disAgree'];
const STAMP = { from: { scale: 3, x: 0, y: 0 }, to: { scale: 1, x: 4, y: 48 }, seconds: 0.2, rest: 1.5 };

function differenceText(difference: number): string {
  if (difference === 0) return '';
  const [color, word] = difference > 0 ? [ColorAuto.Red, 'text01482'] : [ColorAuto.Green, 'text01483'];
  return getText('text00811', color, getText(word), NumberUtil.formatNumber1(Math.abs(difference)));
}

/** The player who is for sale, and the offer for him. */
export class ListingPanel {
  constructor(
    private readonly view: BaseView,
    private readonly refresh: () => void,
  ) {}

  show(listing?: Listing): void {
    const { view } = this;
    const player = listing?.memberInfo;
    const hasOffer = listing?.state === SaleState.offered;
    this.setShown(['intro2/txt', 'none'], !player);
    this.setShown(['intro2/tag', 'head'], !!player);
    this.setShown(['txtWait', 'btn_cancel', 'btn_detail'], !!player && !hasOffer);
    this.setShown(['price', ...ANSWERS], hasOffer);
    view.setSpriteNode(
      `${SELL}/bg`,
      `textures/sprite_role_quality_${player?.quality ?? 'none'}`,
      GameModule.Market,
      false,
    );
    if (listing) this.showPlayer(listing);
    else
      for (const part of ['txt_name', 'intro1/txt', 'intro3/txt'])
        view.setLabel(`${SELL}/${part}`, getText('text00808'));
    if (hasOffer) this.showOffer(listing);
  }

  cancel(playerMemberId: number): void {
    Network.Instance.send(Actions.cancelSale, this.refresh, playerMemberId);
  }

  private setShown(parts: string[], isShown: boolean): void {
    for (const part of parts) this.view.setShown(`${SELL}/${part}`, isShown);
  }

  private showPlayer({ memberInfo: player }: Listing): void {
    const { view } = this;
    const { name, pic, price, memberType, foot, playerMemberId } = player;
    showQualityTag(view, view.getNode(`${SELL}/intro2/tag`), player);
    showPortrait(view, view.getNode(`${SELL}/head/sprite_head`), pic);
    view.setLabel(`${SELL}/txt_name`, name);
    view.setLabel(`${SELL}/intro1/txt`, getText('text00809', positionName(memberType), footName(foot)));
    view.setLabel(`${SELL}/intro3/txt`, NumberUtil.formatNumber1(price));
    view.onClickNode(`${SELL}/btn_detail`, () => openMemberDetail({ playerMemberId }, true));
    view.onClickNode(`${SELL}/btn_cancel`, () => this.cancel(playerMemberId));
  }

  private showOffer({ playerSellId, offerPrice, isHighestPrice, memberInfo: player }: Listing): void {
    const { view } = this;
    const net = Network.Instance;
    const ask = (type: Answer, answer: () => void) =>
      gcore.uiMgr.openUI('prefab_marketTip', GameModule.Market, null, type, player, answer);
    const sold = (reward: DropRecord[]) => {
      this.stamp('window/agreeTip');
      gcore.uiMgr.showDropReward(reward);
    };
    const agree = () => net.send(Actions.agreeSale, ({ data }) => sold(data.reward), playerSellId);
    const refuse = () => net.send(Actions.refuseSale, () => this.stamp('window/refuseTip'), playerSellId);
    view.setRichText(`${SELL}/price/cost`, getText('text00810', NumberUtil.formatNumber1(offerPrice)));
    view.setRichText(`${SELL}/price/diffCost`, differenceText(offerPrice - player.price));
    view.setShown(`${SELL}/price/diffCost`, !isHighestPrice);
    view.setShown(`${SELL}/price/highest`, isHighestPrice);
    view.onClickNode(`${SELL}/btn_agree`, () => ask(player.group === 1 ? Answer.agreeForStarter : Answer.agree, agree));
    view.onClickNode(`${SELL}/btn_disAgree`, () => ask(Answer.refuse, refuse));
  }

  private stamp(path: string): void {
    const { view } = this;
    if (view.markClose) return;
    const setStamping = (isOn: boolean) => {
      for (const part of [path, 'window/blockMask']) view.setShown(part, isOn);
    };
    const end = () => {
      setStamping(false);
      this.refresh();
    };
    this.setShown(ANSWERS, false);
    setStamping(true);
    const fall = tween(view.getNode(path)!).set(STAMP.from).to(STAMP.seconds, STAMP.to, { easing: 'quartOut' });
    view.addTween(fall.delay(STAMP.rest).call(end).start());
  }
}
