import { currencyPicture } from '../../../common/shop/prices';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { LayerName } from '../../../core/view/Layer';
import { setLabel } from '../../../core/view/widgets';
import { Camera } from '../../../engine/draw/Camera';
import { tween } from '../../../engine/motion/tween/Tween';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import { GameModule } from '../../../names/GameModule';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import type { UnionField } from '../street/UnionField';

const PREFAB = 'prefab_union_fly';
const SECONDS = 0.5;

/** Lets what a chest held fly to the express button of the navigation bar. */
export class UnionFlyRewardManager {
  /** They fly over the interface, and so do not end with the street. */
  private readonly flying = new Set<Node>();

  constructor(private readonly field: UnionField) {}

  /** @param from a point of the street */
  add(rewards: readonly RewardRecord[], from: PointData): void {
    for (const reward of rewards)
      this.field.factory.get(PREFAB, GameModule.Union, node => this.fly(node, reward, from));
  }

  destroy(): void {
    for (const node of this.flying) node.destroy();
  }

  private fly(node: Node, { pic, num }: RewardRecord, from: PointData): void {
    const { field } = this;
    const { uiMgr } = gcore;
    const inWorld = field.layer(WalkLayer.mid_mid).toWorld(from);
    const start = uiMgr.getCamera()!.screenToWorld(field.camera.camera.get(Camera)!.worldToScreen(inWorld));
    this.flying.add(node);
    field.setLayer(node, LayerName.Popup);
    node.worldPosition = start;
    field.setSpriteFrame(node.find('sprite_drop'), currencyPicture(pic), GameModule.Common);
    setLabel(node.find('label_num'), getText('text00303', num));
    const { x, y } = node.parent!.toLocal(uiMgr.topNav?.getNodeWorldPos('btn_kuaidi') ?? start);
    const land = () => {
      this.flying.delete(node);
      field.factory.return(PREFAB, node);
    };
    tween(node).to(SECONDS, { x, y }).call(land).start();
  }
}
