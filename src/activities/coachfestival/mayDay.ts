import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { MusicRes } from '../../names/MusicRes';
import { TopUILayout } from '../../names/screens/topBar';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { DRAW_SETTINGS, type DrawSettings, FestivalDraw, NORMAL_POOL } from './FestivalDraw';
import { FESTIVAL_SETTINGS, FestivalView } from './FestivalView';

/** The May-day draw, which also has a senior pool. */
export class WyCoach extends FestivalDraw {
  declare args: [id?: ActivityId | null];
  protected readonly settings: DrawSettings = {
    ...DRAW_SETTINGS,
    id: ActivityId.WuYiCoach,
    layout: TopUILayout.Wuyi,
    tickets: 'wuyichuanpiao',
    ticketPicture: 'icon_chuanpiao',
    pools: [
      NORMAL_POOL,
      { list: 'seniorCoachList', slots: ['mid'], kind: 1, countText: 'text02019', fullText: 'text02018' },
    ],
    choosePrefab: 'prefab_wuyi_choose',
    event: { id: ActivityId.WuYi, button: 'btnYx', prefab: 'prefab_wuyiView' },
    animation: () => ({ name: 'idle1', sound: MusicRes.Drop_wuyiyouxue, soundAt: 0, unblock: 0.2 }),
  };

  protected override settingsFromArgs(): Partial<ActivitySettings> {
    return { id: this.args[0] ?? this.settings.id };
  }

  protected override onOpen(): void {
    super.onOpen();
    this.onClickNode('btnTip', () => gcore.uiMgr.openUI('prefab_wyTip', this.module));
  }
}

export class WuyiView extends FestivalView {
  protected readonly settings = {
    ...FESTIVAL_SETTINGS,
    id: ActivityId.WuYi,
    targetText: 'text02017',
    packStyle: { locks: true },
    selling: { withPrize: true },
  };
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-wycoach:prefab_wuyiView': WuyiView['args'];
    'activity-wycoach:prefab_wycoach': WyCoach['args'];
  }
}
registerComponent('WyCoach', WyCoach);
registerComponent('WuyiView', WuyiView);
