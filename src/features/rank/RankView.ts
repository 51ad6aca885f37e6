import type { RankLine } from '../../common/rank/RankLine';
import { RankList } from '../../common/rank/RankList';
import { type Tab, TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { LeagueConst } from '../../model/const/display/LeagueConst';
import type { RankEntry, RankInfo } from '../../model/records/competitions/RankInfo';
import { rankType } from '../../names/competitions/rankType';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';

/** A kind of ranking, and what it shows of an entry: `parts` are the numbers of its `param`. */
interface Board {
  type: rankType;
  title: string;
  value(entry: RankEntry, parts: number[]): Pick<RankLine, 'score' | 'scoreIcon' | 'detail'>;
}

const BOARDS = {
  btnPower: {
    type: rankType.power,
    title: 'text01521',
    value: ({ rankValue }) => ({ score: rankValue, scoreIcon: ['ui/icon/fire', GameModule.Common] }),
  },
  btnMission: {
    type: rankType.mission,
    title: 'text01522',
    value: (_, [chapter, stage, stars]) => ({
      score: `${chapter}-${stage}`,
      scoreIcon: ['ui/icon/world-map', GameModule.Common],
      detail: getText('text00887', stars),
    }),
  },
  btnMatch: {
    type: rankType.match,
    title: 'text01523',
    value: (_, [tier, points]) => ({
      score: getText('text00888', points),
      scoreIcon: [`textures/sprite_match_${tier}`, GameModule.Team],
      detail: LeagueConst.getLeague(tier).name,
    }),
  },
} satisfies Record<string, Board>;

type TabName = keyof typeof BOARDS;

function lineOf(board: Board, entry: RankEntry): RankLine {
  const { rank, playerId, playerName: name, avatar, param } = entry;
  const isKnown = param || board.type === rankType.power;
  const value = rank > 0 && isKnown ? board.value(entry, (param ?? '').split(',').map(Number)) : {};
  return { rank, playerId, name, avatar, ...value };
}

/** The leader boards of strength, campaign and league. */
export class RankView extends WindowDialog {
  declare args: [first?: rankType | null];
  private list!: RankList;

  protected onOpen(): void {
    this.list = new RankList(this, { table: 'window/ItemList', podium: 'window/top', own: 'window/userInfo' });
    const { btnPower, btnMission, btnMatch } = BOARDS;
    const tabs = { btnPower: this.tabOf(btnPower), btnMission: this.tabOf(btnMission), btnMatch: this.tabOf(btnMatch) };
    const first = (Object.keys(BOARDS) as TabName[]).find(name => BOARDS[name].type === this.args[0]);
    new TabHost(this, 'window/btnGroup', tabs).select(first ?? 'btnPower');
  }

  private tabOf(board: Board): Tab {
    return {
      fetch: ready =>
        Network.Instance.send(Actions.GetRankInfo, ({ data }) => ready(() => this.draw(board, data)), board.type),
    };
  }

  private draw(board: Board, { rankInfo, myRank, maxNum }: RankInfo): void {
    this.setLabel('window/txt_title', getText(board.title));
    this.list.show(
      rankInfo.slice(0, maxNum).map(entry => lineOf(board, entry)),
      lineOf(board, myRank),
    );
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'rank:prefab_rank': RankView['args'];
  }
}
registerComponent('RankView', RankView);
