import { WORLD_GROUPS } from '../../../src/names/competitions/worldCup';
import { BattleType } from '../../../src/names/match/battle';
import { SERVER_NAME } from '../../net/serverKinds';
import {
  cheerBonus,
  cheerInfo,
  defineCompetition,
  type Group,
  groupStage,
  knockoutStage,
  type Meeting,
  type Rules,
  type Standing,
  seedOrder,
  snake,
  tableOf,
} from '../../world/tournament';
import type { World } from '../../world/World';
import { calendar, editionOf, NAME, seasonOf } from './calendar';
import { laddersOf } from './ladders';
import { type Candidate, countryOf } from './signUps';

/** The cup of an edition, as far as it is known. */
export interface Cup {
  groups: Group<Candidate>[];
  knockout: Meeting<Candidate>[];
}

export const LINEUP = { type: 59, args: 15 };
const IN_KNOCKOUT = 32;

const rulesOf = (world: World, season: number, type: BattleType): Rules<Candidate> => ({
  edition: editionOf(world, season),
  type,
  lineup: LINEUP,
  shootout: type === BattleType.worldcup_taotai,
  bonus: cheerBonus,
  sideInfo: (meeting, side) => ({
    serverName: SERVER_NAME,
    countryPic: countryOf(side.countryId).code,
    ...cheerInfo(meeting, side),
  }),
});

const byMerit = (a: Standing<Candidate>, b: Standing<Candidate>) =>
  a.rank - b.rank || b.points - a.points || b.goals - b.conceded - (a.goals - a.conceded) || b.goals - a.goals;

/** The first two of each group, and the best eight of the third. */
const survivors = (groups: Group<Candidate>[]) =>
  groups
    .flatMap(group => tableOf(group))
    .sort(byMerit)
    .slice(0, IN_KNOCKOUT)
    .map(({ entrant }) => entrant);

export function cupOf(world: World, season = seasonOf(world)): Cup {
  const hasBegun = (step: 'groups' | 'knockout') => world.clock.now() >= calendar.dates(world, season, step).startTime;
  if (!hasBegun('groups')) return { groups: [], knockout: [] };
  const field = laddersOf(world, season)
    .flatMap(({ winner }) => winner ?? [])
    .sort((a, b) => b.power - a.power);
  const groupRules = rulesOf(world, season, BattleType.worldcup_xiaozu);
  const groups = groupStage(groupRules, snake(field, WORLD_GROUPS), calendar.kickoffs(world, season, 'groups'));
  if (!hasBegun('knockout')) return { groups, knockout: [] };
  const rules = rulesOf(world, season, BattleType.worldcup_taotai);
  const kickoffs = calendar.kickoffs(world, season, 'knockout');
  return { groups, knockout: knockoutStage(rules, 'k', seedOrder(survivors(groups)), kickoffs) };
}

export const groupOf = ({ groups }: Cup, playerId: string): Group<Candidate> | undefined =>
  groups.find(({ entrants }) => entrants.some(({ id }) => id === playerId));

export const meetingsOf = ({ groups, knockout }: Cup): Meeting<Candidate>[] => [
  ...groups.flatMap(({ meetings }) => meetings),
  ...knockout,
];

defineCompetition(NAME, [BattleType.worldcup_xiaozu, BattleType.worldcup_taotai], (world, season) => [
  ...laddersOf(world, season).flatMap(({ meetings }) => meetings),
  ...meetingsOf(cupOf(world, season)),
]);
