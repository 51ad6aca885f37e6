import { Tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { screen } from '../../engine/scene/Screen';
import { InputBlocker } from '../../engine/widgets/InputBlocker';
import { Layout, type Size } from '../../engine/widgets/Layout';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { EvenLines } from '../tables/lines';
import { RecycledTable } from '../tables/RecycledTable';
import type { TableView3Item } from '../tables/TableView3Item';
import { type CellTemplate, copyOf } from '../tables/template';

/** Seconds in which the cells of a new binding fade in, if they are to. */
const ENTRANCE = 0.2;

/** One line of cells of one size, set up by code and bound to its entries. */
export class ListView<T = unknown> extends RecycledTable {
  datas: readonly T[] = [];
  template: CellTemplate | null = null;
  spacing = 0;
  protected readonly cellsPerLine = 1;
  protected readonly livingLines = 0;
  protected readonly leadingMargin = 0;
  private cellSize: Size = { width: 0, height: 0 };
  private createCell: ((data: T, index: number) => Node) | null = null;
  private updateCell: ((cell: Node, data: T, index: number) => void) | null = null;
  private targetFunc: ((index: number) => void) | null = null;
  private blocker: Node | null = null;

  static create<T>(node: Node, scrollView?: ScrollView, cellSize?: Size): ListView<T> {
    const list = node.add(ListView) as ListView<T>;
    list.initialize(scrollView, cellSize);
    return list;
  }

  initialize(scrollView = this.node.get(ScrollView), cellSize?: Size): void {
    this.setCellSize(cellSize);
    if (!this.connect((cell, index) => this.updateCell?.(cell, this.datas[index]!, index), scrollView)) return;
    this.anchorContent(0, 1);
    const layout = this.content.get(Layout);
    if (layout) layout.enabled = false;
  }

  setSpacing(spacing: number): void {
    this.spacing = spacing;
  }

  setCreateCell(createCell: (data: T, index: number) => Node): void {
    this.createCell = createCell;
  }

  setUpdateCell(updateCell: (cell: Node, data: T, index: number) => void): void {
    this.updateCell = updateCell;
  }

  /** Told which entry a cell shows that is used again. */
  setTargetFunc(targetFunc: (index: number) => void): void {
    this.targetFunc = targetFunc;
  }

  setCellSize(cellSize: Size | undefined): void {
    if (cellSize) this.cellSize = cellSize;
  }

  getCellSize(): Size {
    return this.cellSize.height || !this.template ? this.cellSize : this.template;
  }

  /** Shows a new list from its start. */
  bindData(datas: readonly T[] | null | undefined, animate = false, done?: () => void): void {
    if (!datas) return;
    if (!this.hasInit) this.initialize();
    if (!this.hasInit) return;
    this.datas = datas;
    this.removeAllVisableChildren();
    this.setDataCount(datas.length);
    this.moveContent(() => this.scrollView.scrollToOffset(0, 0));
    this.framingLoad(0);
    if (animate && datas.length) this.playAction(done);
  }

  updateDataWithCallback(datas: readonly T[] | null | undefined, animate: boolean, done?: () => void): void {
    this.bindData(datas, animate && !!done, done);
  }

  /** Shows a changed list where the player is in it. */
  updateData(datas: readonly T[] | null | undefined): void {
    if (!datas) return;
    this.datas = datas;
    this.reload2(datas.length);
  }

  updateDataForAll(datas: readonly T[] | null | undefined): void {
    this.updateData(datas);
  }

  updateDataByIndex(index: number, data: T): void {
    if (index < 0) return;
    this.datas = Object.assign([...this.datas], { [index]: data });
    for (const item of this.showItemList) if (item.index === index) this.updateNode(item);
  }

  /** Brings the entry to the middle of the view. */
  setCurrentIndex(index: number): void {
    if (!this.hasInit || !(index >= 0 && index < this.dataCount)) return;
    const offset = this.lines.start(index) - (this.viewLength - this.cellLength) / 2;
    this.scrollView.scrollToOffset(offset, offset);
  }

  setContentOffset(offset: PointData): void {
    if (this.hasInit) this.scrollView.scrollToOffset(offset.x, offset.y, 2);
  }

  getContentOffset(): PointData {
    return this.hasInit ? this.scrollView.offset : { x: 0, y: 0 };
  }

  getCellAtIndex(index: number): Node | undefined {
    return this.showItemList.find(item => item.index === index)?.node;
  }

  getNodeIndex(cell: Node): number {
    return this.showItemList.find(item => item.node === cell)?.index ?? -1;
  }

  getNodeData(cell: Node): T | undefined {
    return this.datas[this.getNodeIndex(cell)];
  }

  /** Where a cell stands in the content when it shows the entry. */
  getItemPosition({ width, height, anchorX, anchorY }: Node, index: number): PointData {
    const start = this.lines.start(index);
    return this.vertical
      ? { x: anchorX * width, y: -start + (anchorY - 1) * height }
      : { x: start + anchorX * width, y: -this.content.height + anchorY * height };
  }

  removeAllVisableChildren(): void {
    for (const item of this.showItemList.slice()) this.recycle(item);
  }

  setTouchEnabled(enabled: boolean): void {
    if (!this.blocker && !enabled) {
      this.blocker = this.node.addChild(new Node('mask'));
      this.blocker.setSize(screen.width * 2, screen.height * 2);
      this.blocker.add(InputBlocker);
    }
    if (this.blocker) this.blocker.active = !enabled;
  }

  /** Fades the cells in. They take no touches until then. */
  playAction(done?: () => void): void {
    this.setTouchEnabled(false);
    this.content.opacity = 0;
    new Tween(this.content)
      .to(ENTRANCE, { opacity: 255 })
      .call(() => {
        this.setTouchEnabled(true);
        done?.();
      })
      .start();
  }

  protected measure(): number {
    this.lines = new EvenLines(this.cellLength + this.spacing);
    return Math.max(0, this.lines.start(this.dataCount) - this.spacing);
  }

  protected setPosition({ node, index }: TableView3Item): void {
    node.position = this.getItemPosition(node, index);
  }

  protected createNode(index: number): Node {
    if (this.createCell) return this.createCell(this.datas[index]!, index);
    if (!this.template)
      throw new Error(`The list "${this.node.name}" has neither a template nor a function for cells.`);
    return copyOf(this.template);
  }

  protected override createShowItem(index: number): void {
    const isUsedAgain = this.recyleItemList.length > 0;
    super.createShowItem(index);
    if (isUsedAgain) this.targetFunc?.(index);
  }

  private get cellLength(): number {
    const { width, height } = this.getCellSize();
    return this.vertical ? height : width;
  }
}

registerComponent('ListView', ListView);
