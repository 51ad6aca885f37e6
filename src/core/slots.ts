import type { Node } from '../engine/scene/Node';
import type { HostPage } from './services/HostPage';
import type { AutoLogin, HostSdk } from './services/HostSdk';
import type { NativeShell } from './services/NativeShell';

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
  /** The shell around a native build. */
  shell?: NativeShell;
  sdk?: HostSdk;
  createAutoLogin?: () => AutoLogin;
  /** On hosts that get their bundles packed: done once they can be loaded. */
  loadPackedBundles?: () => Promise<void>;
  player?: () => PlayerIdentity;
  /** A match runs: windows that open by themselves wait for its end. */
  inBattle?: () => boolean;
  /** A text file of the native build, found through its search paths. */
  readNativeFile?: (name: string) => string | null;
  setFrameRate?: (fps: number) => void;
  /** Tells the player that code which he waits for could not be fetched. */
  offerRestart?: () => void;
  /** Tells the player that a scene has nothing to show, for its view could not be loaded. */
  showFailure?: (scene: Node) => void;
}

export const slots: Slots = {};
