import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';

declare module '../../net/Replies' {
  interface Replies {
    'task@getDailyTaskInfo': {
      dailyTaskPoint: number;
      maxDailyTaskPoint: number;
      dailyActiveTasks: TaskRecord[];
      dailyTasks: TaskRecord[];
    };
    'task@getWeekTaskInfo': {
      weekTaskPoint: number;
      maxWeekTaskPoint: number;
      weekActiveTasks: TaskRecord[];
      weekTasks: TaskRecord[];
    };
    'achievement@getInfo': { achievementList: TaskRecord[] };
    'achievement@doneTask': { reward: RewardRecord[] };
  }
}

/** The points that the tasks of a day or a week have earned, and the boxes that those open. */
export interface ActivePoints {
  points: number;
  max: number;
  boxes: TaskRecord[];
}

/** What one tab of the window shows. */
export interface TaskPage {
  tasks: TaskRecord[];
  active?: ActivePoints;
}
