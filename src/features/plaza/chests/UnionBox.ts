import { setShown } from '../../../core/view/widgets';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { Box } from '../../../engine/physics/Box';
import type { Node } from '../../../engine/scene/Node';
import { ChestConst } from '../../../model/const/display/ChestConst';
import { GameModule } from '../../../names/GameModule';
import { RED_PACKET } from '../../../names/society/plaza';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import type { UnionField } from '../street/UnionField';
import type { PlacedChest } from './spreadChests';

const PREFAB = 'prefab_union_box';
/** Only chests so near to the user have a node. */
const SIGHT = 750;
/** Seconds until one that has appeared can be picked up. */
const SETTLES = 0.6;

/** A chest in the street. */
export class UnionBox {
  private node?: Node;
  private isShow = false;
  private settling?: number;

  constructor(
    private readonly field: UnionField,
    private readonly id: number,
    readonly data: PlacedChest,
  ) {}

  update(): void {
    this.showBox(Math.abs(this.data.x - this.field.user.node.x) < SIGHT);
  }

  destroy(): void {
    this.showBox(false);
  }

  private showBox(isWanted: boolean): void {
    const { field } = this;
    if (isWanted === this.isShow) return;
    this.isShow = isWanted;
    if (isWanted) return field.factory.get(PREFAB, GameModule.Union, node => this.take(node));
    field.cancel(this.settling);
    if (this.node) field.factory.return(PREFAB, this.node);
    this.node = undefined;
  }

  private take(node: Node): void {
    const { field } = this;
    if (!this.isShow || this.node) return field.factory.return(PREFAB, node);
    const { type, x, y } = this.data;
    const collider = node.find('collider')!.get(Box)!;
    this.node = node;
    node.name = `box_${this.id}_${type}`;
    node.setPosition(x, y);
    collider.enabled = false;
    this.settling = field.delay(() => collider.configure({ enabled: true }), SETTLES);
    setShown(node.find('sprite_hongbao'), type === RED_PACKET);
    setShown(node.find('spine'), type !== RED_PACKET);
    const animation = ChestConst.getChestConst(type).str;
    node.find('spine')!.get(Skeleton)!.configure({ skin: animation, animation });
    field.addChild(node, WalkLayer.mid_mid);
  }
}
