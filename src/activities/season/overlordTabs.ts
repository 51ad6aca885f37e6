import type { RankLine } from '../../common/rank/RankLine';
import { RankList } from '../../common/rank/RankList';
import type { Tab } from '../../common/screen/TabHost';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { numberFormat } from '../../core/util/texts/numberFormat';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel } from '../../core/view/widgets';
import { GameConst } from '../../model/const/GameConst';
import { rankType } from '../../names/competitions/rankType';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import type { Replies } from '../../net/Replies';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { rewardText, showPool } from './notes';
import type { Contestant } from './records';

const pointsText = (value: number) => getText('text00303', numberFormat(value));

/** The leading four associations. */
export function rankTab(view: BaseView): Tab {
  const page = 'window/content/rank';
  const draw = ({ rankInfo }: Replies['hegemony@getRankInfo']) => {
    for (const [index, slot] of view.getNode(`${page}/list`)!.children.entries()) {
      const entry = rankInfo[index];
      slot.active = !!entry;
      if (!entry) continue;
      CardFactory.Instance.setUnionHead(slot.find('pic'), entry.pic);
      setLabel(slot.find('txtNum'), pointsText(entry.value));
      setLabel(slot.find('txtName'), entry.name);
      setLabel(slot.find('txtServer'), entry.serverName);
    }
  };
  return {
    page,
    fetch: ready => Network.Instance.send(Actions.HegemonyGetRankInfo, ({ data }) => ready(() => draw(data))),
  };
}

/** What the first three places of an association bring its players. */
export function rewardTab(view: BaseView): Tab {
  const page = 'window/content/reward';
  const draw = ({ seasonList, playerRank, serverRank }: Replies['hegemony@getSeasonReward']) => {
    for (const [place, prize] of seasonList.slice(0, 3).entries()) {
      const sort = `${page}/sort${place + 1}`;
      showPool(view, `${sort}/kachi`, prize);
      for (const [index, bracket] of prize.rankList.slice(0, 2).entries()) {
        const level = `${sort}/level${index + 1}`;
        view.setLabel(`${level}/txtRank`, getText(index ? 'text00307' : 'text00306', prize.rankList[0]!.rank));
        view.setLabel(`${level}/txtNum`, bracket.maxCallTimes);
        view.setLabel(`${level}/txtFree`, bracket.freeCallTimes);
        view.setRichText(`${level}/txtReward`, rewardText(bracket.reward[0]));
      }
    }
    view.setRichText(
      `${page}/rtxt_rank_1`,
      getText('text01260', playerRank === -1 ? getText('text00304') : playerRank),
    );
    view.setRichText(`${page}/rtxt_rank_2`, getText('text01261', serverRank));
  };
  view.onClickNode(`${page}/btn_rank`, () => gcore.uiMgr.openPanel('prefab_rank', GameModule.Rank, rankType.overlord));
  return {
    page,
    fetch: ready => Network.Instance.send(Actions.HegemonyGetSeasonReward, ({ data }) => ready(() => draw(data))),
  };
}

const lineOf = ({ rank, playerId, playerName, serverName, avatar, value }: Contestant): RankLine => ({
  rank,
  playerId,
  name: playerName ?? '',
  detail: serverName ?? '',
  avatar: avatar || GameConst.default_avatar,
  score: pointsText(value),
});

/** The players' ranking, with what the player's own place would bring. */
export function personTab(view: BaseView): Tab {
  const page = 'window/content/person';
  const list = new RankList(view, { table: `${page}/tbview`, own: `${page}/self` });
  const draw = (ranks: Replies['hegemony@getPlayerRankInfo'], prize: Replies['hegemony@getSeasonPlayerReward']) => {
    view.setLabel(`${page}/txt5`, getText('text00305', prize.rank));
    view.setLabel(`${page}/txt6`, prize.maxCallTimes);
    view.setLabel(`${page}/txt7`, prize.freeCallTimes);
    showPool(view, `${page}/kachi`, prize);
    list.show(ranks.rankInfo.map(lineOf), lineOf(ranks.myRank));
  };
  return {
    page,
    fetch: ready =>
      Network.Instance.send(Actions.HegemonyGetPlayerRankInfo, ranks =>
        Network.Instance.send(Actions.HegemonyGetSeasonPlayerReward, prize =>
          ready(() => draw(ranks.data, prize.data)),
        ),
      ),
  };
}
