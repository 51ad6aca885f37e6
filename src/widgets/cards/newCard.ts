import { Logger } from '../../core/log/Logger';
import type { Prefab } from '../../engine/prefab/Prefab';
import { Node } from '../../engine/scene/Node';

/**
 * An instance of the factory's prefab. While that isn't there, an empty node: the screen that asked can name, place and
 * fill it all the same. The factory then loads anew, for a load that had failed.
 */
export function newCard(prefab: Prefab | null, factory: { init(): void }): Node {
  if (prefab) return prefab.instantiate();
  Logger.error('a card was made before its prefab was there');
  factory.init();
  return new Node('card');
}

/** The parent's other children are drawn over the card. */
export function placeFirst(card: Node, parent: Node): void {
  card.parent = parent;
  card.setPosition(0, 0);
  card.siblingIndex = 0;
}
