import type { Prefab } from '../../engine/prefab/Prefab';
import { Component } from '../../engine/scene/Component';
import { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { Layout, type Size } from '../../engine/widgets/Layout';
import type { ScrollView } from '../../engine/widgets/ScrollView';
import { ItemCell } from './ItemCell';

/** Of so many scroll events one looks for what has come into view. */
const EVENTS_PER_PASS = 3;
/** Seconds after the last event: what the events between two passes have moved is then seen, too. */
const LAST_PASS = 0.1;

/** A list of light cells, placed by the content's own layout, of which only those in view carry a full node. */
export class LoopList extends Component {
  scrollView: ScrollView | null = null;
  data: readonly unknown[] = [];
  readonly itemCells: ItemCell[] = [];
  size: Size = { width: 0, height: 0 };
  prefab: Prefab | null = null;
  private readonly showNodePool: Node[] = [];
  private updateInv = 0;

  override onLoad(): void {
    this.scrollView?.events.on('scrolling', this.onScrolling, this);
  }

  override onDestroy(): void {
    this.scrollView?.events.offOwner(this);
    for (const node of this.showNodePool) node.destroy();
  }

  /** An entry may have a `size` of its own. */
  initData(entries: readonly unknown[], prefab: Prefab, size: Size): void {
    Object.assign(this, { data: entries, prefab, size });
    for (const [i, entry] of entries.entries()) {
      this.itemCells[i] ??= this.makeCell();
      this.itemCells[i].init(entry, (entry as { size?: Size } | null)?.size ?? size);
    }
    for (const cell of this.itemCells.splice(entries.length)) {
      this.recircle(cell.recircle());
      cell.node.destroy();
    }
    this.scheduleOnce(() => {
      this.scrollView?.content?.get(Layout)?.apply();
      this.updateNodes();
    });
  }

  /** Gives full nodes to the cells in view and takes them from the others. */
  updateNodes(): void {
    const { prefab } = this;
    if (!prefab) return;
    const [seen, hidden] = [true, false].map(inView =>
      this.itemCells.filter(cell => this.checkInView(cell) === inView),
    );
    for (const cell of hidden!) this.recircle(cell.recircle());
    for (const cell of seen!) cell.updateShow(true, prefab, cell.showNode ? undefined : this.showNodePool.pop());
  }

  /** Touching an edge is in view. */
  checkInView(cell: ItemCell): boolean {
    const view = this.scrollView?.content?.parent?.worldBounds();
    if (!view) return false;
    const { x, y } = cell.node.worldPosition;
    const { width, height } = cell.size;
    const isBeside = x + width / 2 < view.x || x - width / 2 > view.x + view.width;
    return !isBeside && y + height / 2 >= view.y && y - height / 2 <= view.y + view.height;
  }

  recircle(node: Node | null): void {
    if (node) this.showNodePool.push(node);
  }

  private makeCell(): ItemCell {
    const node = new Node('ItemCell');
    this.scrollView?.content?.addChild(node);
    return node.add(ItemCell);
  }

  private onScrolling(): void {
    this.unscheduleAll();
    this.updateInv--;
    if (this.updateInv > 0) return this.scheduleOnce(() => this.updateNodes(), LAST_PASS);
    this.updateInv = EVENTS_PER_PASS;
    this.updateNodes();
  }
}

registerComponent('LoopList', LoopList);
