import { setShown } from '../../../core/view/widgets';
import { onClick } from '../../../engine/input/clicks';
import type { Prefab } from '../../../engine/prefab/Prefab';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { KitDialog } from '../dialogs/KitDialog';
import type { Banner } from '../records';

/** Seconds before the second and last try at a picture. */
const RETRY_DELAY = 1;

/** A scrolling column of banners, each with a red dot of its own. */
export class BXImageListView extends Component {
  /** Set by the prefab. */
  item!: Prefab;
  private items: { banner: Banner; index: number; node: Node }[] = [];
  private owner?: KitDialog;
  private onItemClick?: (banner: Banner, index: number) => void;

  /** The pictures end with `owner`. */
  createList(owner: KitDialog, banners: readonly Banner[], onItemClick: (banner: Banner, index: number) => void): void {
    this.owner = owner;
    this.onItemClick = onItemClick;
    this.clearAll();
    for (const banner of banners) this.addItem(banner);
  }

  /** A banner without an `index` is known by the place that it gets now. */
  addItem(banner: Banner): void {
    const { owner, items } = this;
    const index = banner.index ?? items.length;
    const node = this.node.find('view/content')!.addChild(this.item.instantiate());
    node.name = `ImageItem_${items.length}`;
    const load = (onFail: () => void) => owner?.showRemote(node.find('Image'), banner.banner_pic_url, onFail);
    const giveUp = () => node.isValid && setShown(node.find('Failed'), true);
    load(() => owner?.delayTask(() => node.isValid && load(giveUp), RETRY_DELAY));
    setShown(node.find('RedDot'), banner.has_red_dot === true);
    onClick(node, () => this.onItemClick?.(banner, index));
    items.push({ banner, index, node });
  }

  removeItem(position: number): void {
    if (this.items[position]) this.items.splice(position, 1)[0]!.node.destroy();
  }

  clearAll(): void {
    for (const { node } of this.items.splice(0)) node.destroy();
  }

  getItemCount(): number {
    return this.items.length;
  }

  getItemData(position: number): Banner | null {
    return this.items[position]?.banner ?? null;
  }

  setRedDotVisible(index: number, isVisible: boolean): void {
    const item = this.items.find(each => each.index === index);
    if (!item) return;
    item.banner.has_red_dot = isVisible;
    setShown(item.node.find('RedDot'), isVisible);
  }
}

registerComponent('BXImageListView', BXImageListView);
