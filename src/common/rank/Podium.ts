import type { BaseView } from '../../core/view/BaseView';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { GameConst } from '../../model/const/GameConst';
import { AvatarFactory } from '../avatar/AvatarFactory';
import type { RankLine } from './RankLine';

const PLACES = [1, 2, 3];

/** Works a `podium` of the kit: the first three of a ranking, dressed as they walk the town. */
export class Podium {
  constructor(
    private readonly view: BaseView,
    private readonly path: string,
    private readonly onTap?: (line: RankLine) => void,
  ) {}

  /** Steps for which there is nobody stay empty. */
  show(lines: readonly RankLine[]): void {
    for (const place of PLACES) this.showPlace(`${this.path}/role${place}`, lines[place - 1]);
  }

  private showPlace(path: string, line?: RankLine): void {
    const { view, onTap } = this;
    view.setShown(path, !!line);
    if (!line) return;
    view.setLabel(`${path}/label_name`, line.name);
    view.setLabel(`${path}/label_score`, line.score ?? '');
    if (onTap) view.onClickNode(path, () => onTap(line));
    AvatarFactory.Instance.setAvatar(
      view.findComponent(`${path}/player`, Skeleton)!,
      line.avatar || GameConst.default_avatar,
    );
  }
}
