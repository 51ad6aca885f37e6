import { registerComponent } from '../../../engine/scene/registry';
import { CupStep, FINALS } from '../../../names/competitions/cup';
import { TopUILayout } from '../../../names/screens/topBar';
import { CupEntryPanel } from './CupEntryPanel';

/** Where the parts stand in the finals. */
const FINALS_Y = { sprite_cup: 37.2, sprite_title: 522.4, sign: -80, ruwei: -80, cup: -80 };
const FINALS_CUP_SCALE = 1.1;

/** The first generation's entry shows the servers that compete: two in a stage, four in the finals. */
export class SPCupEnter extends CupEntryPanel {
  protected readonly settings = { name: 'SPCupEnter', layout: TopUILayout.spcup_enter };
  protected readonly generation = 1;

  protected override onOpen(): void {
    super.onOpen();
    if (this.openedRound === FINALS) this.showFinalsLook();
  }

  protected override updateView(): void {
    const { step, round } = this.data;
    const isFinals = round === FINALS;
    const isResting = step === CupStep.rest;
    super.updateView();
    this.updateTeams();
    this.updateFinals('mid/teamFinal/');
    this.setShown('mid/team', !isFinals && !isResting && step !== CupStep.closed);
    this.setShown('mid/teamFinal', isFinals && step !== CupStep.closed);
    this.setShown('mid/sprite_sleep', isResting && !isFinals);
    this.setShown('mid/end', isResting && isFinals);
  }

  /** After the finals, an end panel says that all is over. */
  protected override get nextRoundText(): string {
    return this.data.round === FINALS ? '' : super.nextRoundText;
  }

  private showFinalsLook(): void {
    this.setSpriteNode('bg', 'final/sprite_bg/spriteFrame', this.module, false);
    for (const [name, y] of Object.entries(FINALS_Y)) this.getNode(`mid/${name}`)!.setPosition(0, y);
    this.getNode('mid/sprite_cup')!.setScale(FINALS_CUP_SCALE);
    for (const name of ['final', 'sprite_cupShadow']) this.setShown(`mid/${name}`, true);
    for (const name of ['sprite_bg_cup', 'label_match']) this.setShown(`mid/${name}`, false);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'spcup-enter:prefab_spcup_enter': SPCupEnter['args'];
  }
}
registerComponent('SPCupEnter', SPCupEnter);
