import type { PresenceEvent, VisitorRecord } from '../../../src/features/plaza/records';
import { PresenceType } from '../../../src/names/society/plaza';
import type { Arguments } from '../../net/Arguments';
import { demand } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { type Person, personOf } from '../../world/people';
import { Rooms } from '../../world/society/Rooms';
import type { World } from '../../world/World';
import { type Area, Crowd, type Spot, visitorOf, within } from './Crowd';

/** Milliseconds between two looks at a room in which somebody is. */
export const BEAT = 500;

/** What a kind of place is like. */
export interface GatheringSettings {
  area: Area;
  /** So many bots are there, out of these. */
  crowd: number;
  bots: readonly Person[];
  /** Where in it they keep. */
  crowdArea?: Area;
  push(account: Account, events: PresenceEvent[]): void;
  /** What else goes on in a room while somebody is there. */
  onBeat(world: World, room: string): void;
}

/** A place that players walk together, among bots. It tells each who comes, walks and goes. Nothing of it is saved. */
export class Gathering {
  readonly rooms = new Rooms((account, room) => this.onLeft(account, String(room)));
  private readonly spots = new WeakMap<Account, Spot>();
  private readonly lives = new WeakMap<World, Map<string, { crowd: Crowd; stop(): void }>>();

  constructor(private readonly settings: GatheringSettings) {}

  /** Also for one who is there already, and wants to be told everything anew. */
  enter(account: Account, room: string, claimed: Spot): void {
    const { world } = account;
    const spot = within(this.settings.area, claimed);
    this.rooms.join(account, room);
    world.whenKept(() => {
      if (this.rooms.roomOf(account) !== room) return;
      this.spots.set(account, spot);
      const others = this.othersThan(account, room).map(other => visitorOf(personOf(other), this.spotOf(other)));
      const entities = [...this.crowdOf(world, room, spot).members, ...others];
      this.settings.push(account, [{ eventType: PresenceType.role_refresh, entities }]);
      this.tellOthers(account, room, { eventType: PresenceType.role_enter, ...visitorOf(personOf(account), spot) });
    });
  }

  /** A report that comes after leaving counts for nothing. */
  move(account: Account, claimed: Spot): void {
    const room = this.rooms.roomOf(account);
    if (room === undefined) return;
    const spot = within(this.settings.area, claimed);
    this.spots.set(account, spot);
    this.tellOthers(account, String(room), { eventType: PresenceType.role_move, playerId: account.playerId, ...spot });
  }

  /** The bots of a room in which somebody is. */
  botsIn(world: World, room: string): readonly VisitorRecord[] {
    return this.lives.get(world)?.get(room)?.crowd.members ?? [];
  }

  private spotOf(account: Account): Spot {
    return this.spots.get(account) ?? { x: 0, y: this.settings.area.bottom };
  }

  private othersThan(account: Account, room: string): Account[] {
    return this.rooms.present(account.world, room).filter(other => other !== account);
  }

  private tellOthers(account: Account, room: string, event: PresenceEvent): void {
    for (const other of this.othersThan(account, room)) this.settings.push(other, [event]);
  }

  private crowdOf(world: World, room: string, first: Spot): Crowd {
    const { area, crowdArea = area, crowd: size, bots } = this.settings;
    const lives = this.lives.get(world) ?? new Map();
    const known = lives.get(room);
    if (known) return known.crowd;
    const crowd = new Crowd(world.random, crowdArea, size, bots, first);
    const stop = world.clock.every(BEAT, () => world.run(() => this.beat(world, room, crowd)));
    this.lives.set(world, lives.set(room, { crowd, stop }));
    return crowd;
  }

  private beat(world: World, room: string, crowd: Crowd): void {
    const present = this.rooms.present(world, room);
    const events = crowd.beat(present.map(account => this.spotOf(account)));
    if (events.length > 0) for (const account of present) this.settings.push(account, events);
    this.settings.onBeat(world, room);
  }

  private onLeft(account: Account, room: string): void {
    this.tellOthers(account, room, {
      eventType: PresenceType.role_leave,
      playerId: account.playerId,
      ...this.spotOf(account),
    });
    if (this.othersThan(account, room).length > 0) return;
    const lives = this.lives.get(account.world);
    lives?.get(room)?.stop();
    lives?.delete(room);
  }
}

/** The place that a request claims. */
export function readSpot(args: Arguments<'x' | 'y'>): Spot {
  const [x, y] = [Number(args.text('x', { min: 1 })), Number(args.text('y', { min: 1 }))];
  demand(Number.isFinite(x) && Number.isFinite(y), '位置有误');
  return { x, y };
}
