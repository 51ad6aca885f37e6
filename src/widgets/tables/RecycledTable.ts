import { Logger } from '../../core/log/Logger';
import type { Node } from '../../engine/scene/Node';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { frameSlicer, type Step } from './FrameSlicer';
import { EvenLines, type Lines, UnevenLines } from './lines';
import { ScrolledContent } from './ScrolledContent';
import { TableView3Item } from './TableView3Item';

/**
 * Fills a cell with an entry. The cell comes as its last entry left it, so everything that the filler uses has to be set.
 * Calls may come later than the request that caused them.
 */
export type CellFiller = (cell: Node, index: number) => void;

export type TableTag = string | number | null;

/**
 * A list of any length on a scroll view, with living cells only for the lines in view. Subclasses say where lines and
 * cells stand and how a cell is made. Nothing here needs the table to be in the scene.
 */
export abstract class RecycledTable extends ScrolledContent {
  /** Cells in view, in the order in which they came. */
  showItemList: TableView3Item[] = [];
  /** Hidden cells that wait for an entry. */
  recyleItemList: TableView3Item[] = [];
  dataCount = 0;
  /** First line with living cells. */
  currStartLine = 0;
  tag: TableTag = null;

  protected lines: Lines = new EvenLines(0);
  protected updateFunc: CellFiller = () => {};
  /** Raised by every request: older work that isn't finished ends with its next step. */
  protected version = 0;
  /** Line after the last one with living cells. */
  private endLine = 0;

  /** Shows a new list from its start. With an unchanged count, or tag and count, see `reload2`. */
  reload(count: number, tag: TableTag = null): void {
    if (!this.takeCount(count, tag)) this.rebuild(count, this.toStart);
  }

  /**
   * Shows a changed list where the player is in it. An unchanged count only fills the cells anew, and nothing happens at
   * all when the tag is the same too.
   */
  reload2(count: number, tag: TableTag = null): void {
    if (this.takeCount(count, tag)) return;
    this.setDataCount(count);
    this.moveWindow(this.firstLine());
    this.reloadData();
    this.fillWindow();
  }

  /** Fills every cell in view anew. */
  reloadData(): void {
    const version = this.version;
    for (const item of this.showItemList.slice()) if (version === this.version) this.updateNode(item);
  }

  /** Adds entries at the end. */
  expand(count: number): void {
    if (!this.initFlag || !(count >= this.dataCount)) return;
    this.setDataCount(count);
    this.framingLoad(this.currStartLine);
  }

  /** Closes the gap of an entry that has left the list. */
  removeItem(index: number): void {
    if (!this.initFlag || !(index >= 0 && index < this.dataCount)) return;
    this.forgetEntry(index);
    this.setDataCount(this.dataCount - 1);
    for (const item of this.showItemList.slice()) {
      if (item.index === index) this.recycle(item);
      else if (item.index > index) {
        item.index--;
        this.setPosition(item);
      }
    }
    this.framingLoad(this.firstLine());
  }

  setTag(tag: TableTag): void {
    this.tag = tag;
  }

  // --- For subclasses ---

  /** Takes over a scroll view, as a rule that of the same node. False when there is none; the table then stays empty. */
  protected connect(updateFunc: CellFiller, scrollView = this.node.get(ScrollView)): boolean {
    if (!this.attach(scrollView)) return false;
    this.updateFunc = updateFunc;
    return true;
  }

  protected abstract readonly cellsPerLine: number;
  /** Lines that are kept alive at least, from the first one in view on. */
  protected abstract readonly livingLines: number;
  /** Room before the first line. */
  protected abstract readonly leadingMargin: number;

  /** Whether the cells in view can show the new data of their entries. */
  protected keepsCells(): boolean {
    return true;
  }

  /** Sets `lines` for the present count and answers the content's length. */
  protected abstract measure(): number;

  protected abstract setPosition(item: TableView3Item): void;

  protected abstract createNode(index: number): Node;

  /** Makes all cells anew, for where the list stands after `scroll`. */
  protected rebuild(count: number, scroll = () => {}): void {
    this.version++;
    for (const item of [...this.showItemList, ...this.recyleItemList]) item.node.destroy();
    this.showItemList = [];
    this.recyleItemList = [];
    this.setDataCount(count);
    this.moveContent(scroll);
    this.framingLoad(this.firstLine());
  }

  protected setDataCount(count: number): void {
    this.dataCount = Math.max(0, Math.floor(count)) || 0;
    const length = this.measure();
    this.moveContent(() => {
      if (this.vertical) this.content.height = length;
      else this.content.width = length;
    });
    if (this.lines instanceof UnevenLines) for (const item of this.showItemList) this.setPosition(item);
  }

  /** Places the cells again after lines have changed their lengths. */
  protected placeCells(): void {
    this.setDataCount(this.dataCount);
    this.framingLoad(this.firstLine());
  }

  /** The first line in view. At the list's end, beyond which the content may be pulled, the last lines stay alive. */
  protected firstLine(): number {
    const lineCount = Math.ceil(this.dataCount / this.cellsPerLine);
    return Math.min(this.lineAt(this.offset), Math.max(0, lineCount - this.livingLines));
  }

  protected contentMoved(): void {
    const line = this.firstLine();
    if (line !== this.currStartLine || this.lineAfter(line) > this.endLine) this.framingLoad(line);
  }

  /** Shows the lines from this one on. Cells that are there already stay as they are. */
  protected framingLoad(line: number): void {
    this.moveWindow(line);
    this.fillWindow();
  }

  protected executePreFrame(step: Step): void {
    frameSlicer.run(this, step);
  }

  /** Drops what is known of an entry that leaves; those after it move up. */
  protected forgetEntry(_index: number): void {}

  protected createShowItem(index: number): void {
    const item = this.takeRecycled(index) ?? this.createItem(index);
    item.index = index;
    item.node.active = true;
    this.showItemList.push(item);
    this.showEntry(item);
  }

  /** Places and fills a cell for a new entry. */
  protected showEntry(item: TableView3Item): void {
    this.setPosition(item);
    this.updateNode(item);
  }

  protected takeRecycled(_index: number): TableView3Item | undefined {
    return this.recyleItemList.pop();
  }

  protected createItem(index: number): TableView3Item {
    return this.content.addChild(this.createNode(index)).getOrAdd(TableView3Item);
  }

  protected updateNode(item: TableView3Item): void {
    const { index } = item;
    try {
      this.updateFunc(item.node, index);
    } catch (error) {
      Logger.error(error as Error, 'update show item error. dataIndex:{}', index);
    }
    // The filler may have asked for another list.
    if (item.node.isValid && item.index === index) this.cellFilled(item);
  }

  protected cellFilled(_item: TableView3Item): void {}

  protected recycle(item: TableView3Item): void {
    item.index = -1;
    item.node.active = false;
    this.showItemList.splice(this.showItemList.indexOf(item), 1);
    this.recyleItemList.push(item);
  }

  /** All cells of the window are there. */
  protected windowFilled(): void {}

  /** True when there is nothing more to do than has been done here. */
  protected takeCount(count: number, tag: TableTag): boolean {
    if (!this.initFlag || this.isShown(count, tag)) return true;
    this.tag = tag;
    if (count !== this.dataCount || !this.showItemList.length || !this.keepsCells()) return false;
    this.reloadData();
    return true;
  }

  /** Only a tag tells that a list of the same length is the same. */
  protected isShown(count: number, tag: TableTag): boolean {
    return tag !== null && tag === this.tag && count === this.dataCount;
  }

  private lineAt(offset: number): number {
    return this.lines.at(Math.max(0, offset - this.leadingMargin));
  }

  private lineAfter(line: number): number {
    return Math.max(line + this.livingLines, this.lineAt(this.offset + this.viewLength) + 1);
  }

  private moveWindow(line: number): void {
    this.version++;
    this.currStartLine = line;
    this.endLine = this.lineAfter(line);
    const [first, end] = this.window;
    for (const item of this.showItemList.slice()) if (item.index < first || item.index >= end) this.recycle(item);
  }

  /** First index and the one after the last. */
  private get window(): [first: number, end: number] {
    const { cellsPerLine } = this;
    return [this.currStartLine * cellsPerLine, Math.min(this.endLine * cellsPerLine, this.dataCount)];
  }

  private fillWindow(): void {
    const version = ++this.version;
    const [first, end] = this.window;
    const shown = new Set(this.showItemList.map(item => item.index));
    let index = first;
    this.executePreFrame(() => {
      if (version !== this.version || !this.content.isValid) return false;
      while (shown.has(index)) index++;
      if (index < end) this.createShowItem(index++);
      if (index < end) return true;
      if (version === this.version) this.windowFilled();
      return false;
    });
  }
}
