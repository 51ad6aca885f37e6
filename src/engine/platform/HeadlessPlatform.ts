import { httpResponse } from './FetchClient';
import { MemoryStorage } from './MemoryStorage';
import type { HttpClient, KeyValueStorage, Platform, Socket, SystemInfo } from './Platform';
import { VirtualClock } from './VirtualClock';

export interface HeadlessOptions {
  clock?: VirtualClock;
  http?: HttpClient;
  openSocket?: (url: string) => Socket;
  flags?: Record<string, string>;
  system?: Partial<SystemInfo>;
  /** Start of the random numbers; the same start gives the same run. */
  seed?: number;
}

/** The client under Node.js, for tests: everything is in memory, and nothing moves by itself. */
export class HeadlessPlatform implements Platform {
  readonly clock: VirtualClock;
  readonly storage: KeyValueStorage = new MemoryStorage();
  readonly http: HttpClient;
  readonly system: SystemInfo;
  /** What the game has copied, opened and whether it asked for a restart. */
  readonly done = { copied: [] as string[], opened: [] as string[], restarts: 0 };
  private seed: number;

  constructor(private readonly options: HeadlessOptions = {}) {
    this.clock = options.clock ?? new VirtualClock();
    this.http = options.http ?? { send: async () => httpResponse(0, new Uint8Array(), 'network') };
    this.seed = options.seed ?? 1;
    this.system = {
      kind: 'headless',
      os: 'linux',
      language: 'zh-CN',
      windowSize: () => ({ width: 750, height: 1334 }),
      safeInsets: () => ({ top: 0, bottom: 0, left: 0, right: 0 }),
      flag: name => options.flags?.[name],
      ...options.system,
    };
  }

  openSocket(url: string): Socket {
    if (!this.options.openSocket) throw new Error('This run has no network.');
    return this.options.openSocket(url);
  }

  random(): number {
    this.seed = (this.seed * 48271) % 2147483647;
    return this.seed / 2147483647;
  }

  async copyText(text: string): Promise<boolean> {
    this.done.copied.push(text);
    return true;
  }

  openUrl(url: string): void {
    this.done.opened.push(url);
  }

  restart(): void {
    this.done.restarts++;
  }
}
