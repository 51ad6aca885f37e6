/*
 * Leads through the goals of a new club as a carousel, opening one page at a time in a subview.
 * Arrows, the start and the closing all go through `openPage` and `closePage`, which share
 * `pages`: a page may arrive after the user has moved on, and the check from `pages.begin()` tells
 * whether it is still wanted.
 */
import { ActivityManager } from '../../common/activity/ActivityManager';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { BaseView } from '../../core/view/BaseView';
import { Latest } from '../../core/view/Latest';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';

/** The goals of a new club, in their order. */
const actyArray = [
  { actyId: ActivityId.BuildTeam, path: UI.activity_buildteam, module: GameModule.Activity_BuildTeam },
  {
    actyId: ActivityId.LeagueOpen,
    path: UI.activity_leagueOpen,
    module: GameModule.Activity_LeagueOpen,
  },
  { actyId: ActivityId.LeagueRush, path: 'prefab_leagueView', module: GameModule.Activity_LeagueRush },
  { actyId: ActivityId.LeagueRush2, path: 'prefab_leagueView2', module: GameModule.Activity_LeagueRush2 },
];

/**
 * Accepts undefined so that the place after the last goal simply counts as not running.
 */
const runs = (id: ActivityId | undefined) => id !== undefined && !!ActivityManager.Instance.getActivity(id);

/** Shows one of the four goals at a time. A page gets the node "content", into which it moves by itself. */
export class ActivityMix extends WindowDialog {
  declare args: [startPage?: number | null];

  private openIndex = 0;
  private readonly pages = new Latest(this);

  override handleClose(): void {
    // The page is given up first, so that its destruction no longer counts as wanted and does not
    // call `handleClose` again.
    this.closePage();
    super.handleClose();
  }

  protected onOpen(): void {
    this.onClickNode('btnLast', () => this.turnTo(this.openIndex - 1));
    this.onClickNode('btnNext', () => this.turnTo(this.openIndex + 1));
    core.message.on(Events.Event_BuildTeam_ManualClose, this.handleClose, this);
    core.message.on(Events.Event_LeagueOpen_Close_Manual, this.handleClose, this);
    // While LeagueRush2 runs it wins over the start page asked for, with index 3 of the four;
    // without either, the first page opens.
    this.openPage(runs(ActivityId.LeagueRush2) ? actyArray.length - 1 : (this.args[0] ?? 0));
  }

  protected override onLeave(): void {
    this.pages.drop();
  }

  private turnTo(index: number): void {
    this.closePage();
    this.openPage(index);
  }

  private closePage(): void {
    this.pages.drop();
    core.message.dispatchEvent(Events.Event_ActivityMix_close);
  }

  private openPage(index: number): void {
    const { path, module } = actyArray[index] ?? actyArray[0]!;
    const content = this.getNode('content');
    const isWanted = this.pages.begin();
    const arrived = (page: Node) => {
      // The user has turned on or left while this page was loading, so it is closed as soon as it
      // comes.
      if (!isWanted()) return page.get(BaseView)?.close();
      // Without its page, nothing would be left of the carousel but its arrows.
      page.on('destroyed', () => isWanted() && this.handleClose());
    };
    this.openIndex = index;
    this.setShown('btnLast', index > 0);
    // Going forward needs a running activity, going back does not. At index 3 there is no next
    // entry, and the arrow is hidden.
    this.setShown('btnNext', runs(actyArray[index + 1]?.actyId));
    void this.openSubViewWithCallback(path, module, arrived, content);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-mix:prefab_activityMix': ActivityMix['args'];
  }
}
registerComponent('ActivityMix', ActivityMix);
