import { fillTaskRow, sortByState } from '../../common/claim/taskRow';
import { openOwnCard } from '../../common/growth/RoleCardHandle';
import { commonCells, RecordList } from '../../common/screen/RecordList';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { onHeader } from '../frame/timeLine';
import type { ChallengeTask, TimedChallengeInfo } from './records';

/** Tasks for a few days; the last claim brings a big pack. */
export class TimedChallenge extends ActivityWindow<TimedChallengeInfo> {
  declare args: [onClosed?: (() => void) | null];

  protected readonly settings: ActivitySettings = {
    id: ActivityId.timedChallenge,
    opening: 'dialogFirst',
    time: onHeader('text01834'),
  };
  private pack!: RecordList<RewardRecord>;
  private tasks!: RecordList<ChallengeTask>;

  override handleClose(): void {
    this.args[0]?.();
    super.handleClose();
  }

  protected onOpen(): void {
    this.pack = new RecordList(this, 'window/rewardView/tableview', commonCells.card, (card, reward) => {
      CardFactory.Instance.setCard(card, reward, null, false, true, false);
      for (const part of ['mask', 'hasGet']) setShown(card.find(part), this.info?.state === 1);
    });
    this.tasks = new RecordList(this, 'window/taskView/tableview', commonCells.task, (row, task) =>
      this.fillTask(row, task),
    );
  }

  protected draw({ bigPackReward, taskList }: TimedChallengeInfo): void {
    this.pack.show(bigPackReward);
    this.tasks.show(sortByState(taskList));
  }

  /** A task about a player leads to him. */
  private fillTask(row: Node, task: ChallengeTask): void {
    const { playerMemberId } = task;
    const lead = playerMemberId ? () => openOwnCard(playerMemberId, this.refresh) : undefined;
    fillTaskRow(row, task, () => this.claim(), { lead });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-timedchallenge:prefab_timedChallenge': TimedChallenge['args'];
  }
}
registerComponent('TimedChallenge', TimedChallenge);
