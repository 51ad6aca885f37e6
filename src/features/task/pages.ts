import { Actions, Network } from '../../net/Network';
import type { TaskPage } from './records';

interface PageKind {
  title: string;
  /** Its key among the red dots. */
  tip: string;
  fetch(done: (page: TaskPage) => void): void;
  claim: typeof Actions.TaskDone | typeof Actions.getAchieveReward;
}

/** The tabs of the task window, by the names of their buttons and pages. */
export const PAGES = {
  daily: {
    title: 'text01047',
    tip: 'dailyTask',
    claim: Actions.TaskDone,
    fetch: done =>
      Network.Instance.send(Actions.TaskGetDailyInfo, ({ data }) =>
        done({
          tasks: data.dailyTasks,
          active: { points: data.dailyTaskPoint, max: data.maxDailyTaskPoint, boxes: data.dailyActiveTasks },
        }),
      ),
  },
  week: {
    title: 'text01048',
    tip: 'weekTask',
    claim: Actions.TaskDone,
    fetch: done =>
      Network.Instance.send(Actions.TaskGetWeekInfo, ({ data }) =>
        done({
          tasks: data.weekTasks,
          active: {
            points: data.weekTaskPoint,
            max: data.maxWeekTaskPoint,
            staysFull: true,
            boxes: data.weekActiveTasks,
          },
        }),
      ),
  },
  achievement: {
    title: 'text01049',
    tip: 'achievementTask',
    claim: Actions.getAchieveReward,
    fetch: done => Network.Instance.send(Actions.getAchieveInfo, ({ data }) => done({ tasks: data.achievementList })),
  },
} satisfies Record<string, PageKind>;

export type PageName = keyof typeof PAGES;
