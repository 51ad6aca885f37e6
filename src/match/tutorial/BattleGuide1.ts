import { guideWidgets } from '../../common/guide/guideWidgets';
import { getText } from '../../core/text/LanguageMgr';
import { type MaybeNode, setShown } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import { BattleStep } from '../../names/match/BattleConst';
import { BattleBaseGuide, COACH, MIDDLE, OPTION_FRAME } from './BattleBaseGuide';

const RIVAL = 'voridudi';
/** Where a plate is shown off, beside its player, and where it belongs. */
const PLATE = { shooterX: 90, keeperX: -100, y: -100, scale: 1.5, home: { x: 0, y: 120, scale: 1 }, seconds: 0.5 };

/** The first shots: what the numbers mean, and how one is chosen. */
export class BattleGuide1 extends BattleBaseGuide {
  protected onInit(): void {
    const { blackBoard } = this.battle;
    this.setGuide(BattleStep.qte_shoot, 1, () => this.explainShot());
    this.setGuide(BattleStep.turn_end, 2, () =>
      this.interject(blackBoard.scoreLeft ? 'text01178' : 'text01177', RIVAL),
    );
    this.setGuide(BattleStep.qte_shoot, 2, async () => {
      await this.panelOpens();
      await this.recommend('right', 'text01179', MIDDLE);
    });
    this.setGuide(BattleStep.turn_end, 3, () => this.interject('text01178', RIVAL));
  }

  private async explainShot(): Promise<void> {
    const { light, mask } = guideWidgets;
    const { ballOwner, doorKeeper } = this.battle.blackBoard;
    const [shooter, keeper] = [ballOwner, doorKeeper].map(actor => actor?.node.find('top_layer'));
    await this.panelOpens();
    await this.say('text02182');
    setShown(keeper, false);
    await this.present(shooter, PLATE.shooterX, 'text01174');
    await this.present(keeper, PLATE.keeperX, 'text01175');
    light.showLight(this.part('right'), OPTION_FRAME);
    await this.wait(done => light.show8(this.part('right'), getText('text01176'), COACH, MIDDLE, done));
    mask.close();
  }

  private async present(plate: MaybeNode, x: number, textKey: string): Promise<void> {
    if (!plate) return;
    plate.active = true;
    plate.setPosition(x, PLATE.y);
    plate.setScale(PLATE.scale);
    await this.say(textKey);
    await this.wait(done =>
      this.battle.tweenContainer.addTween(tween(plate).to(PLATE.seconds, PLATE.home).call(done).start()),
    );
  }
}
