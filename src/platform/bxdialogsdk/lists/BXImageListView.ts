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

  /** A banner without an `index` is known by its place. The pictures end with `owner`. */
  createList(owner: KitDialog, banners: readonly Banner[], onItemClick: (banner: Banner, index: number) => void): void {
    const content = this.node.find('view/content')!;
    content.destroyChildren();
    this.items = banners.map((banner, position) => {
      const index = banner.index ?? position;
      const node = Object.assign(content.addChild(this.item.instantiate()), { name: `ImageItem_${position}` });
      const load = (onFail: () => void) => owner.showRemote(node.find('Image'), banner.banner_pic_url, onFail);
      load(() => owner.delayTask(() => load(() => setShown(node.find('Failed'), true)), RETRY_DELAY));
      setShown(node.find('RedDot'), banner.has_red_dot === true);
      onClick(node, () => onItemClick(banner, index));
      return { banner, index, node };
    });
  }

  setRedDotVisible(index: number, isVisible: boolean): void {
    const item = this.items.find(each => each.index === index);
    if (!item) return;
    item.banner.has_red_dot = isVisible;
    setShown(item.node.find('RedDot'), isVisible);
  }
}

registerComponent('BXImageListView', BXImageListView);
