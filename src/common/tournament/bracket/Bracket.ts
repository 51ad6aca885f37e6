import { core } from '../../../core/core';
import type { BracketReply } from '../../../model/records/competitions/tournament';
import { BracketPageNo, KnockoutRound, Stage } from '../../../names/competitions/tournament';
import { Events } from '../../../names/Events';
import { Network } from '../../../net/Network';
import { padEdges } from '../../screen/padEdges';
import { type Tab, TabHost } from '../../screen/TabHost';
import type { CupHost } from '../CupHost';
import { SubView } from '../SubView';
import { updateMatchBtn } from '../times';
import type { BracketPage } from './BracketPage';
import { FinalPage } from './FinalPage';
import { HalfPage } from './HalfPage';
import { Last8Page } from './Last8Page';

/** In the order of the pages. */
const TABS = ['btn_32_up', 'btn_32_bot', 'btn_8', 'btn_champion'] as const;

/** The last place of the first round that belongs to the upper half. */
const UPPER_HALF = 8;

/** The page with a round, for who began the knockout at this place. */
export function pageOf(round?: number | null, group?: number | null): BracketPageNo {
  if (round === KnockoutRound.last32 || round === KnockoutRound.last16)
    return group != null && group <= UPPER_HALF ? BracketPageNo.upperHalf : BracketPageNo.lowerHalf;
  const isLast8 = round === KnockoutRound.quarterFinal || round === KnockoutRound.semiFinal;
  return isLast8 ? BracketPageNo.last8 : BracketPageNo.final;
}

/** A knockout of thirty-two on four pages, each fetched whenever it is turned to. */
export class Bracket extends SubView<CupHost> {
  private pages: BracketPage[] = [];
  private tabs!: TabHost<string>;

  constructor(root: CupHost) {
    super(root, `${root.cup.prefab}_taotai`);
  }

  /** The bracket shows at once; its pages ask the server. */
  fetch(ready: (show: () => void) => void): void {
    ready(() => {
      const first = TABS[this.root.cup.bracket.firstPage - 1];
      this.ui.active = true;
      if (this.tabs.current === first) this.tabs.refresh();
      else this.tabs.select(first);
    });
  }

  override destroy(): void {
    for (const page of this.pages) page.destroy();
    super.destroy();
  }

  protected build(): void {
    const { root, ui } = this;
    const { prefab, bracket, openSchedule } = root.cup;
    const { halvesSuffix = '', endEvent } = bracket;
    ui.parent = root.getNode('taotai')!;
    this.pages = [
      new HalfPage(root, `${prefab}_taotai_32up${halvesSuffix}`, ui.find('group_32_up')!, BracketPageNo.upperHalf),
      new HalfPage(root, `${prefab}_taotai_32bot${halvesSuffix}`, ui.find('group_32_bot')!, BracketPageNo.lowerHalf),
      new Last8Page(root, `${prefab}_taotai_8`, ui.find('group_8')!, BracketPageNo.last8),
      new FinalPage(root, `${prefab}_taotai_champion`, ui.find('group_champion')!, BracketPageNo.final),
    ];
    const tabs = Object.fromEntries(this.pages.map((page, i) => [TABS[i], this.tabOf(page)]));
    this.tabs = new TabHost(root, `taotai/${ui.name}/top/tags`, tabs);
    padEdges(ui);
    this.onClick('btn_matchinfo', () => openSchedule(Stage.knockout));
    core.message.on(endEvent, this.tabs.refresh, this);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateTip, this);
  }

  private tabOf(page: BracketPage): Tab {
    const { matchId, bracket } = this.root.cup;
    const show = ({ matchList, nextMatchTime }: BracketReply) => {
      updateMatchBtn(this.ui, nextMatchTime);
      page.open(matchList ?? []);
    };
    const ask = (ready: (show: () => void) => void) =>
      Network.Instance.send(bracket.fetch, ({ data }) => ready(() => show(data)), matchId, page.type);
    return { fetch: ready => page.init(() => ask(ready)), onLeave: () => page.hide() };
  }

  private updateTip(): void {
    for (const page of this.pages) page.updateTip();
  }
}
