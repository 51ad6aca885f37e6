import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { tween } from '../../../engine/motion/tween/Tween';
import { tweens } from '../../../engine/motion/tween/tweens';
import { tweenTags } from '../../../model/const/guide/tweenTags';
import { MatchPanel, type PanelSettings } from '../MatchPanel';

const FADE_TIME = 0.8;
const OFF_SCREEN = 800;
const TAG = tweenTags.tween_tag_battleTurnchange;

/** The dark between two rounds, and the banner that tells who attacks when play goes straight on. */
export class BattleTurnChange extends MatchPanel {
  protected readonly settings: PanelSettings = {
    prefab: 'prefab_battle_turn_change',
    layer: 'layer1',
    readyLog: '[Battle][BattleTurnChange] battle BattleTurnChange init finish',
  };
  private endFunction?: () => void;
  /** Counts the fades: one that has been overtaken does nothing more. */
  private fades = 0;

  show_dark(onDark: () => void): void {
    this.ui.active = true;
    this.fade(255, onDark, () => this.finish());
  }

  show_light(onEnd?: () => void, withBanner = false): void {
    this.fade(0, onEnd, () => (withBanner ? this.playTurnAnim() : this.close()));
  }

  private fade(alpha: number, endFunction: (() => void) | undefined, faded: () => void): void {
    const mask = this.nodes.get('sprite_mask').get(Sprite)!;
    this.finish();
    const fade = ++this.fades;
    this.endFunction = endFunction;
    tweens.stopByTag(TAG);
    this.nodes.move('turn', -OFF_SCREEN, 0);
    const shade = (value: number) => {
      if (fade === this.fades) mask.alpha = value;
    };
    this.battle.tween.doNum(mask.alpha, alpha, FADE_TIME, shade, 0, () => fade === this.fades && faded());
  }

  private playTurnAnim(): void {
    const role = this.battle.isUserAttSide() ? 'att' : 'def';
    this.nodes.setPicture('turn/sprite_turn_type', `turn/spirte_battle_turn_${role}`);
    this.animate(
      tween(this.nodes.get('turn'))
        .to(0.3, { x: 0 }, { easing: 'quartOut' })
        .delay(1)
        .to(0.3, { x: OFF_SCREEN }, { easing: 'quartIn' })
        .call(() => this.close())
        .tag(TAG),
    );
    this.battle.guide.trigger.triggereNumber8();
  }

  private close(): void {
    this.hide();
    this.finish();
  }

  private finish(): void {
    const { endFunction } = this;
    this.endFunction = undefined;
    endFunction?.();
  }
}
