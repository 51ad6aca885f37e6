import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { panelTab } from '../../../names/screens/panelTabs';
import { TopNavModule } from '../../../names/screens/TopNavModule';
import { core } from '../../core';
import { EventMessage } from '../../EventMessage';
import type { BaseView } from '../BaseView';
import { LayerName } from '../Layer';
import type { Place } from './Place';
import { safeClose } from './safeClose';
import type { OpenIf, Opening } from './ViewOpener';

/** What it takes to open a full-screen panel again. */
export interface PanelEntry {
  /** Chosen by the panel. */
  name: string;
  prefabPath: string;
  module: string;
  args: unknown[];
}

/** The full-screen panels that the player went through. Only the top one is open; the others are opened anew on the way back. */
export class PanelStack {
  private readonly entries: PanelEntry[] = [];
  private panel?: BaseView;
  /** The top entry, while its panel is being opened anew. */
  private returning?: PanelEntry;
  /** How often the player has left all panels. */
  private clearings = 0;

  constructor(
    private readonly openIf: OpenIf,
    private readonly place: Place,
  ) {}

  /** The open panel. One that closed by itself, or went with its scene, no longer counts. */
  get current(): BaseView | undefined {
    return this.panel?.markClose ? undefined : this.panel;
  }

  /** The tab of the topmost panel that has one. Below them all lies the town. */
  get tab(): TopNavModule {
    for (const panel of [this.current, ...[...this.entries].reverse()]) {
      const tab = panel && panelTab(panel.module, panel.prefabPath);
      if (tab) return tab;
    }
    return TopNavModule.Shequ;
  }

  /** Opens a panel, unless all are left, or one of its module has come, before it is there. */
  readonly openOnce = (...opening: Opening): Promise<Node | null> => {
    const [, module] = opening;
    const { clearings } = this;
    const isNew = () => module === GameModule.Arena || this.current?.module !== module;
    if (!isNew()) return Promise.resolve(null);
    return this.openIf(() => clearings === this.clearings && isNew(), ...opening);
  };

  readonly showPanel = (name: string, view: BaseView, ...args: unknown[]): void => {
    this.closeCurrent();
    view.showToLayer(LayerName.Window);
    this.push(name, view, args);
  };

  readonly showPanelWithOutAddLayer = (name: string, view: BaseView, ...args: unknown[]): void => {
    this.closeCurrent();
    view.node.active = true;
    this.push(name, view, args);
  };

  /** Should the open panel be opened anew next, it takes its own place: no way leads back to itself. */
  readonly renewPanel = (): void => {
    this.returning = this.entries.at(-1);
  };

  readonly popPanel = (): void => {
    this.closeCurrent();
    this.entries.pop();
    this.place.name();
    void this.reopen();
  };

  readonly getCurPanel = (): string | undefined => this.entries.at(-1)?.name;

  readonly getBeforePanel = (): string => this.entries.at(-2)?.name ?? '';

  readonly stackIsEmpty = (): boolean => this.entries.length === 0;

  readonly getStackLength = (): number => this.entries.length;

  readonly clearPanelStack = (): void => {
    this.entries.length = 0;
    this.returning = undefined;
  };

  readonly clearPanelStackAndCloseCurrPanel = (): void => {
    this.clearPanelStack();
    this.clearings++;
    this.closeCurrent();
    this.place.leave();
    core.message.dispatchEvent(EventMessage.GAME_POPPANEL);
  };

  private push(name: string, view: BaseView, args: unknown[]): void {
    if (this.returning?.prefabPath === view.prefabPath && this.returning.module === view.module) this.entries.pop();
    this.returning = undefined;
    this.entries.push({ name, prefabPath: view.prefabPath, module: view.module, args });
    this.panel = view;
    this.place.change();
  }

  private closeCurrent(): void {
    const { panel } = this;
    this.panel = undefined;
    safeClose(panel);
  }

  /** Opens the top panel, which takes the place of its entry, or shows the scene when there is none. */
  private async reopen(): Promise<void> {
    const top = this.entries.at(-1);
    this.returning = top;
    if (!top) return core.message.dispatchEvent(EventMessage.GAME_POPPANEL);
    const isAwaited = () => this.returning === top;
    const node = await this.openIf(isAwaited, top.prefabPath, top.module, null, ...top.args);
    // One that can't be opened any more must not leave the player with nothing.
    if (!node && isAwaited()) this.popPanel();
  }
}
