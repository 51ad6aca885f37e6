import { clubs } from '../../content/catalogue';
import type { RankLine } from '../../src/common/rank/RankLine';
import { RankList } from '../../src/common/rank/RankList';
import { WindowDialog } from '../../src/common/screen/WindowDialog';
import { registerComponent } from '../../src/engine/scene/registry';
import { GameConst } from '../../src/model/const/GameConst';
import { Factory } from '../../src/widgets/cards/Factory';

/** Managers by their heads, and from the fourth place on clubs by their badges. */
const lines = clubs.map(
  ({ name, badge }, i): RankLine => ({
    rank: i + 1,
    name,
    detail: `Lv.${90 - i}`,
    score: 480_000 - i * 7351,
    avatar: i < 3 ? GameConst.default_avatar : undefined,
    badge: { pic: badge, star: i % 4 },
  }),
);

/** A ranking with its podium, for a player who is not ranked. */
export class RankShow extends WindowDialog {
  protected onOpen(): void {
    Factory.Instance.init();
    const ranks = new RankList(this, { table: 'window/list', podium: 'window/podium', own: 'window/own' });
    ranks.show(lines, { rank: -1, name: '绿茵老将', detail: 'Lv.60', avatar: GameConst.default_avatar });
  }
}

registerComponent('RankShow', RankShow);
