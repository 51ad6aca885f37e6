import type { Node } from '../../engine/scene/Node';
import { UnevenLines } from '../tables/lines';
import { type CellFiller, RecycledTable } from '../tables/RecycledTable';
import type { TableView3Item } from '../tables/TableView3Item';
import { type CellTemplate, copyOf } from '../tables/template';

/** Nearer to its end than this, in units, the list stands at it. */
const AT_END = 5;
/** Seconds to a new entry. */
const TO_END = 0.2;

/**
 * Rows one below the other, each as high as its filler makes it. Entries that were never seen count with the template's
 * height. When a row turns out higher or lower, what the reader sees stays where it is.
 */
export abstract class ChatList extends RecycledTable {
  /** Living rows. More are made where the view needs them. */
  row = 0;
  /** Room after each row. */
  interval_height = 0;
  /** What rows are copies of. */
  show_node: CellTemplate | null = null;

  /** Whether it shows its last entry first. */
  protected abstract readonly opensAtEnd: boolean;
  protected readonly cellsPerLine = 1;
  protected readonly leadingMargin = 0;
  private lengths: number[] = [];

  init(count: number, template: CellTemplate, updateAction: CellFiller): void {
    if (!this.connect(updateAction)) return;
    this.anchorContent(this.content.anchorX, 1);
    this.show_node = template;
    this.lengths = [];
    this.rebuild(count, () => (this.opensAtEnd ? this.scrollView.scrollToBottom() : this.scrollView.scrollToTop()));
  }

  /** Appends an entry of that height. A reader who saw the last entry, or is forced to, is led to the new one. */
  add(height: number, force = false): void {
    if (!this.initFlag) return;
    const follows = force || this.showsLast;
    this.lengths.push(height > 0 ? height : this.show_node!.height);
    this.expand(this.dataCount + 1);
    if (follows) this.scroll2Bot();
  }

  clear(): void {
    if (!this.initFlag) return;
    this.lengths = [];
    this.rebuild(0);
  }

  scroll2Bot(): void {
    if (this.initFlag) this.scrollView.scrollToBottom(TO_END);
  }

  /** At once. */
  scroll2BotNoWait(): void {
    if (this.initFlag) this.scrollView.scrollToBottom();
  }

  openConent(): void {
    if (this.initFlag) this.content.active = true;
  }

  closeContent(): void {
    if (this.initFlag) this.content.active = false;
  }

  protected get livingLines(): number {
    return this.row;
  }

  protected measure(): number {
    while (this.lengths.length < this.dataCount) this.lengths.push(this.show_node!.height);
    this.lengths.length = this.dataCount;
    this.lines = new UnevenLines(this.lengths, this.interval_height);
    return this.lines.start(this.dataCount);
  }

  protected setPosition({ node, index }: TableView3Item): void {
    node.setPosition(0, -this.lines.start(index) + (node.anchorY - 1) * node.height);
  }

  protected createNode(): Node {
    return copyOf(this.show_node!);
  }

  protected override forgetEntry(index: number): void {
    this.lengths.splice(index, 1);
  }

  protected override cellFilled(item: TableView3Item): void {
    const growth = item.node.height - this.lengths[item.index]!;
    if (growth) this.growRow(item.index, growth);
    this.setPosition(item);
  }

  /** Rows may have turned out lower than expected, so that there is room for more. */
  protected override windowFilled(): void {
    this.scrolling();
  }

  private growRow(index: number, growth: number): void {
    const isAboveOthers = this.showItemList.some(other => other.index > index);
    const keepsPlaceBelow = this.isAtEnd || isAboveOthers;
    this.lengths[index]! += growth;
    this.moveContent(() => {
      // Before the size changes: the scroll view then leaves the new place alone.
      if (keepsPlaceBelow) this.content.y += growth;
      this.setDataCount(this.dataCount);
    });
  }

  private get isAtEnd(): boolean {
    const end = this.scrollView.maxOffset.y;
    return (end > 0 || this.opensAtEnd) && this.offset >= end - AT_END;
  }

  private get showsLast(): boolean {
    return this.lines.at(this.offset + this.viewLength) >= this.dataCount - 1;
  }
}
