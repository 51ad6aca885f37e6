import { fillTaskRow, hasClaimable } from '../../common/claim/taskRow';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { getText } from '../../core/text/LanguageMgr';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../engine/scene/registry';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import { TaskState } from '../../names/TaskState';
import { Pay } from '../../platform/pay/Pay';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import type { MorenInfo } from './records';

const TASK_STYLE = { undone: 'text00298', ready: 'text00299' };

/** Three tasks, and a big reward for doing them all. */
export class MorenActivity extends ActivityWindow<MorenInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.Moren, opening: 'dialogFirst', grows: true };

  protected onOpen(): void {}

  protected draw({ taskInfo, bigReward, bigRewardState: state }: MorenInfo): void {
    const done = taskInfo.filter(task => task.state !== TaskState.running).length;
    for (const [index, task] of taskInfo.entries()) {
      const row = this.getNode(`window/taskGroup/task${index + 1}`);
      const shown = task.request.isPayRequest ? inHostMoney(task) : task;
      if (row) fillTaskRow(row, shown, () => this.claim(`2_${task.id}`), TASK_STYLE);
    }
    CardFactory.Instance.setCard(this.getNode('window/mid/card')!, bigReward[0]!, null, true, false);
    this.setLabel('window/mid/label_name', bigReward[0]!.name);
    this.findComponent('window/mid/slider/sprite_progress', Sprite)!.fillRange = done / taskInfo.length;
    this.setLabel('window/mid/slider/txt', getText('text00302', done));
    CommonUtil.setBtnState(
      this.getNode('window/mid/btn_get')!,
      { meet: state === TaskState.running, txt: getText('text01258') },
      { meet: state === TaskState.done, txt: getText('text01258'), func: () => this.claim('1_1') },
      { meet: state === TaskState.claimed, txt: getText('text00227') },
    );
  }

  protected override hasTip({ taskInfo }: MorenInfo): boolean {
    return hasClaimable(taskInfo);
  }
}

/** Some hosts show prices in coins of their own. */
function inHostMoney(task: TaskRecord): TaskRecord {
  const { payRatio } = Pay.Instance;
  const intro = task.intro.replace(/\d+(\.\d+)?/g, amount => String(Number(amount) * payRatio));
  return { ...task, intro, request: { curr: task.request.curr * payRatio, target: task.request.target * payRatio } };
}

registerComponent('MorenActivity', MorenActivity);
