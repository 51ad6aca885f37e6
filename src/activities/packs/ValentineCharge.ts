import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { COUNTED_DOWN } from '../frame/countedDown';
import { showLinkedProgress } from '../frame/linkedProgress';
import { FestivalPackWindow } from './FestivalPackWindow';
import type { ValentinePacksInfo } from './records';

const WITH_STARS = 1;

/** The packs of Valentine's Day. */
export class ValentineCharge extends FestivalPackWindow<ValentinePacksInfo> {
  protected readonly settings: ActivitySettings = { ...COUNTED_DOWN, id: ActivityId.ValentinePack };
  protected override readonly withPrize = true;

  protected override draw(info: ValentinePacksInfo): void {
    const strip = this.getNode('window/liangou');
    super.draw(info);
    if (strip && info.style === WITH_STARS) showLinkedProgress(strip, info);
  }
}

registerComponent('ValentineCharge', ValentineCharge);
