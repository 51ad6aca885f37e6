import { registerComponent } from '../../../engine/scene/registry';
import { Slider } from '../../../engine/widgets/Slider';
import type { Usage } from '../UseDialog';
import { ChooseBoxDialog } from './ChooseBoxDialog';

/** A choose box; its count can also be dragged. */
export class itemManualDetail extends ChooseBoxDialog {
  protected showUseBar(usage: Omit<Usage, 'count'>): void {
    const { num = 0 } = this.args[1];
    const slider = this.findComponent('window/use/drag', Slider)!;
    const onCount = (count: number) => {
      slider.progress = count / Math.max(num, 1);
    };
    const chooser = this.offerUse({ ...usage, count: [1, num, 1], onCount });
    slider.events.on('slide', progress => chooser.set(Math.ceil(num * progress)), this);
    this.onClickNode('window/use/btn_min', () => chooser.set(1));
    this.onClickNode('window/use/btn_max', () => chooser.set(num));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:item/prefab_itemManualDetail': itemManualDetail['args'];
  }
}
registerComponent('itemManualDetail', itemManualDetail);
