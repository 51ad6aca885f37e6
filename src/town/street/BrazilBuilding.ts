import { User } from '../../model/User';
import { BrazilTask } from '../../names/town';
import { CityBuilding } from './CityBuilding';
import { flyCost, showConstruction } from './construction';
import { CityLevelBrazil } from './levels';
import { isTaskDone } from './taskProgress';

const SITE = { x: 2230, y: 395 };
const BUILD_SECONDS = 2;

/** The props of the second town: one house, which the player builds. */
export class BrazilBuilding extends CityBuilding {
  protected override readonly level = CityLevelBrazil.map;
  private isAtWork = false;

  /** Only while that is the main task. `onBuilt` runs once the server knows. */
  buildChinatown(onBuilt?: () => void): void {
    const { town } = this;
    const house = this.getBuilding('chinatown');
    if (
      !house ||
      this.isAtWork ||
      User.Instance.getMainTaskId() !== BrazilTask.chinatown ||
      isTaskDone(BrazilTask.chinatown)
    )
      return;
    const stand = town.whileThere(() => {
      house.showBuilding();
      house.hideCollider();
      onBuilt?.();
    });
    const report = () => {
      this.isAtWork = false;
      User.Instance.downTask('build_chinatown', '1', stand);
    };
    this.isAtWork = true;
    flyCost(
      town,
      SITE,
      () => showConstruction(town, house.data.structureAnimPos!, BUILD_SECONDS, report),
      'icon_brick',
    );
  }
}
