import { claim, showGranted } from '../../common/claim/claim';
import { fillTaskRow, showProgress, sortByState } from '../../common/claim/taskRow';
import { goToScreen } from '../../common/goto/goToScreen';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { gcore } from '../../core/gcore';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import type { VipInfo } from '../../model/records/money/VipInfo';
import { type TaskRecord, TaskState } from '../../model/records/TaskRecord';
import { User } from '../../model/User';
import { PayState } from '../../names/hosts/host';
import { popType } from '../../names/screens/popups';
import { Actions, Network } from '../../net/Network';
import { LevelPages } from './LevelPages';

const GUIDE_DELAY = 0.2;
/** The server gives whatever is due, whichever level is named. */
const ANY_LEVEL = 1;

/** The player's VIP level, what each level brings, and the tasks that earn points. It claims the levels' gifts by itself. */
export class Vip extends WindowDialog {
  private levels!: LevelPages;
  private tasks!: RecordList<TaskRecord>;

  protected onOpen(): void {
    const toPacks = () => goToScreen('ShopPack');
    this.setShown('window/top/sprite_tip', User.Instance.payEnable !== PayState.disable);
    this.onClickNode('window/top/sprite_tip', toPacks);
    gcore.uiMgr.moveWindowAnim(this, this.node);
    this.levels = new LevelPages(this);
    this.tasks = new RecordList(this, 'window/bot/taskList', 'prefab_taskNode', (row, task) =>
      this.updateTaskNode(row, task),
    );
    this.fetch(() => {
      this.claimLevels();
      this.delayTask(() => this.joinGuide(), GUIDE_DELAY);
    });
  }

  protected override onLeave(): void {
    branchGuide.removeGuideFunc(GameConst.Guide_Check_VIP);
  }

  private fetch(then?: () => void): void {
    const take = ({ data }: { data: VipInfo }) => {
      this.updateUI(data);
      then?.();
    };
    Network.Instance.send(Actions.GetVipInfo, this.whileOpen(take));
  }

  private updateUI(info: VipInfo): void {
    const { lv, currVipPoint, nextLvVipPoint } = info.vipInfo;
    this.setLabel('window/top/level/intro', lv);
    showProgress(this.getNode('window/top/slider'), { curr: currVipPoint, target: nextLvVipPoint });
    this.levels.show(info);
    this.tasks.show(sortByState(info.vipTaskList));
  }

  private claimLevels(): void {
    Network.Instance.send(
      Actions.GetVipReward,
      ({ data }) => {
        if (data.reward?.length)
          showGranted(data.reward, { queue: popType.vipReward, refetch: this.whileOpen(() => this.fetch()) });
      },
      ANY_LEVEL,
    );
  }

  private updateTaskNode(row: Node, task: TaskRecord): void {
    const onClosed = this.whileOpen(() => {
      this.claimLevels();
      this.fetch();
    });
    const take = () => claim(Actions.TaskDone, [task.id], { queue: popType.vipTaskReward, onClosed });
    fillTaskRow(row, task, take);
  }

  private joinGuide(): void {
    const isClaimable = () => this.tasks.records[0]?.state === TaskState.done;
    branchGuide.addGuideFunc(
      GameConst.Guide_Check_VIP,
      ({ hasReward }: { hasReward?: boolean }) => isClaimable() === Boolean(hasReward),
    );
    finishGuideAction(GameConst.Vip_Func_Enter);
    triggerGuide(GameConst.Vip_Func_Enter);
  }
}
registerComponent('Vip', Vip);
