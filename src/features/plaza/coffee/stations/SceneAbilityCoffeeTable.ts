import { setShown } from '../../../../core/view/widgets';
import type { PointData } from '../../../../engine/pixi';
import { CoffeeOp } from '../../../../names/society/plazaScenes';
import { Actions, Network } from '../../../../net/Network';
import { showDrink } from '../drinks';
import type { ScenePlayerCoffee } from '../ScenePlayerCoffee';
import { WorkPlace } from './WorkPlace';

/** Seconds for which a place is kept for a drink that the server has not confirmed. */
const RESERVED_FOR = 5;

/** A place on the table, and where its drinker stands. */
interface TableSlot {
  name: string;
  seat: PointData;
  /** The recipe of the drink that stands there. */
  order?: string;
  toPlayer?: string;
}

/** The counter over which drinks are served. */
export class SceneAbilityCoffeeTable extends WorkPlace {
  private readonly slots: TableSlot[] = [
    { name: 'slot1', seat: { x: -159, y: -239 } },
    { name: 'slot2', seat: { x: 200, y: -239 } },
  ];

  override excuteTrigger(): void {
    if (this.plate?.canBeServed) this.bar.start();
    this.tell('move');
  }

  /** Puts a drink on the table. */
  serve(recipe: string, to: string): void {
    showDrink(this.field, this.node.find(this.reserve(recipe, to).name), recipe);
  }

  /** Where he stands to drink what waits for him. */
  getOrderPos(playerId: string): PointData | undefined {
    return this.slotOf(playerId)?.seat;
  }

  takeOrder(playerId: string): void {
    const slot = this.slotOf(playerId);
    if (!slot) return;
    slot.order = undefined;
    setShown(this.node.find(`${slot.name}/sprite_cup`), false);
  }

  protected onDone(plate: ScenePlayerCoffee): void {
    const { field } = this;
    const recipe = plate.getOrder();
    // Before the request: the push that sends the orderer to the table may come before the reply.
    const slot = this.reserve(recipe, field.partner?.playerId ?? '');
    const release = field.delay(() => Object.assign(slot, { order: undefined }), RESERVED_FOR);
    const served = field.whileThere(() => {
      field.cancel(release);
      if (slot.order) showDrink(field, this.node.find(slot.name), recipe);
      this.bar.stop();
      plate.clear();
    });
    Network.Instance.send(Actions.CoffeeMakeCoffee, served, recipe, CoffeeOp.served);
  }

  private reserve(order: string, toPlayer: string): TableSlot {
    const [first, second] = this.slots;
    return Object.assign(first.order ? second : first, { order, toPlayer: String(toPlayer) });
  }

  private slotOf(playerId: string): TableSlot | undefined {
    return this.slots.find(({ order, toPlayer }) => order && toPlayer === playerId);
  }
}
