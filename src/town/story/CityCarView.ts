/*
 * Parks a bus in the street and turns a tap on it into a match. The bus is spawned by the
 * constructor and arrives later; until then requests for ripples or a change of the button find no
 * node and are not made up for.
 */
import { BattleManager } from '../../common/battle/BattleManager';
import { GuideHand } from '../../common/guide/GuideHand';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { User } from '../../model/User';
import { CityLayer } from '../city/CityConst';
import type { WalkField } from '../walk/WalkField';

const PARKED = { x: -3060, y: 180 };
const LAST_RIDE_TASK = 3007;

/** The bus that takes the team to its first away match. */
export class CityCarView {
  private ui?: Node;
  private readonly ripples = new GuideHand();

  constructor(town: WalkField) {
    town.spawn('city/mid/prefab_city_car', CityLayer.mid_mid, PARKED, ui => {
      this.ui = ui;
      // The hand is an object of its own, so it is cleaned up when the bus's node goes.
      ui.once('destroyed', () => this.ripples.destroy());
      town.onClick(ui.find('sprite_car'), () => this.fight());
    });
  }

  /** Asks for a tap. */
  startAnim(): void {
    if (this.ui) this.ripples.onlyShowBo({ x: 0, y: 0 }, this.ui.find('sprite_car'));
  }

  banCarButton(): void {
    this.setPressable(false);
  }

  resumeCarButton(): void {
    this.setPressable(true);
  }

  hide(): void {
    setShown(this.ui, false);
  }

  private setPressable(interactable: boolean): void {
    this.ui?.find('sprite_car')?.get(Button)?.configure({ interactable });
  }

  private fight(): void {
    this.ripples.close();
    // The limit is inclusive: at task 3007 a tap starts the match, at 3008 it merely closes the
    // ripples.
    if (User.Instance.getMainTaskId() <= LAST_RIDE_TASK) BattleManager.Instance.createBattle();
  }
}
