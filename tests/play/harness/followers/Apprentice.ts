import { toTown } from '../../../../src/common/goto/steps';
import { gcore } from '../../../../src/core/gcore';
import type { Node } from '../../../../src/engine/scene/Node';
import { BranchGuideManager } from '../../../../src/guide/branch/BranchGuideManager';
import { User } from '../../../../src/model/User';
import { BrazilStructure, StructureType } from '../../../../src/names/town';
import type { Game } from '../Game';
import { IN_MATCH, runningMatch } from '../match';
import { placesOfTown, stickSpot, tryWalking } from '../town';
import { LOOK_EVERY, obey, tapAny, whereabouts } from './followBranch';

const FIRST_STAGE = 101;
/** Looks at a screen on which nothing is pointed at, after which he acts by himself. */
const IDLE = 9;
/** Looks at one and the same main task after which he is stuck. */
const PATIENCE = 4000;

const TO_KICK_OFF = [
  'prefab_embattle_exchangeMember/window/btn_specChange',
  'prefab_embattle/bot/menu/btn_start',
  'prefab_embattle/bot/menu/btn_save',
  'prefab_missionDetail/bottom/btnGroup/btn_league',
];
/** What he presses in windows that have opened by themselves. */
const IN_WINDOWS = ['prefab_activity_firstcharge/window/btn_close'];
const TASK_BARS = ['prefab_mission/task/btn_task', 'prefab_city_task/btn_task'];

/** What he presses on the screen to which a main task has led, by the task's goto word. */
const DEEDS: Record<string, string> = {
  Vip: 'prefab_Vip/window/bot/taskList/view/content/prefab_taskNode/btn_get',
  Delivery: 'prefab_chest/bg/btn_open',
  Drop: 'prefab_drop/btns/right/btn_get',
};
const structure =
  (...types: number[]) =>
  ({ name, children }: Node) =>
    name.includes('structure') && types.includes(Number(children[0]?.name));
/** Where a task has him build. */
const SITES: Record<string, (place: Node) => boolean> = {
  // The same place in both towns.
  StructureGrandStand1: structure(StructureType.grandStand1, BrazilStructure.barbecue),
  StructureTicket: structure(StructureType.ticket),
  StructureChinaTown: ({ path }) => path.includes('chinatown'),
};

/** A player after the main guide: he follows the branch guides, and between them does what the main task asks. */
export class Apprentice {
  /** The task whose deed he has done: the bar hears of it only once he has left that screen. */
  private doneTask = 0;

  constructor(private readonly game: Game) {}

  async follow(until: () => unknown): Promise<void> {
    const user = User.Instance;
    for (let looks = 0, idle = 0, task = 0; !until(); looks++) {
      if (task !== user.getMainTaskId()) [looks, task] = [0, user.getMainTaskId()];
      if (looks > PATIENCE) throw new Error(`Stuck at task ${task}, ${whereabouts()}`);
      const isBusy = obey(this.game) || BranchGuideManager.Instance.widgets?.isShowing;
      idle = isBusy || runningMatch() ? 0 : idle + 1;
      if (runningMatch()) tapAny(this.game, isBusy ? [] : [...IN_MATCH, ...TO_KICK_OFF]);
      else if (idle && idle % IDLE === 0) await this.doTask();
      await this.game.advance(LOOK_EVERY);
    }
  }

  private async doTask(): Promise<void> {
    const { game } = this;
    const { state, ...task } = User.Instance.getMainTaskData2();
    const gotoStr = task.gotoStr ?? '';
    const site = SITES[gotoStr] && placesOfTown().find(SITES[gotoStr]);
    const stage = `prefab_mission/Mission/mission${Math.max(User.Instance.armyId, FIRST_STAGE) % 100}`;
    if (tapAny(game, [...IN_WINDOWS, ...TO_KICK_OFF, ...(!state && gotoStr === 'Army' ? [stage] : [])])) return;
    if (this.doneTask !== task.id && DEEDS[gotoStr] && tapAny(game, [DEEDS[gotoStr]])) {
      this.doneTask = task.id;
      return;
    }
    if (gcore.uiMgr.currScene.dialogLayer?.children.some(dialog => dialog.active)) return gcore.uiMgr.closeAllDialog();
    if (site && !state && stickSpot()) return void (await tryWalking(game, site));
    if (!tapAny(game, TASK_BARS)) toTown();
  }
}
