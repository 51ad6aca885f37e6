import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import type { TopRes } from '../../names/screens/topBar';
import { BaseResources } from './BaseResources';
import { counters } from './counters';
import type { BarLayout } from './ResConfig';

const SLOTS = 4;

/** The row of currencies. It lies on the layer that its layout names, apart from the rest of the bar. */
export class Resources {
  private list: BaseResources[] = [];

  constructor(
    private readonly root: BaseView,
    readonly node: Node,
  ) {}

  /** Makes all counters anew, also for the layout that shows already. */
  show({ res, resLayer }: BarLayout): void {
    this.destroy();
    for (let i = 0; i < SLOTS; i++) {
      const slot = this.node.find(`res${i}`)!;
      const type = res[i];
      slot.active = type !== undefined;
      if (type) this.list.push(new (counters[type] ?? BaseResources)(this.root, slot, type));
    }
    for (const counter of this.list) counter.init();
    gcore.uiMgr.addNodeToLayer(this.node, resLayer);
  }

  updateNum(): void {
    for (const counter of this.list) counter.updateNum();
  }

  checkOpenFunc(): void {
    for (const counter of this.list) counter.checkOpenFunc();
  }

  /** Holds until the layout changes. */
  hideBtn(type: TopRes): void {
    this.list.find(counter => counter.type === type)?.hideBtn();
  }

  showBtn(type: TopRes): void {
    this.list.find(counter => counter.type === type)?.showBtn();
  }

  destroy(): void {
    for (const counter of this.list) counter.destroy();
    this.list = [];
  }
}
