import { gcore } from '../../core/gcore';
import { GameModule } from '../../names/GameModule';
import { BattleStep } from '../../names/match/BattleConst';
import { BattleBaseGuide } from './BattleBaseGuide';

/** An attack and two counter-attacks, which all end in the same round. */
const ATTACKS = 3;

/** The recorded match with which the shorter tutorial opens: a comic takes over from its last goal. */
export class BattleGuide0 extends BattleBaseGuide {
  protected onInit(): void {
    this.count(1);
  }

  private count(times: number): void {
    this.setGuide(BattleStep.turn_end, 2, () => {
      if (times === ATTACKS) return this.handOver();
      this.count(times + 1);
      return this.finishCurrStep(true);
    });
  }

  private async handOver(): Promise<void> {
    this.battle.view.battleInfo.hide();
    await gcore.uiMgr.openUI('guide/prefab_guide_comic', GameModule.Common);
    this.battle.forceQuit();
  }
}
