import type { CoffeeEvent, CoffeePlayer, CoffeeRoom, MadeDrink } from '../../../../src/features/plaza/coffee/records';
import {
  COFFEE_RECIPES,
  CoffeeEventType,
  CoffeeOp,
  CoffeePart,
  CoffeeRole,
  fitsOnPlate,
  recipeOf,
} from '../../../../src/names/society/plazaScenes';
import type { Person } from '../../../world/people';
import type { World } from '../../../world/World';
import { payMaker, refreshOrderer } from './barista';
import { playerRecord, rememberOrder } from './pastOrders';

/** Milliseconds that a maker has before he may be sent away. */
const KICK_AFTER = 30_000;

/** A room of the coffee house with its one order. It is not saved, and nothing is given before its end. */
export class Order {
  coffeeType = 0;
  maker?: Person;
  isOver = false;
  /** Those who have been asked to make it. */
  readonly invited = new Set<string>();
  readonly recipeList: MadeDrink[] = [];
  /** The cup and the ingredients that the maker has taken. */
  private plate: number[] = [];
  private kickFrom = 0;

  constructor(
    readonly world: World,
    readonly roomId: number,
    readonly orderer: Person,
    readonly isGuide = false,
  ) {}

  get wantsMaker(): boolean {
    return !this.isOver && this.coffeeType !== 0 && !this.maker;
  }

  get kickCd(): number {
    return this.maker ? Math.max(0, this.kickFrom - this.world.clock.now()) : 0;
  }

  get players(): CoffeePlayer[] {
    const orderer = playerRecord(this.world, this.orderer, CoffeeRole.orderer);
    return this.maker ? [orderer, playerRecord(this.world, this.maker, CoffeeRole.maker)] : [orderer];
  }

  record(): CoffeeRoom {
    const { players, coffeeType, kickCd } = this;
    return {
      players,
      coffeeType,
      kickCd,
      menuList: Object.keys(COFFEE_RECIPES).map(type => ({ type: Number(type) })),
    };
  }

  takeMaker(maker: Person): void {
    this.maker = maker;
    this.plate = [];
    this.kickFrom = this.world.clock.now() + KICK_AFTER;
    this.invited.clear();
    this.tell(this.orderer, { eventType: CoffeeEventType.role_enter, kickCd: KICK_AFTER, ...this.players[1] });
  }

  /** The order stays. */
  loseMaker(): void {
    if (!this.maker) return;
    this.tellBoth({ eventType: CoffeeEventType.role_kick, playerId: this.maker.playerId });
    this.maker = undefined;
  }

  /** The order waits for its orderer; for all others it is over. */
  putAside(): void {
    this.dismissMaker();
    this.invited.clear();
  }

  destroy(): void {
    if (this.isOver) return;
    this.dismissMaker();
    this.tell(this.orderer, { eventType: CoffeeEventType.destroy });
    this.isOver = true;
  }

  /** Clients tell a maker who is sent away that the order has been stopped; they close a destroyed room without a word. */
  private dismissMaker(): void {
    const { maker } = this;
    if (maker) this.tell(maker, { eventType: CoffeeEventType.role_kick, playerId: maker.playerId });
    this.maker = undefined;
  }

  /** A step of the maker, which the orderer sees. What a plate cannot hold is not taken. */
  operate(command: string, args: string): void {
    if (!this.maker) return;
    if (args === 'get') this.take(command);
    this.tell(this.orderer, {
      eventType: CoffeeEventType.role_operate,
      commands: [{ playerId: this.maker.playerId, command, args }],
    });
  }

  /** What stands on the maker's plate. */
  get recipe(): string {
    return recipeOf(this.plate);
  }

  /** The right drink ends the order. */
  serve(recipe: string): void {
    const { orderer, maker, world } = this;
    if (!maker) return;
    const isValid = recipe === COFFEE_RECIPES[this.coffeeType];
    const [drinker, barista] = [world.account(orderer.playerId), world.account(maker.playerId)];
    if (isValid && drinker)
      this.tell(orderer, {
        eventType: CoffeeEventType.coffee_finish,
        ...refreshOrderer(drinker, maker, this.coffeeType),
      });
    if (isValid && barista)
      this.tell(maker, { eventType: CoffeeEventType.coffee_finish, ...payMaker(barista, orderer) });
    this.tellBoth({
      eventType: CoffeeEventType.make_coffee,
      playerId: maker.playerId,
      recipe,
      opType: CoffeeOp.served,
      isValid,
    });
    this.recipeList.push({ recipe, opType: CoffeeOp.served });
    this.plate = [];
    this.isOver = isValid;
    if (isValid) rememberOrder(world, { roomId: this.roomId, players: this.players, recipeList: this.recipeList });
  }

  private take(station: string): void {
    const part = new Map<string, number>(Object.entries(CoffeePart)).get(station);
    const { plate } = this;
    if (station === 'trash' && plate.length > 0) {
      this.recipeList.push({ recipe: this.recipe, opType: CoffeeOp.thrown });
      this.plate = [];
    }
    if (part !== undefined && fitsOnPlate(plate, part)) plate.push(part);
  }

  private tell({ playerId }: Person, event: CoffeeEvent): void {
    const account = this.world.account(playerId);
    if (account) this.world.push(account, 'push@coffee', { event: { event } });
  }

  private tellBoth(event: CoffeeEvent): void {
    for (const person of [this.orderer, this.maker]) if (person) this.tell(person, event);
  }
}
