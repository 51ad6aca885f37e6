import { core } from '../../core';
import { EventMessage } from '../../EventMessage';
import type { BaseView } from '../BaseView';
import { LayerName } from '../Layer';
import { safeClose } from './safeClose';
import type { OpenUI } from './ViewOpener';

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

  constructor(private readonly openUI: OpenUI) {}

  /** The open panel. One that closed by itself, or went with its scene, no longer counts. */
  get current(): BaseView | undefined {
    return this.panel?.markClose ? undefined : this.panel;
  }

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

  readonly popPanel = (): void => {
    this.closeCurrent();
    this.entries.pop();
    void this.reopen();
  };

  readonly getCurPanel = (): string | undefined => this.entries.at(-1)?.name;

  readonly getBeforePanel = (): string => this.entries.at(-2)?.name ?? '';

  readonly stackIsEmpty = (): boolean => this.entries.length === 0;

  readonly getStackLength = (): number => this.entries.length;

  readonly clearPanelStack = (): void => {
    this.entries.length = 0;
  };

  readonly clearPanelStackAndCloseCurrPanel = (): void => {
    this.clearPanelStack();
    this.closeCurrent();
    core.message.dispatchEvent(EventMessage.GAME_POPPANEL);
  };

  private push(name: string, view: BaseView, args: unknown[]): void {
    this.entries.push({ name, prefabPath: view.prefabPath, module: view.module, args });
    this.panel = view;
  }

  private closeCurrent(): void {
    const { panel } = this;
    this.panel = undefined;
    safeClose(panel);
  }

  /** Opens the top panel, which pushes itself again, or shows the scene when there is none. */
  private async reopen(): Promise<void> {
    const top = this.entries.pop();
    if (!top) return core.message.dispatchEvent(EventMessage.GAME_POPPANEL);
    const node = await this.openUI(top.prefabPath, top.module, null, ...top.args);
    // One that can't be opened any more must not leave the player with nothing.
    if (!node && !this.current) await this.reopen();
  }
}
