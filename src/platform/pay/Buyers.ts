import type { PayConfirmation } from '../../model/records/money/PayInfo';

export type OnPaid = (confirmation: PayConfirmation) => void;

/** Somebody who waits for his purchase. The order gets its id from the server's answer, and may be confirmed before that. */
interface Buyer {
  onPaid: OnPaid;
  orderId?: string;
}

/** Who waits for which order, the latest last. Each is called once. */
export class Buyers {
  private waiting: Buyer[] = [];

  add(onPaid?: OnPaid | null): Buyer {
    const buyer = { onPaid: onPaid ?? (() => {}) };
    this.waiting.push(buyer);
    return buyer;
  }

  /** One that names no order, or one that nobody has heard of, is for the latest buyer. */
  confirm(confirmation: PayConfirmation, isKnown: (orderId: string) => boolean): void {
    const buyer = this.buyerOf(confirmation.pay?.orderId, isKnown);
    this.waiting = this.waiting.filter(one => one !== buyer);
    buyer?.onPaid(confirmation);
  }

  private buyerOf(orderId: string | undefined, isKnown: (orderId: string) => boolean): Buyer | undefined {
    const own = this.waiting.find(buyer => orderId && buyer.orderId === orderId);
    return own ?? (orderId && isKnown(orderId) ? undefined : this.waiting.at(-1));
  }
}
