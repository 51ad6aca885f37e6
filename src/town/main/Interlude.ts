import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { tween } from '../../engine/motion/tween/Tween';
import { tweens } from '../../engine/motion/tween/tweens';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { GameModule } from '../../names/GameModule';
import { AnimationUtil } from '../../widgets/effects/AnimationUtil';

const BAR_SECONDS = 0.2;
const PICTURES_A_SECOND = 10;

/** Covers the screen while the town is built, and while a script takes the player elsewhere. */
export class Interlude {
  /** Also before it has loaded. */
  isShown = false;
  private ui?: Node;
  private progressSprite?: Sprite;

  constructor(private readonly root: BaseView) {}

  init(): void {
    const { root } = this;
    this.isShown = true;
    root.loadPrefab('prefab_main_interlude', GameModule.Main, prefab => {
      this.ui = prefab.instantiate();
      this.ui.active = this.isShown;
      this.progressSprite = this.ui.find('sprite_progress')!.get(Sprite);
      gcore.uiMgr.addNodeToLayer(this.ui, LayerName.Dialog);
      const ball = this.ui.find('sprite_anim')!;
      const atlas = 'textures/interlude/footballtexture';
      AnimationUtil.createSpriteAtlasAnimation(atlas, GameModule.Main, PICTURES_A_SECOND, ball, root.resLoader);
    });
  }

  updateProgress(fillRange: number, seconds?: number): void {
    if (!this.progressSprite) return;
    const tag = GameConst.tween_tag_interlude_progress;
    tweens.stopByTag(tag);
    this.root.addTween(
      tween(this.progressSprite)
        .to(seconds || BAR_SECONDS, { fillRange })
        .tag(tag)
        .start(),
    );
  }

  show(): void {
    this.isShown = true;
    setShown(this.ui, true);
    if (this.progressSprite) this.progressSprite.fillRange = 0;
  }

  close(): void {
    this.isShown = false;
    setShown(this.ui, false);
  }

  showTip(text?: string): void {
    const tip = this.ui?.find('label_tip');
    setShown(tip, !!text);
    if (tip && text) setLabel(tip, text);
  }

  showProgress(isShown: boolean): void {
    for (const name of ['sprite_progress', 'sprite_frame']) setShown(this.ui?.find(name), isShown);
  }
}
