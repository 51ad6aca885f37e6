import { beforeEach, expect, it, vi } from 'vitest';
import { LoaderUtil } from '../../core/assets/LoaderUtil';
import { PreloadLoader } from '../../core/assets/PreloadLoader';
import { Logger } from '../../core/log/Logger';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { PreloadManager } from './PreloadManager';

let queued: string[] = [];

beforeEach(() => {
  queued = [];
  LoaderUtil.isEnablePreload = true;
  vi.spyOn(Logger, 'info').mockImplementation(() => {});
  vi.spyOn(PreloadLoader.prototype, 'preloadPrefab').mockImplementation(path => void queued.push(path));
  vi.spyOn(PreloadLoader.prototype, 'preloadScript').mockImplementation(
    module => void queued.push(`code of ${module}`),
  );
});

it('queues a module once, in the way in which it was first asked for', () => {
  const manager = new PreloadManager();
  manager.loadActivity([ActivityId.DLS_Guess, ActivityId.Tequan, ActivityId.DLS_Shop].map(id => ({ id })));
  manager.loadChildGameModule(GameModule.Activity_DLS);
  expect(queued.splice(0)).toHaveLength(6);
  for (const module of [GameModule.Role, GameModule.SPCup_Common, GameModule.Drop]) manager.loadChildGameModule(module);
  expect(queued).toEqual(['code of spcup-common', 'prefab_drop', 'code of drop']);
});

it('notes nothing while preloading is switched off', () => {
  const manager = new PreloadManager();
  LoaderUtil.isEnablePreload = false;
  manager.loadChildGameModule(GameModule.Bag);
  expect(queued).toEqual([]);
  LoaderUtil.isEnablePreload = true;
  manager.loadChildGameModule(GameModule.Bag);
  expect(queued).toEqual(['prefab_bag', 'code of Bag']);
});
