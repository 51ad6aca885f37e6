import type { MainViewFuncRecord } from '../../common/guide/records';
import type { PointData } from '../../engine/pixi';
import { finishGuideAction } from '../../model/guideEvents';
import type { FuncId } from '../../names/FuncId';
import type { CityView } from '../city/CityView';
import type { AnimCommand } from '../figure/CityPlayer';

/** All fields that a tutorial's command to the town may have. Each action reads a few. */
export interface Command extends MainViewFuncRecord, AnimCommand {
  /** A figure's skin key. */
  npc: string;
  pos?: PointData;
  target?: PointData;
  /** An x of -1 faces left. */
  scale?: PointData;
  /** A place beside another figure. */
  offsetTarget?: { name: string; offset: PointData };
  /** Offset of the user's bubble. */
  addPos?: PointData;
  /** A text key. */
  content: string;
  duration?: number;
  fsm?: 'guideFollow' | 'idle';
  fallback?: boolean;
  caiqiu?: boolean;
  back?: boolean;
  backUser?: boolean;
  hide?: boolean;
  outScreen?: boolean;
  prefab: string;
  name: string;
  funcId: FuncId;
  chapter: number;
  taskId: string;
  taskArg: string | number;
  member?: unknown;
  step: number;
}

/** What the town does, by action. */
export type Commands = Readonly<Record<string, (town: CityView, command: Command) => void>>;

/** A callback that tells the tutorial that an action is done. */
export const answer = (action: string) => (): void => finishGuideAction(action, null);
