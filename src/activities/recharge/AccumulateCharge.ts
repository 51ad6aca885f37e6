import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { RechargeLadder } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { LadderWindow } from '../frame/LadderWindow';
import { onHeader } from '../frame/timeLine';

interface Theme {
  background: string;
  cell: string;
  isTimed?: boolean;
}

const USUAL: Theme = { background: 'sprite_bg', cell: 'sprite_bg_item2' };

const THEMES: Partial<Record<ActivityId, Theme>> = {
  [ActivityId.leichong51]: { background: 'sprite_bg2', cell: 'sprite_bg_item3', isTimed: true },
  [ActivityId.VoridudiLeichong]: { background: 'sprite_bg3', cell: 'sprite_bg_item4', isTimed: true },
  [ActivityId.DLS_Charge]: { background: 'sprite_bg4', cell: 'sprite_bg_item5' },
};

/** The cumulative recharge, and its three themed copies. */
export class AccumulateCharge extends LadderWindow {
  declare args: [id?: ActivityId];

  protected readonly settings: ActivitySettings = { id: ActivityId.AccumulateCharge, grows: true };
  protected readonly cell = 'prefab_activity_accumulatecharge_node';

  protected override settingsFromArgs(): Partial<ActivitySettings> {
    const time = onHeader('text00218', { fromList: true });
    return { id: this.args[0] ?? this.settings.id, time: this.theme.isTimed ? time : undefined };
  }

  protected override onOpen(): void {
    super.onOpen();
    this.setSpriteNode('window/sprite_bg', this.theme.background, this.module, false);
    this.setShown('window/cd', !!this.theme.isTimed);
  }

  protected override fillGoal(row: Node, goal: RechargeLadder['eventRechargeList'][number]): void {
    super.fillGoal(row, goal);
    this.setSpriteNode(row, this.theme.cell, this.module, false);
  }

  private get theme(): Theme {
    return THEMES[this.args[0] ?? this.settings.id] ?? USUAL;
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-accumulatecharge:prefab_activity_accumulatecharge': AccumulateCharge['args'];
  }
}
registerComponent('AccumulateCharge', AccumulateCharge);
