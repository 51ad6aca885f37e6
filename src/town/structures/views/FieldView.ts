/*
 * Moves the goals and the kerb out of the structure's own node into a layer of the town, and gives
 * them the picture and colliders of the current level. Until the main task is past
 * `LAST_TASK_ON_OLD_GROUND`, `setView` changes nothing.
 */
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { LAST_TASK_ON_OLD_GROUND } from '../../../names/town';
import { CityLayer, isBrazil } from '../../city/CityConst';
import type { Structure, TypeView } from './TypeView';

const STADIUM_LEVEL = 3;
const BRAZIL_GOALS = { left: { x: -576, y: 370 }, right: { x: 1064, y: 355 } };

/** The pitch's goals and kerb, which stand among the figures. */
export class FieldView implements TypeView {
  private readonly parts: Record<'leftDoor' | 'rightDoor' | 'maluya', Node>;

  constructor(private readonly field: Structure) {
    // Found once, here, because `setView` takes the parts out of `ui`, where a later search would
    // miss them.
    const [leftDoor, rightDoor, maluya] = ['door/leftDoor', 'door/rightDoor', 'maluya'].map(
      path => field.ui.find(path)!,
    );
    this.parts = { leftDoor, rightDoor, maluya };
  }

  setView(): void {
    const { field, parts } = this;
    const { town, ui, info } = field;
    if (User.Instance.getMainTaskId() <= LAST_TASK_ON_OLD_GROUND) return;
    town.cityBuilding.hideOldFieldView();
    for (const [name, part] of Object.entries(parts)) {
      part.active = true;
      part.setParent(town.layer(CityLayer.mid_mid), { keepWorld: true });
      // At level 2 the left goal gets `sprite_field_leftDoor_2`.
      const path = `textures/city/mid/structure/field/sprite_field_${name}_${info.level}/spriteFrame`;
      field.setSpriteFrameWithNoActive(part, path, GameModule.Main);
    }
    const isStadium = info.level >= STADIUM_LEVEL;
    setShown(parts.maluya.find('collider1'), !isStadium);
    setShown(parts.maluya.find('collider2'), isStadium);
    setShown(ui.find('restCollider'), isStadium);
    setShown(ui.find('collider_brazil'), isBrazil());
    if (!isBrazil()) return;
    // Has to follow the loop, which turns the kerb on again with each record and gives the goals
    // the parent in which these positions count.
    parts.maluya.active = false;
    parts.leftDoor.position = BRAZIL_GOALS.left;
    parts.rightDoor.position = BRAZIL_GOALS.right;
  }
}
