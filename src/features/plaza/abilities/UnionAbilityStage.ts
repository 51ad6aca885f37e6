import { setShown } from '../../../core/view/widgets';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { User } from '../../../model/User';
import { FuncId } from '../../../names/FuncId';
import { SubscribeType } from '../../../names/hosts/host';
import { Actions, Network } from '../../../net/Network';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import { dressAsCast } from '../../../town/walk/figure/cast';
import { enterStage } from '../scene/enterScenes';
import { GatedDoor } from './GatedDoor';

/** The two guards: their nodes, who they are, and their clips while the user is near. The second looks the other way. */
const GUARDS = [
  { name: 'baobiao1', skin: 'korvel', alert: 'idle2', way: 1 },
  { name: 'baobiao2', skin: 'voridudi', alert: 'idle4', way: -1 },
];
const AT_EASE = 'idle5';

/** The door of the stage show, before which guards stand between the shows. */
export class UnionAbilityStage extends GatedDoor {
  protected readonly func = FuncId.Laolunsi;
  private lookUser = false;

  override init(): void {
    super.init();
    const refuseEnter = this.isOpen && this.field.association.data.laurensOpen !== 1;
    for (const { name, skin } of GUARDS) {
      setShown(this.node.find(name), refuseEnter);
      if (refuseEnter) dressAsCast(this.spineOf(name), skin, this.field.resLoader);
    }
  }

  override excutePreTrigger(): void {
    this.lookUser = true;
    for (const { name, alert } of GUARDS) this.spineOf(name).play(alert, true);
  }

  override excuteLeavePreTrigger(): void {
    this.lookUser = false;
    for (const { name } of GUARDS) {
      this.spineOf(name).play(AT_EASE, true);
      this.turn(name, 1);
    }
  }

  override update(): void {
    if (!this.lookUser) return;
    const { x } = this.field.user.node.worldPosition;
    for (const { name, way } of GUARDS) this.turn(name, x < this.node.find(name)!.worldPosition.x ? -way : way);
  }

  protected override get openIntro(): string {
    const record = User.Instance.getFuncData(this.func);
    return record && !(record.isDateOpen ?? true) ? record.openIntro2 : super.openIntro;
  }

  protected enter(): void {
    const subscribe = () => SdkManager.Instance.subscribe(SubscribeType.LaurensOpen);
    Network.Instance.send(
      Actions.LaolunsiCheckEnter,
      this.field.whileThere(() => enterStage(this.field, subscribe)),
    );
  }

  private spineOf(guard: string): Skeleton {
    return this.node.find(`${guard}/baobiao`)!.get(Skeleton)!;
  }

  private turn(name: string, way: number): void {
    const guard = this.node.find(name)!;
    guard.scaleX = way * Math.abs(guard.scaleX);
  }
}
