import { GotoUtil } from '../../common/goto/GotoUtil';
import { Podium } from '../../common/rank/Podium';
import { RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { RankEntry, RankInfo } from '../../model/records/competitions/RankInfo';
import { rankType } from '../../names/competitions/rankType';
import { Actions, Network } from '../../net/Network';
import type { Replies } from '../../net/Replies';
import { Factory } from '../../widgets/cards/Factory';
import { openClubDetail, showFlag } from './parts';
import type { RankedClub } from './records';

const tagPerson = 2;
const NO_CLUB = -1;
/** A manager's name, alone and below his club's flag. */
const NAME = { x: -38, alone: 0, belowFlag: -22.5 };

type Ranked = RankedClub | RankEntry;
const isClub = (entry: Ranked): entry is RankedClub => 'armyPoint' in entry;
const byRank = <T extends Ranked>(list: T[]) => [...list].sort((a, b) => a.rank - b.rank);

/** The clubs, and their managers, by the points won against the armies. */
export class RankUnionTeam extends WindowDialog {
  declare args: [tab?: number];
  private list!: RecordList<Ranked>;
  private podium!: Podium;

  protected onOpen(): void {
    const net = Network.Instance;
    this.list = new RecordList(this, 'window/table', 'prefab_rank_unionteam_node', (row, entry) =>
      this.fillRow(row, entry),
    );
    this.podium = new Podium(this, 'window/players', ({ playerId }) => GotoUtil.Instance.gotoPlayerDetail(playerId!));
    new TabHost(this, 'window/tabs', {
      clubs: {
        page: 'window/clubs',
        fetch: ready => net.send(Actions.ClubGetRankInfo, ({ data }) => ready(() => this.showClubs(data))),
      },
      players: {
        page: 'window/players',
        fetch: ready =>
          net.send(Actions.GetRankInfo, ({ data }) => ready(() => this.showPlayers(data)), rankType.clubArmy),
      },
    }).select(this.args[0] === tagPerson ? 'players' : 'clubs');
  }

  private showClubs({ clubList, MyRank }: Replies['club@getRankInfo']): void {
    const clubs = byRank(clubList);
    this.list.showFromStart(clubs);
    for (const place of [1, 2, 3]) this.showPlace(this.getNode(`window/clubs/club${place}`)!, clubs[place - 1]);
    const hasClub = !!MyRank && MyRank.rank !== NO_CLUB && 'name' in MyRank;
    this.showOwn(hasClub ? MyRank : undefined);
    this.setShown('window/noClub', !!MyRank && !hasClub);
  }

  private showPlayers({ rankInfo, myRank }: RankInfo): void {
    const players = byRank(rankInfo);
    this.list.showFromStart(players);
    this.podium.show(players.map(entry => ({ ...entry, name: entry.playerName, score: entry.rankValue })));
    this.showOwn(myRank);
    this.setShown('window/noClub', false);
  }

  private showPlace(place: Node, club?: RankedClub): void {
    place.active = !!club;
    if (!club) return;
    showFlag(place.find('flag'), club.pic);
    setLabel(place.find('name'), getText('text00891', club.name, club.lv));
    setLabel(place.find('power'), club.battlePoint);
    setLabel(place.find('value'), club.armyPoint);
  }

  private showOwn(entry?: Ranked): void {
    const row = this.getNode('window/own')!;
    row.active = !!entry;
    if (!entry) return;
    this.fillRow(row, entry);
    setShown(row.find('unranked'), entry.rank <= 0);
    if (entry.rank <= 0) setLabel(row.find('rank'), getText('text00676'));
  }

  private fillRow(row: Node, entry: Ranked): void {
    setLabel(row.find('rank'), entry.rank > 0 ? entry.rank : getText('text00893'));
    setShown(row.find('club'), isClub(entry));
    setShown(row.find('player'), !isClub(entry));
    setLabel(row.find('value'), isClub(entry) ? entry.armyPoint : entry.rankValue);
    if (isClub(entry)) this.fillClub(row.find('club')!, entry);
    else this.fillPlayer(row.find('player')!, entry);
  }

  private fillClub(group: Node, { pic, name, lv, battlePoint, clubId }: RankedClub): void {
    showFlag(group.find('flag'), pic);
    setLabel(group.find('name'), name);
    setLabel(group.find('lv'), getText('text00892', lv));
    setLabel(group.find('power'), battlePoint);
    if (clubId) this.onClickNode(group.find('flag'), () => openClubDetail(clubId));
  }

  private fillPlayer(group: Node, { role, playerName, clubPic, playerId }: RankEntry): void {
    Factory.Instance.createBadgeNodeByStr(role, group.find('head')!, 1);
    setLabel(group.find('name'), playerName);
    group.find('name')!.setPosition(NAME.x, clubPic ? NAME.belowFlag : NAME.alone);
    setShown(group.find('club'), !!clubPic);
    if (clubPic) showFlag(group.find('club/flag'), clubPic);
    this.onClickNode(group.find('head'), () => GotoUtil.Instance.gotoPlayerDetail(playerId));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'rankunionteam:prefab_rank_unionteam': RankUnionTeam['args'];
  }
}
registerComponent('RankUnionTeam', RankUnionTeam);
