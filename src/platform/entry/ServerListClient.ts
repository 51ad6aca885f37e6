import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { toError } from '../../core/log/stackText';
import { getText } from '../../core/text/LanguageMgr';
import { type HttpResult, RequestBuilder } from '../../net/http/RequestBuilder';
import { SdkManager } from '../sdk/SdkManager';
import { chooseServer } from './chooseServer';
import { lastServer } from './lastServer';
import { type ServerRecord, ServerStatus, serverTag, type ZoneRecord } from './ServerRecord';

interface ListData {
  myServerList?: ServerRecord[] | null;
  lastestZoneServerList?: ServerRecord[];
  zoneList?: ZoneRecord[];
}

/** The service's answer to a request for the list. */
export interface ListReply {
  state?: number;
  data?: ListData;
}

/** A message of the operators, shown before the login. */
export interface GameNotice {
  name: string;
  content: string;
}

/** Where the holders of a list differ. */
export interface ServerListOptions {
  /** Names the start of a fetch in the statistics. */
  startEvent: string;
  maxRetryTimes: number;
  /** Seconds before a list is asked for again. */
  retryDelay: number;
  /** Played inside an advert until now: the service is not told who asks. */
  isAnonymous?: boolean;
  /** Tells the service which server the account played on last. */
  sendsLastServer?: boolean;
  /** A list is there, and a server is chosen if it has any. */
  onList(): void;
  /** None can be had. */
  onGiveUp(): void;
}

const BACKUP = 'server_list_backup';
const MAX_ZONE_RETRIES = 10;

type Query = Record<string, string | number>;

/** What the window of servers needs of whoever has fetched them. */
export type ServerSource = Pick<
  ServerListClient,
  'serverData' | 'myServerData' | 'recommendServerData' | 'getZoneServerInfo'
> & {
  /** The one that is ticked. */
  readonly selectServer?: Pick<ServerRecord, 'serverId'>;
};

/** Fetches the list of servers and chooses one of them. Its last good answer serves when the service is down. */
export class ServerListClient {
  serverData?: ListReply;
  /** The chosen server. It may be set beforehand. */
  selectServer?: ServerRecord;
  /** Servers on which the account has a club. */
  myServerData: ServerRecord[] = [];
  recommendServerData: ServerRecord[] = [];
  private readonly zoneServerInfo = new Map<string, ServerRecord[]>();
  private retryGetServerListTimes = 0;
  /** Counts the fetches: an answer to an older one comes too late. */
  private fetches = 0;
  private zoneCalls = 0;
  private retryTask = 0;

  constructor(private readonly options: ServerListOptions) {}

  /** Begins anew, also while an earlier fetch is under way. */
  getServerList(): void {
    this.retryGetServerListTimes = 0;
    this.fetch();
  }

  /** Nothing is called back any more. */
  close(): void {
    this.fetches++;
    this.zoneCalls++;
    core.scheduler.removeTask(this.retryTask);
  }

  /** Calls back when the zone's servers stand in `serverData`, unless another zone has been asked for by then. */
  async getZoneServerInfo(zoneId: string, done: () => void): Promise<void> {
    const call = ++this.zoneCalls;
    let servers = this.zoneServerInfo.get(zoneId);
    for (let tries = 0; !servers && tries <= MAX_ZONE_RETRIES; tries++)
      servers = (await askForServers('getZoneServerList', { zoneId, args: '' }))?.data?.lastestZoneServerList;
    if (servers) this.zoneServerInfo.set(zoneId, servers);
    if (call !== this.zoneCalls) return;
    if (!servers) return gcore.uiMgr.toast(getText('text00787'));
    this.serverData = { ...this.serverData, data: { ...this.serverData?.data, lastestZoneServerList: servers } };
    done();
  }

  private async fetch(): Promise<void> {
    const fetch = ++this.fetches;
    core.scheduler.removeTask(this.retryTask);
    gcore.statMgr?.report(this.options.startEvent);
    const reply = await request('getServersListForClient', this.query());
    if (fetch !== this.fetches) return;
    if (!reply) return this.retryGetSeverList();
    if (reply.state && reply.state !== 1) {
      gcore.statMgr?.reportImportantNode('getServerList', 'FIAL|');
      return this.retryGetSeverList();
    }
    gcore.statMgr?.report('getServerOver');
    this.retryGetServerListTimes = 0;
    core.storage.set(BACKUP, reply);
    this.take(reply);
  }

  private query(): Query {
    const { isAnonymous, sendsLastServer } = this.options;
    const [, serverId] = sendsLastServer ? lastServer().split('|') : [];
    return { ...who(), ...(isAnonymous ? { userId: '' } : user()), args: '', ...(serverId && { serverId }) };
  }

  private retryGetSeverList(): void {
    const { maxRetryTimes, retryDelay, onGiveUp } = this.options;
    if (this.retryGetServerListTimes > maxRetryTimes) {
      if (!this.selectServer) onGiveUp();
      return;
    }
    const backup = this.retryGetServerListTimes === 0 && core.storage.getJson<ListReply | null>(BACKUP, null);
    if (backup && (this.selectServer || knowsLastServer(backup))) return this.take(backup);
    this.retryGetServerListTimes++;
    this.retryTask = core.scheduler.delayTask(() => void this.fetch(), retryDelay);
  }

  private take(reply: ListReply): void {
    this.serverData = reply;
    // Servers open and close: those of other zones have to be asked for again, too.
    this.zoneServerInfo.clear();
    this.parseServerData();
    this.options.onList();
  }

  private parseServerData(): void {
    const myServerList = this.serverData?.data?.myServerList ?? [];
    const lastestZoneServerList = this.serverData?.data?.lastestZoneServerList ?? [];
    const level = ({ roleInfo }: ServerRecord) => roleInfo?.playerLv ?? 0;
    this.myServerData = [...myServerList].sort((a, b) => level(b) - level(a));
    this.recommendServerData = lastestZoneServerList.filter(
      ({ statusValue }) => statusValue === ServerStatus.recommended,
    );
    this.selectServer = chooseServer(
      { mine: this.myServerData, recommended: this.recommendServerData, newestZone: lastestZoneServerList },
      lastServer(),
      this.selectServer,
    );
    core.log.info('[server] chosen: {}', JSON.stringify(this.selectServer));
  }
}

/** A backup may be older than the account's club, or another account's: the player would get a new club, then and ever after. */
const knowsLastServer = ({ data }: ListReply): boolean =>
  [...(data?.myServerList ?? []), ...(data?.lastestZoneServerList ?? [])].some(one => serverTag(one) === lastServer());

/** The notices that are to be shown now; none when they can't be had. */
export async function getGameNotice(): Promise<GameNotice[]> {
  const reply = (await request('getGameNotice', who())) as { data?: { notices?: GameNotice[] } } | null;
  return reply?.data?.notices ?? [];
}

/** Asks the service in the name of the account that is logged in. Answers null when no reply could be had. */
export const askForServers = (action: string, query: Query): Promise<ListReply | null> =>
  request(action, { ...who(), ...user(), ...query });

/** What all requests tell of the game and the account, in the service's order. */
const who = (): Query => {
  const { gameId, channelId, buildNumber } = gcore.config;
  return { gameId, channelId, yx: SdkManager.Instance.yx, buildNo: buildNumber };
};

const user = (): Query => ({ userId: SdkManager.Instance.sdkUserId });

/** Answers null when no reply could be had. */
async function request(action: string, query: Query): Promise<ListReply | null> {
  const builder = RequestBuilder.newBuilder().setUrl(gcore.config.serverUrl.replace('%s', action));
  for (const [name, value] of Object.entries(query)) builder.addParam(name, encodeURIComponent(value));
  const { isSucc, text }: HttpResult = await builder.sendAsync();
  if (!isSucc) return null;
  try {
    return JSON.parse(text);
  } catch (error) {
    core.log.error(toError(error), '[server] {} was not answered with a reply', action);
    return null;
  }
}
