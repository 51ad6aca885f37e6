import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { AutoLogin } from '../entry/AutoLogin';
import { SdkManager } from '../sdk/SdkManager';

/** Leads the player from one server to another, which was chosen in the settings. */
export class SwitchServer extends BaseView {
  readonly autoLogin = new AutoLogin();

  override onCreate(): void {
    this.showToLayer(LayerName.UI);
    User.changeAccount();
    this.autoLogin.selectServer = SdkManager.Instance.switchServerInfo;
    this.autoLogin.start();
  }
}

registerComponent('SwitchServer', SwitchServer);
