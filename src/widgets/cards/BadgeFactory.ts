import { BaseNode } from '../../core/view/BaseNode';
import { type MaybeNode, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { showBadgeStars } from './marks/stars';
import { newCard } from './newCard';
import { changePicture, resetPicture } from './pictures';

export interface BadgeRecord {
  /** Key of the badge's or the flag's picture. */
  pic: string;
  star: number;
}

/** Makes and fills the badges of clubs and the flags of countries. Flags have no stars. */
export class BadgeFactory extends BaseNode {
  private static shared?: BadgeFactory;
  itemPrefab: Prefab | null = null;

  static get Instance(): BadgeFactory {
    BadgeFactory.shared ??= new BadgeFactory();
    return BadgeFactory.shared;
  }

  constructor() {
    super('BadgeFactory');
  }

  init(): void {
    this.loadPrefab('prefab_head_item', GameModule.Common, prefab => {
      this.itemPrefab = prefab;
    });
  }

  create(record: BadgeRecord, parent?: Node | null, scale = 1, isCountry = false, done?: () => void): Node {
    const badge = newCard(this.itemPrefab, this);
    this.setBadge(badge, record, parent, scale, isCountry, done);
    return badge;
  }

  /** With a parent, the badge is drawn over its other children. */
  setBadge(
    badge: Node,
    { pic, star }: BadgeRecord,
    parent?: Node | null,
    scale = 1,
    isCountry = false,
    done?: () => void,
  ): void {
    if (parent) {
      badge.parent = parent;
      badge.setPosition(0, 0);
      badge.siblingIndex = parent.children.length;
    }
    const head = badge.find('sprite_head')?.get(Sprite);
    const path = `texture/${isCountry ? 'country' : 'team'}/${pic}`;
    if (pic) changePicture(this, head, path, GameModule.Common, done);
    else resetPicture(head);
    const stars = badge.find('starGroup');
    if (!isCountry && star > 0) this.setStar(stars, star);
    else setShown(stars, false);
    badge.setScale(scale);
  }

  setStar(group: MaybeNode, count: number): void {
    showBadgeStars(this, group, count);
  }
}
