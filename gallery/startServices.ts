import '../src/engine/components';
import '../src/widgets/components';
import { AudioManager } from '../src/core/audio/AudioManager';
import { GameConfig } from '../src/core/config/GameConfig';
import { core } from '../src/core/core';
import { fillCore } from '../src/core/fillCore';
import { gcore } from '../src/core/gcore';
import { HighPriorityGlobalInput } from '../src/core/HighPriorityGlobalInput';
import { TaskScheduler } from '../src/core/scheduler/TaskScheduler';
import { LanguageMgr } from '../src/core/text/LanguageMgr';
import { GameUIManager } from '../src/core/view/GameUIManager';
import { Layer } from '../src/core/view/Layer';
import { Assets } from '../src/engine/assets/Assets';
import { setAssets } from '../src/engine/assets/current';
import { HttpBundleSource } from '../src/engine/assets/HttpBundleSource';
import { PagePictureMaker } from '../src/engine/assets/PagePictureMaker';
import { director } from '../src/engine/scene/Director';
import { Node } from '../src/engine/scene/Node';
import { screen } from '../src/engine/scene/Screen';

/** There is one layer here: everything that opens lies over the prefab that is shown. */
class GalleryViews extends GameUIManager {
  private readonly layer = new Layer('Opened');

  override addNodeToLayer(node: Node): void {
    director.scene.addChild(this.layer);
    this.layer.siblingIndex = Number.POSITIVE_INFINITY;
    this.layer.addNode(node);
  }
}

/** What widgets need of the game: assets, time, texts and events, without any server or first scene. */
export async function startServices(): Promise<void> {
  setAssets(new Assets(new HttpBundleSource('/content'), new PagePictureMaker(() => screen.sharpness)));
  fillCore(window);
  core.storage.init('', '');
  const services = director.scene.addChild(new Node('Services'));
  core.scheduler = services.add(TaskScheduler);
  core.audioMgr = services.add(AudioManager);
  core.audioMgr.load();
  gcore.config = new GameConfig();
  gcore.uiMgr = new GalleryViews();
  gcore.highInput = new HighPriorityGlobalInput();
  await new Promise<void>(done => LanguageMgr.loadTextJson(done, done));
}
