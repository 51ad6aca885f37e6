import type { Node } from '../engine/scene/Node';

/** A question with one or two buttons. `countdown` is in seconds: then the window closes by itself. */
export type ShowWindow = (
  content: string,
  left: string,
  right?: string | null,
  onLeft?: (() => void) | null,
  onRight?: (() => void) | null,
  countdown?: number,
  onTimeout?: (() => void) | null,
  onState?: ((state: 'show' | 'close', window?: Node) => void) | null,
) => void;

/** What screens ask of the tutorial of the first hours. */
export interface MainGuide {
  finish(): boolean;
  /** Its big step is the last, empty one. */
  guideEnd(): boolean;
  currGuideEqual(bigStep: string): boolean;
  currSmallGuideEqual(index: number): boolean;
  /** Sets the scene of the current big step; the town calls it each time it is built. */
  handlePreStep(): void;
  /** Stops the guard that offers to skip a step on which the player is stuck. */
  stopCheckInBug(): void;
}

/** What screens ask of the tutorials that explain one feature each. */
export interface BranchGuide {
  isGuiding(): boolean;
  /** The guide waits no more: it is finished, runs, or is not for this player. */
  checkGuideDown(id: string): boolean;
  isCurrGuideEqual(id: string): boolean;
  isCurrGuideSmallStepEqual(id: string): boolean;
  /** Makes a guide that still waits the next one to run. */
  insertNextGuide(id: string): void;
  /** Records a guide as finished without running it. */
  directFinishBranchGuide(id: string): void;
  /** Moves the running guide to a step, counted from 0. */
  jump(index: number): void;
  /** After a match: repeats a step that wanted to lead back to the town. */
  checkNeedBattleEndBackMain(): void;
  closeHighLight(): void;
  closeMask(): void;
}

/** The tutorial's engines. Screens ask through `guides.ts`, which also answers while they are absent. */
export interface Guides {
  main: MainGuide;
  branch?: BranchGuide;
  /** Starts all engines from the player's saved progress; the main view calls it when it opens. */
  init(): void;
  /** Takes away what the tutorial shows, and makes it deaf. */
  clear(): void;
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
  closeWindow?: () => void;
  /** Asks whether to watch an advert. */
  showAdAlert?: (content: string, onOk: () => void) => void;
  guides?: Guides;
  hostSdk?: HostSdk;
  /** Asks whether a newer game is there. */
  checkUpdate?: (answer: (hasUpdate: boolean) => void) => void;
}

export const modelSlots: ModelSlots = {};
