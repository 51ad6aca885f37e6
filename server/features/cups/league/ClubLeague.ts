import { countries } from '../../../../content/catalogue/countries';
import { itemReward, type Reward } from '../../../../content/catalogue/rewards';
import type { LeagueTeam } from '../../../../src/features/kfmach/records';
import type { Generation } from '../../../../src/model/records/zone';
import { FINALS, LEAGUE_ROUNDS, LEVELS_A_TIER, LeagueStep } from '../../../../src/names/competitions/cup';
import { FuncId } from '../../../../src/names/FuncId';
import { BattleType } from '../../../../src/names/match/battle';
import type { Account } from '../../../world/Account';
import { between, seeded } from '../../../world/chance';
import { clubOf } from '../../../world/society/clubs';
import { MINUTE } from '../../../world/time/periods';
import {
  Calendar,
  type Describe,
  type Group,
  groupStage,
  hasCheeredFor,
  MATCH_DAY,
  type Meeting,
  nextMeeting,
  tableOf,
} from '../../../world/tournament';
import type { World } from '../../../world/World';
import { byPower, Seasons, type Seeded } from '../Seasons';
import { botEntrants, managerOf, teamRecordOf } from '../teams';
import { originOf, serversIn, stageOf } from '../zone';

type Step = 'signUp' | 'running' | 'rest';

/** A season of 217 minutes drifts through the day: who always plays at the same hour meets a sign-up now and then. */
export const leagueCalendar = new Calendar<Step>('clubLeague', [
  { name: 'signUp', length: 15 * MINUTE },
  { name: 'running', length: MATCH_DAY, rounds: LEAGUE_ROUNDS },
  { name: 'rest', length: 6 * MINUTE },
]);

const TEAMS_A_LEVEL = 8;
/** Per cent that each cheer brings, and the most cheers that count. */
export const CHEER = { percent: 1, most: 15 };
/** Begins the badge of a team that wears a flag. */
export const FLAG = 'cnt_';

const KINDS = {
  1: { type: BattleType.KFMatch, lineup: { type: 54 }, levels: 5 },
  2: { type: BattleType.KFMatch2, lineup: { type: 64 }, levels: 31 },
};

/** What the first, the second and all others of a level are paid. */
export const prizesOf = (isFinals: boolean): Reward[][] =>
  [10, 6, 3].map(worth => [
    itemReward('icon_diam', 30 * worth * (isFinals ? 2 : 1)),
    itemReward('icon_kfmatch3', 60 * worth * (isFinals ? 2 : 1)),
  ]);

export const tierOf = (level: number): number => Math.ceil(level / LEVELS_A_TIER);

/** A club of another server, for which a bot plays. */
function botClub(world: World, entrant: Seeded): Seeded {
  const { code } = countries[Number(entrant.playerId) % countries.length];
  return { ...entrant, colours: { name: `${managerOf(world, entrant).name}会`, badge: FLAG + code } };
}

/** One generation of the club league: of clubs in the first, of single managers in the second. Strength decides the level. */
export class ClubLeague extends Seasons<Step> {
  readonly calendar = leagueCalendar;
  readonly kinds = KINDS[this.generation];
  readonly winReward = itemReward('icon_kfmatch3', 30);
  protected readonly gate = FuncId.kfMatch;
  protected readonly playing: Step[] = ['running'];
  protected readonly stepNumbers = { signUp: LeagueStep.signUp, running: LeagueStep.running, rest: LeagueStep.rest };

  constructor(generation: Generation) {
    super(generation === 1 ? 'cl' : 'kl', generation);
  }

  isFinals(season: number): boolean {
    return this.generation === 1 && stageOf(season) === FINALS;
  }

  /** The id that a user's side has, whether it has signed up or not. */
  idOf({ world, playerId }: Account): string | undefined {
    return this.generation === 2 ? playerId : clubOf(world, playerId)?.id.toString();
  }

  /** From the highest. Bots fill the places that users leave. */
  levels(world: World, season = this.season(world)): Group<Seeded>[] {
    const { type, lineup, levels } = this.kinds;
    const users = this.signedUp(world, season);
    const count = Math.max(levels, Math.ceil(users.length / TEAMS_A_LEVEL));
    const others = botEntrants(`${this.name} ${season}`, serversIn(this.generation, season))
      .slice(0, count * TEAMS_A_LEVEL - users.length)
      .map(entrant => (this.generation === 1 ? botClub(world, entrant) : entrant));
    const entrants = [...users, ...others].sort(byPower);
    const groups = Array.from({ length: count }, (_, i) => entrants.slice(i * TEAMS_A_LEVEL, (i + 1) * TEAMS_A_LEVEL));
    const bonus = (meeting: Meeting<Seeded>, entrant: Seeded) =>
      (this.cheersFor(world, meeting, entrant) * CHEER.percent) / 100;
    const sideInfo = (_meeting: Meeting<Seeded>, { serverId }: Seeded) => ({
      serverName: originOf(serverId).serverName,
    });
    const rules = { edition: this.edition(world, season), type, lineup, bonus, sideInfo };
    return groupStage(rules, groups, this.calendar.kickoffs(world, season, 'running'));
  }

  /** The level that a side plays in, if it has signed up. */
  levelOf(world: World, id: string | undefined, season = this.season(world)): Group<Seeded> | undefined {
    const holds = (entrants: Seeded[]) => entrants.some(entrant => entrant.id === id);
    return holds(this.signedUp(world, season))
      ? this.levels(world, season).find(({ entrants }) => holds(entrants))
      : undefined;
  }

  /** The next match of a user's side, while the league runs. */
  nextOf(account: Account): Meeting<Seeded> | undefined {
    const { world } = account;
    const id = this.idOf(account);
    const level = this.calendar.phase(world).step === 'running' && this.levelOf(world, id);
    return level ? nextMeeting(level.meetings, id) : undefined;
  }

  /** Only clubs cheer: their users, and some of their bots. */
  cheersFor(world: World, meeting: Meeting<Seeded>, entrant: Seeded): number {
    if (this.generation === 2) return 0;
    const users = this.usersOf(world, entrant).filter(account => hasCheeredFor(account, meeting));
    return Math.min(CHEER.most, users.length + between(seeded(meeting.id + entrant.id), 2, 9));
  }

  describe(account: Account): Describe<Seeded, LeagueTeam> {
    const { world } = account;
    const ownId = this.idOf(account);
    return entrant => {
      const { name, role } = managerOf(world, entrant);
      const pic = entrant.colours?.badge.slice(FLAG.length) ?? role;
      return { ...teamRecordOf(world, entrant, ownId), pic, coachPlayerId: entrant.playerId, coachPlayerName: name };
    };
  }

  protected findChampions(world: World, season: number): Seeded[] {
    return this.levels(world, season)
      .slice(0, 2)
      .map(level => tableOf(level)[0].entrant);
  }

  protected settle(world: World, season: number): void {
    const prizes = prizesOf(this.isFinals(season));
    for (const entrant of this.signedUp(world, season)) {
      const group = this.levelOf(world, entrant.id, season)!;
      const { rank, wins } = tableOf(group).find(line => line.entrant.id === entrant.id)!;
      const finish = { season, level: group.meetings[0].group, rank };
      for (const account of this.usersOf(world, entrant))
        this.award(account, finish, '跨服联赛', prizes[Math.min(rank, prizes.length) - 1], wins);
    }
  }

  private usersOf(world: World, { id }: Seeded): Account[] {
    return world.allAccounts().filter(account => this.idOf(account) === id);
  }
}

export const leagues = { 1: new ClubLeague(1), 2: new ClubLeague(2) };
