import { Actions, Network } from '../../../../net/Network';
import { Ability } from '../../field/Ability';
import { WaitBar } from '../../field/WaitBar';
import type { CoffeeField } from '../CoffeeField';
import type { ScenePlayerCoffee } from '../ScenePlayerCoffee';

/** Seconds that the user has to stand there. */
const NEED_TIME = 1.5;

/** A place of the coffee house at which the maker stands for a moment, until its bar is full. */
export abstract class WorkPlace extends Ability<CoffeeField> {
  protected readonly bar = new WaitBar(this.node, NEED_TIME, () => this.plate && this.onDone(this.plate));

  protected abstract onDone(plate: ScenePlayerCoffee): void;

  override excuteLeaveTrigger(): void {
    this.bar.stop();
  }

  override update(dt: number): void {
    this.bar.update(dt);
  }

  /** The orderer has none. */
  protected get plate(): ScenePlayerCoffee | undefined {
    return this.field.user.coffee;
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
