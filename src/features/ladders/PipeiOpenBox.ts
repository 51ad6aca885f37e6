import { WindowDialog } from '../../common/screen/WindowDialog';
import { gcore } from '../../core/gcore';
import { tween } from '../../engine/motion/tween/Tween';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { GameModule } from '../../names/GameModule';
import { chestArt } from './chestArt';
import type { Chest } from './records';

/** Seconds in which the chest rattles, and from its bursting to the rewards. */
const RATTLE = 1.2;
const BURST = 0.5;
const SWINGS = 6;

/** A chest of the ladder opens, and shows what it held. */
export class PipeiOpenBox extends WindowDialog {
  declare args: [chest: Chest, reward: RewardRecord[]];
  protected override readonly settings = { closers: [] };

  protected onOpen(): void {
    const [chest, reward] = this.args;
    const box = this.getNode('box')!;
    const motion = tween(box);
    for (let swing = 1; swing <= SWINGS; swing++) motion.to(RATTLE / SWINGS, { angle: (swing % 2 ? 2 : -2) * swing });
    motion.call(() => this.setShown('burst', true)).to(BURST, { angle: 0, scale: 1.25 }, { easing: 'backOut' });
    this.setSpriteNode(box, chestArt(chest).box, GameModule.Common);
    this.addTween(motion.start());
    this.delayTask(() => gcore.uiMgr.showDropReward(reward, this.whileOpen(this.handleClose)), RATTLE + BURST);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'pipei:prefab_pipei_openbox': PipeiOpenBox['args'];
  }
}
registerComponent('PipeiOpenBox', PipeiOpenBox);
