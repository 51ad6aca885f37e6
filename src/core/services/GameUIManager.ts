import type { UIManager } from './UIManager';

/** A request that the waiting view watches. */
export interface ModalRequest {
  requestId: number;
  command: string;
  requestInfo: unknown;
}

/** A message with up to two buttons; a button is there when its function is given. */
export interface NoticeInfo {
  content: string;
  leftStr?: string;
  leftFunc?: () => void;
  rightStr?: string;
  rightFunc?: () => void;
  /** With it, a tick box keeps one of the two values under this storage key. */
  noticeKey?: string;
  noticeChooseValue?: string;
  noticeUnchooseValue?: string;
}

/** The bar at the bottom of the main scene. */
export interface NavigationBar {
  /** The tab that is open, one of `TopNavModule`. */
  getCurrModule(): number;
}

/** The view manager with the views that every scene of the game shares. */
export interface GameUIManager extends UIManager {
  /** Unset before the first scene. */
  readonly sceneName?: string;
  /** Only in the main scene. */
  readonly topNav?: NavigationBar;
  changePrefabScene(sceneName: string, module?: string, prefabPath?: string, ...rest: unknown[]): void;
  changePrefabSceneForce(sceneName: string, module?: string, prefabPath?: string, ...rest: unknown[]): void;
  openPanel(prefabPath: string, module: string, ...args: unknown[]): void;
  toast(text: string): void;
  notice(info: NoticeInfo): void;
  openLoading(): void;
  showDropReward(
    rewardList: unknown[] | null | undefined,
    onClosed?: () => void,
    usePopQueue?: boolean,
    popType?: number,
    canShare?: boolean,
  ): void;
  openModal(info: ModalRequest): void;
  closeModal(requestId: number): void;
  resetModal(): void;
  canModalEnter(): boolean;
}
