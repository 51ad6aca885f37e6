/** Kept while the tab is open, so that the list stands as it was when a prefab has been looked at. */
const STORED = 'gallery list';

interface Place {
  search: string;
  scroll: number;
}

const make = <K extends keyof HTMLElementTagNameMap>(tag: K, text = '', ...children: HTMLElement[]) => {
  const element = document.createElement(tag);
  element.append(text, ...children);
  return element;
};

/** All prefabs by module, each a link to itself, with a field to search them. */
export class PrefabList {
  private readonly field = make('input');
  private readonly entries = make('div');
  private readonly nothing = make('p', 'No prefab has this name.');

  /**
   * `shown` is the open prefab as `module/path`, the form that `linkTo` compares it with.
   */
  constructor(
    private readonly parent: HTMLElement,
    private readonly shown: string,
  ) {
    this.field.type = 'search';
    this.field.placeholder = 'Search: module or path';
    this.field.addEventListener('input', () => this.filter());
    this.field.addEventListener('keydown', ({ key }) => {
      if (key === 'Enter')
        this.links()
          .find(link => !link.hidden)
          ?.click();
    });
    this.nothing.hidden = true;
    // Following a link loads a new page, so the place is saved as this one goes away.
    window.addEventListener('pagehide', () => this.save());
  }

  /**
   * Builds a section for each module from the fetched list, then brings back the last search and
   * scroll position. The entries must be in the page before `restore`, which filters the links and
   * sets a scroll offset that needs their layout.
   */
  async open(): Promise<void> {
    const answer = await fetch('/content/prefabs.json');
    const modules: Record<string, string[]> = await answer.json();
    const sections = Object.entries(modules).map(([module, paths]) =>
      make('section', '', make('h2', module), ...paths.sort().map(path => this.linkTo(module, path))),
    );
    this.entries.append(this.nothing, ...sections);
    this.parent.append(this.field, this.entries);
    this.restore();
  }

  focus(): void {
    this.field.focus();
  }

  private links(): HTMLAnchorElement[] {
    return [...this.entries.querySelectorAll('a')];
  }

  private linkTo(module: string, path: string): HTMLElement {
    const link = make('a', path);
    link.href = `?${new URLSearchParams({ module, path })}`;
    // In lower case like the words in `filter`, so that case does not matter.
    link.dataset.name = `${module}/${path}`.toLowerCase();
    if (`${module}/${path}` === this.shown) link.ariaCurrent = 'page';
    return link;
  }

  private filter(): void {
    // An empty field gives one empty word, which every name includes, so all links show. `Cup
    // list` finds names with both `cup` and `list`, in any order.
    const words = this.field.value.toLowerCase().split(/\s+/);
    for (const link of this.links()) link.hidden = !words.every(word => link.dataset.name!.includes(word));
    // Runs after the links are set, since a section shows only while one of its links does.
    for (const section of this.entries.querySelectorAll('section'))
      section.hidden = !section.querySelector('a:not([hidden])');
    this.nothing.hidden = this.links().some(link => !link.hidden);
  }

  private save(): void {
    const place: Place = { search: this.field.value, scroll: this.entries.scrollTop };
    sessionStorage.setItem(STORED, JSON.stringify(place));
  }

  private restore(): void {
    const place: Place = JSON.parse(sessionStorage.getItem(STORED) ?? '{"search":"","scroll":0}');
    this.field.value = place.search;
    // Hiding links changes the height, so the filter must run before the scroll position is set.
    this.filter();
    this.entries.scrollTop = place.scroll;
  }
}
