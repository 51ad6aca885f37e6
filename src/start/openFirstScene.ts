import { LoaderUtil } from '../core/assets/LoaderUtil';
import { Config } from '../core/config/Config';
import { Platform } from '../core/config/Platform';
import { gcore } from '../core/gcore';
import { Logger } from '../core/log/Logger';
import { slots } from '../core/slots';
import { LanguageMgr } from '../core/text/LanguageMgr';
import type { Node } from '../engine/scene/Node';
import { GameModule } from '../names/GameModule';
import { GameScene } from '../names/GameScene';
import { showFailure } from './showFailure';

/** Each of these brings its bundles with it; the others may get them packed. */
const UNPACKED_HOSTS = [
  Platform.Wechat,
  Platform.Ali,
  Platform.Douyin,
  Platform.Kuaishou,
  Platform.Huawei,
  Platform.Vivo,
  Platform.Oppo,
  Platform.Xiaomi,
  Platform.Honor,
  Platform.BiliBili,
];

/** Messages of the common module. They are at hand when nothing can be loaded any more, for that is what they tell. */
const MESSAGES = ['Toast', 'prefab_tip_window'];

/** Loads what every scene needs, then opens the first. When something is missing, the player is told so. */
export async function openFirstScene(uiRoot: Node): Promise<boolean> {
  const host = Config.Instance.platform;
  if (!UNPACKED_HOSTS.includes(host)) await slots.loadPackedBundles?.();
  const isReady = (await loadCommonCode()) && (await loadTexts());
  const [scene, module] = firstScene(host);
  if (isReady && (await openScene(scene, module))) {
    loadMessages();
    return true;
  }
  Logger.error('the first scene "{}" could not be opened', scene);
  if (!isReady) showFailure(uiRoot);
  return false;
}

function firstScene(host: Platform): [GameScene, GameModule] {
  if (gcore.config.isSoloMode) return [GameScene.Main, GameModule.Main];
  if (host === Platform.Editor) return [GameScene.Login, GameModule.Login];
  return [GameScene.Splash, GameModule.Splash];
}

/** A login that was quicker may have replaced the scene before its view was there: the game runs, then. */
async function openScene(scene: GameScene, module: GameModule): Promise<boolean> {
  const opening = gcore.uiMgr.changePrefabScene(scene, module);
  const { currScene } = gcore.uiMgr;
  return (await opening) !== null || gcore.uiMgr.currScene !== currScene;
}

function loadMessages(): void {
  for (const path of MESSAGES) gcore.uiMgr.load(path, GameModule.Common, () => {});
}

function loadCommonCode(): Promise<boolean> {
  return new Promise(done => LoaderUtil.loadScriptBundle(GameModule.Common, bundle => done(bundle !== null)));
}

function loadTexts(): Promise<boolean> {
  return new Promise(done =>
    LanguageMgr.loadTextJson(
      () => done(true),
      () => done(false),
    ),
  );
}
