import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Events } from '../../names/Events';
import { LAST_GUIDE_TASK } from '../../names/guide/tutorial';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { Actions, Network } from '../../net/Network';
import { GameConst } from '../const/GameConst';
import { finishGuideAction, triggerGuide } from '../guideEvents';
import { applyPlayerUpdate } from '../pushes/playerUpdate';
import { currentTab, mayHearOfTask } from '../pushes/whereabouts';
import { type MainTaskRecord, type TaskClaim, type TaskData, type TaskRecord, TaskState } from '../records/TaskRecord';
import { SoloConfig } from '../solo/SoloConfig';
import type { User } from '../User';

/** The tabs in which a refresh that had to wait is made up for, with the line that the log gets. */
const REFRESH_TABS: Partial<Record<TopNavModule, string>> = {
  [TopNavModule.Shequ]: '社区内刷新一次',
  [TopNavModule.Fuben]: '副本内刷新一次',
};

/** The key that the town's story tasks share: a report doesn't say for which of them it is. */
const STORY = 'army';

/** The one story task that the player is at. */
export class MainTask {
  /** The task whose claim has not been answered. */
  private claiming?: number;
  /** The task that the story has reported without an answer so far. */
  private reporting?: number;

  constructor(private readonly user: User) {}

  readonly setTaskData = (data: TaskData): void => {
    this.user.taskData = data;
  };

  readonly getMainTaskData = (): TaskRecord | undefined => this.user.taskData?.taskList?.[0];

  /** As `getMainTaskData`, with a stand-in once there is no task left. */
  readonly getMainTaskData2 = (): MainTaskRecord => this.getMainTaskData() ?? { ...GameConst.finish_all_task_data };

  readonly getMainTaskId = (): number => this.getMainTaskData2().id;

  /** -1 when there is none. */
  readonly getTaskId = (): number => this.getMainTaskData()?.id ?? -1;

  readonly isOutOfGuide = (): boolean => this.getMainTaskId() > LAST_GUIDE_TASK;

  /** Loads the main task again and tells everyone. */
  readonly getTaskData = (callback?: (data: TaskData) => void): void => {
    const take = (data: TaskData) => {
      this.setTaskData(data);
      callback?.(data);
      this.announce();
      // The claim has arrived, and its answer has got lost.
      if (this.claiming !== undefined && this.claiming !== this.getTaskId()) this.endClaim();
    };
    if (gcore.config.isSoloMode) take(this.user.taskData ?? { taskList: [] });
    else Network.Instance.send(Actions.TaskGetInfo, ({ data }) => take(data));
  };

  /** Reports progress, such as "army" with "1" or "power_army:101" with "1". It is sent again if the connection breaks. */
  readonly downTask = (key: string, value: string | number, callback?: (data: unknown) => void): void => {
    if (gcore.config.isSoloMode) {
      this.getMainTaskData2().state ||= TaskState.done;
      return this.getTaskData();
    }
    const { id, state } = this.getMainTaskData2();
    if (key === STORY) {
      // A second report may arrive after the claim: it would count for the story's next task, and pass that over.
      if (this.reporting === id || state === TaskState.done) return this.getTaskData(callback);
      this.reporting = id;
    }
    const answered = () => {
      this.reporting = undefined;
      this.getTaskData();
    };
    Network.Instance.safeAsk(
      Actions.TaskUpdateProgress,
      ({ data }) => {
        answered();
        callback?.(data);
      },
      answered,
      key,
      value,
    );
  };

  readonly getTaskReward = (taskId: number, callback?: (claim: TaskClaim) => void): void => {
    if (gcore.config.isSoloMode) return this.claimAlone(callback);
    // The report may have to be sent again. Its answer brings the task anew, to be claimed then.
    if (this.reporting === taskId) return;
    this.claiming = taskId;
    Network.Instance.send(
      Actions.TaskDone,
      ({ data }) => {
        this.getTaskData();
        callback?.(data);
        this.endClaim();
      },
      taskId,
    );
  };

  /** Makes up for a refresh that had to wait. */
  readonly checkTask = (): void => {
    core.log.info('refreshTask:{}', this.user.RefreshTask);
    const tab = currentTab();
    const line = tab && REFRESH_TABS[tab];
    if (!line || !this.user.RefreshTask || !mayHearOfTask(this.user)) return;
    core.log.info(line);
    this.getTaskData();
    this.user.RefreshTask = false;
  };

  /** Offline, the last task stays as claimed: the game goes on once the player logs in. */
  private claimAlone(callback?: (claim: TaskClaim) => void): void {
    const task = this.getMainTaskData();
    const claim = task && SoloConfig.getDownTask(task.id);
    if (!claim || task.state === TaskState.claimed) return;
    callback?.(claim);
    applyPlayerUpdate(this.user, SoloConfig.getPushUpdate(task.id)?.data.update);
    const next = SoloConfig.getNextTask(task.id);
    if (next) this.setTaskData(next);
    else task.state = TaskState.claimed;
    this.getTaskData();
    this.endClaim();
  }

  private endClaim(): void {
    this.claiming = undefined;
    finishGuideAction(GameConst.MainView_DownTaskFinish);
  }

  private announce(): void {
    const id = this.getTaskId();
    core.message.dispatchEvent(Events.Event_Update_Task);
    triggerGuide(Events.Event_Guide_Trigger_UpdateTask, id);
    if (this.getMainTaskData2().state > TaskState.running) triggerGuide(Events.Event_Guide_Trigger_FinishTask, id);
  }
}
