import type { BaseNode } from '../../core/view/BaseNode';
import type { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { GameModule } from '../../names/GameModule';

/** The pet that each figure shows or waits for. */
const pets = new WeakMap<Skeleton, string>();

/** The figure is empty until the pet is there; of several pets asked for, the last one comes. */
export function showPet(cards: BaseNode, figure: Skeleton, pet: string, done?: () => void): void {
  pets.set(figure, pet);
  let arrived = false;
  cards.resLoader.loadSpine(
    `spine/${pet}/spine`,
    GameModule.Pet,
    asset => {
      if (pets.get(figure) !== pet) return;
      arrived = true;
      figure.skeleton = asset;
      figure.play('idle', true);
      done?.();
    },
    figure,
  );
  if (!arrived) figure.skeleton = null;
}
