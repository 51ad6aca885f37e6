/*
 * Lays out one line of cells whose kinds and lengths come from an array of records indexed like
 * the entries. Each change of the count measures the lines again and hides cells whose record now
 * has another type. A hidden cell is reused only for an entry of its own type; failing that, the
 * callback makes a new node. The array is held by reference and has to match the entries before a
 * reload.
 */
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { DynamicTableViewItem } from './DynamicTableViewItem';
import { GridTable } from './GridTable';
import { type Lines, UnevenLines } from './lines';
import type { CellFiller } from './RecycledTable';
import type { TableView3Item } from './TableView3Item';

export interface DynamicItemInfo {
  type: string;
  size: { width: number; height: number };
}

/** One line of cells of several kinds and sizes. The owner changes the records before it calls `reload` or `reload2`. */
export class DynamicTableView extends GridTable {
  private itemInfoArray: readonly DynamicItemInfo[] = [];
  private createNodeFunc!: (index: number) => Node;

  init(
    count: number,
    itemInfoArray: readonly DynamicItemInfo[],
    updateFunc: CellFiller,
    createNodeFunc: (index: number) => Node,
  ): void {
    if (!this.connect(updateFunc)) return;
    this.anchorContent(0, this.vertical ? 1 : 0.5);
    // Stored before `rebuild`, which reads the records to measure the lines and to make cells.
    this.itemInfoArray = itemInfoArray;
    this.createNodeFunc = createNodeFunc;
    this.rebuild(count);
  }

  /** Also takes the new sizes. */
  override reloadData(): void {
    super.reloadData();
    if (this.initFlag) this.placeCells();
  }

  /**
   * One cell of a changed type is enough to make `reload` rebuild instead of refilling in place.
   */
  protected override keepsCells(): boolean {
    return this.showItemList.every(item => this.fits(item, item.index));
  }

  protected override makeLines(): Lines {
    // Records beyond the count take no room. Heights 50 and 80 with a gap of 10 give a content of
    // 140, as `measure` takes off the gap after the last line.
    const sizes = this.itemInfoArray.slice(0, this.dataCount).map(({ size }) => size);
    return this.vertical
      ? new UnevenLines(
          sizes.map(({ height }) => height),
          this.cellHeightSpace,
        )
      : new UnevenLines(
          sizes.map(({ width }) => width),
          this.cellWidthSpace,
        );
  }

  /** Cells whose entries have become others of another type are no longer theirs. */
  protected override setDataCount(count: number): void {
    // Walks a copy, since `recycle` takes cells out of `showItemList`.
    for (const item of this.showItemList.slice()) if (!this.fits(item, item.index)) this.recycle(item);
    super.setDataCount(count);
  }

  protected override takeRecycled(index: number): TableView3Item | undefined {
    const at = this.recyleItemList.findIndex(item => this.fits(item, index));
    return at < 0 ? undefined : this.recyleItemList.splice(at, 1)[0];
  }

  protected override createItem(index: number): TableView3Item {
    const item = this.content.addChild(this.createNodeFunc(index)).add(DynamicTableViewItem);
    item.type = this.itemInfoArray[index]!.type;
    return item;
  }

  private fits(item: TableView3Item, index: number): boolean {
    // An index without a record gives undefined, which equals no cell's type.
    return (item as DynamicTableViewItem).type === this.itemInfoArray[index]?.type;
  }
}

registerComponent('DynamicTableView', DynamicTableView);
