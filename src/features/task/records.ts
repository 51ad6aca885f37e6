import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';

declare module '../../net/Replies' {
  interface Replies {
    'task@getDailyTaskInfo': {
      dailyTaskPoint: number;
      maxDailyTaskPoint: number;
      dailyActiveTasks: ActiveBox[];
      dailyTasks: TaskRecord[];
    };
    'task@getWeekTaskInfo': {
      weekTaskPoint: number;
      maxWeekTaskPoint: number;
      weekActiveTasks: ActiveBox[];
      weekTasks: TaskRecord[];
    };
    'achievement@getInfo': { achievementList: TaskRecord[] };
    'achievement@doneTask': { reward: RewardRecord[] };
  }
}

export type ActiveBox = Pick<TaskRecord, 'id' | 'state' | 'reward'>;

/** The points that the tasks of a day or a week have earned, and the boxes that those open. */
export interface ActivePoints {
  points: number;
  max: number;
  /** The bar is full from the last box on, whatever `max` is. */
  staysFull?: boolean;
  boxes: ActiveBox[];
}

/** What one tab of the window shows. */
export interface TaskPage {
  tasks: TaskRecord[];
  active?: ActivePoints;
}
