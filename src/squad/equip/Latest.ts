import type { BaseView } from '../../core/view/BaseView';

/** Of several requests for one place on a view, only the last one's reply counts. */
export class Latest {
  private requests = 0;

  constructor(private readonly view: BaseView) {}

  /** Wraps the handler of a new request's reply. */
  only<T extends unknown[]>(handle: (...args: T) => void): (...args: T) => void {
    const request = ++this.requests;
    return this.view.whileOpen((...args) => request === this.requests && handle(...args));
  }

  /** What is under way counts no more. */
  drop(): void {
    this.requests += 1;
  }
}
