import { WindowDialog } from '../../../../common/screen/WindowDialog';
import { registerComponent } from '../../../../engine/scene/registry';
import { Button } from '../../../../engine/widgets/Button';
import { triggerGuide } from '../../../../model/guideEvents';
import { Events } from '../../../../names/Events';
import { Actions, Network } from '../../../../net/Network';
import type { CoffeeField } from '../CoffeeField';
import { openInvitation } from '../stations/guestPoints';

const LINES = [1, 2, 3].map(line => `window/line${line}/btnGrid`);

/** The three drinks, of which the orderer picks one. */
export class CoffeeMenu extends WindowDialog {
  declare args: [field: CoffeeField];
  protected override readonly settings = { closers: ['mask', 'btn_close'] };
  private selectType = 0;

  protected onOpen(): void {
    for (const [i, line] of LINES.entries()) this.onClickNode(line, () => this.select(i));
    this.select(0);
    this.onClickNode('window/btnPick', this.order);
    triggerGuide(Events.Event_Guide_Trigger_EnterCoffeeOrder);
  }

  private select(index: number): void {
    for (const [i, line] of LINES.entries()) {
      this.setShown(`${line}/selected`, i === index);
      this.findComponent(line, Button)!.interactable = i !== index;
    }
    this.selectType = this.args[0].room.menuList[index].type;
  }

  private order(): void {
    const [field] = this.args;
    const type = this.selectType;
    const ordered = field.whileThere(() => {
      field.inGuide = !!field.room.isGuide;
      field.setOrder(type);
      field.refresh();
      this.handleClose();
      openInvitation(field);
    });
    // Without an order the lesson can't end: the door is open again.
    const refused = () => {
      field.inGuide = false;
    };
    Network.Instance.ask(Actions.CoffeeCreateOrder, ordered, refused, type);
  }
}

declare module '../../../../core/view/Views' {
  interface Views {
    'scene-coffee:ui/prefab_menu': CoffeeMenu['args'];
  }
}
registerComponent('CoffeeMenu', CoffeeMenu);
