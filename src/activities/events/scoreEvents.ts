import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { EQUIP_DRAW_TAB } from '../../names/squad/equip';
import { type ScoreSettings, ScoreWindow } from '../frame/ScoreWindow';
import { durationOnHeader } from '../frame/timeLine';

const SCORE_EVENT = {
  opening: 'dialogFirst',
  claimOrder: 'fetchFirst',
  time: durationOnHeader({ fromList: true }),
  targetText: 'text00291',
  targetPath: 'window/progressView/scoreNode/txt_score',
} satisfies Partial<ScoreSettings>;

const FIRST_TIMED_POOL = '1';

/** The event whose score comes from all kinds of play. */
export class CQZX extends ScoreWindow {
  protected readonly settings: ScoreSettings = {
    ...SCORE_EVENT,
    id: ActivityId.CQZX,
    levelRow: 'prefab_rewardNode',
    scoreText: 'text18487',
    selling: { agreeText: 'text01790' },
  };

  protected override onOpen(): void {
    super.onOpen();
    this.onClickNode('window/progressView/btnGO', () => this.tabs.select('btn_task'));
  }
}

/** The event whose score comes from equipment. */
export class EquipGo extends ScoreWindow {
  protected readonly settings: ScoreSettings = { ...SCORE_EVENT, id: ActivityId.EquipGo, scoreText: 'text00289' };

  protected override onOpen(): void {
    super.onOpen();
    this.onClickNode('window/btnDetail', this.openPrize);
    this.onClickNode('window/progressView/btnGO', () => {
      gcore.uiMgr.closeAllDialog();
      void gcore.uiMgr.openUI(
        'equipShop/equipShopMain',
        GameModule.Equip,
        null,
        EQUIP_DRAW_TAB,
        undefined,
        FIRST_TIMED_POOL,
      );
    });
  }
}

registerComponent('CQZX', CQZX);
registerComponent('EquipGo', EquipGo);
