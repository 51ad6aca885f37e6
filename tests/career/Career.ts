import { testServer } from '../../server/testing/TestPlayer';
import type { Account } from '../../server/world/Account';
import { seeded } from '../../server/world/chance';
import { VirtualClock } from '../../src/engine/platform/VirtualClock';
import { Ledger } from './audit/Ledger';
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
  readonly manager: Manager;

  private readonly clock = new VirtualClock(timeOn(1, 0));
  private readonly server;

  constructor(seed: string | number) {
    this.server = testServer({ clock: this.clock, random: seeded(seed), allowsCommands: false });
    this.manager = new Manager(this.server, this.clock, command => this.ledger.book(this.account, command));
  }

  get account(): Account {
    return this.server.world.allAccounts()[0];
  }

  async live(days = DAYS): Promise<void> {
    for (let day = 1; day <= days; day++) this.days.push(await this.liveDay(day));
    await this.manager.logIn();
    spendMoneyOnce(this.manager);
  }

  private async liveDay(day: number): Promise<Day> {
    const { manager, clock } = this;
    const { requests, defeatsAtStages } = manager;
    const known = this.days.flatMap(({ opened }) => opened);
    let played = 0;
    for (const { hour, habits } of SITTINGS) {
      clock.advance(timeOn(day, hour) - clock.now());
      await manager.logIn();
      if (manager.requests === 1) followStory(manager);
      for (const habit of habits) habit(manager, day);
      played += clock.now() - timeOn(day, hour);
      if (hour !== SITTINGS.at(-1)!.hour) manager.logOut();
    }
    const { matchLv: tier } = manager.ask('player@getTeamInfo');
    manager.logOut();
    const { playerLv, playerBattlePoint, armyId, gold, diam, func } = manager.me;
    return {
      day,
      level: playerLv,
      battlePoints: playerBattlePoint,
      stage: armyId,
      defeats: manager.defeatsAtStages - defeatsAtStages,
      tier,
      gold,
      diamonds: diam,
      minutes: Math.round(played / 60_000),
      requests: manager.requests - requests,
      opened: func.filter(({ id, name }) => manager.isOpen(id) && !known.includes(name)).map(({ name }) => name),
    };
  }
}
