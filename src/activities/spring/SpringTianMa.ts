import { AvatarFactory } from '../../common/avatar/AvatarFactory';
import { setShown } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { FIRECRACKER_DRAW, FirecrackerWindow } from './FirecrackerWindow';
import type { BoardSlot, DrawnSlot } from './records';

/** The festival's costume. */
export const TIANMA_AVATAR = 'hair_tianma2,face_tianma1,clothes_tianma_l,pants_tianma_l,skin_fleshcolor,';

const FLIGHT = { from: { x: 105, y: -168 }, after: 1.3, seconds: 1, burst: 0.4 };

/** The draw's second window: a figure throws a firecracker at what is won. */
export class SpringTianMa extends FirecrackerWindow {
  protected readonly settings = FIRECRACKER_DRAW;
  protected readonly packs = { button: 'window/btnPack', prefab: 'bianpao/prefab_pack' };
  protected readonly locksInTheEnd = false;

  protected override onOpen(): void {
    super.onOpen();
    AvatarFactory.Instance.setAvatar(this.figure, TIANMA_AVATAR);
    this.onClickNode('window/btnDetail', () => this.openChild('bianpao/prefab_tianma_preview'));
  }

  /** Each kind has a board of its own, which its slots fill in their order. */
  protected nodeOf({ index, type }: Pick<BoardSlot, 'index' | 'type'>): Node | undefined {
    const board = this.info?.rewardList.filter(slot => slot.type === type) ?? [];
    return this.getNode(`window/rewards_${type}/reward${board.findIndex(slot => slot.index === index) + 1}`);
  }

  protected showDraw(won: DrawnSlot, finish: () => void): void {
    const cracker = this.getNode('window/flyNode')!;
    const target = cracker.parent!.toLocal((this.nodeOf(won) ?? cracker).worldPosition);
    const show = (isFlying: boolean, isBursting: boolean) => () => {
      cracker.active = isFlying;
      setShown(cracker.find('burst'), isBursting);
    };
    this.figure.play('skill_tianma1');
    this.figure.queue('idle', true);
    this.addTween(
      tween(cracker)
        .set(FLIGHT.from)
        .delay(FLIGHT.after)
        .call(show(true, false))
        .to(FLIGHT.seconds, { x: target.x, y: target.y }, { easing: 'quintIn' })
        .call(show(true, true))
        .delay(FLIGHT.burst)
        .call(show(false, false))
        .call(finish)
        .start(),
    );
  }

  private get figure(): Skeleton {
    return this.findComponent('window/stage/roleSp', Skeleton)!;
  }
}

registerComponent('SpringTianMa', SpringTianMa);
