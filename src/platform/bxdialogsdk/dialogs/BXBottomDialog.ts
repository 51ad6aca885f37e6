/*
 * Slides a panel of choices up over a fading mask, reports the tapped row and then the closing.
 * The state field guards the round trip: showDialog is ignored until the sheet is hidden again,
 * and rows and mask react only while it is 'shown'.
 */
import { onClick } from '../../../engine/input/clicks';
import { Tween } from '../../../engine/motion/tween/Tween';
import { Component } from '../../../engine/scene/Component';
import { registerComponent } from '../../../engine/scene/registry';
import { screen } from '../../../engine/scene/Screen';
import { BXListView, type ListRow } from '../lists/BXListView';

const SECONDS = 0.3;
/** So much of the panel stays below the screen, which lets it overshoot. */
const SUNK = 150;

/** A sheet that slides up with a few choices. A choice, or a tap beside it, sends it down again. */
export class BXBottomDialog extends Component {
  private state: 'hidden' | 'shown' | 'closing' = 'hidden';

  showDialog<Data>(
    choices: readonly ListRow<Data>[],
    onItemSelected: (choice: ListRow<Data>, position: number) => void,
    onDialogClosed: () => void,
  ): void {
    if (this.state !== 'hidden') return;
    this.state = 'shown';
    this.node.active = true;
    const [mask, panel] = [this.node.find('Mask')!, this.node.find('DialogContainer')!];
    // With y counted from the centre, the panel's top edge meets the screen's bottom edge here. A
    // screen of 1280 and a panel of 600 give -940, and the shown position is -940 + 600 - 150 =
    // -490.
    const below = -(screen.height + panel.height) / 2;
    const close = () => {
      if (this.state !== 'shown') return;
      this.state = 'closing';
      new Tween(mask).to(SECONDS, { opacity: 0 }).start();
      new Tween(panel).to(SECONDS, { y: below }, { easing: 'backIn' }).call(hide).start();
    };
    const hide = () => {
      this.state = 'hidden';
      this.node.active = false;
      onDialogClosed();
    };
    panel
      .find('List')!
      .get(BXListView)!
      .createList(choices, (choice, position) => {
        // The choice is reported before the slide down starts, so onItemSelected comes before
        // onDialogClosed. A second tap finds 'closing' and does nothing.
        if (this.state === 'shown') onItemSelected(choice, position);
        close();
      });
    onClick(mask, close);
    mask.opacity = 0;
    panel.y = below;
    new Tween(mask).to(SECONDS, { opacity: 255 }).start();
    new Tween(panel).to(SECONDS, { y: below + panel.height - SUNK }, { easing: 'backOut' }).start();
  }
}

registerComponent('BXBottomDialog', BXBottomDialog);
