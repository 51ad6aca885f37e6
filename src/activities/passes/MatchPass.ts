import { goToScreen } from '../../common/goto/goToScreen';
import { TipManager } from '../../common/tips/TipManager';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { PassSettings } from '../frame/PassWindow';
import { LinkedPass } from './LinkedPass';
import { PassType } from './PassType';

const KINDS = {
  [PassType.challenge]: { id: ActivityId.ChallengePass, title: 'pass.challenge', words: 'pass.challenge' },
  [PassType.rank]: { id: ActivityId.RankPass, title: 'text00231', words: 'pass.rank' },
  [PassType.tili]: { id: ActivityId.TiliPass, title: 'text02102', words: 'pass.tili' },
};

/** The challenge pass, the rank pass or the stamina pass. Only the first has tasks; the others have rounds. */
export class MatchPass extends LinkedPass {
  declare args: [kind?: PassType];

  protected readonly settings: PassSettings = {
    id: ActivityId.ChallengePass,
    opening: 'dialogFirst',
    topText: 'text00232',
  };

  protected override settingsFromArgs(): Partial<PassSettings> {
    return { id: KINDS[this.kind].id };
  }

  protected override onOpen(): void {
    const { title, words } = KINDS[this.kind];
    this.setShown('window/tabGroup/btn_task', this.kind === PassType.challenge);
    super.onOpen();
    this.setSpriteNode('window/sprite_header', `bg${this.kind}/spriteFrame`, this.module, false);
    this.setLabel('window/label_title', getText(title));
    this.setLabel('window/sprite_header/label_slogan', getText(`${words}.slogan`));
    this.setLabel('window/sprite_header/label_note', getText(`${words}.note`));
    this.setShown('window/btnGoto', this.kind === PassType.tili);
    this.onClickNode('window/btnGoto', () => {
      goToScreen('Army');
      this.handleClose();
    });
  }

  protected override claimTab(): void {
    if (this.kind === PassType.challenge) return super.claimTab();
    this.claimRound(round =>
      TipManager.Instance.showWindow(getText('text01220', round), getText('text01221'), null, () =>
        this.scollToCurLv(),
      ),
    );
  }

  private get kind(): PassType {
    const [kind] = this.args;
    return kind && kind in KINDS ? kind : PassType.challenge;
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-challengepass:prefab_pass': MatchPass['args'];
  }
}
registerComponent('MatchPass', MatchPass);
