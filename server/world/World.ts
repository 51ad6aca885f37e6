import type { Clock } from '../../src/engine/platform/Platform';
import type { Command, DataOf } from '../../src/net/Replies';
import { Account, accountData } from './Account';
import { catchUp } from './accounts/visits';
import { defineSlice, type Owner } from './Owner';
import { pushChanges } from './pushChanges';
import { ServerClock } from './ServerClock';
import { SaveFile } from './save/SaveFile';
import { Slices } from './save/Slices';
import { refresh } from './squad/teams';

export interface WorldOptions {
  /** Folder of the database; without it, everything is forgotten with the process. */
  dataDir?: string;
  clock: Clock;
  /** A number from 0 up to, but not including, 1. */
  random?: () => number;
  /** How hard it is to hash a password: a power of two. */
  passwordCost?: number;
  /** Whether players may use the commands of the developer console. They may, unless this says no. */
  allowsCommands?: boolean;
}

/** For worlds whose passwords guard nothing: hashing would take most of a test's time. */
export const CHEAP_PASSWORDS = 2;
const SAFE_PASSWORDS = 2 ** 14;
const SHARED = 'world';
const FIRST_PLAYER_ID = 10001;

const clockData = defineSlice('clock', () => ({ offset: 0 }));

/** The game world: its clock, its accounts, and the one way to change what they own. */
export class World {
  readonly clock: ServerClock;
  readonly random: () => number;
  readonly passwordCost: number;
  readonly allowsCommands: boolean;
  /** State that belongs to no single player: chat, rankings, leagues. */
  readonly shared: Owner;
  private readonly saves?: SaveFile;
  private readonly accounts = new Map<string, Account>();
  private readonly touched = new Map<string, Owner>();
  private waiting: (() => void)[] = [];
  /** Accounts that the running request has made. */
  private created: Account[] = [];
  private isRunning = false;

  constructor({
    dataDir,
    clock,
    random = Math.random,
    passwordCost = SAFE_PASSWORDS,
    allowsCommands = true,
  }: WorldOptions) {
    this.allowsCommands = allowsCommands;
    this.passwordCost = passwordCost;
    this.random = random;
    this.saves = dataDir === undefined ? undefined : new SaveFile(dataDir);
    const saved = this.saves?.read();
    this.shared = { slices: this.openSlices(SHARED, saved?.get(SHARED), () => this.shared), start: 'new', world: this };
    for (const [owner, texts] of saved ?? []) if (owner !== SHARED) this.openAccount(owner, texts);
    this.clock = new ServerClock(clock, clockData(this.shared).offset, () => this.catchUpAll());
  }

  account(playerId: string): Account | undefined {
    return this.accounts.get(playerId);
  }

  accountNamed(userName: string): Account | undefined {
    return this.allAccounts().find(account => accountData(account).userName === userName);
  }

  allAccounts(): Account[] {
    return [...this.accounts.values()];
  }

  createAccount(userName: string, start: Owner['start'] = 'new'): Account {
    return this.run(() => {
      const ids = this.allAccounts().map(account => Number(account.playerId) + 1);
      const account = this.openAccount(String(Math.max(FIRST_PLAYER_ID, ...ids)));
      this.created.push(account);
      Object.assign(accountData(account), { userName, start, createTime: Math.floor(this.clock.now() / 1000) });
      return account;
    });
  }

  /**
   * Every change of saved state happens in here: it is on the disk, and told to the players it concerns, when this
   * returns. When `action` throws, all is as before, and nothing is told. `answer` gets the result before any push goes out.
   */
  run<T>(action: () => T, answer?: (result: T) => void): T {
    if (this.isRunning) return action();
    this.isRunning = true;
    let result: T;
    try {
      result = action();
      this.keepChanges();
    } catch (error) {
      this.dropChanges();
      throw error;
    } finally {
      this.created = [];
      this.isRunning = false;
    }
    answer?.(result);
    this.runWaiting();
    return result;
  }

  /** Sends a push once the changes of the running request are safe. Nothing happens when the player isn't there. */
  push<C extends Command>(account: Account, command: C, data: NoInfer<DataOf<C, object>>): void {
    this.whenKept(() => account.link?.push(command, data as object));
  }

  /** Runs `action` when the changes of the running request are safe, at once when there is none; never after a refusal. */
  whenKept(action: () => void): void {
    if (this.isRunning) this.waiting.push(action);
    else action();
  }

  /**
   * Runs `action` at a time of the world's clock, with the same safety as a request. Forgotten when the process ends:
   * what must not be lost is kept in a slice, and made up for at the player's next visit.
   */
  at(time: number, action: () => void): void {
    this.whenKept(() => this.clock.at(time, () => this.run(action)));
  }

  /** Takes the whole world into the future. What falls due on the way happens. */
  moveClock(ms: number): void {
    this.clock.moveBy(ms);
    this.run(() => {
      clockData(this.shared).offset = this.clock.offset;
    });
  }

  /** Ends the connections, the clock and the database. */
  stop(): void {
    for (const account of this.accounts.values()) account.link?.close();
    this.clock.stop();
    this.saves?.close();
  }

  /** Tells players who only look on what time has brought. */
  private catchUpAll(): void {
    for (const account of this.accounts.values()) if (account.link) this.run(() => catchUp(account, this));
  }

  private keepChanges(): void {
    for (const owner of [...this.touched.values()]) {
      if (!(owner instanceof Account)) continue;
      refresh(owner);
      pushChanges(owner, this);
    }
    const unsaved = [...this.touched].map(([owner, { slices }]) => ({ owner, slices, texts: slices.unsaved() }));
    this.saves?.write(unsaved.flatMap(({ owner, texts }) => [...texts].map(([name, text]) => ({ owner, name, text }))));
    for (const { slices, texts } of unsaved) slices.keep(texts);
    this.touched.clear();
  }

  private dropChanges(): void {
    for (const owner of this.touched.values()) owner.slices.dropChanges();
    this.touched.clear();
    for (const { playerId } of this.created) this.accounts.delete(playerId);
    this.waiting = [];
  }

  private runWaiting(): void {
    const waiting = this.waiting;
    this.waiting = [];
    for (const action of waiting) {
      try {
        action();
      } catch (error) {
        console.error('A push failed:', error);
      }
    }
  }

  private openAccount(playerId: string, saved?: Map<string, string>): Account {
    const account: Account = new Account(
      playerId,
      this.openSlices(playerId, saved, () => account),
      this,
    );
    this.accounts.set(playerId, account);
    return account;
  }

  private openSlices(name: string, saved = new Map<string, string>(), owner: () => Owner): Slices {
    return new Slices(saved, () => this.touched.set(name, owner()));
  }
}
