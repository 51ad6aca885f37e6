import { panelTab } from '../../../names/screens/panelTabs';
import type { TopNavModule } from '../../../names/screens/TopNavModule';
import { core } from '../../core';
import { EventMessage } from '../../EventMessage';

/** The tab of the navigation bar that the player is in. It follows from the panels that are open or on their way. */
export class Place {
  /** The tabs of panels that are being loaded; the one asked for last counts. */
  private ahead: TopNavModule[] = [];
  /** What a caller has named instead. It holds until a panel comes or goes. */
  private named?: number;

  constructor(private readonly openTab: () => TopNavModule) {}

  get tab(): number {
    return this.named ?? this.ahead.at(-1) ?? this.openTab();
  }

  readonly name = (tab?: number): void => {
    this.named = tab;
  };

  /** Runs an opening. Should it fail, the player is where he was. */
  async while<T>(module: string, path: string, open: () => Promise<T | null>): Promise<T | null> {
    const tab = panelTab(module, path);
    if (!tab) return open();
    this.ahead.push(tab);
    this.change();
    const opened = await open();
    const index = this.ahead.lastIndexOf(tab);
    if (index >= 0) this.ahead.splice(index, 1);
    if (!opened) this.change();
    return opened;
  }

  /** The player turns back, whatever may still be loading. */
  leave(): void {
    this.ahead = [];
    this.named = undefined;
  }

  readonly change = (): void => {
    this.named = undefined;
    core.message.dispatchEvent(EventMessage.GAME_CHANGEPLACE);
  };
}
