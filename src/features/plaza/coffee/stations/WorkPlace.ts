import { Actions, Network } from '../../../../net/Network';
import { Ability } from '../../field/Ability';
import { showFill } from '../../field/showFill';
import type { CoffeeField } from '../CoffeeField';
import type { ScenePlayerCoffee } from '../ScenePlayerCoffee';

/** Seconds that the user has to stand there. */
const NEED_TIME = 1.5;

/** A place of the coffee house at which the maker stands for a moment, until its bar is full. */
export abstract class WorkPlace extends Ability<CoffeeField> {
  /** None while nobody works. */
  private time?: number;

  protected abstract onDone(plate: ScenePlayerCoffee): void;

  override excuteLeaveTrigger(): void {
    this.stop();
  }

  override update(dt: number): void {
    if (this.time === undefined) return;
    this.time += dt;
    showFill(this.node, this.time / NEED_TIME);
    if (this.time < NEED_TIME) return;
    this.time = undefined;
    if (this.plate) this.onDone(this.plate);
  }

  /** The orderer has none. */
  protected get plate(): ScenePlayerCoffee | undefined {
    return this.field.user.coffee;
  }

  protected start(): void {
    this.time = 0;
    showFill(this.node, 0);
  }

  protected stop(): void {
    this.time = undefined;
    showFill(this.node);
  }

  /** Lets the partner see what the user does here. Without a waiting screen, which would take the stick from him. */
  protected tell(action: 'move' | 'get' | 'leave', onReply: () => void = () => {}): void {
    if (!this.plate) return;
    Network.Instance.sendWithoutModal(
      Actions.CoffeeSendCommand,
      this.field.whileThere(onReply),
      this.building.data.name,
      action,
    );
  }
}
