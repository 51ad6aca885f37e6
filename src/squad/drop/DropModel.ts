import type { BaseView } from '../../core/view/BaseView';
import { Latest } from '../../core/view/Latest';
import type { OddsEntry } from '../../model/records/DrawRecord';
import { type DrawType, EVENT_POOLS, type EventPoolId } from '../../names/squad/draws';
import { Actions, Network } from '../../net/Network';
import { drawCard, getActivityProp } from './eventRequests';
import type { DrawResult, Odds, PoolRecord } from './records';

/** The normal pool's tag. Those of the event pools follow it. */
export const TAG_NORMAL = 1;
const FORWARDS = 4;

export const tagOf = (id: EventPoolId): number => TAG_NORMAL + 1 + EVENT_POOLS.findIndex(([one]) => one === id);
export const eventOf = (tag: number): (typeof EVENT_POOLS)[number] | undefined => EVENT_POOLS[tag - TAG_NORMAL - 1];

/** Asks for the pools of one visit to the draw screen, and keeps what the server has said. */
export class DropModel {
  /** The pool on show. It changes with a reply, so a refusal leaves it as it is. */
  curTag = TAG_NORMAL;
  curData?: PoolRecord;
  normalData?: PoolRecord;
  /** The position whose odds were looked at last. */
  chooseLine = FORWARDS;
  private readonly changes: Latest;
  private normalPropData?: Odds;
  private readonly linePropData = new Map<number, OddsEntry[]>();

  constructor(
    view: BaseView,
    private readonly onChange: (pool: PoolRecord, isOtherPool: boolean) => void,
  ) {
    this.changes = new Latest(view);
  }

  /** Fetches a pool and makes it the current one. Of several that are asked for, the last one wins. */
  select(tag: number, done?: () => void): void {
    this.fetch(tag, this.changes.begin(), done);
  }

  /** Fetches the current pool anew. */
  getTargetData(): void {
    const tag = this.curTag;
    this.fetch(tag, () => tag === this.curTag);
  }

  getCard(type: DrawType, done: (result: DrawResult) => void): void {
    const event = eventOf(this.curTag);
    if (event) drawCard(event[0], type, result => this.drawn(result, done));
    else Network.Instance.send(Actions.CardCall, ({ data }) => this.drawn(data, done), type);
  }

  getLineCard(line: number, done: (result: DrawResult) => void): void {
    Network.Instance.send(Actions.CardLineCall, ({ data }) => this.drawn(data, done), line);
  }

  /** Those of the normal pool are fetched once a visit. */
  getProp(tag: number, done: (odds: Odds) => void): void {
    const event = eventOf(tag);
    if (event) return getActivityProp(event[0], done);
    if (this.normalPropData) return done(this.normalPropData);
    Network.Instance.send(Actions.CardGetProb, ({ data }) => {
      this.normalPropData = data;
      done(data);
    });
  }

  /** The likeliest first. They are kept until a pool is fetched. */
  getLineProp(line: number, done: (odds: OddsEntry[]) => void): void {
    const known = this.linePropData.get(line);
    if (known) return done(known);
    const take = (members: OddsEntry[]) => {
      this.linePropData.set(line, members);
      done(members.sort((a, b) => b.prob - a.prob));
    };
    Network.Instance.send(Actions.CardLineGetProb, ({ data }) => take(data.memberTypeCall.members), line);
  }

  private drawn(result: DrawResult, done: (result: DrawResult) => void): void {
    this.getTargetData();
    done(result);
  }

  private fetch(tag: number, isWanted: () => boolean, done?: () => void): void {
    const event = eventOf(tag);
    const take = ({ data }: { data: PoolRecord }) => {
      if (!event) this.normalData = data;
      if (!isWanted()) return;
      const isOtherPool = !this.curData || tag !== this.curTag;
      this.linePropData.clear();
      this.curTag = tag;
      this.curData = data;
      this.onChange(data, isOtherPool);
      done?.();
    };
    if (event) Network.Instance.send(Actions.ActivityGetInfo, take, event[0], '');
    else Network.Instance.send(Actions.CardGetCShopInfo, take);
  }
}
