import { AvatarFactory } from '../../../common/avatar/AvatarFactory';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../../engine/scene/registry';

const PLAIN_AVATAR = 'hair_user,face_user,clothes_user_s,pants_user_s,skin_fleshcolor,,,,,';

/** Shows the picture game's top prize, a flying saucer, with a rider. */
export class ZhaochaRewardPreview extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    AvatarFactory.Instance.setAvatar(this.findComponent('window/stage/rider/player', Skeleton)!, PLAIN_AVATAR);
  }
}
registerComponent('ZhaochaRewardPreview', ZhaochaRewardPreview);
