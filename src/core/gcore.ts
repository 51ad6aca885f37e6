import type { GameConfig } from './config/GameConfig';
import { core } from './core';
import type { HighPriorityGlobalInput } from './HighPriorityGlobalInput';
import type { StatisticsManager } from './stat/StatisticsManager';
import type { GameUIManager } from './view/GameUIManager';

/** The game-level services that `init` starts, each given by the layer that has it. */
export interface GameServices {
  /** Installs the listeners for what the servers push. */
  startPushes(): void;
  /** Makes the factories of cards and badges, which begin to load their prefabs. */
  startFactories(): void;
  createStatistics(): StatisticsManager;
  createInput(): HighPriorityGlobalInput;
}

/** The game's own services, for everyone. Filled by the start-up, as `core` is. */
export class gcore {
  static config: GameConfig;
  /** Absent until `init`: code that can run earlier asks first. */
  static statMgr: StatisticsManager | undefined;
  static highInput: HighPriorityGlobalInput;

  private static _uiMgr: GameUIManager;

  static get uiMgr(): GameUIManager {
    return gcore._uiMgr;
  }

  static set uiMgr(value: GameUIManager) {
    core.uiMgr = value;
    gcore._uiMgr = value;
  }

  /** Starts the game-level services. Called once, when the scheduler, the configuration and the view manager exist. */
  static init(services: GameServices): void {
    services.startPushes();
    services.startFactories();
    gcore.statMgr = services.createStatistics();
    gcore.statMgr.init();
    gcore.highInput = services.createInput();
  }
}
