import { testServer } from '../../server/testing/TestPlayer';
import type { Account } from '../../server/world/Account';
import { seeded } from '../../server/world/chance';
import { playerOf } from '../../server/world/player';
import { standingOf } from '../../server/world/progress/standing';
import { VirtualClock } from '../../src/engine/platform/VirtualClock';
import type { Command } from '../../src/net/Replies';
import { Ledger } from './audit/Ledger';
import { PriceList } from './audit/PriceList';
import { spendMoneyOnce } from './habits/shops';
import { followStory } from './habits/story';
import { Manager } from './Manager';
import { SITTINGS } from './routine';

export const DAYS = 60;

/** How he stands at the end of a day, and what it has taken him. */
export interface Day {
  day: number;
  level: number;
  battlePoints: number;
  /** The stage that comes next. */
  stage: number;
  defeats: number;
  tier: number;
  gold: number;
  diamonds: number;
  minutes: number;
  requests: number;
  /** The names of the functions that have opened. */
  opened: string[];
}

/** The first day is a Monday after which all festivals with a currency of their own come by. */
const timeOn = (day: number, hour: number) => new Date(2025, 11, 21 + day, hour).getTime();

/** A new account on a server of its own, which takes no `gm` commands, played day by day. */
export class Career {
  readonly days: Day[] = [];
  readonly ledger = new Ledger();
  readonly prices = new PriceList();
  /** When he came to each stage. */
  readonly arrivals: { stage: number; time: number }[] = [];
  readonly manager: Manager;
  endedAt = 0;

  private readonly server;

  constructor(seed: string | number) {
    this.server = testServer({ clock: new VirtualClock(timeOn(1, 0)), random: seeded(seed), allowsCommands: false });
    this.manager = new Manager(this.server, (command, data) => this.witness(command, data));
  }

  get account(): Account {
    return this.server.world.allAccounts()[0];
  }

  /** It ends on the morning after the last day, with him logged in. */
  async live(days = DAYS): Promise<void> {
    for (let day = 1; day <= days; day++) this.days.push(await this.liveDay(day));
    this.endedAt = this.now;
    await this.sitDown(days + 1, SITTINGS[0].hour);
    spendMoneyOnce(this.manager);
  }

  private get now(): number {
    return this.server.world.clock.now();
  }

  private sitDown(day: number, hour: number): Promise<void> {
    this.server.world.moveClock(timeOn(day, hour) - this.now);
    return this.manager.logIn();
  }

  private witness(command: Command, data: unknown): void {
    const stage = playerOf(this.account).armyId;
    if (stage !== this.arrivals.at(-1)?.stage) this.arrivals.push({ stage, time: this.now });
    this.ledger.book(this.account, command);
    this.prices.note(command, data);
  }

  private async liveDay(day: number): Promise<Day> {
    const { manager } = this;
    const { requests, defeatsAtStages } = manager;
    const known = this.days.flatMap(({ opened }) => opened);
    let played = 0;
    for (const { hour, habits } of SITTINGS) {
      await this.sitDown(day, hour);
      if (manager.requests === 1) followStory(manager);
      for (const habit of habits) habit(manager, day);
      manager.logOut();
      played += this.now - timeOn(day, hour);
    }
    const { playerLv, playerBattlePoint, armyId, gold, diam, func } = manager.me;
    return {
      day,
      level: playerLv,
      battlePoints: playerBattlePoint,
      stage: armyId,
      defeats: manager.defeatsAtStages - defeatsAtStages,
      tier: standingOf(this.account).leagueLv,
      gold,
      diamonds: diam,
      minutes: Math.round(played / 60_000),
      requests: manager.requests - requests,
      opened: func.filter(({ id, name }) => manager.isOpen(id) && !known.includes(name)).map(({ name }) => name),
    };
  }
}
