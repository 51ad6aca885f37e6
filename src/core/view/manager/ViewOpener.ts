import { guarded } from '../../../engine/errors';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { core } from '../../core';
import { EventMessage } from '../../EventMessage';
import { Logger } from '../../log/Logger';
import { toError } from '../../log/stackText';
import { BaseView } from '../BaseView';
import type { ArgsOf } from '../Views';
import type { BaseLoadModal } from '../waiting/BaseLoadModal';
import { ModuleCommon, TAG } from './constants';
import type { DialogList } from './DialogList';
import type { Place } from './Place';
import type { PrefabCache } from './PrefabCache';

export type OpenCallback = (node: Node) => void;

/** The callback gets the view's node. So does whoever waits, or null when the view could not be opened; it never rejects. */
export type OpenUI = <Path extends string, Module extends string>(
  prefabPath: Path,
  module: Module,
  callback?: OpenCallback | null,
  ...args: ArgsOf<Module, Path>
) => Promise<Node | null>;

/** What `openUI` is given, where the view's name and values were stored or passed on. */
export type Opening = [prefabPath: string, module: string, callback?: OpenCallback | null, ...args: unknown[]];

/** As `OpenUI`, unless the view is no longer wanted when it has been loaded. */
export type OpenIf = (isWanted: () => boolean, ...opening: Opening) => Promise<Node | null>;

/** Makes a new view from its prefab on each call. In its `onCreate` the view puts itself on a layer. */
export class ViewOpener {
  /** Covers the screen while a view takes long to load. */
  loadModal?: BaseLoadModal;

  constructor(
    private readonly prefabs: PrefabCache,
    private readonly currScene: () => unknown,
    private readonly dialogs: Pick<DialogList, 'sweeps' | 'open' | 'closeDialog'>,
    private readonly place: Place,
  ) {}

  readonly openUI: OpenUI = (prefabPath, module, callback, ...args) =>
    this.openIf(() => true, prefabPath, module, callback, ...args);

  readonly openIf: OpenIf = async (isWanted, prefabPath, module, callback, ...args) => {
    guarded('load modal', () => this.loadModal?.onEnter(prefabPath));
    const node = await this.place.while(module, prefabPath, () => this.open(isWanted, prefabPath, module, args));
    if (node && module === GameModule.Mission) core.message.dispatchEvent(EventMessage.GAME_OPENPANEL);
    if (node) guarded(`callback of ${module}/${prefabPath}`, () => callback?.(node));
    // Last: a callback that opens the next view keeps the screen covered.
    guarded('load modal', () => this.loadModal?.onExit(prefabPath));
    return node;
  };

  readonly openCommUI = <Path extends string>(
    prefabPath: Path,
    callback?: OpenCallback | null,
    ...args: ArgsOf<typeof ModuleCommon, Path>
  ): Promise<Node | null> => this.openUI(prefabPath, ModuleCommon, callback, ...args);

  private async open(
    isWanted: () => boolean,
    prefabPath: string,
    module: string,
    args: unknown[],
  ): Promise<Node | null> {
    const scene = this.currScene();
    const { sweeps } = this.dialogs;
    try {
      const prefab = await this.prefabs.load(prefabPath, module);
      // A message may still be read in the next scene; any other view belongs to the one that it was opened in.
      if (module !== ModuleCommon && scene !== this.currScene()) return null;
      if (!isWanted()) return null;
      const isSwept = sweeps !== this.dialogs.sweeps;
      if (prefab) return this.keep(this.create(prefab, prefabPath, module, args), isSwept);
      Logger.error('{}#show#{}', TAG, `${module}/${prefabPath} 不存在或加载失败`);
    } catch (error) {
      Logger.error(toError(error), '{}#{}', TAG, `open ui error. prefabPath:${prefabPath}`);
    }
    return null;
  }

  private create(prefab: Prefab, prefabPath: string, module: string, args: unknown[]): BaseView {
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
    return view;
  }

  /** A dialog ends at once when all were closed while it was loading, or when a tutorial has turned it away. */
  private keep(view: BaseView, isSwept: boolean): Node | null {
    if (isSwept && this.dialogs.open.includes(view)) this.dialogs.closeDialog(view);
    if (!view.markClose) return view.node;
    view.node.destroy();
    return null;
  }
}
