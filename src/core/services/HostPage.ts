/** What a mini-game host says of its screen, in its own pixels. */
export interface HostSystemInfo {
  platform?: string;
  pcPlatform?: string;
  screenWidth: number;
  screenHeight: number;
  statusBarHeight: number;
  safeArea: { y: number; height: number };
}

/** The host's own menu button, which floats over the game. */
export interface Capsule {
  top: number;
  bottom?: number;
  height: number;
}

/** Files that a host keeps for the game. Every operation fails when the host reports a failure. */
export interface HostFiles {
  readonly userDataPath: string;
  list(directory: string): Promise<string[]>;
  /** Size in bytes, and when the file was last changed. */
  info(path: string): Promise<{ size: number; modified: number }>;
  remove(path: string): Promise<void>;
}

/** The object that a mini-game host offers its games. What a host lacks is absent. */
export interface HostPage {
  systemInfo?(): HostSystemInfo;
  /** For hosts that answer later. */
  querySystemInfo?(done: (info: HostSystemInfo) => void): void;
  capsule?(): Capsule | undefined;
  hasCapability?(name: string, done: (exists: boolean) => void): void;
  copyText?(text: string): Promise<boolean>;
  readonly files?: HostFiles;
}
