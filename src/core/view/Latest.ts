import type { BaseView } from './BaseView';

/** Of several requests for one place on a view, only the last one's reply counts. */
export class Latest {
  private requests = 0;

  constructor(private readonly view: BaseView) {}

  /** Begins a new request. Answers whether it still counts. */
  begin(): () => boolean {
    const request = ++this.requests;
    return () => request === this.requests && !this.view.markClose;
  }

  /** Wraps the handler of a new request's reply. */
  only<T extends unknown[]>(handle: (...args: T) => void): (...args: T) => void {
    const counts = this.begin();
    return (...args) => {
      if (counts()) handle(...args);
    };
  }

  /** What is under way counts no more. */
  drop(): void {
    this.requests += 1;
  }
}
