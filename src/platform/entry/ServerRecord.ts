import type { GatewayInfo, ServerInfo } from '../../net/connection/ServerInfo';

/** What a server of the list says of itself: whether it can be entered, and the mark it wears. */
export enum ServerStatus {
  notOpen = 1,
  open = 2,
  recommended = 3,
  busy = 4,
  maintenance = 5,
}

/** The player's club on a server. */
export interface RoleInfo {
  playerName: string;
  playerLv: number;
}

/** One server of the list. */
export interface ServerRecord {
  zoneId: string;
  zoneName: string;
  serverId: string | number;
  serverName: string;
  statusValue: ServerStatus;
  /** Milliseconds. */
  onlineDate: number;
  ip: string;
  port: string | number;
  /** Address of the server's own gateway, up to and with the last slash. */
  host: string;
  roleInfo?: RoleInfo;
  /** 2 for a group of servers that have been merged. */
  serverType?: string | number;
  /** Those of the group; they share its machine. */
  mergeServers?: ServerRecord[];
  gameSeason?: number | string;
}

export interface ZoneRecord {
  zoneId: string;
  zoneName: string;
}

/** What a gateway gives for a login. */
export interface GatewayRecords {
  gateway: GatewayInfo;
  gameServer: ServerInfo;
}

/** Names a server among those of all zones. */
export const serverTag = ({ zoneId, serverId }: Pick<ServerRecord, 'zoneId' | 'serverId'>): string =>
  `${zoneId}|${serverId}`;
