import { guideWidgets } from '../../common/guide/guideWidgets';
import { getText } from '../../core/text/LanguageMgr';
import { hasAlternativeGuide } from '../../model/guides';
import { User } from '../../model/User';
import { BattleStep } from '../../names/match/BattleConst';
import { BattleBaseGuide, COACH } from './BattleBaseGuide';

const DUEL = { frame: { x: 745, y: 185, z: 0 }, dialog: { x: 0, y: -236 } };
const CLOSE_UP = { factor: 0.75, seconds: 0.3, midfield: 20, box: 500 };

/** Duels, in the match that is lost for want of training. */
export class BattleGuide3 extends BattleBaseGuide {
  protected onInit(): void {
    this.setGuide(BattleStep.pass_guoren, 1, () => this.explainDuel());
    if (hasAlternativeGuide()) this.setGuide(BattleStep.break, 2, () => this.loseInBox());
    else this.setGuide(BattleStep.pass_guoren, 2, () => this.loseInMidfield());
  }

  private async explainDuel(): Promise<void> {
    const { battle } = this;
    const { light } = guideWidgets;
    battle.pause();
    await this.delay(0.05);
    const panel = battle.view.qte.ui;
    light.showLight(panel, DUEL.frame);
    if (panel) await this.wait(done => light.show3(panel, getText('text01182'), COACH, DUEL.dialog, done));
    battle.resume();
    const played = this.wait(done => battle.workflow.playPassGuoren(done));
    await this.delay(0.8);
    battle.pause();
    await this.say('text01183');
    battle.resume();
    await played;
    this.finishCurrStep(true);
  }

  private async loseInMidfield(): Promise<void> {
    this.closeUp(CLOSE_UP.midfield);
    await this.wait(done => this.battle.workflow.playPassGuoren(done));
    await this.giveUp('nubrik', 'user');
  }

  private async loseInBox(): Promise<void> {
    this.closeUp(CLOSE_UP.box);
    await this.giveUp(COACH, COACH);
  }

  private closeUp(x: number): void {
    this.battle.view.camera.focusPos(x, CLOSE_UP.factor, CLOSE_UP.seconds);
  }

  private async giveUp(first: string, second: string): Promise<void> {
    await this.say('text01184', first);
    await this.say('text01185', second);
    User.Instance.tempData = 'loseBattle';
    this.battle.forceQuit();
  }
}
