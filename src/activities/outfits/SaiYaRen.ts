import { AvatarFactory } from '../../common/avatar/AvatarFactory';
import { CommonPlayerAnim } from '../../common/avatar/CommonPlayerAnim';
import { gcore } from '../../core/gcore';
import type { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { FlameWindow } from './FlameWindow';
import type { SinglePackInfo } from './records';
import { SINGLE_PACK, type SinglePackSettings } from './SinglePackWindow';

/** The first stage, which sells the hair. Once that is bought it gives way to the second. */
export class SaiYaRen extends FlameWindow {
  protected readonly settings: SinglePackSettings = {
    ...SINGLE_PACK,
    id: ActivityId.SaiYaRen,
    grows: true,
    claimOrder: 'popupFirst',
    boughtText: 'text00227',
    clips: [CommonPlayerAnim.syr1, CommonPlayerAnim.syr2],
  };

  protected override draw(info: SinglePackInfo): void {
    if (info.packList[0]?.state === 1) return this.handOver();
    this.setShown('window/stage/bg1', info.style === '0');
    this.setShown('window/stage/bg2', info.style === '1');
    super.draw(info);
  }

  protected dress(figure: Skeleton): void {
    const { face, cloth, pant, skinColor } = User.Instance;
    AvatarFactory.Instance.setAvatar(figure, `hair_saiyaren,${face},${cloth},${pant},${skinColor},`);
  }

  private handOver(): void {
    const { activity } = this;
    if (activity) activity.data.pack1State = 1;
    this.handleClose();
    void gcore.uiMgr.openUI('prefab_saiyaren_2', GameModule.Activity_SaiYaRen);
  }
}

registerComponent('SaiYaRen', SaiYaRen);
