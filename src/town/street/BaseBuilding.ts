/*
 * Puts one prop into the town from its record and adapts it to the tasks already done. The node
 * comes with the spawn's callback, which sets rank, pictures and parts before it reports. Later
 * the story changes the same parts through the public methods, which find nothing to change while
 * the node is not there.
 */
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { SortIndex } from '../../widgets/layouts/SortIndex';
import type { WalkField } from '../walk/WalkField';
import type { BuildingRecord } from './levels';
import { isTaskDone } from './taskProgress';

/** One prop of the street, which looks as the story has left it. */
export class BaseBuilding {
  /** There once it has loaded. */
  ui?: Node;

  constructor(
    readonly data: BuildingRecord,
    private readonly town: WalkField,
  ) {}

  /**
   * Serves both as the ending of the prefab's path and as the key by which `CityBuilding` finds
   * the prop.
   */
  get name(): string {
    return this.data.buildingName;
  }

  init(onReady?: (() => void) | null): void {
    const { layer, pos, index, fixedTask, nextTask, showPicTask, hideColliderTask } = this.data;
    this.town.spawn(`city/mid/prefab_city_mid_building_${this.name}`, layer, pos, ui => {
      this.ui = ui;
      this.setSiblingIndex(index);
      // Tasks that a record leaves out change nothing, so the prefab's own look stays. If both
      // picture tasks are done, the next pattern is asked for after the mended one.
      if (fixedTask && isTaskDone(fixedTask)) this.changePattern2();
      if (nextTask && isTaskDone(nextTask)) this.changeNextPattern();
      // These two run opposite ways: a finished `showPicTask` brings the picture out, a finished
      // `hideColliderTask` takes the collider away. While unfinished, the picture is hidden and
      // the collider shown.
      if (showPicTask) this.showPart('sprite_building', isTaskDone(showPicTask));
      if (hideColliderTask) this.showPart('collider', !isTaskDone(hideColliderTask));
      onReady?.();
    });
  }

  /** Its rank among the buildings: higher ones are drawn over lower ones. */
  setSiblingIndex(index: number): void {
    // The rank is kept in a component on the node, added if it is missing; the order on screen
    // follows with the restacking.
    if (this.ui) this.ui.getOrAdd(SortIndex).index = index;
    this.town.restack();
  }

  openCollider(): void {
    this.showPart('collider', true);
  }

  hideCollider(): void {
    this.showPart('collider', false);
  }

  showBuilding(): void {
    this.showPart('sprite_building', true);
  }

  hideBuilding(): void {
    this.showPart('sprite_building', false);
  }

  /** Shows it mended. */
  changePattern2(onShown?: () => void): void {
    this.setPicture(`mid/field/sprite_mid_${this.data.fixedSprite}`, onShown);
  }

  /** Shows what it becomes. */
  changeNextPattern(onShown?: () => void): void {
    // A record with a `nextTask` must name this sprite. Unlike `fixedSprite`, which is only the
    // end of a file name, it holds the whole path below "textures/city".
    this.setPicture(this.data.nextPatternSprite!, onShown);
  }

  /** By its path below "textures/city". */
  setPicture(path: string, onShown?: () => void): void {
    const picture = this.ui?.find('sprite_building');
    this.town.setSpriteFrame2(picture, `textures/city/${path}/spriteFrame`, GameModule.Main, onShown);
  }

  hide(): void {
    setShown(this.ui, false);
  }

  destroy(): void {
    this.ui?.destroy();
  }

  private showPart(name: string, isShown: boolean): void {
    setShown(this.ui?.find(name), isShown);
  }
}
