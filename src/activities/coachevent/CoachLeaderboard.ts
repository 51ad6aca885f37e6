import { fillSlots } from '../../common/claim/fillSlots';
import type { RankLine } from '../../common/rank/RankLine';
import { RankList } from '../../common/rank/RankList';
import { RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { SubPanel } from '../frame/SubPanel';
import { pointsOf } from '../frame/tracks/pointSteps';
import type { LeaderboardEntry, NegotiationInfo } from './records';

type Tier = NegotiationInfo['rankReward'][number];

const BOARD = 'window/leaderboardview';

function lineOf({ rank, playerId, playerName = '', badge = '', rankValue, needRankValue }: LeaderboardEntry): RankLine {
  if (!playerId)
    return { rank, isVacant: true, name: getText('text02107'), detail: getText('text02108', needRankValue) };
  const head = { pic: badge, star: 0 };
  return { rank, unranked: 'text00509', playerId, name: playerName, badge: head, score: `×${rankValue}` };
}

/** The best negotiators of the week, and what their places bring. */
export class CoachLeaderboard extends SubPanel<NegotiationInfo> {
  protected readonly prefab = 'leaderboard/prefab_coach_leaderboard';
  private tabs!: TabHost<'btn_leaderboard' | 'btn_reward'>;
  private ranks!: RankList;
  private tiers!: RecordList<Tier>;

  protected override init(): void {
    const { root } = this;
    const tab = (page: string, title: string) => ({
      page: this.path(page),
      onEnter: () => setLabel(this.part('window/label_title'), getText(title)),
    });
    this.ranks = new RankList(root, { table: this.path(`${BOARD}/tableview`), own: this.path(`${BOARD}/userinfo`) });
    this.tiers = new RecordList(
      root,
      this.path('window/rewardview/tableview'),
      'leaderboard/prefab_rewardlineNode',
      (row, tier, index) => this.fillTier(row, tier, index),
    );
    this.tabs = new TabHost(root, this.path('window/btngroup'), {
      btn_leaderboard: tab(BOARD, 'text02105'),
      btn_reward: tab('window/rewardview', 'text01909'),
    });
  }

  protected draw({ taskList, myRank, rankInfo, rankReward, minNeedScore, leftTime }: NegotiationInfo): void {
    const score = pointsOf(taskList);
    this.tabs.select('btn_leaderboard');
    setLabel(this.part('window/cd/txt'), Tool.ms2DHM3(leftTime) ?? '');
    setLabel(this.part(`${BOARD}/label_downtip`), getText('text02106', minNeedScore, score));
    this.ranks.show(rankInfo.map(lineOf), lineOf({ ...myRank, rankValue: myRank.rankValue || score }));
    for (const place of [1, 2, 3]) this.showPodium(this.part(`${BOARD}/top/node${place}`), rankInfo[place - 1]);
    this.tiers.show(rankReward);
  }

  private showPodium(step: Node, entry: LeaderboardEntry | undefined): void {
    const player = entry?.playerId ? entry : undefined;
    const picture = player ? `texture/team/${player.badge}` : 'ui/icon/white-question-mark';
    this.root.setSpriteNode(step.find('sprite_spr'), picture, GameModule.Common);
    setLabel(step.find('label_name'), player?.playerName ?? getText('text02107'));
    setLabel(step.find('label_num'), player?.rankValue ?? '');
    setShown(step.find('label_num'), !!player);
  }

  private fillTier(row: Node, { rankNo, needScore, reward }: Tier, index: number): void {
    const first = (this.tiers.records[index - 1]?.rankNo ?? 0) + 1;
    setLabel(row.find('label_mingci'), getText('text02109', first < rankNo ? `${first}-${rankNo}` : rankNo));
    setLabel(row.find('label_needtxt'), getText('text02110', needScore));
    fillSlots(row.find('reward'), reward);
  }
}
