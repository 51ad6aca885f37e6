import { TipManager } from '../../common/tips/TipManager';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import type { PassSettings } from '../frame/PassWindow';
import { LinkedPass } from './LinkedPass';

/** The ranked ladder, among the entries of the competitions' hub. */
const LADDER_ENTRY = 4;

/** Takes the place of the rank pass while it runs. */
export class RankPassMix extends LinkedPass {
  protected readonly settings: PassSettings = {
    id: ActivityId.RankPassMix,
    opening: 'dialogFirst',
    topText: 'text00232',
    levelRow: ['prefab_lineNode', GameModule.Activity_ChallengePass],
    hasPlainCards: true,
  };

  protected override onOpen(): void {
    super.onOpen();
    this.onClickNode('window/btnGoto', () => {
      const { uiMgr } = gcore;
      if (uiMgr.getCurPanel() !== 'MatchRankView')
        void uiMgr.openPanel('prefab_bisaiEnter', GameModule.BisaiEnter, null, LADDER_ENTRY);
      this.handleClose();
    });
  }

  protected override claimTab(): void {
    this.claimRound(round => {
      this.scollToCurLv();
      TipManager.Instance.showWindow(getText('text01225', round), getText('text01221'));
    });
  }
}

registerComponent('RankPassMix', RankPassMix);
