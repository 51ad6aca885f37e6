import { ServerType } from '../names/ServerType';
import { toServer } from './actions/ActionRecord';
import { ConnectManager } from './connection/ConnectManager';
import { ReplyState } from './connection/Reply';
import type { HttpResult } from './http/HttpResult';
import { RequestBuilder } from './http/RequestBuilder';

/** The developers' gateway and their test account there. */
export interface TestNetworkSettings {
  url: string;
  userName: string;
  password: string;
  /** The account's source, as the gateway calls it. */
  yx: string;
}

/** The harness's own commands: it must also run when the client's table is broken. */
export const Actions = {
  Reconnect: toServer(ServerType.Gateway)('reconnect', 'sessionId={}'),
  GetPlayerInfo: toServer(ServerType.GameServer)('player@getPlayerInfo'),
};

/**
 * Walks the whole login road without a screen; the log tells how far it came. For developers, from the console of a
 * running page: `(await import('/src/net/TestNetwork.ts')).TestNetwork`. The client itself never makes one.
 */
export class TestNetwork {
  readonly connMgr = new ConnectManager();
  private sessionId = '';

  constructor(private readonly settings: TestNetworkSettings) {}

  async test(): Promise<void> {
    const { url, userName, password, yx } = this.settings;
    const request = RequestBuilder.newBuilder().setUrl(url).addParam('command', 'user@login');
    for (const [name, value] of Object.entries({ userName, password, yx }))
      request.addParam(name, encodeURIComponent(value));
    await this.handleHttp(await request.sendAsync());
  }

  private async handleHttp({ isSucc, text }: HttpResult): Promise<void> {
    const reply = isSucc ? JSON.parse(text) : undefined;
    if (reply?.state !== ReplyState.Success) return;
    const { gateway, gameServer } = reply.data;
    this.sessionId = gateway.sessionId;
    await this.connMgr.openAsync(gateway.wssUrl);
    this.connMgr.setServerInfo(ServerType.GameServer, gameServer);
    this.connMgr.setServerInfo(ServerType.Gateway, gateway);
    this.reconnect();
  }

  private reconnect(): void {
    if (this.connMgr.isConnected()) this.connMgr.send(Actions.Reconnect, () => this.handleReconnect(), this.sessionId);
  }

  /** The answer shows in the log. */
  private handleReconnect(): void {
    this.connMgr.send(Actions.GetPlayerInfo);
  }
}
