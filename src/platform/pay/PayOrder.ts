import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import { User } from '../../model/User';
import { ORDER_PAID, ORDER_QUERY } from '../../names/hosts/orders';
import { Actions, Network } from '../../net/Network';
import type { PayInfo as SdkOrder } from '../sdk/records';
import { SdkManager } from '../sdk/SdkManager';
import { type OrderFacts, orderRecord, reportPurchase } from './orderRecord';
import { StoredOrders } from './StoredOrders';

/** Seconds between two queries: at least, and at most so many more. */
const QUERY_PAUSE = 25;
const QUERY_SPREAD = 5;

/** One order for money, from its creation until it is paid or given up. */
export class PayOrder {
  readonly maxQueryCount = 20;
  queryCount = 0;
  private readonly stored = new StoredOrders(User.Instance.playerId);
  private taskId = 0;
  private isWatched = true;

  /** @param onOver it is paid or given up: its holder calls `clear` */
  constructor(
    readonly facts: OrderFacts,
    private readonly onOver: (orderId: string) => void,
  ) {}

  getParam(): SdkOrder {
    const { serverId, playerId, userId } = User.Instance;
    const { orderId, goodsId } = this.facts;
    return orderRecord(this.facts, { extend: [serverId, playerId, userId, orderId, goodsId].join('-') });
  }

  /** Hands the order to the host. What that answers neither completes nor cancels it. */
  pay(onSucc: (result: unknown) => void, onFail: (error: unknown) => void): void {
    // First: a host may leave the page for its payment.
    this.stored.add(this.facts);
    this.startPayStateCheck();
    SdkManager.Instance.pay(this.getParam(), onSucc, onFail);
  }

  startPayStateCheck(): void {
    core.scheduler.removeTask(this.taskId);
    this.taskId = core.scheduler.delayTask(() => this.query(), QUERY_PAUSE + QUERY_SPREAD * platform().random());
  }

  /** It is paid. */
  report(): void {
    this.onOver(this.facts.orderId);
    reportPurchase(this.getParam(), this.facts.type);
  }

  /** Asks no more in this run, and hears no late answer. */
  stop(): void {
    this.isWatched = false;
    core.scheduler.removeTask(this.taskId);
  }

  /** Forgets it for good. */
  clear(): void {
    this.stop();
    this.stored.remove(this.facts.orderId);
  }

  private query(): void {
    // An order that is paid while the connection is down must still be asked for afterwards.
    if (!Network.Instance.connMgr.isConnected()) return this.startPayStateCheck();
    this.queryCount++;
    Network.Instance.sendWithoutModal(
      Actions.pay_queryPayState2,
      ({ data }) => this.takeState(data.payState),
      ORDER_QUERY + this.facts.orderId,
    );
  }

  private takeState(payState: number | undefined): void {
    if (!this.isWatched) return;
    if (payState === ORDER_PAID) this.report();
    else if (this.queryCount >= this.maxQueryCount) this.onOver(this.facts.orderId);
    else this.startPayStateCheck();
  }
}
