import { fillSlots } from '../../common/claim/fillSlots';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import { TaskState } from '../../names/TaskState';
import { UI } from '../../names/UI';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { showClaimButton } from '../frame/rows';
import type { LeiChongInfo } from './records';

/** The jersey numbers that each round's prize is among. From the second round on, the outer two are new. */
const numberMap = [
  [7, 9, 10, 8],
  [13, 9, 10, 15],
  [12, 9, 10, 14],
  [16, 9, 10, 17],
];

/** One goal of recharging at a time, for a jersey number. */
export class LeiChong extends ActivityWindow<LeiChongInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.LeiChong,
    opening: 'dialogFirst',
    grows: true,
    isPopup: true,
  };

  protected onOpen(): void {
    this.onClickNode('window/btnGet', () => this.claim());
    this.onClickNode('window/btnRcd1', () => this.leaveFor(UI.activity_dailygift, GameModule.Activity_DailyGift));
    this.onClickNode('window/btnRcd2', () => this.leaveFor('prefab_dianqiu', GameModule.Activity_DianQiu));
  }

  protected draw({ round, reward, state, rechargeNum, needRechargeNum }: LeiChongInfo): void {
    for (const [index, number] of numberMap[round - 1]?.entries() ?? []) {
      const item = `window/showNode/item${index + 1}`;
      this.setSpriteNode(`${item}/icon`, `role/sprite_cloth_icon_number${number}/spriteFrame`, GameModule.Common);
      this.setShown(`${item}/new`, !numberMap[0]!.includes(number));
    }
    const color = ColorAuto[rechargeNum >= needRechargeNum ? 'Green' : 'Red'];
    fillSlots(this.getNode('window/content'), reward, state === TaskState.claimed);
    showClaimButton(this.getNode('window/btnGet')!, state);
    this.setRichText('window/txtPay', getText('text00300', color, rechargeNum, needRechargeNum));
  }

  private leaveFor(path: string, module: string): void {
    void gcore.uiMgr.openUI(path, module);
    this.handleClose();
  }
}

registerComponent('LeiChong', LeiChong);
