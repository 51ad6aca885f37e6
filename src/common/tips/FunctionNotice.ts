import type { ResLoader } from '../../core/assets/ResLoader';
import { LayerName } from '../../core/view/Layer';
import { setLabel } from '../../core/view/widgets';
import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { offClick } from '../../engine/input/clicks';
import { tween } from '../../engine/motion/tween/Tween';
import { tweens } from '../../engine/motion/tween/tweens';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { tweenTags } from '../../model/const/guide/tweenTags';
import { KeptNode } from './KeptNode';
import { spinGlow } from './spinGlow';
import { tapNode } from './tapNode';

const GLOW = tweenTags.tween_tag_tip_openfunc;
const MASK_ALPHA = 117;
const ICON_PLACE = { x: -1.8, y: 75 };
const FLIGHT_SECONDS = 1;
const SHRINK_SECONDS = 0.98;
const SHRUNK = 0.34;

/** Celebrates a feature that has just been opened. A tap lets its icon fly to its place, where one is given. */
export class FunctionNotice {
  private readonly kept: KeptNode;
  /** As the prefab has it. */
  private iconScale = 1;

  constructor(loader: ResLoader) {
    this.kept = new KeptNode(loader, 'prefab_show_openfunc', LayerName.Notify, node => {
      this.iconScale = node.find('sprite_func_icon')!.scaleX;
    });
  }

  show(icon: Picture | null, intro: string, onDone?: () => void, target?: PointData | null): void {
    this.kept.use(node => {
      const mask = node.find('sprite_mask')!;
      const finish = () => {
        this.stopGlow();
        this.kept.hide();
        onDone?.();
      };
      this.stopGlow();
      this.fill(node, icon, intro);
      this.kept.show();
      tapNode(mask, () => {
        offClick(mask);
        if (target) this.fly(node, target, finish);
        else finish();
      });
    });
  }

  stopGlow(): void {
    tweens.stopByTag(GLOW);
  }

  destroy(): void {
    this.stopGlow();
    this.kept.destroy();
  }

  private fill(node: Node, picture: Picture | null, intro: string): void {
    const icon = node.find('sprite_func_icon')!;
    tweens.stopByTarget(icon);
    icon.position = ICON_PLACE;
    icon.setScale(this.iconScale);
    icon.get(Sprite)!.picture = picture;
    setLabel(node.find('label_intro'), intro);
    showSurroundings(node, true);
    spinGlow(node.find('sprite_bg_func')!, GLOW);
  }

  private fly(node: Node, target: PointData, onArrival: () => void): void {
    const icon = node.find('sprite_func_icon')!;
    showSurroundings(node, false);
    tween(icon)
      .to(SHRINK_SECONDS, { scale: this.iconScale * SHRUNK })
      .start();
    tween(icon).to(FLIGHT_SECONDS, { worldPosition: target }).call(onArrival).start();
  }
}

/** All but the icon. The mask stays, unseen, to keep other taps away. */
function showSurroundings(node: Node, isShown: boolean): void {
  node.find('sprite_mask')!.get(Sprite)!.alpha = isShown ? MASK_ALPHA : 0;
  for (const path of ['sprite_bg_func', 'sprite_bg_intro', 'label_intro']) node.find(path)!.active = isShown;
}
