import { getText } from '../../../core/text/LanguageMgr';
import { LayerName } from '../../../core/view/Layer';
import type { CheerInfo } from '../../../model/records/competitions/tournament';
import { SubWindow } from '../SubWindow';

/** In whole per cent, rounded down. A hundred times 0.29 is a hair below 29. */
export const cheerBonus = ({ guwuEffect }: CheerInfo): number =>
  Math.floor(Number((Number(guwuEffect.split('=')[1]) * 100).toFixed(6)));

/** Asks before a cheer is spent. */
export class CheerWindow extends SubWindow {
  protected readonly layer = LayerName.Dialog;
  private callback?: () => void;

  open(cheer: CheerInfo, callback: () => void): void {
    this.callback = callback;
    this.init(() => {
      this.ui.active = true;
      this.setLabel('window/label_attr', getText('text00013', cheerBonus(cheer)));
    });
  }

  protected clickOk(): void {
    this.callback?.();
    this.hide();
  }
}
