import { itemReward } from '../../../../content/catalogue/rewards';
import type { Generation } from '../../../../src/model/records/zone';
import { CupStep, CupType, cupSizes, FINALS, ResultKind } from '../../../../src/names/competitions/cup';
import { FuncId } from '../../../../src/names/FuncId';
import { BattleType } from '../../../../src/names/match/battle';
import { ChatType } from '../../../../src/names/society/chat';
import { AUTO_PLAYED } from '../../../../src/names/squad/lineup';
import type { Account } from '../../../world/Account';
import { MINUTE } from '../../../world/time/periods';
import {
  Book,
  Calendar,
  championOf,
  cheerBonus,
  cheerInfo,
  type Describe,
  type Group,
  groupStage,
  involves,
  knockoutStage,
  MATCH_DAY,
  type Meeting,
  placeIn,
  type Rules,
  seedOrder,
  snake,
  tableOf,
} from '../../../world/tournament';
import type { World } from '../../../world/World';
import { byPower, Seasons, type Seeded, winsIn } from '../Seasons';
import { botEntrants, managerOf, teamRecordOf } from '../teams';
import { originOf, serversIn, stageOf } from '../zone';
import { CONSOLATION, prizesOf } from './prizes';
import { type Ladder, playLadder } from './qualifiers';

type Step = 'signUp' | 'ladder' | 'swaps' | 'groups' | 'knockout' | 'rest';

export const cupCalendar = new Calendar<Step>('cup', [
  { name: 'signUp', length: 10 * MINUTE },
  { name: 'ladder', length: 3 * MINUTE, rounds: 2 },
  { name: 'swaps', length: 3 * MINUTE },
  { name: 'groups', length: MATCH_DAY, rounds: 6 },
  { name: 'knockout', length: MATCH_DAY, rounds: 6 },
  { name: 'rest', length: 10 * MINUTE },
]);

/** Two and a half groups of a ladder, which its two rounds sort out. */
const ENTRANTS = 240;
export const GROUPS = 16;

const KINDS = {
  1: {
    qualifier: BattleType.SpCup,
    group: BattleType.SPCup_xiaozu,
    knockout: BattleType.SPCup_taotai,
    lineup: { type: 58, args: 14 },
    autoPlayed: AUTO_PLAYED.spcup_ruwei,
    chat: ChatType.spCup_jingcai,
  },
  2: {
    qualifier: BattleType.SpCup2,
    group: BattleType.SPCup_xiaozu2,
    knockout: BattleType.SPCup_taotai2,
    lineup: { type: 68, args: 22 },
    autoPlayed: AUTO_PLAYED.spcup_ruwei2,
    chat: ChatType.spCup_jingcai2,
  },
};

/** A season as far as it has come. Groups and knockouts are empty until their entrants are known. */
export interface Draw {
  /** The users' one first. */
  ladders: Ladder[];
  groups: Group<Seeded>[];
  knockouts: Record<CupType, Meeting<Seeded>[]>;
}

/** One generation of the cup: in the first each server has a ladder of its own, in the second all share one. */
export class Cup extends Seasons<Step> {
  readonly calendar = cupCalendar;
  readonly kinds = KINDS[this.generation];
  readonly winReward = itemReward('icon_kfmatch3', 40);
  readonly books = { [CupType.champion]: this.bookOn(CupType.champion), [CupType.union]: this.bookOn(CupType.union) };
  protected readonly gate = FuncId.SPCup;
  protected readonly playing: Step[] = ['ladder', 'knockout'];
  protected readonly stepNumbers = {
    signUp: CupStep.signUp,
    ladder: CupStep.ladder,
    swaps: CupStep.swaps,
    groups: CupStep.cups,
    knockout: CupStep.cups,
    rest: CupStep.rest,
  };

  constructor(generation: Generation) {
    super(generation === 1 ? 'cup' : 'cup2', generation);
  }

  sizes(season: number) {
    return cupSizes(this.ladderCount(season));
  }

  isFinals(season: number): boolean {
    return this.generation === 1 && stageOf(season) === FINALS;
  }

  /** Who is in a ladder, by strength. Bots fill the places that users leave. */
  entrants(world: World, season: number, ladder = 0): Seeded[] {
    const count = this.ladderCount(season);
    const users = ladder === 0 ? this.signedUp(world, season) : [];
    const others = botEntrants(`${this.name} ${season}`, serversIn(this.generation, season)).filter(
      ({ serverId }) => count === 1 || serverId === ladder + 1,
    );
    return [...users, ...others].slice(0, ENTRANTS / count).sort(byPower);
  }

  draw(world: World, season = this.season(world)): Draw {
    const { qualifier, autoPlayed, group, knockout, lineup } = this.kinds;
    const edition = this.edition(world, season);
    const [first, secondHalf] = autoPlayed.halves.map(args => ({ type: autoPlayed.type, args }));
    const rules = { edition, type: qualifier, lineup: first, secondHalf, shootout: true };
    const times = this.calendar.rounds(world, season, 'ladder', 'swaps').map(({ end }) => end);
    const sizes = this.sizes(season);
    const ladders = Array.from({ length: this.ladderCount(season) }, (_, i) =>
      playLadder(rules, `q${i}`, this.entrants(world, season, i), sizes, times),
    );
    const draw: Draw = { ladders, groups: [], knockouts: { [CupType.champion]: [], [CupType.union]: [] } };
    if (!ladders[0].isFinal) return draw;

    const ranks = (from: number, to: number) => ladders.flatMap(({ ranking }) => ranking.slice(from, to)).sort(byPower);
    const live = (type: BattleType): Rules<Seeded> => ({
      edition,
      type,
      lineup,
      bonus: cheerBonus,
      sideInfo: (meeting, side) => ({ serverName: originOf(side.serverId).serverName, ...cheerInfo(meeting, side) }),
      shootout: type === knockout,
    });
    const bracket = (label: string, entrants: Seeded[]) =>
      knockoutStage(live(knockout), label, seedOrder(entrants), this.calendar.kickoffs(world, season, 'knockout'));
    const groups = snake(ranks(0, sizes.championNum), GROUPS);
    draw.groups = groupStage(live(group), groups, this.calendar.kickoffs(world, season, 'groups'));
    draw.knockouts[CupType.union] = bracket('a', ranks(sizes.championNum, sizes.unionNum));
    if (world.clock.now() < this.calendar.dates(world, season, 'groups').endTime) return draw;

    const tables = draw.groups.map(tableOf);
    draw.knockouts[CupType.champion] = bracket(
      'c',
      [0, 1].flatMap(place => tables.map(table => table[place].entrant)),
    );
    return draw;
  }

  describe({ world, playerId }: Account): Describe<Seeded> {
    return (entrant, meeting) => ({
      ...teamRecordOf(world, entrant, playerId),
      role: managerOf(world, entrant).role,
      guwuInfo: meeting && cheerInfo(meeting, entrant),
    });
  }

  protected findChampions(world: World, season: number): Seeded[] {
    return Object.values(this.draw(world, season).knockouts).map(meetings => championOf(meetings)!);
  }

  protected settle(world: World, season: number): void {
    const draw = this.draw(world, season);
    for (const { id } of this.signedUp(world, season)) {
      const account = world.account(id)!;
      const cup = cupOf(draw, id);
      if (!cup) {
        const rank = draw.ladders[0].ranking.findIndex(entrant => entrant.id === id) + 1;
        this.award(account, { season, level: ResultKind.qualifiers, rank }, '杯赛入围赛', CONSOLATION, 0);
        continue;
      }
      const prizes = prizesOf(cup, this.isFinals(season));
      const rank = placeIn(draw.knockouts[cup], id) ?? prizes.at(-1)!.rank;
      const group = groupOf(draw, id);
      const groupWins = group ? tableOf(group).find(({ entrant }) => entrant.id === id)!.wins : 0;
      const [level, title] = cup === CupType.champion ? [ResultKind.champion, '冠军杯'] : [ResultKind.union, '协会杯'];
      const { reward } = prizes.find(prize => prize.rank === rank)!;
      this.award(account, { season, level, rank }, title, reward, groupWins + winsIn(draw.knockouts[cup], id));
    }
  }

  private ladderCount(season: number): number {
    return this.generation === 1 ? serversIn(1, season) : 1;
  }

  private bookOn(cup: CupType): Book<Seeded> {
    return new Book({
      name: `${this.name} ${cup}`,
      rounds: world => cupCalendar.rounds(world, this.season(world), 'knockout'),
      meetings: world => this.draw(world).knockouts[cup],
      describe: account => this.describe(account),
      chat: this.kinds.chat,
      push: 'push@matchCup',
    });
  }
}

export const groupOf = ({ groups }: Draw, id: string): Group<Seeded> | undefined =>
  groups.find(({ entrants }) => entrants.some(entrant => entrant.id === id));

export function cupOf(draw: Draw, id: string): CupType | undefined {
  if (groupOf(draw, id)) return CupType.champion;
  return draw.knockouts[CupType.union].some(meeting => involves(meeting, id)) ? CupType.union : undefined;
}

/** The matches of groups and knockouts. */
export const liveMeetings = ({ groups, knockouts }: Draw): Meeting<Seeded>[] => [
  ...groups.flatMap(({ meetings }) => meetings),
  ...Object.values(knockouts).flat(),
];

export const cups = { 1: new Cup(1), 2: new Cup(2) };
