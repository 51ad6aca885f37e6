import { fillTaskRow, sortByState } from '../../common/claim/taskRow';
import { commonCells, RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { ScoreClaim } from '../../names/activities/activity';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { showLinkedProgress } from '../frame/linkedProgress';
import { PackList } from '../frame/PackList';
import { hasClaimable } from '../frame/rows';
import { onHeader } from '../frame/timeLine';
import { PointTrack } from '../frame/tracks/PointTrack';
import { pointsOf } from '../frame/tracks/pointSteps';
import { TRACK_PITCH } from '../frame/tracks/trackLine';
import type { ScoreEventInfo } from './records';

/** How one event of tasks and a score differs from the other. */
export interface ScoreSettings extends ActivitySettings {
  levelRow: string;
  scoreText: string;
}

/** What both have in common. */
export const SCORE_EVENT = {
  opening: 'dialogFirst',
  claimOrder: 'fetchFirst',
  time: onHeader('text00218', { fromList: true }),
} satisfies Partial<ScoreSettings>;

/** The list opens scrolled once a level from this index on is claimed. */
const FIRST_SCROLLED = 3;

/** Three tabs: the levels of a score, the tasks that raise it, and packs with a grand prize. */
export abstract class ScoreEvent extends ActivityWindow<ScoreEventInfo> {
  protected abstract override readonly settings: ScoreSettings;
  protected tabs!: TabHost<'btn_reward' | 'btn_task' | 'btn_gift'>;
  private levels!: PointTrack;
  private tasks!: RecordList<TaskRecord>;
  private packs!: PackList;

  protected onOpen(): void {
    this.levels = new PointTrack(this, 'window/progressView/progressRewardList', this.settings.levelRow, () =>
      this.claim(ScoreClaim.levels),
    );
    this.tasks = new RecordList(this, 'window/taskView/tableview', commonCells.task, (row, task) =>
      fillTaskRow(row, task, () => this.claim(ScoreClaim.tasks)),
    );
    this.packs = new PackList(this, 'window/giftView/tableview', pack => this.buy(pack));
    this.tabs = new TabHost(this, 'window/tabGroup', {
      btn_reward: { page: 'window/progressView', onEnter: this.redraw },
      btn_task: { page: 'window/taskView', onEnter: this.redraw },
      btn_gift: { page: 'window/giftView', onEnter: this.redraw },
    });
    this.tabs.select('btn_reward');
    this.onClickNode('window/progressView/btnGO', this.goForPoints);
  }

  protected draw(info: ScoreEventInfo): void {
    const { processTaskList: levels, taskList, packList } = info;
    const { tabs } = this;
    this.setLabel('window/progressView/scoreNode/lb_score', getText(this.settings.scoreText, pointsOf(levels)));
    this.setLabel('window/progressView/scoreNode/txt_score', getText('text00291', levels.at(-1)?.request.target ?? 0));
    this.levels.show(levels);
    this.tasks.show(sortByState(taskList));
    this.packs.show(packList);
    showLinkedProgress(this.getNode('window/giftView/liangou')!, info);
    if (tabs.current === 'btn_gift') {
      this.activity?.setDailyOpen();
      core.message.dispatchEvent(Events.Event_Activity_UpdateTip);
    }
    tabs.setDot('btn_reward', tabs.current !== 'btn_reward' && hasClaimable(levels));
    tabs.setDot('btn_task', tabs.current !== 'btn_task' && hasClaimable(taskList));
    tabs.setDot('btn_gift', !!this.activity?.getDailyOpen());
  }

  protected override onFirstDraw(): void {
    const last = this.levels.records.map(({ state }) => state).lastIndexOf(TaskState.claimed);
    if (last >= FIRST_SCROLLED) this.addOnceTask(() => this.levels.scrollToOffset(TRACK_PITCH * last, 0.2));
  }

  protected override hasTip({ processTaskList, taskList }: ScoreEventInfo): boolean {
    return hasClaimable(processTaskList) || hasClaimable(taskList);
  }

  protected abstract goForPoints(): void;
}
