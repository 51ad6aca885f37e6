import type { BaseView } from '../../core/view/BaseView';
import { Latest } from '../../core/view/Latest';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { CommonUtil } from '../ui/CommonUtil';

/** One tab and what belongs to it. */
export interface Tab {
  /** Path of the node that shows only while the tab is the current one. */
  page?: string;
  /** Asks the server, and hands what it would do with the reply to `ready`, which drops it when it comes too late. */
  fetch?(ready: (show: () => void) => void): void;
  /** Fetches only for the first visit, and for `refresh`. */
  once?: boolean;
  /** The tab has become the current one, or is that no more. */
  onEnter?(): void;
  onLeave?(): void;
  /** Answers whether a tap leads nowhere now, and tells the player why. */
  refuses?(): boolean;
  /** Takes taps also while it is the current one, and is then entered anew. */
  reenters?: boolean;
}

export interface TabSettings {
  /** Its buttons make no sound. */
  isSilent?: boolean;
}

/**
 * The tabs of a view, by the names of their buttons in a group. A tab that fetches becomes the current one with its reply, so a
 * refusal leaves all as it was; of several that are asked for, the last one wins.
 */
export class TabHost<Name extends string> {
  current?: Name;
  private readonly group?: Node;
  private readonly fetched = new Set<Name>();
  private readonly changes: Latest;

  constructor(
    private readonly view: BaseView,
    groupPath: string,
    private readonly tabs: Record<Name, Tab>,
    { isSilent = false }: TabSettings = {},
  ) {
    this.group = view.getNode(groupPath);
    this.changes = new Latest(view);
    for (const name of this.names)
      view.onClickNode(`${groupPath}/${name}`, () => tabs[name].refuses?.() || this.select(name), !isSilent);
    this.showPages();
  }

  select(name: Name): void {
    const { once, fetch, reenters } = this.tabs[name];
    const isWanted = this.changes.begin();
    if (name === this.current && !reenters) return;
    if (!fetch || (once && this.fetched.has(name))) this.enter(name);
    else this.fetch(name, isWanted, () => this.enter(name));
  }

  /** Fetches a `once` tab ahead of its first visit, which then shows it at a tap. */
  prepare(name: Name): void {
    this.tabs[name].fetch?.(show => {
      if (this.view.markClose || this.fetched.has(name)) return;
      this.fetched.add(name);
      show();
    });
  }

  /** Fetches the current tab anew, as after a claim or a purchase. A change of tabs that is under way goes on. */
  readonly refresh = (): void => {
    const name = this.current;
    if (name !== undefined) this.fetch(name, () => name === this.current && !this.view.markClose);
  };

  /** After a purchase, which may be confirmed when the player has gone on to another tab: what is in hand is out of date. */
  renew(): void {
    this.fetched.clear();
    this.refresh();
  }

  /** Shows or hides the red dot of a tab. */
  setDot(name: Name, isShown: boolean): void {
    setShown(this.group?.find(`${name}/redTip`), isShown);
  }

  private get names(): Name[] {
    return Object.keys(this.tabs) as Name[];
  }

  private fetch(name: Name, isWanted: () => boolean, enter = () => {}): void {
    this.tabs[name].fetch?.(show => {
      if (!isWanted()) return;
      this.fetched.add(name);
      enter();
      show();
    });
  }

  private enter(name: Name): void {
    if (this.current !== undefined) this.tabs[this.current].onLeave?.();
    this.current = name;
    const button = this.group?.find(name);
    CommonUtil.showClickState(this.group, button);
    if (this.tabs[name].reenters) button!.get(Button)!.interactable = true;
    this.showPages();
    this.tabs[name].onEnter?.();
  }

  /** Several tabs may share one page. */
  private showPages(): void {
    const shown = this.current === undefined ? undefined : this.tabs[this.current].page;
    for (const { page } of Object.values<Tab>(this.tabs)) if (page) this.view.setShown(page, page === shown);
  }
}
