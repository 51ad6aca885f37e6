import type { ScenePlayerCoffee } from '../ScenePlayerCoffee';
import { WorkPlace } from './WorkPlace';

/** The bin, into which a maker empties his plate. */
export class SceneAbilityCoffeeTrash extends WorkPlace {
  override excuteTrigger(): void {
    if (this.plate?.hasCup()) this.bar.start();
    this.tell('move');
  }

  protected onDone(plate: ScenePlayerCoffee): void {
    this.tell('get', () => {
      plate.clear();
      this.bar.stop();
    });
  }
}
