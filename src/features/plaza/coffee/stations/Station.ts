import { toast } from '../../../../common/tips/toast';
import { Skeleton } from '../../../../engine/motion/skeleton/Skeleton';
import { CoffeePart, type CoffeeStation, isCup } from '../../../../names/society/plazaScenes';
import type { ScenePlayerCoffee } from '../ScenePlayerCoffee';
import { WorkPlace } from './WorkPlace';

/** A shelf of cups, or the machine of an ingredient. */
export class Station extends WorkPlace {
  private readonly part = CoffeePart[this.building.data.name as CoffeeStation];

  override excuteTrigger(): void {
    const { plate, part } = this;
    if (!plate) return;
    if (plate.takes(part)) {
      this.bar.start();
      this.setWorking(true);
      this.tell('move');
    } else if (isCup(part)) toast('text00901');
    else if (!plate.hasCup()) toast('text00900');
  }

  override excuteLeaveTrigger(): void {
    this.bar.stop();
    this.setWorking(false);
    this.tell('leave');
  }

  setWorking(isWorking: boolean): void {
    this.node
      .find('sprite_building')!
      .get(Skeleton)!
      .play(isWorking ? 'idle2' : 'idle1', true);
  }

  protected onDone(plate: ScenePlayerCoffee): void {
    plate.add(this.part);
    this.excuteLeaveTrigger();
    this.tell('get');
  }
}
