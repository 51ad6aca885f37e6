import { registerGateway } from '../../http/gateway';
import { registerService, type ServiceRequest } from '../../http/services';
import { demand } from '../../net/Refusal';
import { type Account, accountData } from '../../world/Account';
import { playerOf } from '../../world/player';
import { DAY } from '../../world/time/periods';
import type { World } from '../../world/World';
import { enter } from './login';

/** What a server's mark in the list says. */
const Status = { notOpen: 1, open: 2, recommended: 3, busy: 4, maintenance: 5 } as const;

interface Listed {
  zoneId: string;
  serverId: string;
  serverName: string;
  statusValue: number;
  /** Days since it opened; below 0 it is yet to open. */
  age: number;
  gameSeason?: string;
  /** Servers that have been merged into one: only they can be entered. */
  mergeServers?: { serverId: string; serverName: string }[];
}

const ZONES = [
  { zoneId: '2', zoneName: '新秀专区' },
  { zoneId: '1', zoneName: '经典专区' },
];
const MERGED = 2;

/** All of them lead into the one world of this process, with a club of its own on each. */
const SERVERS: Listed[] = [
  { zoneId: '2', serverId: '1', serverName: '绿茵一区', statusValue: Status.recommended, age: 400 },
  { zoneId: '2', serverId: '2', serverName: '绿茵二区', statusValue: Status.open, age: 10 },
  { zoneId: '2', serverId: '3', serverName: '绿茵三区', statusValue: Status.notOpen, age: -3 },
  { zoneId: '1', serverId: '4', serverName: '荣耀一区', statusValue: Status.busy, age: 700, gameSeason: 'S3' },
  { zoneId: '1', serverId: '5', serverName: '荣耀二区', statusValue: Status.maintenance, age: 650, gameSeason: 'S3' },
  {
    zoneId: '1',
    serverId: '6',
    serverName: '荣耀联合区',
    statusValue: Status.open,
    age: 600,
    gameSeason: 'S2',
    mergeServers: ['荣耀三区', '荣耀四区', '荣耀五区', '荣耀六区', '荣耀七区'].map((serverName, i) => ({
      serverId: String(61 + i),
      serverName,
    })),
  },
];

/** Every server that can be entered. */
const ENTRANCES = SERVERS.flatMap(({ mergeServers, ...server }) =>
  mergeServers ? mergeServers.map(member => ({ ...server, ...member })) : [server],
);

const NOTICES = [
  {
    name: '欢迎来到绿茵',
    content: [
      '<color=#c0392b><b>亲爱的经理：</b></color>',
      '欢迎来到绿茵！这里有街头的小球场，也有万人欢呼的大球场。从今天起，它们都等着您的球队。',
      '',
      '<color=#1e7d3a><b>新赛季看点</b></color>',
      '1. 征程全新开启，沿途的对手都在等您挑战。',
      '2. 每天都有免费的球员招募机会。',
      '3. 加入俱乐部，和朋友一起参加组队赛。',
      '',
      '<color=#1e7d3a><b>开服活动</b></color>',
      '连续登录七天，可以领取一名<color=#b8720a>传奇球员</color>。',
      '',
      '祝您早日捧起冠军奖杯！',
    ].join('\n'),
  },
  {
    name: '球场守则',
    content: [
      '<color=#1e7d3a><b>文明球场，从我做起</b></color>',
      '1. 请文明发言，尊重每一位对手。',
      '2. 请勿使用外挂，公平竞技才有乐趣。',
      '3. 请勿相信私下交易，谨防受骗。',
      '',
      '发现违规行为，请联系客服。',
    ].join('\n'),
  },
];

/** An account of the platform login: one for each user and server. Plain accounts cannot have such a name. */
const accountName = (userId: string, serverId: string) => `${userId}@${serverId}`;

function record(world: World, host: string, { age, mergeServers, ...server }: Listed): object {
  const zone = ZONES.find(({ zoneId }) => zoneId === server.zoneId);
  return {
    ...server,
    ...zone,
    ...(mergeServers && { serverType: MERGED, mergeServers: mergeServers.map(member => ({ ...member, ...zone })) }),
    onlineDate: world.clock.now() - age * DAY,
    host: `http://${host}/`,
    ip: host.split(':')[0],
    port: host.split(':')[1] ?? '80',
  };
}

function roles(world: World, host: string, userId: string): object[] {
  return ENTRANCES.flatMap(server => {
    const account = world.accountNamed(accountName(userId, server.serverId));
    if (!account) return [];
    const { playerName, playerLv } = playerOf(account);
    const roleInfo = { playerName: playerName || `经理${account.playerId}`, playerLv };
    return [{ ...record(world, host, server), roleInfo }];
  });
}

const ofZone = (world: World, host: string, zone: string) =>
  SERVERS.filter(({ zoneId }) => zoneId === zone).map(server => record(world, host, server));

registerService('/getServersListForClient', ({ world, query, host }) => ({
  state: 1,
  data: {
    myServerList: roles(world, host, query.get('userId') ?? ''),
    lastestZoneServerList: ofZone(world, host, ZONES[0].zoneId),
    zoneList: ZONES,
  },
}));

registerService('/getZoneServerList', ({ world, query, host }) => ({
  state: 1,
  data: { lastestZoneServerList: ofZone(world, host, query.get('zoneId') ?? '') },
}));

registerService('/getGameNotice', () => ({ state: 1, data: { notices: NOTICES } }));

registerService('/ip', () => ({ state: 1, data: { province: '本地' } }));

/** The platform's token names its user; nothing here checks it with the platform. */
function userOf(token: string | null): string {
  demand(token && /^[\w.-]{1,100}$/.test(token), '登录凭证无效');
  return token;
}

/** The domestic and the overseas edition ask the same under other names. */
for (const [prefix, token] of Object.entries({ yxBXAND: 'token', vosk: 'userToken' })) {
  registerGateway(`${prefix}GetUserId`, ({ query }) => ({ userId: userOf(query.get(token)), yx: 'local' }));
  registerGateway(`${prefix}Login`, request => logIn(request, userOf(request.query.get(token))));
}

function logIn({ world, query, host }: ServiceRequest, userId: string): object {
  const server = ENTRANCES.find(({ serverId }) => serverId === query.get('serverId'));
  demand(server, '找不到该服务器');
  demand(server.statusValue !== Status.notOpen, '服务器尚未开放');
  demand(server.statusValue !== Status.maintenance, '服务器维护中');
  return enter(world, roleOn(world, userId, server, query.get('yxSource') ?? ''), host);
}

function roleOn(world: World, userId: string, { serverId, serverName }: Listed, source: string): Account {
  const known = world.accountNamed(accountName(userId, serverId));
  if (known) return known;
  const account = world.createAccount(accountName(userId, serverId));
  Object.assign(accountData(account), { source, serverId, serverName });
  return account;
}
