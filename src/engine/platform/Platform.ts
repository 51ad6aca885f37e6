/** Everything the client asks of the machine it runs on. One form for a browser page, one for Node.js. */
export interface Platform {
  readonly storage: KeyValueStorage;
  readonly http: HttpClient;
  readonly clock: Clock;
  readonly system: SystemInfo;
  /** Opens a socket. Events come later, never inside the call. */
  openSocket(url: string): Socket;
  /** A number from 0 up to, but not including, 1. */
  random(): number;
  copyText(text: string): Promise<boolean>;
  /** Shows an address in a new tab or in the host's own browser. */
  openUrl(url: string): void;
  /** Starts the game again from its first page. */
  restart(): void;
}

/** Plain texts that outlive the page. Writing may fail when the store is full: it then answers false and keeps the old value. */
export interface KeyValueStorage {
  get(key: string): string | null;
  set(key: string, value: string): boolean;
  remove(key: string): void;
  keys(): string[];
  clear(): void;
}

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers?: Record<string, string>;
  body?: string | Uint8Array;
  /** Milliseconds; no limit when absent or 0. */
  timeout?: number;
}

export interface HttpResponse {
  /** 0 when no answer came. */
  status: number;
  bytes: Uint8Array;
  text: string;
  error?: 'network' | 'timeout';
}

export interface HttpClient {
  /** Never rejects: a request that gets no answer ends with status 0 and its reason. */
  send(request: HttpRequest): Promise<HttpResponse>;
}

/** The four socket events, each assigned by the one owner of the socket. */
export interface Socket {
  onOpen?: () => void;
  onMessage?: (data: Uint8Array | string) => void;
  onError?: (reason: string) => void;
  onClose?: (code: number, reason: string) => void;
  readonly state: 'connecting' | 'open' | 'closing' | 'closed';
  send(data: Uint8Array | string): void;
  close(code?: number, reason?: string): void;
}

/** Wall clock and plain timers. They go on while the game is paused. */
export interface Clock {
  /** Milliseconds since 1970. */
  now(): number;
  /** Milliseconds from any fixed start, never stepping back. For measuring slices of work. */
  elapsed(): number;
  setTimeout(fn: () => void, ms: number): number;
  clearTimeout(id: number): void;
  setInterval(fn: () => void, ms: number): number;
  clearInterval(id: number): void;
}

export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** Facts about the host. The flags of a page (which mini-game host it runs in) come from its address or from the page itself. */
export interface SystemInfo {
  /** Coarse kind of the running build. */
  readonly kind: 'desktopBrowser' | 'mobileBrowser' | 'native' | 'miniGame' | 'headless';
  readonly os: 'ios' | 'android' | 'windows' | 'macos' | 'linux' | 'harmony' | 'unknown';
  readonly language: string;
  /** Window size in CSS pixels. */
  windowSize(): { width: number; height: number };
  /** Parts of the window covered by notches and bars, in CSS pixels. */
  safeInsets(): Insets;
  /** A start flag: from the page's address, or from a global set by the host page. */
  flag(name: string): string | undefined;
}
