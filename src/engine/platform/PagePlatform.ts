import { FetchClient } from './FetchClient';
import { PageStorage } from './PageStorage';
import { type Packaging, PageSystem } from './PageSystem';
import type { Clock, Platform, Socket } from './Platform';
import { WebSocketConnection } from './WebSocketConnection';

/** The client in a browser page. */
export class PagePlatform implements Platform {
  readonly storage = new PageStorage();
  readonly http = new FetchClient();
  readonly clock = pageClock;
  readonly system: PageSystem;

  constructor(packaging?: Packaging) {
    this.system = new PageSystem(packaging);
  }

  openSocket(url: string): Socket {
    return new WebSocketConnection(url);
  }

  random(): number {
    return Math.random();
  }

  async copyText(text: string): Promise<boolean> {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return copyByCommand(text);
    }
  }

  openUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  }

  restart(): void {
    location.reload();
  }
}

/** Pages that came over plain HTTP have no clipboard. */
function copyByCommand(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  Object.assign(field.style, { position: 'fixed', left: '-9999px' });
  document.body.append(field);
  field.focus();
  field.select();
  try {
    return document.execCommand('copy');
  } finally {
    field.remove();
  }
}

const pageClock: Clock = {
  now: () => Date.now(),
  elapsed: () => performance.now(),
  setTimeout: (fn, ms) => window.setTimeout(fn, ms),
  clearTimeout: id => window.clearTimeout(id),
  setInterval: (fn, ms) => window.setInterval(fn, ms),
  clearInterval: id => window.clearInterval(id),
};
