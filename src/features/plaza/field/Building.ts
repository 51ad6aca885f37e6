import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import type { BuildingPlace } from '../../../names/society/plaza';
import type { WalkField } from '../../../town/walk/WalkField';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import type { Ability } from './Ability';

/** A building of a field: where its prefab is, where it stands, and what it does. */
export interface BuildingRow extends BuildingPlace {
  name: string;
  path: string;
  module: string;
  layer: string;
  ability?(building: Building): Ability;
}

/** The rows of a field's buildings. Their prefabs are named after `field`; they stand behind the figures unless `more` says otherwise. */
export const rowsOf = (
  field: string,
  module: string,
  places: Readonly<Record<string, BuildingPlace>>,
  more: (name: string) => Partial<Pick<BuildingRow, 'layer' | 'ability'>>,
): BuildingRow[] =>
  Object.entries(places).map(([name, place]) => ({
    ...place,
    name,
    path: `buildings/prefab_${field}_building_${name}`,
    module,
    layer: WalkLayer.mid_back,
    ...more(name),
  }));

const RING = 'buildings/prefab_union_building_range';
const RING_SECONDS = 0.15;

/** A building that stands, with its ability and its ring on the ground. */
export class Building {
  readonly ability?: Ability;
  private ring?: Node;
  private ringTween?: Tween;
  private isRingWanted = false;

  constructor(
    private readonly field: WalkField,
    readonly data: BuildingRow,
    readonly node: Node,
  ) {
    this.ability = data.ability?.(this);
  }

  showRange(): void {
    this.turnRing(true);
  }

  hideRange(): void {
    this.turnRing(false);
  }

  private turnRing(isWanted: boolean): void {
    const { field, data } = this;
    this.isRingWanted = isWanted;
    if (!data.range) return;
    const [x, y, width, height] = data.range;
    field.loadPrefab(RING, GameModule.Union, prefab => {
      this.ring ??= field.place(prefab, WalkLayer.mid_back, { x, y });
      this.ring.find('sprite_circle')!.setSize(width, height);
      this.ringTween?.stop();
      this.ringTween = tween(this.ring)
        .to(RING_SECONDS, { scale: this.isRingWanted ? 1 : 0 })
        .start();
    });
  }
}
