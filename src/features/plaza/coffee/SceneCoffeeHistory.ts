import { CoffeeOp } from '../../../names/society/plazaScenes';
import { Actions, Network } from '../../../net/Network';
import type { CoffeeField } from './CoffeeField';
import type { PastOrder } from './records';
import { drink, playRecipe } from './serving';

/** In seconds: before the first past order, between two, and until the maker follows the orderer in. */
const WAIT = { first: 10, between: 15, maker: 1 };
const AT_ORDER_POINT = { x: -150, y: -474 };

/** Lets two further figures act out past orders, one after another, so that the house is never empty. */
export class SceneCoffeeHistory {
  /** The rooms that have been shown, each followed by a comma. */
  private filter = '';

  constructor(private readonly field: CoffeeField) {}

  /** Ends when the server has no further order, or with the field. */
  async run(): Promise<void> {
    await this.field.wait(WAIT.first);
    for (let order = await this.fetch(); order; order = await this.fetch()) {
      this.filter += `${order.roomId},`;
      await this.replay(order);
      await this.field.wait(WAIT.between);
    }
  }

  private fetch(): Promise<PastOrder | null | undefined> {
    return new Promise(got =>
      Network.Instance.sendWithoutModal(
        Actions.CoffeeGetHistoryOrder,
        this.field.whileThere(({ data }) => got(data.orderInfo)),
        this.filter,
      ),
    );
  }

  private async replay({ players, recipeList }: PastOrder): Promise<void> {
    const { field } = this;
    // Under ids of their own: one of them may come in as the live partner.
    const [ordererData, makerData] = [...players]
      .sort((a, b) => a.coffeeRole - b.coffeeRole)
      .map(player => ({ ...field.recordOf(player), playerId: `past${player.coffeeRole}` }));
    const orderer = await field.addExtra(ordererData);
    await orderer.walkTo(AT_ORDER_POINT);
    await field.wait(WAIT.maker);
    const maker = await field.addExtra(makerData);
    for (const [i, made] of recipeList.entries()) {
      await playRecipe(field, maker, made, ordererData.playerId);
      const isValid = i === recipeList.length - 1;
      if (made.opType === CoffeeOp.served) await drink(field, orderer, { recipe: made.recipe, isValid, other: maker });
    }
    for (const { playerId } of [ordererData, makerData]) field.removeExtra(playerId);
  }
}
