import { anyDot } from '../../common/bars/dots';
import { claim } from '../../common/claim/claim';
import { fillSlots } from '../../common/claim/fillSlots';
import { TaskList } from '../../common/claim/TaskList';
import { showClaimedCover, showClaimState, sortByState } from '../../common/claim/taskRow';
import { RecordList } from '../../common/screen/RecordList';
import { type Tab, TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import { TaskState } from '../../model/records/TaskRecord';
import { Events } from '../../names/Events';
import { Network } from '../../net/Network';
import { type Ladder, MATCHMAKING, RANKED } from './ladders';
import type { DivisionReward, PlaceBand } from './records';

function bandText({ rankNo }: PlaceBand, before?: PlaceBand): string {
  if (!before) return getText('text01516');
  return rankNo > before.rankNo + 1 ? getText('text01517', before.rankNo + 1, rankNo) : getText('text00748', rankNo);
}

/** A ladder's daily tasks, the rewards of its divisions, and the prizes of its season. */
abstract class LadderReward extends WindowDialog {
  protected abstract readonly ladder: Ladder;
  private tabs!: TabHost<'daily' | 'lv' | 'sort'>;
  private readonly afterClaim = { refetch: () => this.tabs.refresh() };

  protected onOpen(): void {
    const onEnter = () => this.showDots();
    this.tabs = new TabHost(this, 'window/btnGroup', {
      daily: { page: 'window/daily', once: true, fetch: this.tasks(), onEnter },
      lv: { page: 'window/lv', once: true, fetch: this.divisions(), onEnter },
      sort: { page: 'window/sort', once: true, fetch: this.bands(), onEnter },
    });
    this.tabs.select('daily');
    core.message.on(Events.Event_TipsPushInfoHasInit, this.showDots, this);
  }

  private showDots(): void {
    const { tabs, ladder } = this;
    tabs.setDot('daily', tabs.current !== 'daily' && anyDot(`${ladder.tip}.dailyTaskTips`));
    tabs.setDot('lv', tabs.current !== 'lv' && anyDot(`${ladder.tip}.rankTaskTips`));
  }

  private tasks(): Tab['fetch'] {
    const { claimTask, claimText } = this.ladder;
    const texts = { undone: 'text00854', ready: claimText };
    const list = new TaskList(this, 'window/daily', ({ id }) => claim(claimTask, [id], this.afterClaim), texts);
    return ready => Network.Instance.send(this.ladder.tasks, ({ data }) => ready(() => list.show(data.taskList)));
  }

  private divisions(): Tab['fetch'] {
    const list = new RecordList<DivisionReward>(this, 'window/lv', 'node/prefab_rewardLvNode', (row, division) =>
      this.fillDivision(row, division),
    );
    const ordered = (divisions: DivisionReward[]) =>
      sortByState(divisions.map(one => ({ ...one, state: one.rewardState })));
    return ready =>
      Network.Instance.send(this.ladder.divisions, ({ data }) => ready(() => list.show(ordered(data.rankList))));
  }

  private fillDivision(row: Node, division: DivisionReward): void {
    const { rank, needPoint, rewardState: state, reward } = division;
    const take = () => claim(this.ladder.claimDivision, [rank], this.afterClaim);
    this.ladder.showDivision(this, row.find('sprIcon'), { ...division, level: rank });
    setLabel(row.find('txtPoint'), getText('text00850', needPoint));
    fillSlots(row.find('rewards'), reward, state === TaskState.claimed);
    showClaimState(row.find('btnGet')!, { state }, take, { undone: 'text00855', ready: this.ladder.claimText });
    showClaimedCover(row, state === TaskState.claimed);
    setShown(row.find('btnGet'), state !== TaskState.claimed);
  }

  private bands(): Tab['fetch'] {
    const list: RecordList<PlaceBand> = new RecordList(
      this,
      'window/sort',
      'node/prefab_rewardSortNode',
      (row, band, index) => {
        setLabel(row.find('txtSort'), bandText(band, list.records[index - 1]));
        fillSlots(row.find('rewards'), band.reward);
      },
    );
    return ready => Network.Instance.send(this.ladder.bands, ({ data }) => ready(() => list.show(data.rankReward)));
  }
}

export class PipeiReward extends LadderReward {
  protected readonly ladder = MATCHMAKING;
}
registerComponent('PipeiReward', PipeiReward);

export class MatchRankReward extends LadderReward {
  protected readonly ladder = RANKED;

  protected override onOpen(): void {
    super.onOpen();
    this.addOnceTask(() => triggerGuide(Events.Event_Guide_Trigger_EnterMatchRankReward));
  }
}
registerComponent('MatchRankReward', MatchRankReward);
