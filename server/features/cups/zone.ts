import type { Generation, SeasonRecord, ZoneServer } from '../../../src/model/records/zone';
import { FINALS, FIRST_NEW_SEASON } from '../../../src/names/competitions/cup';
import { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import { SERVER_NAME } from '../../net/serverKinds';
import { defineCommand } from '../../world/commands';
import { defineSlice } from '../../world/Owner';
import { noteLook } from '../../world/tournament';

/** This server, and those that it plays itself, each with the association that stands for it. */
const SERVERS = [
  [SERVER_NAME, '绿茵足协'],
  ['绿茵二区', '云港足协'],
  ['绿茵三区', '北原足协'],
  ['绿茵四区', '赤湾足协'],
];

export const HOME_SERVER = 1;

/** The fields of a team that tell where it is from. */
export function originOf(serverId: number) {
  const [serverName, name] = SERVERS[serverId - 1];
  return { serverId, serverName, fifaInfo: { name } };
}

/** The first generation counts its seasons in stages, of which the last is the finals. */
export const stageOf = (season: number): number => ((season - 1) % FINALS) + 1;

export const serversIn = (generation: Generation, season: number): number =>
  generation === 1 && stageOf(season) < FINALS ? 2 : SERVERS.length;

type ZoneFields = Pick<
  SeasonRecord,
  'season' | 'round' | 'matchId' | 'zoneId' | 'zoneServerList' | 'server1' | 'server2' | 'serverList'
>;

/** What an entry record tells of the season and of the servers in it. */
export function zoneFields(generation: Generation, season: number, championServer?: number): ZoneFields {
  const servers = SERVERS.slice(0, serversIn(generation, season));
  const serverList = servers.map(
    ([, name], i): ZoneServer => ({
      serverId: i + 1,
      fifaId: i + 1,
      fifaInfo: { name, pic: `zone${i + 1}` },
      isChampion: Number(championServer === i + 1),
    }),
  );
  const [server1, server2] = serverList;
  const zoneServerList = servers.map(([name]) => name).join('、');
  const round = generation === 1 ? stageOf(season) : 1;
  return { season, matchId: season, round, zoneId: 1, zoneServerList, server1, server2, serverList };
}

/** The generation that a user's notices lead to. */
export const interestOf = defineSlice('cupInterest', () => ({ generation: 2 as Generation }));

export const gameSeasonOf = (generation: Generation): number => (generation === 1 ? 1 : FIRST_NEW_SEASON);

defineCommand('generation', (account, _world, param) => {
  demand(param === '1' || param === '2', '用法：generation 1 或 generation 2');
  interestOf(account).generation = param === '1' ? 1 : 2;
  for (const gate of [FuncId.kfMatch, FuncId.SPCup]) noteLook(account, gate);
});
