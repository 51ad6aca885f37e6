import type { HostPage } from './services/HostPage';
import type { AutoLogin, HostSdk } from './services/HostSdk';

/** Who plays. Each is empty while unknown. */
export interface PlayerIdentity {
  userId: string;
  playerId: string;
  playerName: string;
}

/** What the core asks of the layers above it and of the host. Whoever has an answer puts it in at the start. */
export interface Slots {
  /** The mini-game host's object; absent in pages and native apps. */
  host?: HostPage;
  /** The ids of the host's publisher SDK, once there is one. */
  publisher?: () => { gid: string; pid: string } | undefined;
  sdk?: HostSdk;
  createAutoLogin?: () => AutoLogin;
  /** On hosts that get their bundles packed: done once they can be loaded. */
  loadPackedBundles?: () => Promise<void>;
  player?: () => PlayerIdentity;
  /** A match is on the screen. */
  isInBattle?: () => boolean;
  /** A match runs: windows that open by themselves wait for its end. */
  inBattle?: () => boolean;
  /** A text file of the native build, found through its search paths. */
  readNativeFile?: (name: string) => string | null;
  setFrameRate?: (fps: number) => void;
}

export const slots: Slots = {};
