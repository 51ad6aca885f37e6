import { branchGuide } from '../../../model/guides';
import { IdleState } from '../../walk/states/IdleState';

/** While a side tutorial runs, the user stands on his own feet and without effects. */
export class CityIdleState extends IdleState {
  protected override get isRiding(): boolean {
    return super.isRiding && !branchGuide.isGuiding();
  }

  protected override get showsEffects(): boolean {
    return !branchGuide.isGuiding();
  }
}
