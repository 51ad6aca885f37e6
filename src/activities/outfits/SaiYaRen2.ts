import { AvatarFactory } from '../../common/avatar/AvatarFactory';
import { CommonPlayerAnim } from '../../common/avatar/CommonPlayerAnim';
import type { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { FlameWindow } from './FlameWindow';
import { SINGLE_PACK, type SinglePackSettings } from './SinglePackWindow';

/** The second stage, which sells the rest of the outfit. */
export class SaiYaRen2 extends FlameWindow {
  protected readonly settings: SinglePackSettings = {
    ...SINGLE_PACK,
    id: ActivityId.SaiYaRen,
    grows: true,
    pack: 1,
    boughtText: 'text00227',
    clips: [CommonPlayerAnim.syr3, CommonPlayerAnim.syr4],
  };

  protected dress(figure: Skeleton): void {
    const { face, skinColor } = User.Instance;
    AvatarFactory.Instance.setAvatar(figure, `hair_saiyaren,${face},clothes_saiyaren_s,pants_saiyaren_l,${skinColor},`);
  }
}

registerComponent('SaiYaRen2', SaiYaRen2);
