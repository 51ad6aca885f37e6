import { TipManager } from '../../../common/tips/TipManager';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { GameModule } from '../../../names/GameModule';
import { GameScene } from '../../../names/GameScene';
import { type ServerRecord, ServerStatus } from '../../../platform/entry/ServerRecord';
import { ServerList } from '../../../platform/loginsdk/ServerList';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import { ServerListHelper } from './ServerListHelper';

const CLOSED: Partial<Record<ServerStatus, string>> = {
  [ServerStatus.notOpen]: 'text01057',
  [ServerStatus.maintenance]: 'text00790',
};

function switchTo(server: ServerRecord): void {
  SdkManager.Instance.switchServerInfo = server;
  void gcore.uiMgr.changePrefabScene(GameScene.SwitchServerScene, GameModule.SwitchServerScene);
}

/** The login's window of servers, opened from the settings: another server is entered after a question. */
export class ServerListSet extends ServerList {
  constructor(
    root: BaseView,
    private readonly serverListHelper = new ServerListHelper(root),
  ) {
    super(root, serverListHelper, switchTo);
  }

  override open(): void {
    this.serverListHelper.startGetServerList(() => {
      this.model.currZoneId = '';
      super.open();
    });
  }

  protected override pick(server: ServerRecord): void {
    const isCurrent = String(server.serverId) === String(this.serverListHelper.selectServer.serverId);
    const refusal = CLOSED[server.statusValue] ?? (isCurrent && 'text01058');
    if (refusal) return toast(refusal);
    TipManager.Instance.showWindow(getText('text01555'), getText('text01790'), getText('text01222'), () =>
      this.onPick(server),
    );
  }
}
