import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { CityLayer } from '../city/CityConst';
import type { WalkField } from '../walk/WalkField';

/** Where a script puts a prop. */
export interface PropPlace {
  pos?: PointData;
  scale?: PointData;
}

type OnProp = ((prop: Node) => void) | null;

/** Props that tutorials bring along. */
export class CityOthers {
  private readonly objMap = new Map<string, Node>();

  constructor(private readonly town: WalkField) {}

  /** Always a new one, which is kept under its path. */
  add(path: string, place: PropPlace, onReady?: OnProp): void {
    this.make(path, path, place, onReady);
  }

  /** One that is kept under the key stays where it is. */
  add2(path: string, key: string, place: PropPlace, onReady?: OnProp): void {
    const kept = this.objMap.get(key);
    if (kept?.isValid) onReady?.(kept);
    else this.make(path, key, place, onReady);
  }

  remove(key: string): void {
    this.objMap.get(key)?.destroy();
    this.objMap.delete(key);
  }

  private make(path: string, key: string, { pos, scale }: PropPlace, onReady?: OnProp): void {
    this.town.spawn(path, CityLayer.mid_mid, pos, prop => {
      if (scale) prop.setScale(scale.x, scale.y);
      this.objMap.set(key, prop);
      onReady?.(prop);
    });
  }
}
