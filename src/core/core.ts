import type { LoadManager } from './assets/LoadManager';
import type { AudioManager } from './audio/AudioManager';
import type { MessageManager } from './events/MessageManager';
import type { Logger } from './log/Logger';
import type { TaskScheduler } from './scheduler/TaskScheduler';
import type { NativeBridge } from './services/NativeBridge';
import type { StorageManager } from './storage/StorageManager';
import type { TaskCombinators } from './tasks/task';
import type { MultiLangManager } from './text/MultiLangManager';
import type { UIManager } from './view/UIManager';

/**
 * The framework's services, for everyone. This file imports types only, so that no class waits for another at load;
 * `fillCore` and the start-up put the objects in, once, and nothing is replaced later.
 */
export class core {
  static log: typeof Logger;
  static native: NativeBridge;
  static loader: LoadManager;
  static scheduler: TaskScheduler;
  /** The same object as `uiMgr` of `gcore`, which sets it. */
  static uiMgr: UIManager;
  static audioMgr: AudioManager;
  static storage: StorageManager;
  static message: MessageManager;
  static task: TaskCombinators;
  static multiLangMgr: MultiLangManager;
}
