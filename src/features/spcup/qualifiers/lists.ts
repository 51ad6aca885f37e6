import type { RankLine } from '../../../common/rank/RankLine';
import { RankList } from '../../../common/rank/RankList';
import { TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { registerComponent } from '../../../engine/scene/registry';
import { GameConst } from '../../../model/const/GameConst';
import type { Generation } from '../../../model/records/zone';
import { CupType } from '../../../names/competitions/cup';
import { rankType } from '../../../names/competitions/rankType';
import { Actions, Network } from '../../../net/Network';
import { generations } from '../generations';
import type { FinalRanking, Qualified, RankedManager, SignedUp, SignUpRanking } from '../records';

const NO_RANK = -1;
const LIST = { table: 'window/ItemList', cell: 'prefab_spcup_rank_node' };

/** Only the second generation mixes the servers, and names them. */
const lineOf = (generation: Generation, manager: RankedManager, power?: number | null): RankLine => ({
  rank: manager.rank,
  playerId: manager.playerId,
  name: manager.playerName,
  avatar: manager.avatar || GameConst.default_avatar,
  detail: generation === 2 ? manager.serverName : undefined,
  score: manager.rank === NO_RANK ? undefined : (power ?? 0),
});

const placeOf = ({ rank }: Qualified) => (rank === NO_RANK ? Number.MAX_SAFE_INTEGER : rank);

/** Who has qualified for each of the two cups. */
export class QualifiersListView extends WindowDialog {
  protected readonly generation: Generation = 1;
  private data: FinalRanking = { hasFinalRank: true };

  protected onOpen(): void {
    const list = new RankList(this, LIST);
    const updateView = () => {
      const { hasFinalRank, rankList } = this.data;
      const rows = (rankList ?? []).filter(
        ({ teamType }) => (teamType === CupType.champion) === (tabs.current === 'btnGuanjun'),
      );
      this.setShown('window/unInfo', !hasFinalRank);
      this.setShown('window/ItemList', hasFinalRank);
      list.show(rows.sort((a, b) => placeOf(a) - placeOf(b)).map(row => this.lineOf(row)));
    };
    const tabs: TabHost<string> = new TabHost(this, 'window/btnGroup', {
      btnGuanjun: { onEnter: updateView },
      btnZulian: { onEnter: updateView },
    });
    const show = this.whileOpen((data: FinalRanking) => {
      this.data = data;
      updateView();
    });
    tabs.select('btnGuanjun');
    Network.Instance.send(generations[this.generation].finalRanks, ({ data }) => show(data));
  }

  private lineOf(row: Qualified): RankLine {
    return lineOf(this.generation, { ...row, playerName: row.playerName ?? row.name ?? '' }, row.battlePoint);
  }
}

export class QualifiersListView2 extends QualifiersListView {
  protected override readonly generation = 2;
}

/** Who has signed up, by strength. */
export class EntryListView extends WindowDialog {
  protected readonly generation: Generation = 1;

  protected onOpen(): void {
    const list = new RankList(this, { ...LIST, own: 'window/userInfo' });
    const line = (row: SignedUp) => lineOf(this.generation, row, row.rankValue);
    const show = this.whileOpen(({ data }: { data: SignUpRanking }) =>
      list.show(data.rankInfo.map(line), line(data.myRank)),
    );
    if (this.generation === 1) Network.Instance.send(Actions.GetRankInfo, show, rankType.cupSignUp);
    else Network.Instance.send(Actions.SSPCupGetQualifyRankInfo, show);
  }
}

export class EntryListView2 extends EntryListView {
  protected override readonly generation = 2;
}

registerComponent('QualifiersListView', QualifiersListView);
registerComponent('QualifiersListView2', QualifiersListView2);
registerComponent('EntryListView', EntryListView);
registerComponent('EntryListView2', EntryListView2);
