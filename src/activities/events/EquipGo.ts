import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { openItemDetail } from '../../widgets/cards/detailDialogs';
import { SCORE_EVENT, ScoreEvent, type ScoreSettings } from './ScoreEvent';

const DRAW_PAGE = [0, undefined, '1'];

/** The event whose score comes from equipment. */
export class EquipGo extends ScoreEvent {
  protected readonly settings: ScoreSettings = {
    ...SCORE_EVENT,
    id: ActivityId.EquipGo,
    levelRow: 'prefab_lineNode',
    scoreText: 'text00289',
  };

  protected override onOpen(): void {
    super.onOpen();
    this.onClickNode('window/btnDetail', () => {
      const prize = this.info?.processTaskList.at(-1)?.reward[0];
      if (prize) openItemDetail(prize);
    });
  }

  protected goForPoints(): void {
    gcore.uiMgr.closeAllDialog();
    void gcore.uiMgr.openUI('equipShop/equipShopMain', GameModule.Equip, null, ...DRAW_PAGE);
  }
}

registerComponent('EquipGo', EquipGo);
