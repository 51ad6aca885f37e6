import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { TopUILayout } from '../../names/screens/topBar';
import { EQUIP_DRAW_TAB } from '../../names/squad/equip';
import { DRAW_SETTINGS, type DrawSettings, FestivalDraw, NORMAL_POOL } from './FestivalDraw';
import { FESTIVAL_SETTINGS, FestivalView } from './FestivalView';

const FIRST_TIMED_POOL = '1';

/** The lantern festival's draw. */
export class YxCoach extends FestivalDraw {
  protected readonly settings: DrawSettings = {
    ...DRAW_SETTINGS,
    id: ActivityId.YuanxiaoDrop,
    layout: TopUILayout.Yuanxiao,
    tickets: 'tangyuan',
    ticketPicture: 'icon_tangyuan',
    pools: [{ ...NORMAL_POOL, kind: '' }],
    choosePrefab: 'prefab_yuanxiao_choose',
    event: { id: ActivityId.Yuanxiao, button: 'btnTy', prefab: 'prefab_yuanxiaoView' },
    animation: times =>
      times === 1
        ? { name: 'idle1', sound: MusicRes.yxDrop1, soundAt: 0, unblock: 1 }
        : { name: 'idle2', sound: MusicRes.yxDrop10, soundAt: 0.5, unblock: 1 },
  };
}

/** Its points come from draws of equipment, to which a button leads. */
export class YuanxiaoView extends FestivalView {
  protected readonly settings = { ...FESTIVAL_SETTINGS, id: ActivityId.Yuanxiao, targetText: 'text00291' };

  protected override onOpen(): void {
    super.onOpen();
    this.onClickNode('window/progressView/btnGO', () => {
      gcore.uiMgr.closeAllDialog();
      void gcore.uiMgr.openPanel(
        'equipShop/equipShopMain',
        GameModule.Equip,
        EQUIP_DRAW_TAB,
        undefined,
        FIRST_TIMED_POOL,
      );
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-yxcoach:prefab_yuanxiaoView': YuanxiaoView['args'];
  }
}
registerComponent('YxCoach', YxCoach);
registerComponent('YuanxiaoView', YuanxiaoView);
