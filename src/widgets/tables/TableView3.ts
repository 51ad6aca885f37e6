import { registerComponent } from '../../engine/scene/registry';
import { GridTable } from './GridTable';
import type { CellFiller } from './RecycledTable';
import type { CellTemplate } from './template';

/** The game's usual list or grid. `init` it once, then `reload` or `reload2` it whenever its data has changed. */
export class TableView3 extends GridTable {
  /** Prefabs may set it; see `TableItemSorting2d`. */
  isNeedSetAutoSorting2d = true;

  init(count: number, template: CellTemplate, updateFunc: CellFiller): void {
    if (this.open(template, updateFunc)) this.rebuild(count);
  }

  isLastItemGenerated(): boolean {
    return this.dataCount > 0 && this.showItemList.some(item => item.index === this.dataCount - 1);
  }

  /** Leaves all as it is: `reload(0)` empties a table. */
  clear(): void {}

  /** Jumps until the line stands at the top; no further than the list's ends. */
  setScrollVertiacl(line: number): void {
    if (this.initFlag && this.vertical) this.jumpTo(line);
  }

  /** The same for a table that scrolls sideways. */
  setScrollHorizontal(column: number): void {
    if (this.initFlag && !this.vertical) this.jumpTo(column);
  }

  private jumpTo(line: number): void {
    const offset = line > 0 ? this.leadingMargin + line * this.pitch : 0;
    this.scrollView.scrollToOffset(offset, offset);
  }
}

registerComponent('TableView3', TableView3);
