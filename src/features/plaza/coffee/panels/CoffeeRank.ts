import type { RankLine } from '../../../../common/rank/RankLine';
import { RankList } from '../../../../common/rank/RankList';
import { WindowDialog } from '../../../../common/screen/WindowDialog';
import { getText } from '../../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../../core/view/widgets';
import type { Node } from '../../../../engine/scene/Node';
import { registerComponent } from '../../../../engine/scene/registry';
import { GameModule } from '../../../../names/GameModule';
import { Actions, Network } from '../../../../net/Network';
import { badgeOf } from '../../../../widgets/cards/Factory';
import type { CoffeeLevel, CoffeeRankEntry } from '../records';

const OWN_LEVEL = '#FF921D';

function lineOf({
  rank,
  playerId,
  playerName,
  avatar,
  role,
  coffeeLv,
  rankValue,
  reward,
  serverName,
}: CoffeeRankEntry): RankLine {
  const detail = [getText('text00504', coffeeLv), getText('text00508', rankValue), serverName]
    .filter(Boolean)
    .join('  ');
  return {
    rank,
    playerId,
    name: playerName ?? playerId,
    avatar,
    badge: badgeOf(role),
    score: rankValue,
    rewards: reward,
    detail,
  };
}

/** The week's best makers, and what each coffee level brings. */
export class CoffeeRank extends WindowDialog {
  protected override readonly settings = { grows: true };
  private detail?: Node;

  protected onOpen(): void {
    const list = new RankList(this, {
      table: 'window/tableview',
      podium: 'window/top',
      own: 'window/self',
      cell: 'prefab_lineNode',
    });
    Network.Instance.send(
      Actions.CoffeeGetRankInfo,
      this.whileOpen(({ data }) => {
        list.show(data.rankInfo.map(lineOf), lineOf(data.myRank));
        this.onClickNode('window/btnDetail', () => this.showDetail(data.lvInfo));
      }),
    );
  }

  private showDetail(level: CoffeeLevel): void {
    this.loadPrefab('prefab_coffeeDetail', GameModule.CoffeeRank, prefab => {
      this.detail ??= this.makeDetail(prefab.instantiate(), level);
      this.detail.active = true;
    });
  }

  private makeDetail(detail: Node, { coffeeLv, maxLv, exp, needExp, expList }: CoffeeLevel): Node {
    setLabel(detail.find('txtLv'), coffeeLv);
    for (const part of ['exp', 'ratio']) setShown(detail.find(part), coffeeLv < maxLv);
    setShown(detail.find('max'), coffeeLv >= maxLv);
    setLabel(detail.find('ratio/txtCur'), exp);
    setLabel(detail.find('ratio/txtNeed'), getText('text00507', needExp));
    for (const [i, { lv, energyAdd }] of expList.entries()) {
      setLabel(detail.find(`addGroup/line${i + 1}/txtLv`), lv, lv === coffeeLv ? OWN_LEVEL : undefined);
      setLabel(detail.find(`addGroup/line${i + 1}/txtAdd`), energyAdd);
    }
    this.onClickNode(detail.find('mask'), () => setShown(detail, false));
    return this.node.addChild(detail);
  }
}
registerComponent('CoffeeRank', CoffeeRank);
