import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { LeagueStep } from '../../../names/competitions/cup';
import { TopUILayout } from '../../../names/screens/topBar';
import { LeagueEntry } from './LeagueEntry';

const layout = TopUILayout.kfmatch_enter;

/** A stage of the first generation, between two servers. */
export class KFEnter extends LeagueEntry {
  protected readonly settings = { name: 'KFEnter', layout };
  protected readonly generation = 1;

  protected updateStage(): void {
    const { step } = this.data;
    this.updateTitle();
    this.updateTeams();
    this.setShown('mid/team', step === LeagueStep.signUp || step === LeagueStep.running);
    this.setShown('mid/sprite_sleep', step === LeagueStep.rest);
  }
}

export class KFEnter2 extends LeagueEntry {
  protected readonly settings = { name: 'KFEnter2', layout };
  protected readonly generation = 2;

  protected updateStage(): void {
    this.updateTitle();
    this.setShown('mid/sprite_sleep', this.data.step === LeagueStep.rest);
  }
}

/** The first generation's finals among four servers. */
export class KFEnterFinals extends LeagueEntry {
  protected readonly settings = { name: 'KFEnterFinals', layout };
  protected readonly generation = 1;

  /** Its end panel says that all is over. */
  protected override get nextRoundText(): string {
    return '';
  }

  protected updateStage(): void {
    const { step, hasSignUp = true } = this.data;
    const isLeftOut = step === LeagueStep.running && !hasSignUp;
    this.setShown('mid/team', true);
    this.updateFinals('mid/team/team');
    this.setShown('mid/end', isLeftOut || step === LeagueStep.rest);
    if (!isLeftOut) return;
    this.setLabel('mid/end/label_end', getText('text00774'));
    this.setShown('mid/enter', false);
  }
}

registerComponent('KFEnter', KFEnter);
registerComponent('KFEnter2', KFEnter2);
registerComponent('KFEnterFinals', KFEnterFinals);
