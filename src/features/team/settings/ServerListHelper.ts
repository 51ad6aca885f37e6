import { TipManager } from '../../../common/tips/TipManager';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { User } from '../../../model/User';
import { askForServers, type ListReply, type ServerSource } from '../../../platform/entry/ServerListClient';
import { type ServerRecord, ServerStatus } from '../../../platform/entry/ServerRecord';
import { SdkManager } from '../../../platform/sdk/SdkManager';

const MAX_RETRIES = 3;

const levelOn = ({ roleInfo }: ServerRecord) => roleInfo?.playerLv ?? 0;

/** Fetches the servers for a player who is in the game: always anew, and without choosing one. */
export class ServerListHelper implements ServerSource {
  serverData?: ListReply;
  myServerData: ServerRecord[] = [];
  recommendServerData: ServerRecord[] = [];
  private readonly zoneServerInfo = new Map<string, ServerRecord[]>();
  private isFetching = false;
  /** Both count on until a reply is good: who tries again in vain soon hears of it. */
  private listRetries = 0;
  private zoneRetries = 0;

  constructor(private readonly view: BaseView) {}

  /** The server that the game is on. */
  get selectServer(): Pick<ServerRecord, 'serverId'> {
    return { serverId: SdkManager.Instance.curServerId || User.Instance.serverId };
  }

  /** While a fetch is under way, no second one begins. */
  startGetServerList(onList: () => void): void {
    if (this.isFetching) return;
    this.isFetching = true;
    this.zoneServerInfo.clear();
    void this.getServerList(onList);
  }

  async getZoneServerInfo(zoneId: string, done: () => void): Promise<void> {
    let servers = this.zoneServerInfo.get(zoneId);
    while (!servers) {
      servers = (await askForServers('getZoneServerList', { zoneId, args: '""' }))?.data?.lastestZoneServerList;
      if (this.view.markClose) return;
      if (servers) this.zoneRetries = 0;
      else if (this.zoneRetries < MAX_RETRIES) this.zoneRetries++;
      else return toast('text00787');
    }
    this.zoneServerInfo.set(zoneId, servers);
    this.serverData = { data: { ...this.serverData?.data, lastestZoneServerList: servers } };
    done();
  }

  private async getServerList(onList: () => void): Promise<void> {
    gcore.statMgr?.report('getServerStart');
    const reply = await askForServers('getServersListForClient', { args: '' });
    if (this.view.markClose) return;
    if (reply && (reply.state ?? 1) === 1) return this.take(reply, onList);
    if (reply) gcore.statMgr?.reportImportantNode('getServerList', 'FIAL|');
    if (this.listRetries <= MAX_RETRIES) {
      this.listRetries++;
      return this.getServerList(onList);
    }
    this.isFetching = false;
    TipManager.Instance.showWindow(getText('text01420'), getText('text01790'), getText('text01222'), () => {
      this.listRetries = 1;
      this.startGetServerList(onList);
    });
  }

  private take(reply: ListReply, onList: () => void): void {
    gcore.statMgr?.report('getServerOver');
    const newest = reply.data?.lastestZoneServerList ?? [];
    this.isFetching = false;
    this.listRetries = 0;
    this.serverData = reply;
    this.myServerData = [...(reply.data?.myServerList ?? [])].sort((a, b) => levelOn(a) - levelOn(b));
    this.recommendServerData = newest.filter(({ statusValue }) => statusValue === ServerStatus.recommended);
    onList();
  }
}
