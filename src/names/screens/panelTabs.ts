import { GameModule } from '../GameModule';
import { UI } from '../UI';
import { TopNavModule } from './TopNavModule';

/** Panels that are places of their own, with their tabs. Any other panel belongs to the place in which it was opened. */
const panels: [module: string, path: string, tab: TopNavModule][] = [
  [GameModule.Union, UI.union, TopNavModule.Union],
  [GameModule.Role, 'prefab_role', TopNavModule.Qiuyuan],
  [GameModule.Bag, 'prefab_bag', TopNavModule.Shequ],
  [GameModule.BisaiEnter, 'prefab_bisaiEnter', TopNavModule.Liansai],
  [GameModule.Match, UI.match, TopNavModule.Liansai],
  [GameModule.Mission, 'prefab_mission', TopNavModule.Fuben],
  [GameModule.Mission, 'prefab_missionDetail', TopNavModule.Fuben],
  [GameModule.Chest, 'prefab_chest', TopNavModule.Kuaidi],
];

export const panelTab = (module: string, path: string): TopNavModule | undefined =>
  panels.find(panel => panel[0] === module && panel[1] === path)?.[2];
