import { gcore } from '../../../core/gcore';
import type { PointData } from '../../../engine/pixi';
import { triggerGuide } from '../../../model/guideEvents';
import { branchGuide } from '../../../model/guides';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { branchGuideIds } from '../../../names/guide/branchGuideIds';
import { SceneType } from '../../../names/town';
import { UI } from '../../../names/UI';
import { Actions, Network } from '../../../net/Network';
import type { CoffeeRoom } from '../coffee/records';
import type { UnionField } from '../street/UnionField';

/** Opens a scene over the plaza, which stands still until it closes. The user then stands at `exit`. */
function openScene(
  field: UnionField,
  type: SceneType,
  arg: unknown,
  exit: PointData,
  onEnd?: () => void,
): Promise<boolean> {
  // The door may load around a user who is inside already.
  if (field.joystick.pause) return Promise.resolve(false);
  const resume = field.whileThere(() => {
    field.camera.show();
    field.joystick.resume();
    field.user.jumpTo(exit);
  });
  const end = field.whileThere(() => {
    resume();
    onEnd?.();
  });
  field.joystick.stop();
  field.user.halt();
  return gcore.uiMgr.openUI(UI.scene, GameModule.Scene, null, type, end, arg).then(scene => {
    if (!scene?.isValid) resume();
    else if (!field.isDestroyed) field.camera.hide();
    return !!scene;
  });
}

const BEFORE_CAFE = { plain: { x: 2552, y: 116 }, guided: { x: 2500, y: 116 } };
const BEFORE_STAGE = { plain: { x: -3956, y: 116 }, guided: { x: -3920, y: 100 } };

/** A guided visit hands back to the plaza's guide. */
export function enterCoffee(field: UnionField, isGuide: boolean): void {
  const open = async ({ data }: { data: CoffeeRoom }) => {
    if (!isGuide) return void openScene(field, SceneType.coffee, data, BEFORE_CAFE.plain);
    const handBack = () => {
      if (field.guide) field.guide.excute();
      // The plaza's guide was broken off before: nobody else ends the scene's.
      else triggerGuide(Events.Event_Guide_Trigger_OutCoffee);
    };
    const isOpen = await openScene(field, SceneType.coffee, { ...data, isGuide }, BEFORE_CAFE.guided, handBack);
    if (isOpen) triggerGuide(Events.Event_Guide_Trigger_OutCoffee);
  };
  Network.Instance.safeSend(Actions.CoffeeEnterRoom, field.whileThere(open), isGuide ? 1 : '');
}

/** The tutorial's show is for whoever comes between the real ones. */
export function enterStage(field: UnionField, onEnd?: () => void): void {
  branchGuide.directFinishBranchGuide(branchGuideIds.guide_branch_lls_step2);
  void openScene(field, SceneType.laolunsi, undefined, BEFORE_STAGE.plain, onEnd);
}

/** A short show for this player alone. */
export function enterGuidedStage(field: UnionField, onEnd: () => void): void {
  void openScene(field, SceneType.laolunsi, { isGuide: true }, BEFORE_STAGE.guided, onEnd);
}
