import type { AfterClaim } from '../claim/claim';
import { WindowDialog } from '../screen/WindowDialog';
import { CountChooser } from '../shop/CountChooser';
import { toast } from '../tips/toast';

/** How a dialog uses its item. */
export interface Usage {
  /** The count that it opens with, and how far that goes. */
  count: [first: number, highest: number, lowest?: number];
  /** Asks the server, as a rule with `claim`. */
  send(count: number, after: AfterClaim): void;
  /** Tells the opener that the item has been used. */
  refresh?: (() => void) | null;
  onCount?(count: number): void;
}

/** A dialog about an item of which some may be used, by its bar "window/use". It closes when they have been. */
export abstract class UseDialog extends WindowDialog {
  protected override readonly settings = { grows: true };

  protected offerUse({ count, send, refresh, onCount }: Usage): CountChooser {
    const chooser = new CountChooser(this, 'window/use/count', onCount);
    const refetch = () => {
      refresh?.();
      this.handleClose();
    };
    chooser.set(...count);
    this.onClickNode('window/use/btn_use', () =>
      chooser.count ? send(chooser.count, { refetch }) : toast('text00538'),
    );
    return chooser;
  }

  /** For who only looks: the window closes up over the bar. */
  protected hideUseBar(): void {
    const [frame, bar] = [this.getNode('window')!, this.getNode('window/use')!];
    bar.active = false;
    frame.height -= bar.height;
    for (const part of frame.children) part.y -= bar.height / 2;
  }
}
