import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { isCup, MOST_INGREDIENTS, ScenePlayerAnim } from '../../../names/society/plazaScenes';
import type { ScenePlayer } from '../scene/ScenePlayer';
import { showDrink } from './drinks';

const PLATE_BONE = 'root/bone/kudang/qugan/qugan2/tou/box';
const PLATE_AT = { x: -13, y: -18.5 };

/** The plate that a maker carries: a cup, and up to two ingredients. */
export class ScenePlayerCoffee {
  private cup?: number;
  private resList: number[] = [];
  private plate?: Node;

  constructor(private readonly player: ScenePlayer) {
    player.field.loadPrefab('prefab_coffee_plate', GameModule.Scene_Coffee, prefab => {
      const holder = player.node.find('body/hold_front');
      if (!holder) return;
      player.look.attach(PLATE_BONE, holder);
      this.plate = holder.addChild(prefab.instantiate());
      this.plate.position = PLATE_AT;
      this.draw();
    });
  }

  hasCup(): boolean {
    return this.cup !== undefined;
  }

  /** Whether this part can be added. */
  takes(part: number): boolean {
    if (isCup(part)) return !this.hasCup();
    return this.hasCup() && this.resList.length < MOST_INGREDIENTS && !this.resList.includes(part);
  }

  get canBeServed(): boolean {
    return this.resList.length > 0;
  }

  add(part: number): void {
    if (!this.takes(part)) return;
    if (isCup(part)) {
      this.cup = part;
      this.player.setClips(ScenePlayerAnim.tuopanIdle, ScenePlayerAnim.move2);
    } else this.resList = [...this.resList, part].sort((a, b) => a - b);
    this.draw();
  }

  /** The recipe of what stands on it. */
  getOrder(): string {
    return [this.cup, ...this.resList].join(',');
  }

  clear(): void {
    this.cup = undefined;
    this.resList = [];
    this.player.setClips(ScenePlayerAnim.idle, ScenePlayerAnim.move1);
    this.draw();
  }

  private draw(): void {
    setShown(this.plate, this.hasCup());
    if (this.plate && this.hasCup()) showDrink(this.player.field, this.plate, this.getOrder());
  }
}
