import { guideWidgets } from '../../../common/guide/guideWidgets';
import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { User } from '../../../model/User';
import { FAST_LEVEL, speedKey } from '../../clock/MatchSpeed';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { toggleGround } from '../media';

const NORMAL_LEVEL = 1;

const usedKey = () => `BattleTimeScale_${User.Instance.playerId}`;

/** The switch between normal and higher speed. The device remembers it for each player. */
export class BattleTimeScale extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_scale', layer: 'layer1', edge: 'top' };
  protected override readonly isSpare = true;
  private scaleLevel = core.storage.getNumber(speedKey(), NORMAL_LEVEL);
  private isPointedAt = false;

  changeTimeScale(): void {
    this.closeHand();
    core.storage.set(usedKey(), '1');
    this.scaleLevel = this.scaleLevel === FAST_LEVEL ? NORMAL_LEVEL : FAST_LEVEL;
    core.storage.set(speedKey(), this.scaleLevel);
    this.updateView();
    this.battle.setTimesScale();
  }

  override destroy(): void {
    this.closeHand();
    super.destroy();
  }

  protected override build(done: () => void): void {
    // Those always run fast.
    if (this.battle.traits.realtime) return done();
    this.ui.active = true;
    this.nodes.onClick('btn_scale', () => this.changeTimeScale());
    this.updateView();
    this.nodes.later(0.1, () => this.showGuide());
    done();
  }

  private updateView(): void {
    const isFast = this.scaleLevel === FAST_LEVEL;
    this.nodes.setPicture('btn_scale/sprite_bg', toggleGround(isFast));
    this.nodes.setText('btn_scale/label_scale', getText(isFast ? 'text00436' : 'text00434'));
  }

  /** A hand points at the switch until it has been used once. */
  private showGuide(): void {
    if (core.storage.get(usedKey(), '0') !== '0') return;
    this.isPointedAt = true;
    guideWidgets.showHand({ x: 0, y: -20 }, this.ui, undefined, { x: -0.7, y: 0.7 });
  }

  private closeHand(): void {
    if (this.isPointedAt) guideWidgets.closeHand();
    this.isPointedAt = false;
  }
}
