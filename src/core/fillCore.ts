import { richTextPictures } from '../engine/draw/richtext/richTextPictures';
import { onEngineError } from '../engine/errors';
import { findTextPicture } from './assets/findTextPicture';
import { LoadManager } from './assets/LoadManager';
import { core } from './core';
import { MessageManager } from './events/MessageManager';
import { installLogHooks, type LogPage } from './log/installLogHooks';
import { Logger } from './log/Logger';
import { toError } from './log/stackText';
import { StorageManager } from './storage/StorageManager';
import { task } from './tasks/task';
import { MultiLangManager } from './text/MultiLangManager';

/**
 * Puts the services that exist before the first scene into `core`, and brings every stray error into the log. The first thing
 * that a start does after it has set the platform. `page` is the window, where there is one.
 */
export function fillCore(page?: LogPage): void {
  core.log = Logger;
  core.loader = new LoadManager();
  core.storage = new StorageManager();
  core.message = MessageManager.Instance;
  core.task = task;
  core.multiLangMgr = new MultiLangManager();
  richTextPictures.find = findTextPicture;
  onEngineError((where, error) => Logger.error(toError(error), where));
  if (page) installLogHooks(page);
}
