import { sortByState } from '../../common/claim/taskRow';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { onHeader } from '../frame/timeLine';
import type { StarGoal, StarGoalsInfo } from './records';
import { StarGoalWindow } from './StarGoalWindow';

const EVERY_TASK = 0;

const FIGURES: Partial<Record<ActivityId, string>> = {
  [ActivityId.chongxing_jiji]: 'sprite_role3',
  [ActivityId.chongxing_dama]: 'sprite_role1',
  [ActivityId.chongxing_wangzi]: 'sprite_role2',
};

/** The star-up tasks of the draw screen; its opener names one of three activities. */
export class Chongxing extends StarGoalWindow {
  declare args: [onClosed?: (() => void) | null, id?: ActivityId];
  protected readonly settings: ActivitySettings = {
    id: ActivityId.chongxing_jiji,
    marksOpened: true,
    time: onHeader('text00301'),
  };
  protected readonly cell = 'prefab_activity_chongxing_node';

  override handleClose(): void {
    this.args[0]?.();
    super.handleClose();
  }

  protected override settingsFromArgs(): Partial<ActivitySettings> {
    return { id: this.args[1] ?? this.settings.id };
  }

  protected override onOpen(): void {
    super.onOpen();
    this.setSpriteNode('window/sprite_role', `${FIGURES[this.settings.id]}/spriteFrame`, this.module);
  }

  protected draw({ starList }: StarGoalsInfo): void {
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
    this.goals.show(sortByState(starList));
  }

  protected titleOf({ conditionIntro }: StarGoal): string {
    return conditionIntro ?? '';
  }

  protected isTicked(_player: unknown, { state }: StarGoal): boolean {
    return state === TaskState.claimed;
  }

  protected claimAll(): void {
    this.claim(EVERY_TASK);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-chongxing:prefab_activity_chongxing': Chongxing['args'];
  }
}
registerComponent('Chongxing', Chongxing);
