import type { RankLine } from '../../../common/rank/RankLine';
import { RankList } from '../../../common/rank/RankList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { Actions, Network } from '../../../net/Network';
import { badgeOf } from '../../../widgets/cards/Factory';
import type { PlazaRank } from '../records';

function lineOf({
  rank,
  playerId,
  playerName,
  avatar,
  role,
  vipLv,
  rankValue,
  reward,
  serverName,
}: PlazaRank): RankLine {
  const points = getText('text00890', rankValue);
  if (!playerName) return { rank, name: playerId, badge: badgeOf('sprite_badge_1'), score: rankValue, detail: points };
  const detail = [points, getText('plaza.vip', vipLv ?? 0), serverName && getText('text00413', serverName)];
  return {
    rank,
    playerId,
    name: playerName,
    avatar,
    badge: badgeOf(role),
    score: rankValue,
    rewards: reward?.slice(0, 1),
    detail: detail.filter(Boolean).join('  '),
  };
}

/** Who has sent the most floats. */
export class RankHuaChe extends WindowDialog {
  protected onOpen(): void {
    const list = new RankList(this, {
      table: 'window/ItemList',
      podium: 'window/top',
      own: 'window/userInfo',
      cell: 'prefab_lineNode',
    });
    Network.Instance.send(
      Actions.UnionGetHuacheRank,
      this.whileOpen(({ data }) => list.show(data.rankInfo.map(lineOf), data.myRank && lineOf(data.myRank))),
    );
  }
}
registerComponent('RankHuaChe', RankHuaChe);
