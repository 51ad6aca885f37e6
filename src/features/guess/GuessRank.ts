import { Podium } from '../../common/rank/Podium';
import type { RankLine } from '../../common/rank/RankLine';
import { RankList } from '../../common/rank/RankList';
import { clickRole } from '../../common/tips/people';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { isUser } from '../../model/isUser';
import { parseRole } from '../../model/records/roleString';
import type { Replies } from '../../net/Replies';
import type { Guess } from './Guess';

type Entry = Replies['rank@getRankInfo']['myRank'];

function lineOf({ playerId, playerName, role, rankValue }: Entry, rank: number): RankLine {
  const { badge, badgeStar } = parseRole(role);
  const score = getText('text00728', Tool.numberFormat(rankValue));
  const head = { pic: badge, star: badgeStar || 0 };
  return { rank, unranked: 'text00509', playerId, name: playerName, badge: head, score };
}

function onTap({ playerId }: RankLine): void {
  if (playerId && !isUser(playerId)) clickRole({ playerId });
  else toast('text00729');
}

/** The tab with those who have won the most. */
export class GuessRank {
  private readonly list: RankList;
  private readonly podium: Podium;

  constructor(private readonly root: Guess) {
    this.list = new RankList(root, { table: 'window/rank/table', own: 'window/rank/own', onTap });
    this.podium = new Podium(root, 'window/rank/top', onTap);
  }

  updateView(): void {
    const { rankInfo, myRank } = this.root.data.rankData!;
    const lines = rankInfo.map((entry, index) => lineOf(entry, index + 1));
    this.list.show(lines, lineOf(myRank, myRank.rank));
    this.podium.show(lines.map((line, index) => ({ ...line, avatar: rankInfo[index].avatar })));
  }
}
