import type { Node } from '../../engine/scene/Node';

/** Names a function of an engine's table, which is called with the whole entry. */
export interface GuideActionEntry {
  func: string;
  [field: string]: unknown;
}

/** Waits for an event; with a `condition`, only for one that brings that value. */
export interface GuideTriggerRecord {
  event: string;
  condition?: unknown;
}

/** What a check is asked, and where the guide goes when it fails. */
export interface GuideCheckArg {
  /** It fails when the function says yes. */
  revertCheck?: boolean;
  /** Counts only in a big step that the main engine has started in. */
  initOnly?: boolean;
  jump2BigStep?: { step: string; index: number };
  /** Its place, or its id. */
  jump2Step?: number | string;
  jump2LastStep?: boolean;
  /** Main engine: the step that it has jumped to runs at once. */
  excuteJumpStep?: boolean;
  /** Branch engine: the guide ends. */
  jump2finish?: boolean;
  [field: string]: unknown;
}

export interface GuideCheckRecord {
  action: string;
  arg?: GuideCheckArg;
  /** In place of `arg`: the first one that fails counts. */
  conditions?: readonly ({ arg: GuideCheckArg } | null)[];
}

/** What ends a step of the main guide. The branch engine reads nothing in it. */
export interface GuideFinishCondition {
  action?: string;
  /** 0 and the empty text count as absent. */
  arg?: unknown;
  /** It may end the step before that has run. */
  checkOnUnExecute?: boolean;
}

/** One small step of a guide. */
export interface GuideStepRecord {
  /** For logs and reports. */
  name: string;
  /** For checks and screens that mean this very step. */
  id?: string;
  /** The main engine waits for both, the branch engine for either. */
  trigger1?: GuideTriggerRecord | null;
  trigger2?: GuideTriggerRecord | null;
  action: string;
  actionArg?: unknown;
  /** Runs as soon as it is set. */
  autoExcute?: boolean;
  /** Saves the progress. */
  send?: boolean;
  /** Without one, the step ends right after it has run. */
  finishCondition?: GuideFinishCondition | null;
  /** When the step is set, and before its action. */
  check?: GuideCheckRecord | null;
  excuteCheck?: GuideCheckRecord | null;
  /** Whether touches are blocked when the step is set, and after its action. */
  startMask?: boolean;
  excuteMask?: boolean;
  /** Seconds and taps after which the mask gives way. */
  overLimitShowMaskTime?: number;
  overLimitClickMaskTimes?: number;
  /** Main engine: runs before the action. */
  preStep?: readonly GuideActionEntry[];
  /** Branch engine: this event ends the whole guide. */
  endTrigger?: { event: string };
  /** Branch engine: offers that have opened by themselves close. */
  closeBlackView?: boolean;
}

/** A chapter of the main guide: what is saved as its progress. */
export interface GuideBigStepRecord {
  next: string;
  steps: GuideStepRecord[];
  /** Sets the scene, each time the town is built. */
  preStep?: readonly GuideActionEntry[];
  /** Run once when the engine starts in this big step. */
  initFuncs?: readonly GuideActionEntry[];
  /** Coming from the big step before, the first small step runs without waiting for its triggers. */
  preStepFinishAutoExcuteStep1?: boolean;
  /** Set by the engine while it is in the big step that it has started in. */
  init?: boolean;
}

/** The argument of `Event_Guide`. */
export interface GuideEventRecord {
  event: string;
  /** For the triggers that start branch guides. */
  condition?: unknown;
  /** For the triggers of steps. */
  arg?: unknown;
  /** The node that a step may point at. */
  ui?: Node;
}

/** The argument of `Event_Guide_Finish`. */
export interface GuideFinishRecord {
  action: string;
  arg?: unknown;
}

/** The argument of `Event_MainView_Func`: a command to the town. */
export interface MainViewFuncRecord {
  action: string;
  [field: string]: unknown;
}
