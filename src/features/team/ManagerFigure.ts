import { AvatarFactory } from '../../common/avatar/AvatarFactory';
import { Title } from '../../common/avatar/Title';
import type { BaseView } from '../../core/view/BaseView';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { AvatarConst } from '../../model/const/figure/AvatarConst';
import { parseRole } from '../../model/records/roleString';
import { User } from '../../model/User';
import { CityPlayerAnim } from '../../names/town';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** The manager on the profile's stage, with ride, pets and title. */
export class ManagerFigure {
  private readonly title = new Title();
  /** The title's display may come after it has been asked for. */
  private wanted = { pic: '', star: 0 };

  constructor(private readonly view: BaseView) {
    this.updatePlayer();
    this.title.init('', view.getNode('stage/titleNode'), 0, () => this.showTitle());
  }

  updatePlayer(): void {
    const { ride, avatar, pet1, pet2, pet3 } = User.Instance;
    const skeleton = this.view.findComponent('stage/player', Skeleton)!;
    skeleton.play(ride ? AvatarConst.getRideIdleAnim(ride) : CityPlayerAnim.idle, true);
    AvatarFactory.Instance.setAvatar(skeleton, avatar);
    this.view.setShown('stage/saucer', Boolean(ride && AvatarConst.getRideIdleEffect(ride)));
    for (const [i, pet] of [pet1, pet2, pet3].entries()) {
      const place = this.view.getNode(`stage/pet${i + 1}`)!;
      place.active = Boolean(pet);
      if (pet) CardFactory.Instance.setPetSpine(place, pet.split('_')[1]);
    }
    this.updateSpTitle();
  }

  /** Without a picture, the title that is worn. */
  updateSpTitle(pic?: string, star = 0): void {
    const { title, titleStar } = parseRole(User.Instance.playerRole);
    this.wanted = pic ? { pic, star } : { pic: title, star: titleStar || 0 };
    this.showTitle();
  }

  showAvatarDetail(text?: string | null): void {
    if (!text) return;
    this.view.setLabel('stage/avatarDetali/txt', text);
    this.view.setShown('stage/avatarDetali', true);
  }

  hideAvatarDetail(): void {
    this.view.setShown('stage/avatarDetali', false);
  }

  destroy(): void {
    this.title.destroy();
  }

  private showTitle(): void {
    this.title.updateTitle(this.wanted.pic, this.wanted.star);
  }
}
