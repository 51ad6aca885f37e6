import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { tween } from '../../engine/motion/tween/Tween';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { RiseView } from './RiseView';

const COUNT_SECONDS = 1;
const STAY_SECONDS = 1;
const FLAME_FRAMES = 8;
const FLAME_RATE = 12;
/** Over a football player's details it stands higher and smaller. */
const OVER_DETAILS = { y: 86, scale: 0.9 };

/** A rise of strength, counted up beside a flame. It takes no touch, and goes by itself. */
export class TeamBattleUpDialog extends RiseView {
  declare args: [before: number, gain: number, onEnd?: () => void];

  override onCreate(): void {
    const [before, gain, onEnd] = this.args;
    const { y, scale } = User.Instance.isInRoleDialog() ? OVER_DETAILS : { y: 0, scale: 1 };
    const window = this.getNode('window')!;
    this.endFunction = onEnd;
    User.Instance.inPlayBattleAnim = true;
    window.setPosition(0, y);
    window.setScale(scale);
    this.setLabel('window/textContent/label_curNum', before);
    this.count(gain);
    this.burn();
    core.message.on(Events.Event_ManualCloseBattleUpDialog, this.end, this);
    gcore.uiMgr.showToast(this);
  }

  override onClose(): void {
    User.Instance.inPlayBattleAnim = false;
  }

  protected tellEnd(): void {
    User.Instance.battleUpdateInfo = undefined;
    User.Instance.SinbattleUpdateInfo = undefined;
    core.message.dispatchEvent(Events.Event_ExitBattleUpDialog);
  }

  private count(gain: number): void {
    const show = (ratio: number) => this.setLabel('window/textContent/label_afterNum', Math.floor(gain * ratio));
    const counting = tween({}).to(COUNT_SECONDS, {}, { onUpdate: show }).delay(STAY_SECONDS);
    show(0);
    this.addTween(counting.call(() => this.end()).start());
  }

  private burn(): void {
    const flame = tween({});
    for (let frame = FLAME_FRAMES; frame >= 1; frame--) {
      const picture = `texture/bg/sprite_fire_anim_${frame}/spriteFrame`;
      flame
        .call(() => this.setSpriteNode('window/sprite_fire', picture, GameModule.Common, false))
        .delay(1 / FLAME_RATE);
    }
    this.addTween(flame.repeat().start());
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:prefab_teamBattleUp_popWindow': TeamBattleUpDialog['args'];
  }
}
registerComponent('TeamBattleUpDialog', TeamBattleUpDialog);
