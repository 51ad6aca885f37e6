import { core } from '../../core/core';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { DropRole } from './DropRole';

const SORT_SECONDS = 0.1;

/** The figures of the pool on show, the nearer ones in front. */
export class FeaturedPlayers {
  private skins: readonly string[] = [];
  private sortTask?: number;

  constructor(
    private readonly view: BaseView,
    private readonly floor: Node,
  ) {}

  initRoles(skins: readonly string[]): void {
    this.clearRoles();
    this.skins = skins;
    if (skins.length === 0) return;
    this.sortTask = core.scheduler.intervalTask(() => this.startSort(), SORT_SECONDS);
    this.view.loadPrefab('prefab_drop_role', GameModule.Drop, prefab => {
      if (this.skins !== skins) return;
      for (const skin of skins) new DropRole(this.view, this.floor.addChild(prefab.instantiate()), skin);
    });
  }

  clearRoles(): void {
    core.scheduler.removeTask(this.sortTask);
    this.floor.destroyChildren();
  }

  private startSort(): void {
    for (const [i, figure] of [...this.floor.children].sort((a, b) => b.y - a.y).entries()) figure.siblingIndex = i;
  }
}
