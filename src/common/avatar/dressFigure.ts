import { type AssetOwner, ResLoader } from '../../core/assets/ResLoader';
import type { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { Component } from '../../engine/scene/Component';

/** A picture for one slot of a skeleton. */
export interface SlotPicture {
  slot: string;
  path: string;
  module: string;
}

/** Keeps what a figure wears for as long as the figure is there. */
class Wardrobe extends Component {
  readonly resLoader = new ResLoader('Wardrobe');
  private readonly slots = new Map<string, AssetOwner>();

  /** Stands for a slot before the loader, which delivers only the latest picture asked for it. */
  orderOf(slot: string): AssetOwner {
    const order = this.slots.get(slot) ?? { isValid: true };
    this.slots.set(slot, order);
    return order;
  }

  override onDestroy(): void {
    this.resLoader.destroy();
  }
}

/** The loader whose assets last as long as the skeleton's node. */
export const loaderOf = (skeleton: Skeleton): ResLoader => skeleton.node.getOrAdd(Wardrobe).resLoader;

/**
 * Puts pictures into the slots of a skeleton that has its data. They arrive later; of several for one slot the last one
 * counts, and one that can't be had leaves its slot as it was.
 */
export function dressFigure(skeleton: Skeleton, pictures: readonly SlotPicture[]): void {
  if (!skeleton.isValid) return;
  const wardrobe = skeleton.node.getOrAdd(Wardrobe);
  for (const { slot, path, module } of pictures) {
    const order = wardrobe.orderOf(slot);
    wardrobe.resLoader.loadSpriteFrame(path, module, picture => skeleton.setSlotPicture(slot, picture), order);
  }
}
