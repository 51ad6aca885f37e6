import { guarded } from '../../../engine/errors';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { core } from '../../core';
import { EventMessage } from '../../EventMessage';
import { Logger } from '../../log/Logger';
import { toError } from '../../log/stackText';
import type { BaseLoadModal } from '../BaseLoadModal';
import { BaseView } from '../BaseView';
import { ModuleCommon, TAG } from './constants';
import type { PrefabCache } from './PrefabCache';

export type OpenCallback = (node: Node) => void;

/** The callback gets the view's node. So does whoever waits, or null when the view could not be opened; it never rejects. */
export type OpenUI = (
  prefabPath: string,
  module: string,
  callback?: OpenCallback | null,
  ...args: unknown[]
) => Promise<Node | null>;

/** Makes a new view from its prefab on each call. In its `onCreate` the view puts itself on a layer. */
export class ViewOpener {
  /** Covers the screen while a view takes long to load. */
  loadModal?: BaseLoadModal;

  constructor(
    private readonly prefabs: PrefabCache,
    private readonly currScene: () => unknown,
  ) {}

  readonly openUI: OpenUI = async (prefabPath, module, callback, ...args) => {
    guarded('load modal', () => this.loadModal?.onEnter(prefabPath));
    const node = await this.open(prefabPath, module, args);
    if (node && module === GameModule.Mission) core.message.dispatchEvent(EventMessage.GAME_OPENPANEL);
    if (node) guarded(`callback of ${module}/${prefabPath}`, () => callback?.(node));
    // Last: a callback that opens the next view keeps the screen covered.
    guarded('load modal', () => this.loadModal?.onExit(prefabPath));
    return node;
  };

  readonly openCommUI = (
    prefabPath: string,
    callback?: OpenCallback | null,
    ...args: unknown[]
  ): Promise<Node | null> => this.openUI(prefabPath, ModuleCommon, callback, ...args);

  private async open(prefabPath: string, module: string, args: unknown[]): Promise<Node | null> {
    const scene = this.currScene();
    try {
      const prefab = await this.prefabs.load(prefabPath, module);
      // A message may still be read in the next scene; any other view belongs to the one that it was opened in.
      if (module !== ModuleCommon && scene !== this.currScene()) return null;
      if (prefab) return this.create(prefab, prefabPath, module, args);
      Logger.error('{}#show#{}', TAG, `${module}/${prefabPath} 不存在或加载失败`);
    } catch (error) {
      Logger.error(toError(error), '{}#{}', TAG, `open ui error. prefabPath:${prefabPath}`);
    }
    return null;
  }

  private create(prefab: Prefab, prefabPath: string, module: string, args: unknown[]): Node | null {
    const node = prefab.instantiate();
    node.active = false;
    const view = node.get(BaseView);
    try {
      if (!view) throw new Error(`${module}/${prefabPath} has no view`);
      Object.assign(view, { module, prefabPath });
      this.prefabs.hold(view, prefab);
      view.create(...args);
    } catch (error) {
      node.destroy();
      throw error;
    }
    // A tutorial may have turned it away.
    if (!view.markClose) return node;
    node.destroy();
    return null;
  }
}
