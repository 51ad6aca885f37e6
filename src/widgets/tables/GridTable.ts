import type { Node } from '../../engine/scene/Node';
import { EvenLines, type Lines } from './lines';
import { type CellFiller, RecycledTable } from './RecycledTable';
import type { TableView3Item } from './TableView3Item';
import { type CellTemplate, copyOf } from './template';

/** Cells in rows (in columns, when it scrolls sideways), with margins around them and gaps between them. */
export abstract class GridTable extends RecycledTable {
  marginLeft = 0;
  marginRight = 0;
  marginTop = 0;
  marginBottom = 0;
  cellWidthSpace = 0;
  cellHeightSpace = 0;
  maxPerLine = 1;
  /** Lines that can be seen at once, the cut ones included. More are made where the view is longer. */
  viewLineNum = 1;
  /** Lines kept alive after those. */
  extraViewLineNum = 0;

  protected cellWidth = 0;
  protected cellHeight = 0;
  private itemPrefab!: CellTemplate;

  /** False when the prefab lacks the scroll view. */
  protected open(template: CellTemplate, updateFunc: CellFiller): boolean {
    if (!this.connect(updateFunc)) return false;
    this.anchorContent(0, 1);
    this.itemPrefab = template;
    this.cellWidth = template.width;
    this.cellHeight = template.height;
    return true;
  }

  protected createNode(): Node {
    return copyOf(this.itemPrefab);
  }

  protected get cellsPerLine(): number {
    return Math.max(1, this.maxPerLine);
  }

  protected get livingLines(): number {
    return this.viewLineNum + this.extraViewLineNum;
  }

  protected get leadingMargin(): number {
    return this.vertical ? this.marginTop : this.marginLeft;
  }

  /** From one row to the next, or from one column to the next. */
  protected get pitch(): number {
    return this.vertical ? this.cellHeight + this.cellHeightSpace : this.cellWidth + this.cellWidthSpace;
  }

  protected makeLines(): Lines {
    return new EvenLines(this.pitch);
  }

  protected measure(): number {
    this.lines = this.makeLines();
    const lineCount = Math.ceil(this.dataCount / this.cellsPerLine);
    const gap = this.vertical ? this.cellHeightSpace : this.cellWidthSpace;
    const end = this.vertical ? this.marginBottom : this.marginRight;
    return this.leadingMargin + this.lines.start(lineCount) - (lineCount > 0 ? gap : 0) + end;
  }

  /** In a table that scrolls sideways: from the content's upper edge to the middle of the first row. */
  protected get firstMiddle(): number {
    return this.marginTop;
  }

  /** Puts the cell's area into its place, whatever the cell's anchor. */
  protected setPosition({ node, index }: TableView3Item): void {
    if (index < 0) return;
    const start = this.lines.start(Math.floor(index / this.cellsPerLine));
    const slot = index % this.cellsPerLine;
    if (this.vertical) {
      const left = this.marginLeft + slot * (this.cellWidth + this.cellWidthSpace);
      const top = -this.marginTop - start;
      node.setPosition(left + node.anchorX * node.width, top + (node.anchorY - 1) * node.height);
    } else {
      const left = this.marginLeft + start;
      const middle = -this.firstMiddle - slot * (this.cellHeight + this.cellHeightSpace);
      node.setPosition(left + node.anchorX * node.width, middle + (node.anchorY - 0.5) * node.height);
    }
  }
}
