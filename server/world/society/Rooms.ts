import type { Command, DataOf } from '../../../src/net/Replies';
import type { Account } from '../Account';
import type { World } from '../World';

/** Tells one room from others of its kind: a match, a club, a table. */
type RoomId = string | number;

const visited = new WeakMap<Account, Map<Rooms, RoomId>>();

/**
 * Rooms of one kind, in which players are present while their sockets are open. A player is in one of them at most.
 * Nothing is saved, so coming and going take effect once the request has succeeded.
 */
export class Rooms {
  /** `onLeave` runs like a request of its own, however the player has left. */
  constructor(private readonly onLeave?: (account: Account, room: RoomId) => void) {}

  roomOf(account: Account): RoomId | undefined {
    return visited.get(account)?.get(this);
  }

  present(world: World, room: RoomId): Account[] {
    return world.allAccounts().filter(account => this.roomOf(account) === room);
  }

  /** Joining twice is harmless. */
  join(account: Account, room: RoomId): void {
    account.world.whenKept(() => {
      if (!account.link || this.roomOf(account) === room) return;
      this.leave(account);
      visited.set(account, (visited.get(account) ?? new Map()).set(this, room));
    });
  }

  /** So is leaving without having joined. */
  leave(account: Account): void {
    account.world.whenKept(() => {
      const room = this.roomOf(account);
      if (room === undefined) return;
      visited.get(account)?.delete(this);
      account.world.run(() => this.onLeave?.(account, room));
    });
  }

  /** Pushes to all who are there, those who have joined in this request included. */
  tell<C extends Command>(world: World, room: RoomId, command: C, data: NoInfer<DataOf<C, object>>): void {
    world.whenKept(() => {
      for (const account of this.present(world, room)) world.push(account, command, data);
    });
  }
}

/** Called when a player's socket has closed. */
export function leaveAllRooms(account: Account): void {
  for (const rooms of [...(visited.get(account)?.keys() ?? [])]) {
    try {
      rooms.leave(account);
    } catch (error) {
      console.error('Leaving a room failed:', error);
    }
  }
}
