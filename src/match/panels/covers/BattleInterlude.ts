import { ResLoader } from '../../../core/assets/ResLoader';
import { Logger } from '../../../core/log/Logger';
import { tween } from '../../../engine/motion/tween/Tween';
import { tweens } from '../../../engine/motion/tween/tweens';
import { GameModule } from '../../../names/GameModule';
import { AnimationUtil } from '../../../widgets/effects/AnimationUtil';
import { MatchPanel, type PanelSettings } from '../MatchPanel';

const COVER_REST = 1453;
const STRIP_REST = { before: -718, after: 720 };
const SLIDE_TIME = 0.5;
/** Seconds of the match clock from the start until it leaves by itself. */
const HOLD_TIME = 1.5;

/** The cover that slides over the pitch while the match loads or a set piece is laid out. */
export class BattleInterlude extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_interlude', layer: 'layer2' };
  private readonly stripLoader = new ResLoader('BattleInterlude');

  show(onCovered?: () => void, onEnd?: () => void, autoOut = true): void {
    const [cover, strip] = [this.nodes.get('sprite_bg'), this.nodes.get('sprite_anim')];
    this.ui.active = true;
    for (const node of [cover, strip]) tweens.stopByTarget(node);
    cover.x = -COVER_REST;
    strip.x = STRIP_REST.before;
    this.animate(
      tween(cover)
        .to(SLIDE_TIME, { x: 0 })
        .call(() => onCovered?.()),
    );
    this.animate(tween(strip).to(0.3, { x: 0 }));
    if (autoOut) this.nodes.wait(HOLD_TIME, () => this.end(onEnd));
  }

  end(onEnd?: () => void, duration = SLIDE_TIME): void {
    Logger.info('BattleInterlude bgOut');
    const left = () => {
      this.hide();
      onEnd?.();
    };
    this.animate(tween(this.nodes.get('sprite_bg')).to(duration, { x: COVER_REST }).call(left));
    this.animate(tween(this.nodes.get('sprite_anim')).to(duration, { x: STRIP_REST.after }));
  }

  override destroy(): void {
    super.destroy();
    this.stripLoader.destroy();
  }

  protected override build(done: () => void): void {
    const atlas = 'texture/interlude/atlas_interlude';
    const strip = this.nodes.get('sprite_anim');
    AnimationUtil.createSpriteAtlasAnimation(atlas, GameModule.Battle, 10, strip, this.stripLoader);
    done();
  }
}
