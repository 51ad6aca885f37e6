/*
 * Draws the state of the tab buttons into the view it is given and reports taps on them, without
 * deciding where a tap leads. TopNavView owns it and passes in the current tab whenever marks or
 * dots are redrawn, as no tab is remembered here. One table ties each tab to its node name and
 * functions, and the loops run over it, so a new button needs an entry there.
 */
import type { BaseView } from '../../core/view/BaseView';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { hasAlternativeGuide } from '../../model/guides';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { hasInvitation, hasNavDot, waitingChests } from './navDots';

/** Each tab's button, and the functions of which one must be open. */
const BUTTONS = new Map<TopNavModule, { name: string; opensWith: FuncId[] }>([
  [TopNavModule.Union, { name: 'btn_union', opensWith: [FuncId.Union] }],
  [TopNavModule.Qiuyuan, { name: 'btn_qiuyuan', opensWith: [FuncId.Member] }],
  [TopNavModule.Shequ, { name: 'btn_shequ', opensWith: [FuncId.City] }],
  [TopNavModule.Liansai, { name: 'btn_bisai', opensWith: [FuncId.League, FuncId.Arena] }],
  [TopNavModule.Fuben, { name: 'btn_fuben', opensWith: [FuncId.Fuben] }],
  [TopNavModule.Kuaidi, { name: 'btn_kuaidi', opensWith: [FuncId.Delivery] }],
]);

const MOST_CHESTS = 999;
const LOCKED = '#808080';
const UNLOCKED = '#ffffff';

/**
 * One open function is enough: Liansai opens with League or with Arena. A tab without an entry
 * counts as closed.
 */
export const isTabOpen = (tab: TopNavModule): boolean =>
  BUTTONS.get(tab)?.opensWith.some(id => User.Instance.isFuncOpen(id)) ?? false;

/** The look of the navigation bar: locks, the mark of the current tab, and red dots. */
export class NavButtons {
  constructor(
    private readonly view: BaseView,
    onTap: (tab: TopNavModule) => void,
  ) {
    for (const [tab, { name }] of BUTTONS) {
      view.onClickNode(name, () => onTap(tab));
      // Tabs start locked, except for the town, until unlock or unlockOpenTabs frees them.
      this.showLock(tab, tab !== TopNavModule.Shequ);
    }
    // Has to follow the loop, which hides this same lock. Only the lock's picture changes here;
    // the icon keeps the white that showLock gave it.
    view.setShown('btn_shequ/sprite_lock', hasAlternativeGuide());
  }

  /** Nothing locks a button again. */
  unlock(tab: TopNavModule): void {
    this.showLock(tab, false);
  }

  unlockOpenTabs(): void {
    for (const tab of BUTTONS.keys()) if (isTabOpen(tab)) this.unlock(tab);
  }

  /** A tab without a button leaves the mark where it is. */
  mark(current: TopNavModule): void {
    if (!BUTTONS.has(current)) return;
    for (const [tab, { name }] of BUTTONS) this.view.setShown(`${name}/sprite_choose`, tab === current);
  }

  showDots(current: number): void {
    for (const [tab, { name }] of BUTTONS) this.view.setShown(`${name}/tip`, hasNavDot(tab, current));
    // The badge with the number of chests is hidden inside the chest tab itself, and when none are
    // waiting.
    this.view.setShown('chestNumTip', waitingChests() > 0 && current !== TopNavModule.Kuaidi);
    // 1200 waiting chests are shown as 999.
    this.view.setLabel('chestNumTip/txt', Math.min(waitingChests(), MOST_CHESTS));
  }

  showInvitation(current: number): void {
    this.view.setShown('btn_shequ/specTip', current !== TopNavModule.Shequ && hasInvitation());
  }

  private showLock(tab: TopNavModule, isLocked: boolean): void {
    // Needs a tab that has an entry in BUTTONS; the callers in this class take theirs from its
    // keys or from unlock.
    const { name } = BUTTONS.get(tab)!;
    this.view.setShown(`${name}/sprite_lock`, isLocked);
    this.view.findComponent(`${name}/sprite_icon`, Sprite)!.color = isLocked ? LOCKED : UNLOCKED;
  }
}
