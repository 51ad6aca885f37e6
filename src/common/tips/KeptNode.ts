import type { ResLoader } from '../../core/assets/ResLoader';
import { core } from '../../core/core';
import type { LayerName } from '../../core/view/Layer';
import { tween } from '../../engine/motion/tween/Tween';
import { tweens } from '../../engine/motion/tween/tweens';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';

const FADE_SECONDS = 0.15;

type UseNode = (node: Node) => void;

/** A node of the common module that is made when it is first needed, and then shown and hidden until its scene ends. */
export class KeptNode {
  private made?: Node;
  private isLoading = false;
  /** What was asked for while the prefab is on its way. */
  private waiting: UseNode[] = [];

  constructor(
    private readonly loader: ResLoader,
    private readonly prefabPath: string,
    private readonly layer: LayerName,
    private readonly setUp: UseNode = () => {},
  ) {}

  /** Nothing before it is made, and after its scene has ended. */
  get node(): Node | undefined {
    return this.made?.parent ? this.made : undefined;
  }

  /** Calls back with the node, hidden until somebody shows it; at once when it is there. */
  use(callback: UseNode): void {
    if (this.node) return callback(this.node);
    this.waiting.push(callback);
    if (this.isLoading) return;
    this.isLoading = true;
    const arrived = (prefab?: Prefab) => {
      this.isLoading = false;
      if (prefab && this.waiting.length) this.make(prefab);
      this.waiting = [];
    };
    this.loader.loadPrefab(this.prefabPath, GameModule.Common, arrived, null, arrived);
  }

  /** Above all else on its layer. */
  show({ fades = true } = {}): void {
    const { node } = this;
    if (!node) return;
    node.siblingIndex = Number.POSITIVE_INFINITY;
    if (fades && !node.active) fadeIn(node);
    node.active = true;
  }

  /** Also what was asked for and is not there yet will not show. */
  hide(): void {
    this.waiting = [];
    if (this.node) this.node.active = false;
  }

  destroy(): void {
    this.waiting = [];
    this.node?.destroy();
  }

  private make(prefab: Prefab): void {
    const node = prefab.instantiate();
    node.active = false;
    core.uiMgr.addNodeToLayer(node, this.layer);
    this.made = node;
    this.setUp(node);
    for (const callback of this.waiting) callback(node);
  }
}

function fadeIn(node: Node): void {
  tweens.stopByTarget(node);
  node.opacity = 0;
  tween(node).to(FADE_SECONDS, { opacity: 255 }).start();
}
