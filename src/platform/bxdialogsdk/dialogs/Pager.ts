import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { ScrollView } from '../../../engine/widgets/ScrollView';

/** Where a pager's parts are, and the text that counts its pages. */
export interface PagerParts {
  scroll: string;
  previous: string;
  next: string;
  label: string;
  countText: string;
}

/** Shows one page of markup at a time in a scrolling text. */
export class Pager {
  pages: readonly string[] = [];
  current = 0;

  /** `turn` hears which page a button asks for. */
  constructor(
    private readonly view: BaseView,
    private readonly parts: PagerParts,
    turn: (page: number) => void,
  ) {
    view.onClickNode(parts.previous, () => turn(this.current - 1));
    view.onClickNode(parts.next, () => turn(this.current + 1));
  }

  /** Answers false, and changes nothing, when there is no such page. */
  show(page: number): boolean {
    const { view, parts, pages } = this;
    const text = pages[page];
    if (text === undefined) return false;
    this.current = page;
    view.setRichText(`${parts.scroll}/view/content/RichText`, text);
    view.findComponent(parts.scroll, ScrollView)?.scrollToTop();
    view.setLabel(parts.label, getText(parts.countText, page + 1, pages.length));
    this.allow(parts.previous, page > 0);
    this.allow(parts.next, page < pages.length - 1);
    return true;
  }

  private allow(button: string, isAllowed: boolean): void {
    if (isAllowed) this.view.activeBtn(button);
    else this.view.banBtn(button);
  }
}
