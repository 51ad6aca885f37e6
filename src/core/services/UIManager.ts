import type { Node } from '../../engine/scene/Node';
import type { BaseView } from '../view/BaseView';
import type { LayerName } from '../view/Layer';

export type OpenCallback = (node: Node) => void;

/** What opens and stacks views. A view is named by the path of its prefab and the module that holds it. */
export interface UIManager {
  /**
   * The callback gets the view's node; it does not run when the view could not be opened. Whoever must know that waits
   * for the answer: the same node, or null. It never rejects.
   */
  openUI(prefabPath: string, module: string, callback?: OpenCallback | null, ...args: unknown[]): Promise<Node | null>;
  openCommUI(prefabPath: string, callback?: OpenCallback | null, ...args: unknown[]): Promise<Node | null>;
  /** For closing views: destroys the node, and lets go of the prefab as the view's close type says. */
  release(view: BaseView): void;
  closeDialog(view: BaseView): void;
  /** With `block`, nothing below the layer can be touched any more. Without such a layer nothing happens. */
  addNodeToLayer(node: Node, layer: LayerName, block?: boolean): void;
  popPanel(): void;
  getCurPanel(): string | undefined;
  stackIsEmpty(): boolean;
  clearPanelStack(): void;
  clearPanelStackAndCloseCurrPanel(): void;
  closeAllDialog(): void;
  getNativeBundleName(module: string): string;
  getPrefabBundleName(module: string): string;
  getResBundleName(module: string): string;
}
