import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { fitsOnPlate, isCup, recipeOf, ScenePlayerAnim } from '../../../names/society/plazaScenes';
import { CARRY_BONE } from '../../../town/walk/figure/WalkerLook';
import type { ScenePlayer } from '../scene/ScenePlayer';
import { changeDrink } from './drinks';

const PLATE_AT = { x: -13, y: -18.5 };

/** The plate that a maker carries: a cup, and up to two ingredients. */
export class ScenePlayerCoffee {
  private parts: number[] = [];
  private plate?: Node;

  constructor(private readonly player: ScenePlayer) {
    player.field.loadPrefab('prefab_coffee_plate', GameModule.Scene_Coffee, prefab => {
      const holder = player.node.find('body/hold_front');
      if (!holder) return;
      player.look.attach(CARRY_BONE, holder);
      this.plate = holder.addChild(prefab.instantiate());
      this.plate.position = PLATE_AT;
      this.draw();
    });
  }

  hasCup(): boolean {
    return this.parts.length > 0;
  }

  /** Whether this part can be added. */
  takes(part: number): boolean {
    return fitsOnPlate(this.parts, part);
  }

  get canBeServed(): boolean {
    return this.parts.length > 1;
  }

  add(part: number): void {
    if (!this.takes(part)) return;
    this.parts.push(part);
    if (isCup(part)) this.player.setClips(ScenePlayerAnim.tuopanIdle, ScenePlayerAnim.move2);
    this.draw();
  }

  /** The recipe of what stands on it. */
  getOrder(): string {
    return recipeOf(this.parts);
  }

  clear(): void {
    this.parts = [];
    this.player.setClips(ScenePlayerAnim.idle, ScenePlayerAnim.move1);
    this.draw();
  }

  private draw(): void {
    setShown(this.plate, this.hasCup());
    if (this.plate && this.hasCup()) changeDrink(this.player.field, this.plate, this.getOrder());
  }
}
