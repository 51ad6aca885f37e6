import type { BetRecord, GuessPoll, GuessRecord } from '../../../src/model/records/competitions/tournament';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { FormationRecord } from '../../../src/model/records/squad/FormationRecord';
import { GuessReward, GuessStep, Side } from '../../../src/names/competitions/tournament';
import type { ChatType } from '../../../src/names/society/chat';
import { demand } from '../../net/Refusal';
import type { Account } from '../Account';
import { pick, seeded } from '../chance';
import { findPerson } from '../people';
import { pay } from '../player';
import { sayToAll } from '../society/publicChat';
import { Rooms } from '../society/Rooms';
import { teamRecord } from '../squad/formationRecords';
import { MINUTE, type Span } from '../time/periods';
import type { World } from '../World';
import { betOn, betsOf, giveTickets, ODDS, placeBet, settleBets } from './bets';
import { kickoffOf } from './Calendar';
import { type Entrant, type Meeting, resultOfMeeting, teamIn } from './meetings';
import { type Describe, matchRecord } from './records';

/** Which knockout a book takes bets on. */
export interface BookSettings<E extends Entrant> {
  name: string;
  /** The six rounds of the running season. */
  rounds(world: World): Span[];
  meetings(world: World): Meeting<E>[];
  describe(account: Account): Describe<E>;
  chat: ChatType;
  /** Tells those who look on that the step has changed. */
  push: 'push@matchCup' | 'push@worldCup';
}

/** How the book stands by the clock alone, and until when. Finding that out plays no match. */
interface Timing {
  step: GuessStep;
  until: number;
  /** From 1; there while the knockout runs. */
  round?: number;
  opensAt?: number;
  kickoff?: number;
}

/** That, with the match of the running round. */
interface Offer<E extends Entrant> extends Timing {
  meeting?: Meeting<E>;
}

/** So long a match is known before it can be bet on. */
const NOTICE = MINUTE;
const FREE_TICKETS = 200;
const CLAIMS_KEPT = 12;
/** What the bots stake together in a second, about. */
const BOT_STAKES = 400;
/** The bots say one thing in each such time at most. */
const PAUSE = 2 * MINUTE;
const REMARKS = [
  '这场我押主队',
  '客队状态正好，我看会爆冷',
  '不会又踢到点球大战吧',
  '竞猜券全压上了！',
  '先看看双方阵容再说',
  '上一轮猜错了，这次稳一点',
  '战力高的不一定赢',
];

/** The bets on a knockout: in each round, on the match of the strongest two. */
export class Book<E extends Entrant> {
  private readonly room = new Rooms();
  /** By world: when those who look on are next told. */
  private readonly alarms = new WeakMap<World, number>();
  /** By world: the turn in which a bot has last said something. */
  private readonly remarks = new WeakMap<World, number>();

  constructor(private readonly settings: BookSettings<E>) {}

  /** The reply to "getGuessInfo". Whoever asks is told from then on when the step changes, also before there is a match. */
  info(account: Account): GuessRecord {
    const { step, meeting } = this.offer(account.world);
    this.room.join(account, this.settings.name);
    this.arm(account.world);
    const { guessInfo, cd } = this.poll(account);
    const isClaimed = !!meeting && betsOf(account).claimed.includes(this.roundKey(account.world));
    const rewardState = isClaimed ? GuessReward.claimed : meeting ? GuessReward.waiting : GuessReward.none;
    const guessSide = (meeting && betOn(account, meeting.id)?.guessInfo.guessSide) ?? Side.none;
    return {
      matchInfo: meeting && { ...matchRecord(meeting, this.settings.describe(account)), guessTime: meeting.kickoff },
      guessInfo: { ...guessInfo, step, cd, rewardState, guessSide },
    };
  }

  /** The reply to "refreshGuessInfo". Bots stake for as long as it is open, more on the stronger side. */
  poll({ world }: Account): GuessPoll {
    const { meeting, until, opensAt = 0 } = this.offer(world);
    const now = world.clock.now();
    const pointsOn = (side: Side) => {
      if (!meeting) return 0;
      const seconds = Math.max(0, Math.min(now, meeting.kickoff) - opensAt) / 1000;
      const share = powerOf(world, side === Side.host ? meeting.host : meeting.guest) / strengthOf(world, meeting);
      const zeal = 0.6 + 0.8 * seeded(meeting.id + side)();
      const bets = world.allAccounts().flatMap(account => betOn(account, meeting.id)?.guessInfo ?? []);
      const staked = bets.reduce((sum, bet) => sum + (bet.guessSide === side ? bet.guessPoints : 0), 0);
      return staked + Math.floor(seconds * BOT_STAKES * share * zeal);
    };
    const guessInfo = {
      hostPoints: pointsOn(Side.host),
      guestPoints: pointsOn(Side.guest),
      hostRatio: ODDS,
      guestRatio: ODDS,
    };
    return { guessInfo, cd: Math.max(0, until - now) };
  }

  place(account: Account, matchId: string, side: Side, stake: number): void {
    const { step, meeting } = this.offer(account.world);
    demand(meeting?.id === matchId && step === GuessStep.open, '现在不能竞猜这场比赛');
    demand(side === Side.host || side === Side.guest, '请选择支持的球队');
    demand(stake >= 1, '请输入投入的竞猜券');
    demand(!betOn(account, matchId), '每场比赛只能竞猜一次');
    pay(account, { guessPoint: stake });
    placeBet(account, this.settings.name, matchRecord(meeting, this.settings.describe(account)), side, stake);
  }

  /** The round that is open for bets, if he has made none in it. */
  awaitsBet(account: Account): number | undefined {
    const { step, round, kickoff } = this.timing(account.world);
    const isPlaced = ({ matchInfo }: BetRecord) => matchInfo.matchTime === kickoff;
    return step === GuessStep.open && !this.records(account).recordList.some(isPlaced) ? round : undefined;
  }

  /** Each round brings some, until its kickoff. */
  hasFreeTickets(account: Account): boolean {
    const { step, round } = this.timing(account.world);
    return !!round && step < GuessStep.playing && !betsOf(account).claimed.includes(this.roundKey(account.world));
  }

  claim(account: Account, matchId: string): { reward: RewardRecord[] } {
    const { world } = account;
    demand(this.hasFreeTickets(account) && this.offer(world).meeting?.id === matchId, '没有可领取的竞猜券');
    betsOf(account).claimed = [...betsOf(account).claimed, this.roundKey(world)].slice(-CLAIMS_KEPT);
    return { reward: giveTickets(account, FREE_TICKETS) };
  }

  records(account: Account): { recordList: BetRecord[] } {
    return { recordList: betsOf(account).bets.filter(({ book }) => book === this.settings.name) };
  }

  /** Both line-ups of the match on offer. */
  formation({ world }: Account, matchId: string): FormationRecord {
    const { meeting } = this.offer(world);
    demand(meeting?.id === matchId, '这场比赛的竞猜已经结束');
    const [host, guest] = [teamIn(meeting, meeting.host), teamIn(meeting, meeting.guest)];
    const sides = { attTeam: teamRecord(host, guest, 1), defTeam: teamRecord(guest, host, 0) };
    return { ...sides, formationId: host.formationId, type: meeting.rules.lineup.type, args: '', myCoachs: [] };
  }

  /** He enters the chat, in which bots of the knockout go on talking while somebody comes to read it. */
  join(account: Account): void {
    const { world } = account;
    const { chat, meetings, describe } = this.settings;
    const turn = Math.floor(world.clock.now() / PAUSE);
    if (this.remarks.get(world) === turn) return;
    const speakers = meetings(world).flatMap(({ guest }) => (world.account(guest.playerId) ? [] : guest));
    if (speakers.length === 0) return;
    const speaker = pick(world.random, speakers);
    const { serverName } = describe(account)(speaker);
    this.remarks.set(world, turn);
    sayToAll(world, { ...findPerson(world, speaker.playerId)!, serverName }, chat, REMARKS[turn % REMARKS.length]);
  }

  leave(account: Account): void {
    this.room.leave(account);
  }

  offer(world: World): Offer<E> {
    const timing = this.timing(world);
    if (!timing.round) return timing;
    const matches = this.settings.meetings(world).filter(({ round }) => round === timing.round);
    // Users' squads change: only the bots' strength picks the same match all through a round.
    const [meeting] = matches.sort((a, b) => strengthOf(world, b, true) - strengthOf(world, a, true));
    const isLive = timing.step === GuessStep.playing && !resultOfMeeting(meeting);
    return { ...timing, meeting, until: isLive ? Math.min(timing.until, world.clock.now() + MINUTE) : timing.until };
  }

  private timing(world: World): Timing {
    const now = world.clock.now();
    const rounds = this.settings.rounds(world);
    const index = rounds.findIndex(({ end }) => now < end);
    if (index < 0) return { step: GuessStep.over, until: now };
    if (now < rounds[0].start) return { step: GuessStep.none, until: rounds[0].start };
    const { start, end } = rounds[index];
    const times = { round: index + 1, opensAt: start + NOTICE, kickoff: kickoffOf(rounds[index]) };
    if (now < times.opensAt) return { ...times, step: GuessStep.announced, until: times.opensAt };
    if (now < times.kickoff) return { ...times, step: GuessStep.open, until: times.kickoff };
    return { ...times, step: GuessStep.playing, until: end };
  }

  private roundKey(world: World): string {
    return `${this.settings.name} ${this.timing(world).kickoff}`;
  }

  private arm(world: World): void {
    const { name, push } = this.settings;
    const { step, until } = this.offer(world);
    if (step === GuessStep.over || (this.alarms.get(world) ?? 0) > world.clock.now()) return;
    this.alarms.set(world, until);
    world.at(until, () => {
      const present = this.room.present(world, name);
      for (const account of present) settleBets(account);
      this.room.tell(world, name, push, {});
      if (present.length > 0) this.arm(world);
    });
  }
}

const powerOf = (world: World, { playerId }: Entrant) => findPerson(world, playerId)?.combatPower ?? 0;

const strengthOf = (world: World, { host, guest }: Meeting, botsOnly = false) =>
  [host, guest].reduce((sum, side) => sum + (botsOnly && world.account(side.playerId) ? 0 : powerOf(world, side)), 0);
