import { claim } from '../../common/claim/claim';
import { fillSlots } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { isSoldOut } from '../../common/shop/offer';
import { showMoneyPrice, showPriceText } from '../../common/shop/prices';
import { getText } from '../../core/text/LanguageMgr';
import { setClick, setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { payConst } from '../../model/const/display/payConst';
import { popType } from '../../names/screens/popups';
import { PackTab } from '../../names/shop';
import { Actions } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { CONTENT, type PayScreen } from './PayScreen';
import type { SpecialPack } from './records';

export const PACKS_PAGE = `${CONTENT}/prefab_tehui`;
const TAGS = [
  ['btnSeason', PackTab.season],
  ['btnDaily', PackTab.daily],
  ['btnWeek', PackTab.week],
  ['btnTimelimit', PackTab.timeLimited],
] as const;

/** On sale, then sold out, then not to be had. */
const placeOf = (pack: SpecialPack) =>
  1000 * pack.index + (isSoldOut(pack) ? 100_000 : 0) + (pack.canBuyPack === false ? 10_000_000 : 0);

/** The special packs, in a list for each period. */
export class PayTeHui {
  private packs: SpecialPack[] = [];
  private readonly list: RecordList<SpecialPack>;
  private readonly tags: TabHost<string>;

  constructor(
    private readonly screen: PayScreen,
    private current: PackTab,
  ) {
    this.list = new RecordList(screen, `${PACKS_PAGE}/tableview`, 'prefab_tehui_node', (cell, one) =>
      this.fill(cell, one),
    );
    const tabs = TAGS.map(([name, tab]) => [name, { onEnter: () => this.select(tab) }]);
    this.tags = new TabHost(screen, `${PACKS_PAGE}/tags`, Object.fromEntries(tabs), { isSilent: true });
    this.tags.select((TAGS.find(([, tab]) => tab === current) ?? TAGS[0])[0]);
  }

  updateTehui(packs: SpecialPack[]): void {
    this.packs = [...packs].sort((a, b) => placeOf(a) - placeOf(b));
    this.select(this.current);
  }

  private select(chosen: PackTab): void {
    const packsOf = (tab: PackTab) => this.packs.filter(pack => pack.tab === tab);
    this.current = chosen;
    this.list.showFromStart(packsOf(chosen));
    for (const [name, tab] of TAGS)
      this.tags.setDot(name, tab !== chosen && packsOf(tab).some(pack => pack.cost === 0 && !isSoldOut(pack)));
  }

  private fill(cell: Node, pack: SpecialPack): void {
    const { id, tab, name, type, max, buyTimes, canBuyPack, payInfo, reward } = pack;
    const { screen } = this;
    const isUnavailable = tab === PackTab.timeLimited && canBuyPack === false && buyTimes === 0;
    const isGone = isUnavailable || isSoldOut(pack);
    const button = cell.find('btn_buy')!;
    const freeBuy = () => claim(Actions.PayFreePack, [id, 1], { queue: popType.payReward, refetch: screen.refresh });
    fillSlots(cell.find('cardGroup'), reward);
    setLabel(cell.find('txt_name'), name);
    setLabel(cell.find('txt_tip'), getText('text00877', payConst.getTypeStr(type), max));
    CardFactory.Instance.setDiscount(cell, { discount: pack.discount });
    if (payInfo) showMoneyPrice(button.find('txt'), payInfo.costNum, payInfo);
    else showPriceText(button.find('txt'), getText('text01258'));
    setShown(button.find('redTip'), !payInfo);
    setClick(button, () => (payInfo ? screen.buy(payInfo) : freeBuy()));
    setShown(button, !isGone);
    for (const part of ['sprite_mask', 'hasGet']) setShown(cell.find(part), isGone);
    setLabel(cell.find('hasGet'), getText(isUnavailable ? 'prefab.prefab_yuandan_gift.label_get3532' : 'text00321'));
  }
}
