import { fillTaskRow } from '../../common/claim/taskRow';
import { core } from '../../core/core';
import type { BaseView } from '../../core/view/BaseView';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { MiniGameUtil } from '../../platform/hosts/MiniGameUtil';
import type { HostButton } from '../../platform/hosts/mini/HostApi';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { ActivityModel } from '../frame/ActivityModel';
import type { GameClubInfo } from './records';
import { noteSeen } from './visits';

export const DAY_PAGE = 'window/content_day';

/** The daily tasks in a host's game club. One that is not done has a button of the host over its own. */
export class GameClubTaskPanel {
  private readonly model: ActivityModel<GameClubInfo>;
  private readonly hostButtons = new Map<Node, HostButton | undefined>();
  private isShown = false;

  constructor(
    private readonly parentView: BaseView,
    id: ActivityId,
    private readonly seenKey: string,
  ) {
    this.model = new ActivityModel<GameClubInfo>(parentView, id, {
      onInfo: info => this.isShown && this.draw(info),
    });
    core.message.on(Events.Event_miniGame_BackGame, () => this.isShown && this.askHost(), parentView);
  }

  show(): void {
    this.isShown = true;
    noteSeen(this.seenKey);
    this.model.fetch();
    this.askHost();
  }

  hide(): void {
    this.isShown = false;
    for (const button of this.hostButtons.values()) button?.destroy();
    this.hostButtons.clear();
  }

  private askHost(): void {
    SdkManager.Instance.sdk.getGameClubData(() => this.model.fetch());
  }

  private draw({ taskList }: Pick<GameClubInfo, 'taskList'>): void {
    for (const [index, cell] of this.parentView.getNode(DAY_PAGE)!.children.entries()) {
      const task = taskList[index];
      const isOpen = task?.state === TaskState.running;
      cell.active = !!task;
      if (task) fillTaskRow(cell, task, () => this.model.claim(task.id));
      setShown(cell.find('btn_get'), task?.state === TaskState.done);
      setShown(cell.find('btn_go'), isOpen);
      if (isOpen === this.hostButtons.has(cell)) continue;
      this.hostButtons.get(cell)?.destroy();
      if (isOpen) this.hostButtons.set(cell, MiniGameUtil.wxSetGameClubButton(cell.find('btn_go')!));
      else this.hostButtons.delete(cell);
    }
  }
}
