import { gcore } from '../../src/core/gcore';
import { BaseView } from '../../src/core/view/BaseView';
import { visibleWorlds } from '../../src/engine/draw/cameras';
import { takesClicks } from '../../src/engine/input/clicks';
import { touchTargets } from '../../src/engine/input/touchTargets';
import type { Node } from '../../src/engine/scene/Node';
import { screen } from '../../src/engine/scene/Screen';
import { shownNodes } from '../../src/engine/testing/findShown';
import { InputBlocker } from '../../src/engine/widgets/InputBlocker';

/** The layers of what a player comes back to. */
const HOME = /^Root\/RootCanvas\/\w+\/(game|ui)(\/|$)/;

/** One look at the game. */
export class Sight {
  /** All that shows, from the bottom to the top. */
  readonly shown = [...new Set(visibleWorlds().map(({ world }) => world))].flatMap(world => shownNodes(world));
  /** The topmost node that keeps all touches from what lies below it. */
  readonly cover = findCover();
  /** What shows and lies under no cover. */
  readonly front = this.cover ? this.shown.slice(this.shown.indexOf(this.cover)) : this.shown;
  /** What has to be left again: nothing at home. */
  readonly window = this.findWindow();
  /** The same whenever the player is at the same screen. */
  readonly place = `${this.window?.path} ${this.cover?.path}`;

  get views(): BaseView[] {
    return this.shown.flatMap(node => node.get(BaseView) ?? []);
  }

  private findWindow(): Node | undefined {
    const { dialog, currPanel } = gcore.uiMgr;
    const view = [dialog, currPanel].find(view => view?.node.activeInHierarchy);
    const isCovered = this.cover?.path.startsWith('Root/') && !HOME.test(this.cover.path);
    return view?.node ?? (isCovered ? this.cover : undefined);
  }
}

function findCover(): Node | undefined {
  const corners = [1, screen.width - 1].flatMap(x => [1, screen.height - 1].map(y => touchTargets({ x, y })));
  const keepsTouches = (node: Node) => takesClicks(node) || node.get(InputBlocker)?.enabled;
  return corners[0].find(node => keepsTouches(node) && corners.every(takers => takers.includes(node)));
}
