import { hasAlternativeGuide } from '../../model/guides';
import { BattleStep } from '../../names/match/BattleConst';
import { BattleBaseGuide } from './BattleBaseGuide';

/** A forward's own skill. */
export class BattleGuide2 extends BattleBaseGuide {
  protected onInit(): void {
    this.setGuide(BattleStep.init, 1, () =>
      hasAlternativeGuide() ? this.interject('text02220') : this.interject('text01180', 'riza'),
    );
    this.setGuide(BattleStep.qte_shoot, 1, async () => {
      await this.panelOpens();
      await this.recommend('mid', 'text01181');
    });
  }
}
