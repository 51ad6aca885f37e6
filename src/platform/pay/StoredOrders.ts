import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import type { OrderFacts } from './orderRecord';

/** `date` is in seconds, by the device's clock. */
type StoredOrder = OrderFacts & { date?: number };

const KEPT_SECONDS = 43_200;

const now = () => Math.floor(platform().clock.now() / 1000);

/** One player's orders that are neither paid nor given up, kept over a restart. */
export class StoredOrders {
  private readonly saveKey: string;

  constructor(playerId: string) {
    this.saveKey = `player_pay_orderIds_${playerId}`;
  }

  /** Without those that are too old to be asked for. */
  read(): StoredOrder[] {
    return this.readAll().filter(({ date }) => !date || now() - date <= KEPT_SECONDS);
  }

  add(order: OrderFacts): void {
    core.storage.set(this.saveKey, [...this.readAll(), { ...order, date: now() }]);
  }

  remove(orderId: string): void {
    core.storage.set(
      this.saveKey,
      this.readAll().filter(order => order.orderId !== orderId),
    );
  }

  private readAll(): StoredOrder[] {
    const stored = core.storage.getJson<StoredOrder[]>(this.saveKey, []);
    return Array.isArray(stored) ? stored.filter(order => order?.orderId) : [];
  }
}
