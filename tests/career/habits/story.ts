import { COOK_DROPS, GuideType, REMATCH_STEP } from '../../../src/names/guide/tutorial';
import { TaskState } from '../../../src/names/TaskState';
import { StructureType } from '../../../src/names/town';
import type { Manager } from '../Manager';
import { train } from './squad';

const TEAM_TASK = 4001;
/** The client builds it by itself, and says so. */
/** What the town reports when he has walked onto a site, by the task's place. */
const SITES: Record<string, string> = {
  StructureChinaTown: 'build_chinatown',
  StructureBeachTicket: 'build_beach_ticket',
};

const playLesson = (manager: Manager) => manager.play('power@createPowerMatch', { armyId: 0 });

/** What the guide has him do besides walking the town, by the main task. */
const SCENES: Record<number, (manager: Manager) => void> = {
  1007: playLesson,
  2002: playLesson,
  2004(manager) {
    playLesson(manager);
    manager.ask('guide@savePlayerGuide', { guide: `Step${REMATCH_STEP[GuideType.town]}||` });
    playLesson(manager);
  },
  2005: manager => manager.ask('structure@upgrade', { type: StructureType.restaurant }),
  2008: manager => COOK_DROPS.map(dropStr => manager.ask('guide@drop', { dropStr })),
  3001: playLesson,
  3002: manager => manager.ask('player@guideExpressChest'),
  3006: manager => manager.ask('transport@upTransport', { id: 1 }),
  3007(manager) {
    playLesson(manager);
    manager.ask('player@guideExploreReward');
  },
};

const currentTask = (manager: Manager) => manager.ask('task@getInfo').taskList.at(0);

/** The tutorial in the town, up to the first stage of the campaign. */
export function followStory(manager: Manager): void {
  for (let task = currentTask(manager); task && task.id <= TEAM_TASK; task = currentTask(manager)) {
    SCENES[task.id]?.(manager);
    manager.ask('task@updateProgress', {
      key: task.id < TEAM_TASK ? 'army' : 'setup_team',
      value: task.request.target,
    });
    manager.ask('task@doneTask', { taskId: task.id });
  }
  manager.ask('guide@savePlayerGuide', { guide: 'Finish||' });
}

/** A task that asks for a level counts only those gained after it began, so he trains for it. */
export function claimMainTasks(manager: Manager): void {
  for (let task = currentTask(manager); task; task = currentTask(manager)) {
    if (task.state !== TaskState.done && task.gotoStr === 'Role') train(manager);
    const key = SITES[task.gotoStr ?? ''];
    if (key) manager.ask('task@updateProgress', { key, value: 1 });
    if (!manager.attempt('task@doneTask', { taskId: task.id })) return;
  }
}
