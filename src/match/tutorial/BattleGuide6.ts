import { hasAlternativeGuide } from '../../model/guides';
import { BattleStep } from '../../names/match/BattleConst';
import { BattleBaseGuide, COACH, LOW } from './BattleBaseGuide';

const DIMMING = 200;

/** The away match, in which all that was learnt is needed. */
export class BattleGuide6 extends BattleBaseGuide {
  protected onInit(): void {
    const speaker = hasAlternativeGuide() ? COACH : 'user';
    this.setGuide(BattleStep.qte_def, 1, async () => {
      await this.panelOpens();
      await this.recommend('mid', 'text01197');
    });
    this.setGuide(BattleStep.qte_shoot, 2, async () => {
      await this.panelOpens();
      await this.say('text01198', speaker, DIMMING);
      await this.recommend('mid', 'text01199', LOW, speaker);
    });
    this.setGuide(BattleStep.qte_def, 4, async () => {
      await this.panelOpens();
      await this.compare('text01200');
      await this.recommend('left');
    });
  }
}
