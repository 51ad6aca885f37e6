import { gcore } from '../../core/gcore';
import { BaseDialog } from '../../core/view/BaseDialog';
import { popMgr } from '../../core/view/popup/popMgr';
import { registerComponent } from '../../engine/scene/registry';
import { triggerStep } from '../../model/guideEvents';
import { DropTypes } from '../../names/DropTypes';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { BEST_QUALITY } from './DropEquip';
import { type DropRecord, withoutNulls } from './DropRecord';
import { rewardShows } from './rewardShows';

/** A view that is still to come, with its arguments. */
type Showing = [prefab: string, ...args: unknown[]];

const MEMBER_VIEW = 'drop/prefab_drop_member';

const isNewPlayer = ({ dropType, sp, currNum, handbook }: DropRecord) =>
  dropType === DropTypes.Member && (sp === 1 || (currNum === 1 && !handbook));
const isJersey = ({ dropType }: DropRecord) => dropType === DropTypes.Cloth;
const isBestEquipment = ({ dropType, quality }: DropRecord) => dropType === DropTypes.Equip && quality === BEST_QUALITY;

/** Shows rewards: new players, jerseys and the best equipment one by one, then all of them in a list. */
export class DropRewardView extends BaseDialog {
  declare args: [records?: DropRecord[], onClosed?: () => void, canShowShare?: boolean];

  private waiting: Showing[] = [];
  private callback?: (() => void) | null;

  override onCreate(): void {
    const [records, callback, canShowShare] = this.args;
    const dropList = (records ?? []).filter(Boolean).map(withoutNulls);
    this.callback = callback;
    if (!dropList.length) return this.finish();
    rewardShows.add(this);
    gcore.uiMgr.showDialog(this);
    triggerStep(Events.Event_Guide_Trigger_GetMissionReward);
    const skip = () => {
      this.waiting = this.waiting.filter(([prefab]) => prefab !== MEMBER_VIEW);
    };
    this.waiting = [
      ...dropList.filter(isNewPlayer).map((record): Showing => [MEMBER_VIEW, record, skip, canShowShare !== false]),
      ...dropList.filter(isJersey).map((record): Showing => ['drop/prefab_drop_cloth', record]),
      ...dropList.filter(isBestEquipment).map((record): Showing => ['drop/prefab_drop_equip', record]),
      ['drop/prefab_drop_common', dropList],
    ];
    void this.showNext();
  }

  override onClose(): void {
    rewardShows.delete(this);
  }

  override onSubViewClose(): void {
    void this.showNext();
  }

  private async showNext(): Promise<void> {
    if (this.markClose) return;
    const next = this.waiting.shift();
    if (!next) return this.finish();
    const [prefab, ...args] = next;
    // Nobody could close a view that has not opened.
    if (!(await this.openSubView(prefab, GameModule.Common, ...args))) await this.showNext();
  }

  private finish(): void {
    gcore.uiMgr.closeDialog(this);
    popMgr.Instance.closePopup();
    this.callback?.();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:DropReward': DropRewardView['args'];
  }
}
registerComponent('DropReward', DropRewardView);
