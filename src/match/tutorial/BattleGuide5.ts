import { BattleStep } from '../../names/match/BattleConst';
import { BattleBaseGuide } from './BattleBaseGuide';

/** The first whole match: the keeper's skill, and a shot that needs aim. */
export class BattleGuide5 extends BattleBaseGuide {
  protected onInit(): void {
    this.setGuide(BattleStep.qte_def, 2, async () => {
      await this.panelOpens();
      await this.compare('text01190');
      await this.recommend('mid', 'text01191');
    });
    this.setGuide(BattleStep.turn_end, 3, () => this.interject('text01192'));
    this.setGuide(BattleStep.qte_shoot, 3, async () => {
      await this.panelOpens();
      await this.compare('text01193', { x: 0, y: -100 });
      await this.recommend('left');
    });
  }
}
