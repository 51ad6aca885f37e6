import { registerComponent } from '../../engine/scene/registry';
import { alignBelow } from '../../engine/widgets/PinnedEdges';
import { GridTable } from './GridTable';
import { type Lines, UnevenLines } from './lines';
import type { CellFiller, TableTag } from './RecycledTable';
import type { TableView3Item } from './TableView3Item';
import type { CellTemplate } from './template';

/** A table whose entries may have heights of their own: for one column that scrolls up and down. */
export class TableView extends GridTable {
  /** Entries take their heights from the callback given to `init`. */
  isAutoHeight = false;
  /** A height once known is kept until the next `reload`. Without it the callback is asked at each change. */
  isUseHeightCache = true;
  /** `init` counts how many lines the view shows. */
  isAutoViewCount = false;

  private itemHeights: number[] = [];
  private calculateItemHeightAction: ((index: number) => number) | undefined;

  init(
    count: number,
    template: CellTemplate,
    updateFunc: CellFiller,
    calculateItemHeightAction?: (index: number) => number,
  ): void {
    if (!this.open(template, updateFunc)) return;
    this.calculateItemHeightAction = calculateItemHeightAction;
    if (this.isAutoViewCount) this.countLinesInView();
    this.rebuild(count);
  }

  /** `toStart`: false leaves the content where it is. */
  override reload(count: number, tag: TableTag = null, toStart = true): void {
    if (this.isShown(count, tag)) return;
    this.itemHeights = [];
    if (this.takeCount(count, tag)) this.updateVerticalItemPositions();
    else this.rebuild(count, toStart ? this.toStart : undefined);
  }

  override reloadData(): void {
    super.reloadData();
    if (!this.isUseHeightCache) this.updateVerticalItemPositions();
  }

  /** Moves the entries below. The cells keep their looks until the next `reloadData`. */
  updateItemHeight(index: number, height: number): void {
    this.itemHeights[index] = height;
    this.updateVerticalItemPositions();
  }

  hasRecordHeight(index: number): boolean {
    return this.itemHeights[index] !== undefined;
  }

  /** Asks for the heights again and places the cells anew. */
  updateVerticalItemPositions(): void {
    if (this.initFlag && this.hasOwnHeights) this.placeCells();
  }

  /** Brings an entry to the top (to the left end) of the view. */
  scrollToIndex(index: number, duration = 0.3, done?: () => void): void {
    if (!this.initFlag || !(index >= 0 && index < this.dataCount)) return;
    const offset = this.leadingMargin + this.lines.start(Math.floor(index / this.cellsPerLine));
    this.scrollView.scrollToOffset(offset, offset, duration);
    if (done) this.scheduleOnce(done, duration);
  }

  /** Also fills the cells anew. */
  scrollToTop(duration: number): void {
    if (!this.initFlag) return;
    this.scrollView.scrollToTop(duration);
    this.reloadData();
  }

  scrollToBottom(duration: number, inNextFrame = false): void {
    if (!this.initFlag) return;
    if (inNextFrame) this.scheduleOnce(() => this.scrollView.scrollToBottom(duration));
    else this.scrollView.scrollToBottom(duration);
  }

  protected override rebuild(count: number, scroll?: () => void): void {
    this.itemHeights = [];
    super.rebuild(count, scroll);
  }

  protected override makeLines(): Lines {
    if (!this.hasOwnHeights) return super.makeLines();
    const heights = Array.from({ length: this.dataCount }, (_, index) => this.getItemHeight(index));
    return new UnevenLines(heights, this.cellHeightSpace);
  }

  /** The filler may give the cell its height. */
  protected override cellFilled(item: TableView3Item): void {
    this.setPosition(item);
  }

  protected override forgetEntry(index: number): void {
    this.itemHeights.splice(index, 1);
  }

  protected override get firstMiddle(): number {
    return this.marginTop + this.cellHeight / 2;
  }

  private get hasOwnHeights(): boolean {
    return this.vertical && this.isAutoHeight && this.cellsPerLine === 1;
  }

  private getItemHeight(index: number): number {
    const known = this.itemHeights[index];
    if (known !== undefined && this.isUseHeightCache) return known;
    const height = this.calculateItemHeightAction?.(index);
    if (height === undefined) return this.cellHeight;
    this.itemHeights[index] = height;
    return height;
  }

  private countLinesInView(): void {
    alignBelow(this.node);
    const length = this.vertical ? this.node.height : this.node.width;
    this.viewLineNum = Math.ceil(length / this.pitch) + 3;
  }
}

registerComponent('TableView', TableView);
