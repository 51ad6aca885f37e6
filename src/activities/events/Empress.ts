import { fillStateCard } from '../../common/claim/fillSlots';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { PassDetail, PassLevel } from '../../model/records/activities/PassDetail';
import { ActivityId } from '../../names/activities/ActivityId';
import { PassTab, TrackState } from '../../names/activities/activity';
import { TaskState } from '../../names/TaskState';
import { TableView3 } from '../../widgets/tables/TableView3';
import { CARD_STATES, type PassSettings, PassWindow } from '../frame/PassWindow';
import { levelsOf } from '../frame/pass';
import { onHeader } from '../frame/timeLine';

const BANNER = 'window/sprite_blame';

/** A pass with two paid tracks. A banner shows its last reward until the list is scrolled to it. */
export class Empress extends PassWindow {
  protected readonly settings: PassSettings = {
    id: ActivityId.Empress,
    opening: 'dialogFirst',
    time: onHeader('text00287'),
    offersAlike: true,
  };

  protected override draw(info: PassDetail): void {
    super.draw(info);
    const last = levelsOf(info).at(-1);
    const state = CARD_STATES[last?.midLock ?? TrackState.ahead] ?? TaskState.running;
    fillStateCard(this.getNode(`${BANNER}/midCard`)!, last?.midReward?.[0], state, () => this.claimTab());
    this.setMaxBlameActive();
  }

  protected override fillLevel(row: Node, level: PassLevel): void {
    super.fillLevel(row, level);
    this.addOnceTask(() => this.setMaxBlameActive());
  }

  private setMaxBlameActive(): void {
    const table = this.findComponent('window/progressView/progressRewardList', TableView3)!;
    this.setShown(BANNER, this.tab === PassTab.progressReward && !table.isLastItemGenerated());
  }
}

registerComponent('Empress', Empress);
