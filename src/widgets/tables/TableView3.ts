import { registerComponent } from '../../engine/scene/registry';
import { GridTable } from './GridTable';
import type { CellFiller } from './RecycledTable';
import type { CellTemplate } from './template';

/** The game's usual list or grid. `init` it once, then `reload` or `reload2` it whenever its data has changed. */
export class TableView3 extends GridTable {
  init(count: number, template: CellTemplate, updateFunc: CellFiller): void {
    if (this.open(template, updateFunc)) this.rebuild(count);
  }

  isLastItemGenerated(): boolean {
    return this.dataCount > 0 && this.showItemList.some(item => item.index === this.dataCount - 1);
  }

  /** Jumps until the line ends in the middle of the view, or stands at the view's start where it is too long for that. */
  setScrollVertiacl(line: number): void {
    if (this.initFlag && this.vertical) this.scrollView.scrollToOffset(0, this.offsetOf(line));
  }

  /** The same for a table that scrolls sideways. */
  setScrollHorizontal(column: number): void {
    if (this.initFlag && !this.vertical) this.scrollView.scrollToOffset(this.offsetOf(column), 0);
  }

  private offsetOf(line: number): number {
    const start = this.leadingMargin + this.lines.start(line);
    return Math.min(start, start + this.pitch - this.viewLength / 2);
  }
}

registerComponent('TableView3', TableView3);
