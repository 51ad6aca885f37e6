import { padEdges } from '../../../common/screen/padEdges';
import { type Tab, TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { GoodsList, renewalText } from '../../../common/shop/GoodsList';
import { openBuyDialog } from '../../../common/shop/offer';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { User } from '../../../model/User';
import { FuncId } from '../../../names/FuncId';
import { TopUILayout } from '../../../names/screens/topBar';
import { UnionShopTag } from '../../../names/society/plaza';
import { Actions, Network } from '../../../net/Network';
import type { Replies } from '../../../net/Replies';
import type { UnionGoods } from '../records';
import { UnionData } from '../street/UnionData';

const BOARD = 'shop_content/bg';
const NEVER_RENEWED = 4;

const TABS = {
  btn_union: { tag: UnionShopTag.normal, list: 'normalList', func: FuncId.UnionNormalShop },
  btn_diam: { tag: UnionShopTag.diam, list: 'diamList', func: FuncId.UnionDiamShop },
  btn_club: { tag: UnionShopTag.club, list: 'clubList', func: FuncId.UnionTeamShop },
};
type TabName = keyof typeof TABS;
const TAB_NAMES = Object.keys(TABS) as TabName[];

/** Goods stand by the level that opens them, then by their own order. */
const placeOf = ({ index, unlockLv }: UnionGoods) => index + 100 * unlockLv;

/** The association's shop, with a tab for each currency. */
export class UnionShop extends WindowDialog {
  declare args: [tag?: UnionShopTag];
  protected override readonly settings = { closers: ['btn_back'], layout: TopUILayout.unionshop };
  private tabs!: TabHost<TabName>;

  protected onOpen(): void {
    // Who comes from his club may not have been in the plaza, which tells him his points.
    if (!User.Instance.fifaPoint) new UnionData().getData(() => gcore.uiMgr.topUI?.res.updateNum());
    padEdges(this.node);
    for (const name of TAB_NAMES) this.setShown(`${BOARD}/${name}`, User.Instance.isFuncOpen(TABS[name].func));
    this.tabs = new TabHost(this, BOARD, {
      btn_union: this.makeTab('btn_union'),
      btn_diam: this.makeTab('btn_diam'),
      btn_club: this.makeTab('btn_club'),
    });
    this.tabs.select(TAB_NAMES.find(name => TABS[name].tag === this.args[0]) ?? 'btn_union');
  }

  private makeTab(name: TabName): Tab {
    const { tag, list } = TABS[name];
    const page = `${BOARD}/${list}`;
    let told = { fifaLv: 0, now: 0 };
    const goods = new GoodsList<UnionGoods>(this, page, {
      buy: article => openBuyDialog(article, Actions.UnionBuy, this.tabs.refresh),
      renewal: ({ refreshType, nextRefreshTime }) =>
        renewalText(refreshType === NEVER_RENEWED ? undefined : nextRefreshTime - told.now),
      lock: ({ unlockLv }) => (unlockLv > told.fifaLv ? getText('text00849', unlockLv) : undefined),
    });
    const show = (info: Replies['fifa@getShopInfo']) => {
      told = info;
      goods.show([...info.shopList].sort((a, b) => placeOf(a) - placeOf(b)));
    };
    return {
      page,
      once: true,
      fetch: ready => Network.Instance.send(Actions.UnionGetShopInfo, ({ data }) => ready(() => show(data)), tag),
    };
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'unionshop:prefab_unionShop': UnionShop['args'];
  }
}
registerComponent('UnionShop', UnionShop);
