import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import type { PassLevel } from '../../model/records/PassDetail';
import { ActivityId } from '../../names/ActivityId';
import { PassTab, TrackState } from '../../names/activity';
import { type PassSettings, PassWindow } from '../frame/PassWindow';
import { PASS_TIME } from './passTime';
import type { SummerPassDetail } from './records';

/** So many rows are in sight: the list scrolls no further than to the first of the last ones. */
const LAST_ROWS = 4;

/** The line to bring to the top: the first whose free reward is not claimed. */
export function firstUnclaimedLine(levels: readonly PassLevel[]): number {
  const last = Math.max(0, levels.length - LAST_ROWS);
  const first = levels.findIndex(({ lowLock }) => lowLock !== TrackState.claimed);
  return first < 0 ? last : Math.min(first, last);
}

/** The summer's pass: it has daily tasks, and sells its levels. */
export class DLSpass extends PassWindow<SummerPassDetail> {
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
    super.draw(info);
    this.setShown('window/btn_buylv', info.lv < info.maxLv);
    this.setLabel('window/btn_buylv/txt', getText('text01882'));
    this.onClickNode(
      'window/btn_buylv',
      () => void gcore.uiMgr.openUI('dls_pass/prefab_buyLvDetail', this.module, null, this, info),
    );
    if (this.tab === PassTab.progressReward) this.scollToCurLv();
  }

  protected override scollToCurLv(): void {
    const line = firstUnclaimedLine(this.levels.records);
    if (line >= 2) this.levels.scrollToLine(line);
  }
}

registerComponent('DLSpass', DLSpass);
