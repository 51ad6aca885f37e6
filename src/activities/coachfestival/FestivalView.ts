import { fillTaskRow, sortByState } from '../../common/claim/taskRow';
import { commonCells, RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { TaskRecord } from '../../model/records/TaskRecord';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { openItemDetail } from '../../widgets/cards/detailDialogs';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { showLinkedProgress } from '../frame/linkedProgress';
import { PackList } from '../frame/PackList';
import { hasClaimable } from '../frame/rows';
import { onHeader } from '../frame/timeLine';
import { PointTrack } from '../frame/tracks/PointTrack';
import { pointsOf } from '../frame/tracks/pointSteps';
import { TRACK_PITCH } from '../frame/tracks/trackLine';
import type { FestivalInfo } from './records';

const Claim = { tasks: 1, points: 2 };
const FIRST_SCROLLED = 3;

export const FESTIVAL_SETTINGS: Omit<ActivitySettings, 'id'> = {
  opening: 'dialogFirst',
  claimOrder: 'fetchFirst',
  time: onHeader('text00290', { fromList: true }),
};

/** The points, tasks and packs that go with a festival's draw. */
export abstract class FestivalView extends ActivityWindow<FestivalInfo> {
  declare args: [onClosed?: (() => void) | null];
  /** Key of the line that names the points of the grand prize. */
  protected abstract readonly scoreText: string;
  private tabs!: TabHost<'btn_reward' | 'btn_task' | 'btn_gift'>;
  private track!: PointTrack;
  private tasks!: RecordList<TaskRecord>;
  private packs!: PackList;

  protected onOpen(): void {
    const tab = (page: string) => ({ page: `window/${page}`, onEnter: this.redraw });
    this.track = new PointTrack(this, 'window/progressView/progressRewardList', 'prefab_lineNode', () =>
      this.claim(Claim.points),
    );
    this.tasks = new RecordList(this, 'window/taskView/tableview', commonCells.task, (row, task) =>
      fillTaskRow(row, task, () => this.claim(Claim.tasks)),
    );
    this.packs = new PackList(this, 'window/giftView/tableview', pack => this.buy(pack));
    this.tabs = new TabHost(this, 'window/tabGroup', {
      btn_reward: tab('progressView'),
      btn_task: tab('taskView'),
      btn_gift: tab('giftView'),
    });
    this.tabs.select('btn_reward');
    this.onClickNode('window/btnDetail', () => {
      const prize = this.info?.processTaskList.at(-1)?.reward[0];
      if (prize) openItemDetail(prize);
    });
  }

  protected draw(info: FestivalInfo): void {
    const { processTaskList, taskList } = info;
    const { current } = this.tabs;
    this.setLabel(
      'window/sprite_header/label_note',
      getText(this.scoreText, processTaskList.at(-1)?.request.target ?? 0),
    );
    this.setLabel('window/progressView/scoreNode/lb_score', getText('text00289', pointsOf(processTaskList)));
    this.track.show(processTaskList);
    this.tasks.show(sortByState(taskList));
    this.packs.show(info.packList);
    showLinkedProgress(this.getNode('window/giftView/liangou')!, info);
    if (current === 'btn_gift') {
      this.activity?.setDailyOpen();
      core.message.dispatchEvent(Events.Event_Activity_UpdateTip);
    }
    this.tabs.setDot('btn_reward', current !== 'btn_reward' && hasClaimable(processTaskList));
    this.tabs.setDot('btn_task', current !== 'btn_task' && hasClaimable(taskList));
    this.tabs.setDot('btn_gift', !!this.activity?.getDailyOpen());
  }

  protected override onFirstDraw(): void {
    const claimed = this.track.records.map(({ state }) => state).lastIndexOf(TaskState.claimed);
    if (claimed >= FIRST_SCROLLED) this.delayTask(() => this.track.scrollToOffset(TRACK_PITCH * claimed, 0.2), 0.2);
  }

  protected override hasTip({ processTaskList, taskList }: FestivalInfo): boolean {
    return hasClaimable(processTaskList) || hasClaimable(taskList);
  }

  protected override onLeave(): void {
    this.args[0]?.();
  }
}
