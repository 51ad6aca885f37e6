/*
 * Builds the part of the game that the gallery's screens lean on, in an order that the steps
 * depend on. Importing the demos runs their registerComponent calls; the function then sets the
 * assets, fills the core, and hangs scheduler, audio and the interface root under one node of the
 * scene. It ends when the loading of texts has called back, so a caller that awaits it opens its
 * screens after that.
 */
import './demos';
import '../src/engine/components';
import '../src/widgets/components';
import { AudioManager } from '../src/core/audio/AudioManager';
import { GameConfig } from '../src/core/config/GameConfig';
import { core } from '../src/core/core';
import { fillCore } from '../src/core/fillCore';
import { gcore } from '../src/core/gcore';
import { HighPriorityGlobalInput } from '../src/core/HighPriorityGlobalInput';
import { Logger } from '../src/core/log/Logger';
import { toError } from '../src/core/log/stackText';
import { TaskScheduler } from '../src/core/scheduler/TaskScheduler';
import { LanguageMgr } from '../src/core/text/LanguageMgr';
import { GameUIManager } from '../src/core/view/GameUIManager';
import { Assets } from '../src/engine/assets/Assets';
import { setAssets } from '../src/engine/assets/current';
import { HttpBundleSource } from '../src/engine/assets/HttpBundleSource';
import { PagePictureMaker } from '../src/engine/assets/PagePictureMaker';
import { onEngineError } from '../src/engine/errors';
import { director } from '../src/engine/scene/Director';
import { Node } from '../src/engine/scene/Node';
import { listCodeBundles } from '../src/start/codeBundles';
import { makeUiRoot } from '../src/start/makeUiRoot';
import { showFault } from './showFault';

/** What screens need of the game: assets, time, texts, events and the view manager. There is no login and no game server. */
export async function startServices(): Promise<void> {
  setAssets(new Assets(new HttpBundleSource('/content'), new PagePictureMaker()));
  fillCore(window);
  // Set before the steps below, so that an engine error reported during them also reaches the log
  // and the page.
  onEngineError((where, error) => {
    Logger.error(toError(error), where);
    showFault(where, error);
  });
  listCodeBundles();
  core.storage.init('', '');
  const root = director.scene.addChild(new Node('Root'));
  core.scheduler = root.add(TaskScheduler);
  core.audioMgr = root.add(AudioManager);
  core.audioMgr.load();
  gcore.config = new GameConfig();
  gcore.highInput = new HighPriorityGlobalInput();
  gcore.uiMgr = new GameUIManager();
  gcore.uiMgr.init(root.addChild(makeUiRoot()));
  // The same function serves as both callbacks, so whichever is called, the start goes on.
  await new Promise<void>(done => LanguageMgr.loadTextJson(done, done));
}
