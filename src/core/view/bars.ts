import type { PointData } from '../../engine/pixi';
import type { TopNavModule } from '../../names/screens/TopNavModule';
import type { TopRes, TopUILayout } from '../../names/screens/topBar';
import type { BaseView } from './BaseView';
import type { ArgsOf } from './Views';

/** The bar at the top of the main scene, with currencies and a head. */
export interface ResourceBar extends BaseView {
  readonly res: {
    /** For screens that have changed a currency of the player themselves. */
    updateNum(): void;
    checkOpenFunc(): void;
    hideBtn(type: TopRes): void;
    showBtn(type: TopRes): void;
  };
  readonly info: { update(): void };
  /** A screen asks for its layout once when it opens, and gives it back with `popLayout` when it closes. */
  layout(key?: TopUILayout | null): void;
  popLayout(key?: TopUILayout | null): void;
}

/** The bar at the bottom of the main scene. */
export interface NavigationBar extends BaseView {
  /** Where the player is: one of `TopNavModule`, or 0 for none. It follows from the open panels; nobody has to set it. */
  getCurrModule(): number;
  /** For screens beside the panels. It holds until a panel comes or goes; `updateUI` also marks the button and, for the town, tells the news. */
  setCurModule(module: TopNavModule): void;
  updateUI(module: TopNavModule | 0, showNode?: boolean): void;
  /** Returns to the town. */
  clickShequ(): void;
  clickUnion(): void;
  clickQiuyuan(place?: ArgsOf<'role', 'prefab_role'>[0]): void;
  clickBisai(onShown?: () => void): void;
  clickFuben(): void;
  clickKuaidi(): void;
  /** These change a button's look only. */
  unlockUnion(): void;
  unlockQiuyuan(): void;
  unlockJiedao(): void;
  unlockBisai(): void;
  unlockFuben(): void;
  unlockKuaidi(): void;
  checkUnlock(): void;
  checkRedTips(): void;
  getNodeWorldPos(path: string): PointData | undefined;
}

/** What the HUD reads of the association whose plaza it frames. */
export interface PlazaInfo {
  serverOpenDay?: number;
  /** The code of its group chat. */
  qrCodeAppPath?: string | null;
}

/** The buttons around the town, which also frame the plaza and the stage show. */
export interface HomeHud extends BaseView {
  showUnion(plazaInfo?: PlazaInfo | null): void;
  closeUnion(): void;
  /** For the stage show: only the chat stays. */
  showLLS(): void;
  closeLLS(): void;
  hideBotBubbleNode(): void;
  showBotBubbleNode(): void;
  /** For the tutorial, which brings the shop's button in. */
  showShop(): void;
  resetShopPos(): void;
  /** For screens that have changed the player's red dots themselves. */
  setRedTip(): void;
  setHasOpenedGotoBrazil(hasOpened: boolean): void;
}
