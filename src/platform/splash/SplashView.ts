import { LoaderUtil } from '../../core/assets/LoaderUtil';
import { PreloadLoader } from '../../core/assets/PreloadLoader';
import { Config } from '../../core/config/Config';
import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { GameScene } from '../../names/GameScene';
import { AutoLogin } from '../entry/AutoLogin';
import { hostGroups } from '../sdk/hostGroups';
import { SdkManager } from '../sdk/SdkManager';

const STORED_FIRST_PLAY = 'FirstPlay';
/** Seconds that the picture stays when nothing else has to be waited for. */
const SHOWN = 1;
/** What the player will see next. */
const NEXT_VIEWS = [GameModule.LoginSdk, GameModule.Main, GameModule.Battle];

/** The first picture of the game. It decides how the player gets in. */
export class SplashView extends BaseView {
  autoLogin?: AutoLogin;

  override onCreate(): void {
    this.showToLayer(LayerName.UI);
    this.init();
  }

  init(): void {
    if (!hostGroups.pages.includes(Config.Instance.platform))
      return this.openNext(GameScene.VersionUpdate, GameModule.VersionUpdate, 'versionupdate');
    this.prepare();
    const { loginSdkFinish, sdk } = SdkManager.Instance;
    const firstPlay = core.storage.get(STORED_FIRST_PLAY, '0');
    core.log.info('[SplashView]FirstPlay: {}', firstPlay);
    if (!loginSdkFinish || !(firstPlay === '0' || sdk.isFromFeedAd))
      return this.openNext(GameScene.LoginSdk, GameModule.LoginSdk);
    core.storage.set(STORED_FIRST_PLAY, '1');
    this.autoLogin = new AutoLogin();
    this.autoLogin.start(this);
  }

  private prepare(): void {
    LoaderUtil.init();
    const preload = new PreloadLoader();
    for (const module of NEXT_VIEWS) {
      preload.preloadPrefab(module, module);
      preload.preloadScript(module);
    }
    preload.start();
    const { sdk } = SdkManager.Instance;
    SdkManager.Instance.reportCustomEvent('游戏启动', 1001);
    if (SdkConfig.isCN) gcore.config.channelId = `${sdk.gid}_${sdk.pid}`;
    gcore.config.clientVersion = '';
    SdkManager.Instance.reportCustomEvent('开始资源加载', 1003);
  }

  private openNext(...scene: [GameScene, GameModule, path?: string]): void {
    this.delayTask(() => void gcore.uiMgr.changePrefabScene(...scene), SHOWN);
  }
}

registerComponent('SplashView', SplashView);
