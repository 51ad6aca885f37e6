import { getText } from '../../core/text/LanguageMgr';
import type { ServerSource } from '../entry/ServerListClient';
import type { ServerRecord, ZoneRecord } from '../entry/ServerRecord';

/** A tab that no zone of the service stands for. */
function ownTab(key: string): ZoneRecord {
  const name = getText(key);
  return { zoneId: name, zoneName: name };
}

/** The tabs of the server window, and the servers of the chosen one. */
export class ServerListModel {
  zoneList: ZoneRecord[] = [];
  currZoneId = '';
  currServerList: ServerRecord[] = [];
  private readonly recommended = ownTab('text18602');
  private readonly mine = ownTab('text18603');

  constructor(private readonly servers: ServerSource) {}

  /** Takes over a new list. The chosen tab stays as long as there is one of its name. */
  init(): void {
    const { serverData, myServerData, recommendServerData } = this.servers;
    const { zoneList = [], lastestZoneServerList = [] } = serverData?.data ?? {};
    const own = [
      ...(recommendServerData.length ? [this.recommended] : []),
      ...(myServerData.length ? [this.mine] : []),
    ];
    this.zoneList = [...own, ...zoneList];
    if (this.zoneList.some(({ zoneId }) => zoneId === this.currZoneId)) return;
    const first = recommendServerData.length ? this.recommended : (lastestZoneServerList[0] ?? zoneList[0]);
    this.currZoneId = first?.zoneId ?? '';
  }

  /** Whether the zone's servers are here already. */
  isKnown(zoneId: string): boolean {
    const isOwn = zoneId === this.recommended.zoneId || zoneId === this.mine.zoneId;
    return isOwn || this.servers.serverData?.data?.lastestZoneServerList?.[0]?.zoneId === zoneId;
  }

  choose(zoneId: string): void {
    this.currZoneId = zoneId;
    this.currServerList = this.getServerList();
  }

  private getServerList(): ServerRecord[] {
    const { serverData, myServerData, recommendServerData } = this.servers;
    if (this.currZoneId === this.recommended.zoneId) return recommendServerData;
    if (this.currZoneId === this.mine.zoneId) return myServerData;
    return serverData?.data?.lastestZoneServerList ?? [];
  }
}
