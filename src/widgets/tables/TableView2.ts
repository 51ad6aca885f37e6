import { registerComponent } from '../../engine/scene/registry';
import type { Step } from './FrameSlicer';
import { GridTable } from './GridTable';
import type { CellFiller } from './RecycledTable';
import type { TableView3Item } from './TableView3Item';
import type { CellTemplate } from './template';

/**
 * A plain grid that scrolls up and down. Each operation ends within its call, and each cell is named by the index that it
 * shows. When the list shrinks, the filler also gets the indices that are gone.
 */
export class TableView2 extends GridTable {
  interval_width = 0;
  interval_height = 0;
  row = 0;
  col = 1;
  offset_top = 0;
  offset_left = 0;
  /** What cells are copies of. */
  show_node: CellTemplate | null = null;

  init(count: number, template: CellTemplate, updateAction: CellFiller): void {
    if (!this.open(template, updateAction)) return;
    this.show_node = template;
    this.marginLeft = this.offset_left;
    this.marginTop = this.offset_top;
    this.cellWidthSpace = this.interval_width;
    this.cellHeightSpace = this.interval_height;
    this.maxPerLine = this.col;
    this.viewLineNum = this.row;
    this.rebuild(count);
  }

  /** Fills every cell anew and stays where the player is. */
  override reload(count: number): void {
    for (const item of this.showItemList) if (item.index >= count) this.updateNode(item);
    this.reload2(count);
  }

  refresh_index(index: number): void {
    for (const item of this.showItemList) if (item.index === index) this.updateNode(item);
  }

  refresh_all(): void {
    this.reloadData();
  }

  protected override setPosition(item: TableView3Item): void {
    super.setPosition(item);
    item.node.name = String(item.index);
  }

  protected override executePreFrame(step: Step): void {
    while (step());
  }

  protected override recycle(item: TableView3Item): void {
    super.recycle(item);
    item.node.name = '';
  }
}

registerComponent('TableView2', TableView2);
