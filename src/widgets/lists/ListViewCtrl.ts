import { Logger } from '../../core/log/Logger';
import { Label } from '../../engine/draw/text/Label';
import type { PointData } from '../../engine/pixi';
import type { Prefab } from '../../engine/prefab/Prefab';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { ScrollView } from '../../engine/widgets/ScrollView';

const FEWEST = 30;
/** Seconds between two looks at the items. */
const INTERVAL = 0.2;

/** A column of numbered items that go round: what leaves the view at one end comes back at the other. */
export class ListViewCtrl extends Component {
  itemTemplate: Prefab | null = null;
  scrollView: ScrollView | null = null;
  /** Nodes that there are, and items that the content has room for. */
  spawnCount = 0;
  totalCount = 0;
  /** Gap above each item. */
  spacing = 0;
  /** How far from the view's middle an item is sent to the other end. */
  bufferZone = 0;
  private items: Node[] = [];
  private sinceLook = 0;
  private lastContentPosY = 0;

  override onLoad(): void {
    const { itemTemplate, content } = this;
    if (!itemTemplate || !content) return;
    this.resize();
    for (let i = 0; i < this.spawnCount; i++) {
      const item = itemTemplate.instantiate();
      item.setPosition(0, -itemTemplate.height * (0.5 + i) - this.spacing * (i + 1));
      const label = item.getAllBelow(Label)[0];
      if (label) label.text = `item_${i}`;
      this.items.push(content.addChild(item));
    }
  }

  override update(dt: number): void {
    const { content } = this;
    this.sinceLook += dt;
    if (this.sinceLook < INTERVAL || !content) return;
    this.sinceLook = 0;
    const isBack = content.y < this.lastContentPosY;
    this.lastContentPosY = content.y;
    for (const item of this.items) {
      const { y } = this.getPositionInView(item);
      if (isBack && y < -this.bufferZone && item.y + this.span < 0) item.y += this.span;
      else if (!isBack && y > this.bufferZone && item.y - this.span > -content.height) item.y -= this.span;
    }
  }

  addItem(): void {
    this.totalCount++;
    this.resize();
  }

  removeItem(): void {
    if (this.totalCount - 1 < FEWEST) return Logger.error("can't remove item less than 30!");
    this.totalCount--;
    this.resize();
    this.moveBottomItemToTop();
  }

  moveBottomItemToTop(): void {
    const item = this.getItemAtBottom();
    if (item && item.y + this.span < 0) item.y += this.span;
  }

  getItemAtBottom(): Node | undefined {
    return this.items.reduce<Node | undefined>((low, item) => (low && low.y <= item.y ? low : item), undefined);
  }

  getPositionInView(item: Node): PointData {
    return this.scrollView!.node.toLocal(item.worldPosition);
  }

  private get content(): Node | null | undefined {
    return this.scrollView?.content;
  }

  private get pitch(): number {
    return (this.itemTemplate?.height ?? 0) + this.spacing;
  }

  /** The way round. */
  private get span(): number {
    return this.pitch * this.items.length;
  }

  private resize(): void {
    if (this.content) this.content.height = this.totalCount * this.pitch + this.spacing;
  }
}

registerComponent('ListViewCtrl', ListViewCtrl);
