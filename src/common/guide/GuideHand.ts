import { observeClick } from '../../engine/input/clicks';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { GuideWidget } from './GuideWidget';

type Scale = number | PointData | null;
type OnTap = ((hand: Node) => void) | null;

const RIPPLES = [
  ['sprite_bo1', GameConst.tween_tag_guide_hand1],
  ['sprite_bo2', GameConst.tween_tag_guide_hand2],
  ['sprite_bo3', GameConst.tween_tag_guide_hand3],
] as const;
const RIPPLE_SECONDS = 3;

/** A finger that points at something, with a ring that leaves the point every second. */
export class GuideHand extends GuideWidget {
  private hasFinger = true;
  private stopWatching?: () => void;

  constructor() {
    super('GuideHand', 'guide/prefab_common_guide_hand');
  }

  /** With a parent, the first tap on that calls back and closes the hand. */
  show(at: PointData, parent?: Node | null, onTap?: OnTap, scale?: Scale): void {
    this.use(ui => {
      this.point(ui, at, parent, scale);
      this.watch(ui, parent, onTap);
      this.ripple(ui);
      this.handAnim(ui.find('sprite_hand'));
    });
  }

  /** As `show`: the finger alone, standing still. */
  show2(at: PointData, parent?: Node | null, onTap?: OnTap, scale?: Scale): void {
    this.use(ui => {
      this.point(ui, at, parent, scale);
      this.watch(ui, parent, onTap);
    });
  }

  /** The rings alone, beneath the parent's other children. */
  onlyShowBo(at: PointData, parent?: Node | null, scale?: Scale): void {
    this.hideFinger();
    this.use(ui => {
      this.point(ui, at, parent, scale);
      if (parent) ui.siblingIndex = 0;
      this.ripple(ui);
    });
  }

  /** For good. */
  hideFinger(): void {
    this.hasFinger = false;
    if (this.ui) this.ui.find('sprite_hand')!.active = false;
  }

  setScale(scale: Scale = 1): void {
    const { x, y } = typeof scale === 'object' && scale ? scale : { x: scale ?? 1, y: scale ?? 1 };
    this.ui?.setScale(x, y);
  }

  override close(): void {
    this.stopWatching?.();
    this.setScale(1);
    super.close();
  }

  override onDestroy(): void {
    this.stopWatching?.();
    super.onDestroy();
  }

  private point(ui: Node, at: PointData, parent?: Node | null, scale?: Scale): void {
    this.stopWatching?.();
    this.tweenContainer.stopAllTween();
    ui.find('sprite_hand')!.active = this.hasFinger;
    for (const [name] of RIPPLES) ui.find(name)!.setScale(0);
    this.setScale(scale);
    this.place(ui, at, parent);
  }

  private watch(ui: Node, parent?: Node | null, onTap?: OnTap): void {
    if (!parent) return;
    // Closed first: the callback may show the hand at the next place.
    this.stopWatching = observeClick(parent, () => {
      this.close();
      onTap?.(ui);
    });
  }

  private ripple(ui: Node): void {
    for (const [i, [name, tag]] of RIPPLES.entries()) {
      const ring = ui.find(name);
      if (!ring) continue;
      const growing = tween(ring).set({ scale: 0, opacity: 255 }).to(RIPPLE_SECONDS, { scale: 2, opacity: 0 }).repeat();
      this.addTween(tween(ring).delay(i).sequence(growing).tag(tag).start());
    }
  }

  private handAnim(finger?: Node): void {
    if (!finger) return;
    const tapping = tween(finger).to(1, { x: 62, y: -60 }).to(1, { x: 54, y: -41 }).repeat();
    this.addTween(tapping.tag(GameConst.tween_tag_guide_hand0).start());
  }
}
