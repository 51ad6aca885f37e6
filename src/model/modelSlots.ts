/** A question with one or two buttons. `countdown` is in seconds: then the window closes by itself. */
export type ShowWindow = (
  content: string,
  left: string,
  right?: string | null,
  onLeft?: (() => void) | null,
  onRight?: (() => void) | null,
  countdown?: number,
) => void;

export interface Guides {
  /** Takes away what the tutorial shows, and makes it deaf. */
  clear(): void;
  isMainGuideFinished(): boolean;
  isBranchGuideRunning(): boolean;
}

/** The publisher's SDK on this host. */
export interface HostSdk {
  canShowAdvertisement(): boolean;
  reportLevel(level: number): void;
  requestSubscribeSystemMessage(): void;
}

/**
 * What the player model asks of the layers above it. Each of them puts its part in when it starts; what needs a part that is
 * absent does nothing.
 */
export interface ModelSlots {
  showWindow?: ShowWindow;
  guides?: Guides;
  hostSdk?: HostSdk;
  /** Asks whether a newer game is there. */
  checkUpdate?: (answer: (hasUpdate: boolean) => void) => void;
}

export const modelSlots: ModelSlots = {};
