/*
 * Decides which records of a level stand at the current main task, creates their props and keeps
 * them in a list that is searched by name. `init` builds what the rules allow, while scripts may
 * add or remove single props afterwards. A level's key and a prop's name are separate: adding goes
 * by key, finding and destroying by name.
 */
import { GameConst } from '../../model/const/GameConst';
import { User } from '../../model/User';
import { LAST_TASK_ON_OLD_GROUND } from '../../names/town';
import { isGuideType1 } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import { BaseBuilding } from './BaseBuilding';
import { type BuildingRecord, CityLevel1, type Level } from './levels';
import { isTaskDone } from './taskProgress';

const OLD_FIELD = ['border_mid', 'border_mid2', 'border_right', 'door_left', 'door_right'];

/** Whether a prop stands in a town that is built now. */
export function standsNow({ showTask, createTask, hiedFinishTask, needChange, isOfStory }: BuildingRecord): boolean {
  const task = User.Instance.getMainTaskId();
  // Either task being done is enough to remove the prop; one that is absent or 0 sets no limit.
  if ([showTask, hiedFinishTask].some(last => last && isTaskDone(last))) return false;
  if (createTask && !isTaskDone(createTask)) return false;
  // Props of the old ground still stand while the main task equals the last one there, and go with
  // the next higher id.
  return !(needChange && task > LAST_TASK_ON_OLD_GROUND) && !(isOfStory && task === GameConst.finish_all_task_id);
}

/** The props of the street. */
export class CityBuilding {
  /**
   * A subclass's own level is assigned only after this constructor has finished, so it must not be
   * read in here; `init` comes late enough.
   */
  protected readonly level: Level = isGuideType1() ? CityLevel1.map_guidetype1 : CityLevel1.map;
  private buildings: BaseBuilding[] = [];

  constructor(protected readonly town: CityView) {}

  init(onReady: () => void): void {
    const keys = Object.keys(this.level).filter(key => standsNow(this.level[key]));
    let missing = keys.length;
    // With no props there would be no callback to count, so this case is answered at once.
    // Otherwise each report lowers the count: three keys give 2, 1, then 0, and only the 0 lets
    // `onReady` run.
    if (!missing) return onReady();
    for (const key of keys) this.addBuilding(key, () => --missing || onReady());
  }

  /** Whatever the rules say, but never twice. The prop is answered at once, and stands when `onReady` runs, which is always later. */
  addBuilding(key: string | number, onReady?: (() => void) | null): BaseBuilding {
    const known = this.getBuilding(this.level[key].buildingName);
    const building = known ?? new BaseBuilding(this.level[key], this.town);
    const report = () => onReady && this.town.delay(onReady, 0);
    if (known) report();
    else {
      this.buildings.push(building);
      building.init(report);
    }
    return building;
  }

  getBuilding(name: string): BaseBuilding | undefined {
    return this.buildings.find(building => building.name === name);
  }

  destroyBuilding(name: string): void {
    const gone = this.getBuilding(name);
    gone?.destroy();
    this.buildings = this.buildings.filter(building => building !== gone);
  }

  hideOldFieldView(): void {
    // Hidden ones stay in the list, so `addBuilding` would answer the same hidden prop instead of
    // making another.
    for (const name of OLD_FIELD) this.getBuilding(name)?.hide();
  }

  hideNeedChangedBuildings(): void {
    this.hideOldFieldView();
    this.getBuilding('house1')?.hide();
  }
}
