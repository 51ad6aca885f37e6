import type { PresenceEvent, VisitorRecord } from '../../../src/features/plaza/records';
import { PresenceType } from '../../../src/names/society/plaza';
import { between, pick, type Random } from '../../world/chance';
import type { Person } from '../../world/people';

/** Where people may stand. */
export interface Area {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

export interface Spot {
  x: number;
  y: number;
}

/** The chances, at each beat, that a bot strolls, and that one of them makes room for another. */
const CHANCE = { stroll: 0.09, change: 0.01 };
const STRIDE = 520;
/** How far a figure gets in one beat. */
const PACE = 200;
/** The share of the crowd that keeps near the players, and how near. */
const SOCIABLE = { share: 0.3, reach: 1100 };

export const within = ({ left, right, bottom, top }: Area, { x, y }: Spot): Spot => ({
  x: Math.round(Math.max(left, Math.min(right, x))),
  y: Math.round(Math.max(bottom, Math.min(top, y))),
});

export const visitorOf = ({ playerId, name, avatar, role }: Person, { x, y }: Spot): VisitorRecord => ({
  playerId,
  playerName: name,
  avatar,
  role,
  x,
  y,
});

/** Bots who stand about in a place, stroll, and now and then go home. */
export class Crowd {
  readonly members: VisitorRecord[] = [];
  /** How far each has still to go. Clients would queue what he did meanwhile, and fall behind. */
  private readonly ways: number[] = [];

  /**
   * @param people the bots who may come
   * @param company where the first player stands
   */
  constructor(
    private readonly random: Random,
    private readonly area: Area,
    private readonly size: number,
    private readonly people: readonly Person[],
    company: Spot,
  ) {
    for (let i = 0; i < size; i++)
      this.members.push(this.newcomer(this.isSociable(i) ? this.near(company, SOCIABLE.reach) : this.anywhere()));
  }

  /** Moves on by one beat; answers what has happened. */
  beat(company: readonly Spot[]): PresenceEvent[] {
    const events: PresenceEvent[] = [];
    for (const [i, member] of this.members.entries()) {
      this.ways[i] = Math.max(0, (this.ways[i] ?? 0) - PACE);
      if (this.ways[i] > 0 || this.random() >= CHANCE.stroll) continue;
      const spot = this.isSociable(i)
        ? this.near(company[i % company.length], SOCIABLE.reach)
        : this.near(member, STRIDE);
      this.ways[i] = Math.hypot(spot.x - member.x, spot.y - member.y);
      Object.assign(member, spot);
      events.push({ eventType: PresenceType.role_move, playerId: member.playerId, ...spot });
    }
    return this.random() < CHANCE.change ? [...events, ...this.changeOne()] : events;
  }

  private changeOne(): PresenceEvent[] {
    const index = between(this.random, 0, this.size - 1);
    const [leaver, comer] = [this.members[index], this.newcomer(this.anywhere())];
    this.members[index] = comer;
    return [
      { eventType: PresenceType.role_leave, playerId: leaver.playerId, ...this.near(leaver, STRIDE) },
      { eventType: PresenceType.role_enter, ...comer },
    ];
  }

  private isSociable(index: number): boolean {
    return index < this.size * SOCIABLE.share;
  }

  private newcomer(spot: Spot): VisitorRecord {
    const absent = this.people.filter(bot => this.members.every(member => member.playerId !== bot.playerId));
    return visitorOf(pick(this.random, absent), spot);
  }

  private anywhere(): Spot {
    return this.near({ x: 0, y: 0 }, Number.POSITIVE_INFINITY);
  }

  private near({ x }: Spot, reach: number): Spot {
    const { left, right, bottom, top } = this.area;
    return {
      x: between(this.random, Math.max(left, x - reach), Math.min(right, x + reach)),
      y: between(this.random, bottom, top),
    };
  }
}
