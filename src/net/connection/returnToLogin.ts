import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { gcore } from '../../core/gcore';
import { GameModule } from '../../names/GameModule';
import { GameScene } from '../../names/GameScene';
import { accountSlot } from '../accountSlot';

/** Ends the player's session on the screen: forgets the account and opens the host's login. */
export function returnToLogin(): void {
  accountSlot.changeAccount();
  if (Config.Instance.platform === Platform.Editor) gcore.uiMgr.changePrefabScene(GameScene.Login, GameModule.Login);
  else gcore.uiMgr.changePrefabScene(GameScene.LoginSdk, GameModule.LoginSdk);
}
