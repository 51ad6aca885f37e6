import type { Node } from '../../engine/scene/Node';

/** What opens and stacks views. A view is named by the path of its prefab and the module that holds it. */
export interface UIManager {
  /** The callback gets the view's node. It does not run when the view could not be opened. */
  openUI(prefabPath: string, module: string, callback?: ((node: Node) => void) | null, ...args: unknown[]): void;
  openCommUI(prefabPath: string, callback?: ((node: Node) => void) | null, ...args: unknown[]): void;
  popPanel(): void;
  getCurPanel(): string | undefined;
  clearPanelStack(): void;
  closeAllDialog(): void;
  getNativeBundleName(module: string): string;
  getPrefabBundleName(module: string): string;
  getResBundleName(module: string): string;
}
