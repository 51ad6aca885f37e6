import type { PayConfirmation } from '../../model/records/money/PayInfo';

export type OnPaid = (confirmation: PayConfirmation) => void;

/** Who waits for which order. Each is called once, whether the order's id or its confirmation comes first. */
export class Buyers {
  private readonly waiting = new Map<string, OnPaid>();
  /** The last confirmation that nobody was waiting for. */
  private early?: PayConfirmation;

  expect(orderId: string, onPaid: OnPaid): void {
    this.waiting.set(orderId, onPaid);
    if (this.early?.pay?.orderId === orderId) this.confirm(this.early);
  }

  /** One that names no order is for the latest buyer. */
  confirm(confirmation: PayConfirmation): void {
    const orderId = confirmation.pay?.orderId ?? [...this.waiting.keys()].at(-1) ?? '';
    const onPaid = this.waiting.get(orderId);
    this.waiting.delete(orderId);
    this.early = onPaid ? undefined : confirmation;
    onPaid?.(confirmation);
  }

  clear(): void {
    this.waiting.clear();
    this.early = undefined;
  }
}
