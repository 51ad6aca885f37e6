import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { returnToLogin } from '../../net/connection/returnToLogin';
import { AutoLogin } from '../entry/AutoLogin';
import { SdkManager } from '../sdk/SdkManager';

/** Leads the player from one server to another, which was chosen in the settings. */
export class SwitchServer extends BaseView {
  readonly autoLogin = new AutoLogin();

  override onCreate(): void {
    this.showToLayer(LayerName.UI);
    // Without a host there is no account that could be taken along.
    if (Config.Instance.platform === Platform.Editor) return returnToLogin();
    User.changeAccount();
    this.autoLogin.selectServer = SdkManager.Instance.switchServerInfo;
    this.autoLogin.start();
  }
}

registerComponent('SwitchServer', SwitchServer);
