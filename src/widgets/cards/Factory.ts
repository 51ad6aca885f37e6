import type { Node } from '../../engine/scene/Node';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { parseRole } from '../../model/records/roleString';
import { BadgeFactory, type BadgeRecord } from './BadgeFactory';
import { CardFactory, type CardOptions } from './CardFactory';
import { type FameRecord, MingrentangFactory } from './MingrentangFactory';

/** The badge of whoever has none. */
const NO_BADGE = 'sprite_badge_10';

/**
 * The cards, badges and hall-of-fame cards of all screens. A child of the given name is filled again when the parent has
 * one, so that a screen can call the same line each time its data changes.
 */
export class Factory {
  private static shared?: Factory;
  readonly cardFactory = CardFactory.Instance;
  readonly badgeFactory = new BadgeFactory();
  readonly mingrentangFactory = new MingrentangFactory();

  static get Instance(): Factory {
    Factory.shared ??= new Factory();
    return Factory.shared;
  }

  constructor() {
    this.cardFactory.init();
    this.badgeFactory.init();
    this.mingrentangFactory.init();
  }

  /** Called at the start: the first use of `Instance` begins to load the prefabs. */
  init(): void {}

  createCardNode(record: ItemRecord, parent?: Node | null, ...options: CardOptions): Node {
    return this.cardFactory.create(record, parent, ...options);
  }

  setCardNode(card: Node, record: ItemRecord, parent?: Node | null, ...options: CardOptions): void {
    this.cardFactory.setCard(card, record, parent, ...options);
  }

  createBadgeNode(
    record: BadgeRecord,
    parent: Node,
    scale?: number,
    isCountry?: boolean,
    childName = 'badge',
    done?: () => void,
  ): Node {
    const factory = this.badgeFactory;
    return refill(
      parent,
      childName,
      badge => factory.setBadge(badge, record, parent, scale, isCountry, done),
      () => factory.create(record, parent, scale, isCountry, done),
    );
  }

  /** `text` is a player's role string, or the key of a flag. */
  createBadgeNodeByStr(
    text: string | null | undefined,
    parent: Node,
    scale?: number,
    isCountry?: boolean,
    childName?: string,
    done?: () => void,
  ): Node {
    return this.createBadgeNode(badgeOf(text, isCountry), parent, scale, isCountry, childName, done);
  }

  createMingRenNode(
    record: FameRecord,
    parent: Node,
    childName = 'role',
    loaded?: () => void,
    failed?: () => void,
  ): Node {
    const factory = this.mingrentangFactory;
    return refill(
      parent,
      childName,
      card => factory.setCard(card, record, parent, loaded, failed),
      () => factory.create(record, parent, loaded, failed),
    );
  }
}

/** The badge that a role string names, or the flag of that key. */
export function badgeOf(text: string | null | undefined, isCountry?: boolean): BadgeRecord {
  if (text == null) return { pic: NO_BADGE, star: 0 };
  if (isCountry) return { pic: text, star: 0 };
  const { badge, badgeStar } = parseRole(text);
  return { pic: badge, star: badgeStar || 0 };
}

function refill(parent: Node, name: string, fill: (node: Node) => void, create: () => Node): Node {
  const known = parent.find(name);
  if (known?.children.length) {
    fill(known);
    return known;
  }
  // One that was made before its prefab was there has nothing to fill.
  known?.destroy();
  const node = create();
  node.name = name;
  return node;
}
