import { ServerType } from '../../src/names/ServerType';

/** One process plays every kind of server. Four commands differ only by the kind they are sent to. */
const kinds = Object.values(ServerType);

/** The display name of the one game server. */
export const SERVER_NAME = '绿茵一区';

/** How a client addresses a kind of server: replies that open one carry this record. */
export const serverInfo = (kind: ServerType) => ({ serverId: 1, serverType: kinds.indexOf(kind) + 1 });

/** The kind behind a request's number; the game server for a number that none has. */
export const serverKind = (serverType: number): ServerType => kinds[serverType - 1] ?? ServerType.GameServer;

/** Opening of this server, in seconds: long enough ago for everything that waits for a day after it. */
export const SERVER_OPENED = Date.UTC(2025, 0, 1) / 1000;
