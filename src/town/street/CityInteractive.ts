/*
 * Creates the street's changing things when the story wants them and passes calls on to them. The
 * box view exists from the start; grass, sign and car stay undefined until needed, so callers must
 * allow for that. `init` restores what belongs to the current main task.
 */
import type { PointData } from '../../engine/pixi';
import { GameManager } from '../../model/GameManager';
import { User } from '../../model/User';
import { CityBoxView } from '../boxes/CityBoxView';
import type { BoxInfo } from '../boxes/records';
import type { CityView } from '../city/CityView';
import { CityBattleView } from '../story/CityBattleView';
import { CityCarView } from '../story/CityCarView';
import { CityGrassView } from '../story/CityGrassView';
import { isTaskDone } from './taskProgress';

const MOWING_TASK = 1001;
const FIRST_MATCH_TASK = 1007;

/** The things in the street that come and go: grass, boxes, the match sign and the car. */
export class CityInteractive {
  readonly boxView: CityBoxView;
  grassView?: CityGrassView;
  enterbattle?: CityBattleView;
  car?: CityCarView;

  constructor(private readonly town: CityView) {
    this.boxView = new CityBoxView(town);
  }

  init(): void {
    const task = User.Instance.getMainTaskId();
    if (task === MOWING_TASK && !isTaskDone(MOWING_TASK)) this.grassView = new CityGrassView(this.town);
    // The sign returns from task 1008 on, not at 1007 itself, and only until the guide is
    // finished. Its text is hidden after landing, which also stops the bob that the landing has
    // just started.
    if (task > FIRST_MATCH_TASK && !GameManager.Instance.hasFinishGuide())
      this.showEnterBattle(() => this.enterbattle?.hideFont());
  }

  addBox(position: PointData, info: BoxInfo): void {
    this.boxView.createBox(position, info);
  }

  showCar(): void {
    // The car spawns itself when constructed, so a second instance would park a twin on the same
    // spot.
    this.car ??= new CityCarView(this.town);
  }

  hideCar(): void {
    this.car?.hide();
  }

  /** Drops the match sign in, anew each time. */
  showEnterBattle(onLanded?: (() => void) | null): void {
    this.enterbattle ??= new CityBattleView(this.town);
    this.enterbattle.show(onLanded);
  }

  hideEnterBattle(): void {
    this.enterbattle?.hide();
  }

  destroy(): void {
    // The mowing panel was opened through the UI manager instead of being placed in the town, so
    // it is closed separately, even if it is still loading.
    this.grassView?.closeProgress();
  }
}
