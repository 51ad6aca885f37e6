import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { PassTab, TrackState } from '../../names/activities/activity';
import { type PassSettings, PassWindow } from '../frame/PassWindow';
import { scrollToOpenLine } from '../frame/rows';
import { PASS_TIME } from './passTime';
import type { SummerPassDetail } from './records';

const ROWS_IN_SIGHT = 4;

/** The summer's pass: it has daily tasks, and sells its levels. */
export class DLSpass extends PassWindow<SummerPassDetail> {
  declare args: [id?: ActivityId];
  protected readonly settings: PassSettings = {
    id: ActivityId.DLS_Pass,
    opening: 'dialogFirst',
    topText: 'text00232',
    levelRow: 'dls_pass/prefab_lineNode',
    time: { ...PASS_TIME, key: 'text01883' },
  };

  /** After a purchase of levels. */
  refreshThen(done: () => void): void {
    this.model.fetch(done, done);
  }

  protected override draw(info: SummerPassDetail): void {
    // Its two tracks say by themselves whether they are bought.
    super.draw({ ...info, open: undefined });
    this.setShown('window/btn_buylv', info.lv < info.maxLv);
    this.setLabel('window/btn_buylv/txt', getText('text01882'));
    this.onClickNode(
      'window/btn_buylv',
      () => void gcore.uiMgr.openUI('dls_pass/prefab_buyLvDetail', this.module, null, this, info),
    );
    if (this.tab === PassTab.progressReward) this.scollToCurLv();
  }

  protected override scollToCurLv(): void {
    scrollToOpenLine(this.levels, ({ lowLock }) => lowLock !== TrackState.claimed, ROWS_IN_SIGHT);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-dls:dls_pass/prefab_dlspass': DLSpass['args'];
  }
}
registerComponent('DLSpass', DLSpass);
