import type { GameServices } from '../core/gcore';
import { HighPriorityGlobalInput } from '../core/HighPriorityGlobalInput';
import { StatisticsManager } from '../core/stat/StatisticsManager';
import { GameManager } from '../model/GameManager';
import { reportSender } from '../net/http/reportSender';
import { Factory } from '../widgets/cards/Factory';

/** The game-level services, from the layers that have them. */
export const gameServices: GameServices = {
  startPushes: () => GameManager.Instance.init(),
  startFactories: () => Factory.Instance.init(),
  createStatistics: () => new StatisticsManager(reportSender),
  createInput: () => new HighPriorityGlobalInput(),
};
