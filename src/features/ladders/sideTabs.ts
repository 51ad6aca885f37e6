import { goalsOf, type MatchLine, MatchList } from '../../common/rank/MatchList';
import { fillRankRow } from '../../common/rank/RankList';
import { RecordList } from '../../common/screen/RecordList';
import type { Tab } from '../../common/screen/TabHost';
import { GoodsList, renewalText } from '../../common/shop/GoodsList';
import { openBuyDialog } from '../../common/shop/offer';
import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import { NEVER_RENEWED } from '../../names/competitions/ladders';
import { Network } from '../../net/Network';
import { badgeOf } from '../../widgets/cards/Factory';
import type { Ladder } from './ladders';
import type { LadderGoods, LadderMatch, LadderPlace, LadderPlayer } from './records';

type Named = Omit<LadderPlayer, 'playerId'> & { playerId?: string; targetId?: string };

function playerLine({ targetId, playerId = targetId ?? '', name, lv, battlePoint, serverName, role }: Named) {
  const strength = name ? getText('match.opponent', lv, NumberUtil.formatNumber1(battlePoint)) : getText('text00848');
  const detail = `${strength}  ${getText('text00847', serverName)}`;
  return { playerId, name: name || playerId, detail, badge: badgeOf(role || null) };
}

/** A past match as its row shows it. */
export function matchLine(ladder: Ladder, { target, score, spotScore, isHost, diff }: LadderMatch): MatchLine {
  const { playerId, ...line } = playerLine(target);
  const [goals, kicks] = [score, spotScore].map(goalsOf);
  const addsKicks = ladder.alwaysAddsKicks || goals[0] === goals[1];
  return {
    ...line,
    playerId: ladder.opensOpponents ? playerId : undefined,
    goals: addsKicks ? goals.map((own, side) => own + (kicks[side] || 0)) : goals,
    isHost,
    isDefence: ladder.hasDefenders && !isHost,
    change: diff,
  };
}

function shopTab(view: BaseView, ladder: Ladder, page: string, refresh: () => void): Tab {
  const list = new GoodsList<LadderGoods & { renewsIn?: number }>(view, `${page}/ItemList`, {
    buy: goods => openBuyDialog(ladder.offerOf(goods), ladder.buy, refresh),
    renewal: ({ renewsIn }) => renewalText(renewsIn),
  });
  const withRenewal = (goods: LadderGoods, now: number) => {
    const renews = goods.nextRefreshTime !== -1 && goods.refreshType !== NEVER_RENEWED;
    return { ...goods, renewsIn: renews ? goods.nextRefreshTime - now : undefined };
  };
  return {
    page,
    fetch: ready =>
      Network.Instance.send(ladder.shop, ({ data: { shopList, now } }) =>
        ready(() => {
          const shelf = ladder.sortsGoods ? [...shopList].sort((a, b) => a.index - b.index) : shopList;
          list.show(shelf.map(goods => withRenewal(goods, now)));
        }),
      ),
  };
}

function rankTab(view: BaseView, ladder: Ladder, page: string): Tab {
  const fill = (row: Node, place: LadderPlace) => {
    const { rank, rankLv, point } = place;
    fillRankRow(view, row, { ...playerLine(place), rank, unranked: 'text00509', score: getText('text00850', point) });
    ladder.showDivision(view, row.find('rankIcon'), { ...place, level: rankLv ?? 0 });
  };
  const list = new RecordList(view, `${page}/ItemList`, 'node/prefab_rankNode', fill);
  const own = view.getNode(`${page}/userinfo`)!;
  return {
    page,
    fetch: ready =>
      Network.Instance.send(ladder.ranking, ({ data: { rankInfo, myRank } }) =>
        ready(() => {
          list.showFromStart(rankInfo);
          own.active = !!myRank;
          if (myRank) fill(own, myRank);
        }),
      ),
  };
}

function recordTab(view: BaseView, ladder: Ladder, page: string): Tab {
  const list = new MatchList(view, `${page}/ItemList`);
  const latestFirst = (records: LadderMatch[]) => [...records].sort((a, b) => (b.fightTime ?? 0) - (a.fightTime ?? 0));
  return {
    page,
    fetch: ready =>
      Network.Instance.send(ladder.records, ({ data }) =>
        ready(() => list.show(latestFirst(data.records).map(match => matchLine(ladder, match)))),
      ),
  };
}

/** The shop, the ranking and the past matches of a ladder, whose pages lie below `holder`. */
export const sideTabs = (view: BaseView, ladder: Ladder, holder: string, refresh: () => void) => ({
  shop: shopTab(view, ladder, `${holder}/shopView`, refresh),
  rank: rankTab(view, ladder, `${holder}/sortView`),
  record: recordTab(view, ladder, `${holder}/recordView`),
});
