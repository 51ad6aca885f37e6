import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { CityLayer } from '../city/CityConst';
import type { WalkField } from '../walk/WalkField';

const PICK_UP = { y: 200, opacity: 0 };

/** Things that lie in the street until a script has them picked up. */
export class CityDrop {
  private readonly id2DropItem = new Map<number, Node>();
  private id = 0;

  constructor(private readonly town: WalkField) {}

  /** `onReady` gets the new item and its id once its picture shows. */
  drop(picture: string, onReady?: (item: Node, id: number) => void): void {
    const { town } = this;
    town.spawn('city/prefab_city_sprite_drop', CityLayer.mid_mid, undefined, item => {
      const id = ++this.id;
      item.name = `drop_${id}`;
      this.id2DropItem.set(id, item);
      town.setSpriteFrame(item.find('sprite_drop'), picture, GameModule.Common, () => onReady?.(item, id));
    });
  }

  get(id: number): void {
    const item = this.id2DropItem.get(id);
    if (!item) return;
    this.id2DropItem.delete(id);
    this.town.discardAfter(tween(item.find('sprite_drop')!).to(1, PICK_UP), item);
  }
}
