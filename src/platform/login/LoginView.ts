import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { Prefab } from '../../engine/prefab/Prefab';
import { registerComponent } from '../../engine/scene/registry';
import { EditBox } from '../../engine/widgets/EditBox';
import { Events } from '../../names/Events';
import { Network } from '../../net/Network';
import { GameEntry } from '../entry/GameEntry';
import { SdkManager } from '../sdk/SdkManager';
import { configuredGateways, defaultGateway, type Gateway } from './gateways';

const STORED_GATEWAY = 'curServer';
const STORED_NAME = 'login_username';
const STORED_SOURCE = 'login_yx';
const TEMPLATE = 'server/btn_server_1';

/** What the waiting view is told of a gateway, which numbers no requests. */
const GATEWAY_REQUEST = { requestId: -1, command: 'gateway' };

/** The login with plain accounts, for runs without a host's SDK. Passwords are never kept. */
export class LoginView extends BaseView {
  inputUserName!: EditBox;
  inputPassword!: EditBox;
  inputYX!: EditBox;
  urlMap = new Map<string, Gateway>();
  /** Name of the chosen gateway. */
  currServer = '';

  override onCreate(): void {
    this.init();
    this.showToLayer(LayerName.UI);
  }

  override onClose(): void {
    this.inputPassword.text = '';
    core.message.off(Events.Event_LoadConfigFinish, this.loadGateways, this);
  }

  init(): void {
    this.inputUserName = this.input('input_username');
    this.inputPassword = this.input('input_password');
    this.inputYX = this.input('input_yx');
    this.setBtnFunc();
    this.updateUI();
    this.loadGateways();
    // The configuration may come later than the first scene.
    if (!gcore.config.isInit) core.message.on(Events.Event_LoadConfigFinish, this.loadGateways, this);
  }

  selectServer(name: string): void {
    this.currServer = name;
    core.storage.set(STORED_GATEWAY, name);
    this.showGateway();
  }

  login(): void {
    const gateway = this.gateway();
    if (!gateway) return;
    gcore.uiMgr.openModal(GATEWAY_REQUEST);
    const entry = new GameEntry({
      onBound: () => this.handleLogin(),
      onEntered: () => SdkManager.Instance.subcribeData.getSubcribeInfo(),
      onFail: endWaiting,
    });
    entry.loginAccount(gateway, this.inputUserName.text, this.inputPassword.text);
  }

  /** An account that was made is not logged in yet. */
  regist(): void {
    const { url } = this.gateway() ?? {};
    if (!url) return;
    const { inputUserName, inputPassword, inputYX } = this;
    const made = () => {
      endWaiting();
      gcore.uiMgr.toast(getText('text00786'));
    };
    gcore.uiMgr.openModal(GATEWAY_REQUEST);
    Network.Instance.regist(url, inputUserName.text, inputPassword.text, inputYX.text, made, endWaiting);
  }

  private handleLogin(): void {
    core.storage.set(STORED_NAME, this.inputUserName.text);
    gcore.uiMgr.toast(getText('text00785'));
  }

  /** The chosen gateway. Without one, the player is told to choose. */
  private gateway(): Gateway | undefined {
    const gateway = this.urlMap.get(this.currServer);
    if (!gateway) gcore.uiMgr.toast(getText('text00784'));
    return gateway;
  }

  private input(name: string): EditBox {
    return this.findComponent(`${name}/input`, EditBox)!;
  }

  private loadGateways(): void {
    this.urlMap = configuredGateways();
    this.currServer = core.storage.get(STORED_GATEWAY, defaultGateway()) ?? '';
    this.initServerList();
    this.showGateway();
  }

  private initServerList(): void {
    const list = this.getNode('server/server_list/view/content');
    const template = this.getNode(TEMPLATE)!;
    for (const name of this.urlMap.keys()) {
      const button = Prefab.copyOf(template);
      button.name = name;
      button.active = true;
      this.setLabel(button.find('label_btn'), name);
      this.onClickNode(button, () => this.selectServer(name));
      list?.addChild(button);
    }
  }

  private setBtnFunc(): void {
    const panel = this.getNode('server')!;
    const bind = (path: string, action: () => void) => this.onClickNode(this.getNode(path), action, false);
    bind('btn_login', () => this.login());
    bind('btn_regist', () => this.regist());
    bind('btn_server', () => {
      panel.active = true;
    });
    for (const path of ['server/mask', 'server/bg/btn_close'])
      bind(path, () => {
        panel.active = false;
      });
  }

  private updateUI(): void {
    this.inputUserName.text = core.storage.get(STORED_NAME, this.inputUserName.text) ?? '';
    this.inputYX.text = core.storage.get(STORED_SOURCE, this.inputYX.text) ?? '';
  }

  private showGateway(): void {
    this.setLabel('btn_server/label_btn', getText('text00783', this.currServer));
    const { url = '' } = this.urlMap.get(this.currServer) ?? {};
    this.setLabel('server/label_url', getText('text00782', url));
  }
}

const endWaiting = (): void => gcore.uiMgr.closeModal(GATEWAY_REQUEST.requestId);

registerComponent('Login', LoginView);
