import { TipManager } from '../../../../common/tips/TipManager';
import { toast } from '../../../../common/tips/toast';
import { gcore } from '../../../../core/gcore';
import { getText } from '../../../../core/text/LanguageMgr';
import type { Node } from '../../../../engine/scene/Node';
import { GameModule } from '../../../../names/GameModule';
import { Actions, Network } from '../../../../net/Network';
import { Door } from '../../field/Door';
import type { CoffeeField } from '../CoffeeField';

/** Opens the list of those who may be asked to make the drink. */
export const openInvitation = (field: CoffeeField): void =>
  void gcore.uiMgr.openUI('prefab_coffeeInvite', GameModule.CoffeeInvite, null, field);

/** Where one orders, and then looks for somebody to make it. */
export class SceneAbilityCoffeeOrder extends Door<CoffeeField> {
  private menu?: Promise<Node | null>;

  protected enter(): void {
    const { field } = this;
    if (field.room.coffeeType === 0) void this.openMenu();
    else if (field.partner) toast('text00904');
    else openInvitation(field);
  }

  /** Only one: a walker may come onto the mark again while it loads. */
  private async openMenu(): Promise<void> {
    if (this.menu && (await this.menu)?.isValid) return;
    this.menu = gcore.uiMgr.openUI('ui/prefab_menu', GameModule.Scene_Coffee, null, this.field);
  }
}

/** The door. It lets nobody out while a partner is there, nor who has come back to his order. */
export class SceneAbilityCoffeeExit extends Door<CoffeeField> {
  protected enter(): void {
    const { inGuide, canQuit, room, close } = this.field;
    const quit = () => Network.Instance.send(Actions.CoffeeQuit, close);
    if (inGuide) toast('text00902');
    else if (!canQuit) toast('text00903');
    else if (room.coffeeType === 0) quit();
    else TipManager.Instance.showWindow(getText('text01533'), getText('text01790'), getText('text01222'), quit);
  }
}
