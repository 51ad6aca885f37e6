import { TaskList } from '../../common/claim/TaskList';
import { hasClaimable } from '../../common/claim/taskRow';
import { TabHost } from '../../common/screen/TabHost';
import type { PackSeller } from '../../common/shop/buyPack';
import type { PackStyle } from '../../common/shop/packRow';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { ScoreInfo } from '../../model/records/activities/ActivityRows';
import type { PackRecord } from '../../model/records/money/PackRecord';
import { ScoreClaim } from '../../names/activities/activity';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { openItemDetail } from '../../widgets/cards/detailDialogs';
import { type ActivitySettings, ActivityWindow } from './ActivityWindow';
import { showLinkedProgress } from './linkedProgress';
import { PackList } from './PackList';
import { PointTrack } from './tracks/PointTrack';
import { pointsOf } from './tracks/pointSteps';
import { TRACK_PITCH } from './tracks/trackLine';

/** How one event of tasks and a score differs from the others. */
export interface ScoreSettings extends ActivitySettings {
  /** A `pointRow`; "prefab_lineNode" of its own module when absent. */
  levelRow?: string;
  /** Keys of the lines with the player's score, and with that of the last level. */
  scoreText: string;
  targetText: string;
  /** Of the label of the latter. */
  targetPath: string;
  packStyle?: PackStyle;
  /** How its packs are sold, where that differs. */
  selling?: Partial<PackSeller>;
  /** Seconds until the list glides to the last level that is claimed; the next frame when absent. */
  scrollDelay?: number;
}

/** The list opens scrolled once a level from this index on is claimed. */
const FIRST_SCROLLED = 3;

/** Three tabs: the levels of a score, the tasks that raise it, and packs with a grand prize. */
export abstract class ScoreWindow extends ActivityWindow<ScoreInfo> {
  protected abstract override readonly settings: ScoreSettings;
  protected tabs!: TabHost<'btn_reward' | 'btn_task' | 'btn_gift'>;
  private levels!: PointTrack;
  private tasks!: TaskList<ScoreInfo['taskList'][number]>;
  private packs!: PackList;

  protected onOpen(): void {
    const { levelRow = 'prefab_lineNode', packStyle, selling } = this.settings;
    const buy = (pack: PackRecord) => this.buy(pack, selling);
    this.levels = new PointTrack(this, 'window/progressView/progressRewardList', levelRow, () =>
      this.claim(ScoreClaim.levels),
    );
    this.tasks = new TaskList(this, 'window/taskView/tableview', () => this.claim(ScoreClaim.tasks));
    this.packs = new PackList(this, 'window/giftView/tableview', buy, packStyle);
    this.tabs = new TabHost(this, 'window/tabGroup', {
      btn_reward: { page: 'window/progressView', onEnter: this.redraw },
      btn_task: { page: 'window/taskView', onEnter: this.redraw },
      btn_gift: { page: 'window/giftView', onEnter: this.redraw },
    });
    this.tabs.select('btn_reward');
  }

  protected draw(info: ScoreInfo): void {
    const { processTaskList: levels, taskList, packList } = info;
    const { tabs, settings } = this;
    this.setLabel('window/progressView/scoreNode/lb_score', getText(settings.scoreText, pointsOf(levels)));
    this.setLabel(settings.targetPath, getText(settings.targetText, levels.at(-1)?.request.target ?? 0));
    this.levels.show(levels);
    this.tasks.show(taskList);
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
    const { scrollDelay } = this.settings;
    const scroll = () => this.levels.scrollToOffset(TRACK_PITCH * last, 0.2);
    if (last < FIRST_SCROLLED) return;
    if (scrollDelay) this.delayTask(scroll, scrollDelay);
    else this.addOnceTask(scroll);
  }

  protected override hasTip({ processTaskList, taskList }: ScoreInfo): boolean {
    return hasClaimable(processTaskList) || hasClaimable(taskList);
  }

  /** Tells of what the last level gives. */
  protected openPrize(): void {
    const prize = this.info?.processTaskList.at(-1)?.reward[0];
    if (prize) openItemDetail(prize);
  }
}
