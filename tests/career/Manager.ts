import type { LocalServer } from '../../server/LocalServer';
import { TestPlayer } from '../../server/testing/TestPlayer';
import type { Currency } from '../../server/world/player';
import type { MatchResult } from '../../src/model/records/match/MatchResult';
import type { PlayerInfo } from '../../src/model/records/PlayerInfo';
import type { RewardRecord } from '../../src/model/records/RewardRecord';
import type { Tips } from '../../src/model/records/Tips';
import type { FuncId } from '../../src/names/FuncId';
import type { AdType } from '../../src/names/hosts/AdType';
import type { Command, DataOf, KeyOf } from '../../src/net/Replies';

export type Args<C extends Command> = Partial<Record<KeyOf<C>, string | number>>;

/** What things take him, in seconds. A match is a drill at double speed, or one that is skipped after a look. */
const SECONDS = { request: 6, match: 60, advert: 30 };

/** The server's clock follows him in steps of so many seconds, unless he waits for it. */
const CLOCK_STEP = 300;

/** Refusals that are no rule of the game: the server has failed, or a habit asks in the wrong way. */
const FAULTS = ['服务器出错了，请稍后再试', '该功能暂未开放'];

/** A player at his phone. He knows what replies and pushes have told him, and all that he does takes time. */
export class Manager {
  /** His own values, as pushes keep them current. */
  me = {} as PlayerInfo & Partial<Record<Currency, number>>;
  /** Materials that he has found himself short of, by their ids. */
  readonly lacks = new Set<number>();
  /** The number and the great member whose pieces he collects, by their ids. */
  readonly collects = { number: 0, legend: 0 };
  /** The pictures of all that he has bought. */
  readonly tried = new Set<string>();
  /** The stages at which he has given up for the time. */
  readonly gaveUpAt = new Set<number>();
  /** His red dots and notices. */
  readonly tips: Tips = {};
  requests = 0;
  defeatsAtStages = 0;

  private line!: TestPlayer;
  private secondsAhead = 0;
  private readonly open = new Set<number>();

  constructor(
    private readonly server: LocalServer,
    /** Told of each request that has succeeded. */
    private readonly onDone: (command: Command, data: unknown) => void,
  ) {}

  async logIn(): Promise<void> {
    this.line = await TestPlayer.enter(this.server, 'career', '');
    this.me = this.ask('player@getPlayerInfo') as PlayerInfo;
    for (const { id, isOpen } of this.me.func) if (isOpen) this.open.add(id);
  }

  logOut(): void {
    this.line.leave();
    this.wait();
  }

  /** The data of a request that has to succeed. */
  ask<C extends Command>(command: C, args?: Args<C>): DataOf<C> {
    const { state, data } = this.request(command, args);
    if (state !== 1) throw new Error(`${command} ${JSON.stringify(args)}: ${data.msg}`);
    return data;
  }

  /** Nothing when it is refused. */
  attempt<C extends Command>(command: C, args?: Args<C>): DataOf<C> | undefined {
    const { state, data } = this.request(command, args);
    if (state !== 1 && FAULTS.includes(data.msg)) throw new Error(`${command} ${JSON.stringify(args)}: ${data.msg}`);
    return state === 1 ? data : undefined;
  }

  /** Asks again and again until it is refused. */
  repeat<C extends Command>(command: C, args?: Args<C>): void {
    while (this.attempt(command, args));
  }

  /** Starts a match and leaves the choices to his players. Nothing when it may not begin. */
  play<C extends Command>(command: C, args?: Args<C>): MatchResult | undefined {
    if (!this.attempt(command, args)) return undefined;
    this.spend(SECONDS.match);
    return this.ask('match@endMatch') as MatchResult;
  }

  /** Watches the adverts of a kind that are left today. */
  watch(type: AdType): void {
    while (this.tips.advert?.hasTipList?.includes(type)) {
      this.spend(SECONDS.advert);
      this.ask('advert@viewAdvert', { type, skip: 0 });
    }
  }

  spend(seconds: number): void {
    this.secondsAhead += seconds;
    if (this.secondsAhead >= CLOCK_STEP) this.wait();
  }

  /** Lets the server's clock catch up with him, and go on for so many seconds. */
  wait(seconds = 0): void {
    this.server.world.moveClock((this.secondsAhead + seconds) * 1000);
    this.secondsAhead = 0;
    this.listen();
  }

  isOpen(id: FuncId): boolean {
    return this.open.has(id);
  }

  /** Whether a red dot is lit: that one of a feature's, or any. */
  seesDot(feature: string, dot?: string): boolean {
    const dots = this.tips[feature] ?? {};
    return dot ? Boolean(dots[dot]) : Object.values(dots).some(Boolean);
  }

  /** Whether he holds a price. What he is short of, he keeps in mind. */
  affords({ num, currNum, id }: RewardRecord & { id?: number }): boolean {
    if (id !== undefined) this.lacks[currNum < num ? 'add' : 'delete'](id);
    return currNum >= num;
  }

  private request<C extends Command>(command: C, args?: Args<C>) {
    this.requests++;
    this.spend(SECONDS.request);
    const reply = this.line.request(command, args as Record<string, string | number>);
    this.listen();
    if (reply.state === 1) this.onDone(command, reply.data);
    return reply;
  }

  private listen(): void {
    for (const { command, data } of this.line.pushes.splice(0)) {
      if (command === 'push@update') Object.assign(this.me, data.update);
      if (command === 'push@tips') Object.assign(this.tips, data.tips);
      if (command === 'push@openFunction') for (const { id } of data.openFunction.functionOpen) this.open.add(id);
    }
  }
}
