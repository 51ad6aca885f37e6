import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import type { PointData } from '../../../engine/pixi';
import { Events } from '../../../names/Events';
import {
  COFFEE_SPOTS,
  CoffeeEventType,
  CoffeeOp,
  CoffeePart,
  type CoffeeStation,
} from '../../../names/society/plazaScenes';
import type { ScenePlayer } from '../scene/ScenePlayer';
import type { CoffeeField } from './CoffeeField';
import { SceneCoffeeOrderFinish } from './panels/SceneCoffeeOrderFinish';
import type { CoffeeEvent, CoffeeResult, MakeCoffeeEvent, StationCommand } from './records';
import { drink, playRecipe } from './serving';

const SPOTS = new Map<string, PointData>(Object.entries(COFFEE_SPOTS));

/** Plays on the field what the server tells of the room. */
export class CoffeeEvents {
  /** The right drink is being drunk. The room is over on the server, and the scene closes by itself. */
  isServed = false;
  private coffee_result?: CoffeeResult;

  constructor(private readonly field: CoffeeField) {}

  handle(event: CoffeeEvent): void {
    switch (event.eventType) {
      case CoffeeEventType.make_coffee:
        return void this.takeDrink(event);
      case CoffeeEventType.role_enter:
        this.field.btns.showKick(event.kickCd);
        this.field.addPartner(event);
        return core.message.dispatchEvent(Events.Event_Coffee_EnterRole);
      case CoffeeEventType.coffee_finish:
        this.coffee_result = event;
        return;
      case CoffeeEventType.role_kick:
        return this.remove(String(event.playerId));
      case CoffeeEventType.destroy:
        return this.field.close();
      case CoffeeEventType.role_operate:
        for (const command of event.commands) this.operate(command);
    }
  }

  private remove(playerId: string): void {
    const { field } = this;
    if (playerId === field.user.data.playerId) {
      toast('text00906');
      return field.close();
    }
    field.removePartner();
  }

  private operate({ playerId, command, args }: StationCommand): void {
    const [maker, spot] = [this.field.getNpc(playerId), SPOTS.get(command)];
    const station = this.field.stationNamed(command);
    if (!maker || !spot) return;
    if (args === 'move') maker.autoMove(spot, () => station?.setWorking(true));
    if (args === 'get' && station) maker.coffee?.add(CoffeePart[command as CoffeeStation]);
    if (args === 'get' && !station) maker.coffee?.clear();
    if (args === 'leave' && station) {
      maker.idle();
      station.setWorking(false);
    }
  }

  private async takeDrink(event: MakeCoffeeEvent): Promise<void> {
    const { field } = this;
    const { user, btns, partner } = field;
    const other = partner && field.getNpc(partner.playerId);
    const [drinker, maker] = field.isOrderer ? [user, other] : [other, user];
    const isDrunk = event.opType === CoffeeOp.served && !!drinker;
    this.isServed = isDrunk && event.isValid;
    btns.hideKick();
    if (field.isOrderer) await this.bringToTable(event, maker);
    if (!isDrunk) return btns.showKick();

    field.joystick.stop();
    await field.guide?.excute();
    await drink(field, drinker, { ...event, other: maker });
    field.joystick.resume();
    if (event.isValid) return this.finish();
    drinker.setOrderActive(true);
    drinker.idle();
    if (field.partner) btns.showKick();
  }

  /** In the tutorial the partner has told none of his steps: he walks them all now. */
  private async bringToTable(event: MakeCoffeeEvent, maker?: ScenePlayer): Promise<void> {
    const { field } = this;
    const to = field.user.data.playerId;
    if (maker && field.isGuided) return playRecipe(field, maker, event, to);
    maker?.coffee?.clear();
    if (event.opType === CoffeeOp.served) field.table?.serve(event.recipe, to);
  }

  private finish(): void {
    if (this.coffee_result) new SceneCoffeeOrderFinish(this.field, this.coffee_result).show();
    else this.field.close();
  }
}
