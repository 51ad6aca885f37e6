import { LoaderUtil } from '../../core/assets/LoaderUtil';
import { PreloadLoader } from '../../core/assets/PreloadLoader';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { Logger } from '../../core/log/Logger';
import { User } from '../../model/User';
import type { ActivityId } from '../../names/activities/ActivityId';
import type { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { activityId2GameModule } from './activityId2GameModule';
import { preloadTable } from './preloadTable';

/** What is fetched of a module. */
export enum PreloadMode {
  all = 1,
  prefabs = 2,
  code = 3,
}

const MOST_USED = [
  GameModule.Drop,
  GameModule.Shop,
  GameModule.Team,
  GameModule.Match,
  GameModule.Task,
  GameModule.Mission,
  GameModule.Chest,
  GameModule.Pay,
  GameModule.Rank,
  GameModule.Socialize,
  GameModule.BisaiEnter,
  GameModule.Vip,
  GameModule.Equip,
  GameModule.Appoint,
  GameModule.TanLian,
];

const ACTIVITY_FRAMES = [
  GameModule.Activity_Common,
  GameModule.Activity_List,
  GameModule.Activity_Mix,
  GameModule.Activity_Battle,
];

/** Fetches views and code in the background, so that screens open fast the first time. Each module once a run. */
export class PreloadManager {
  private static instance?: PreloadManager;

  static get Instance(): PreloadManager {
    PreloadManager.instance ??= new PreloadManager();
    return PreloadManager.instance;
  }

  private readonly preload_map = new Set<GameModule>();
  private readonly loader = new PreloadLoader();

  /** For the main screen. */
  loadBase(): void {
    this.run(() => {
      for (const module of MOST_USED) this.loadModule(module);
      this.loadScript(GameModule.Activity);
      for (const module of ACTIVITY_FRAMES) this.loadPrefab(module);
      if (Config.Instance.platform === Platform.Wechat) this.loadPrefab(GameModule.Wechatoperations);
    });
  }

  loadActivity(activities: readonly { id: ActivityId }[]): void {
    this.run(() => {
      for (const module of activities.flatMap(({ id }) => activityId2GameModule[id] ?? [])) this.loadPrefab(module);
    });
  }

  /** For screens whose buttons lead to the module. */
  loadChildGameModule(module: GameModule): void {
    this.run(() => this.loadModule(module));
  }

  loadChildGameModuleWithFuncId(module: GameModule, id: FuncId): void {
    if (User.Instance.isFuncOpen(id)) this.loadChildGameModule(module);
  }

  loadModule(module: GameModule): void {
    this.load(module, PreloadMode.all);
  }

  loadPrefab(module: GameModule): void {
    this.load(module, PreloadMode.prefabs);
  }

  loadScript(module: GameModule): void {
    this.load(module, PreloadMode.code);
  }

  /** Queues without starting the queue. The first request for a module decides what is fetched of it. */
  load(module: GameModule, mode: PreloadMode): void {
    if (this.preload_map.has(module)) return Logger.info('[隐式预加载] 添加预加载模块:{} 已经被加载过', module);
    const prefabs = preloadTable[module];
    if (!prefabs) return Logger.info('[隐式预加载] 添加预加载模块没有配置:{}', module);
    this.preload_map.add(module);
    Logger.info('[隐式预加载] 添加预加载模块:{}', module);
    if (mode !== PreloadMode.code) for (const path of prefabs) this.loader.preloadPrefab(path, module);
    if (mode !== PreloadMode.prefabs) this.loader.preloadScript(module);
  }

  private run(queue: () => void): void {
    if (!LoaderUtil.isEnablePreload) return;
    queue();
    this.loader.start();
  }
}
