import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import { platform } from '../../engine/platform/current';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import type { DropRecord } from '../reward/DropRecord';

/** How one kind of draw ends. */
export interface AfterDrawSettings {
  /** The dialog that offers to tell others of a lucky draw. */
  shareDialog: [path: string, module: string];
  /** With nothing to share, a happy player may be asked to rate the game. */
  asksForReview?: boolean;
  /** Fetches the pool anew: a pack that was offered meanwhile may have brought tickets. */
  refetch(): void;
}

const REVIEW_SEEN = 1;

const queue = (path: string, module: string, ...args: unknown[]) =>
  popMgr.Instance.addPopup(popType.shareDrop, popWeight.shareDrop, () =>
    gcore.uiMgr.openUI(path, module, null, ...args),
  );

function askForReview(): void {
  const user = User.Instance;
  const host = Config.Instance.platform;
  const canRate = host === Platform.Android || host === Platform.Wechat || platform().system.kind === 'desktopBrowser';
  if (!user.isNeedShowGoodReview || !canRate) return;
  user.isNeedShowGoodReview = false;
  if (host !== Platform.Wechat) return queue(UI.goodreview, GameModule.Goodreview);
  SdkManager.Instance.showGoodReview();
  Network.Instance.send(Actions.Like_mark, () => {}, REVIEW_SEEN);
}

/** What follows the rewards of a draw. It listens for the server's offer to share until it is destroyed. */
export class AfterDraw {
  private shareData?: unknown;

  constructor(private readonly settings: AfterDrawSettings) {
    Network.Instance.addPushListener(Actions.ShareCard, ({ data }) => {
      this.shareData = data;
    });
  }

  /** Shows the rewards. When they close: the share or the review, `then`, and the packs on offer. */
  showRewards(rewards: DropRecord[] | null | undefined, then?: () => void): void {
    gcore.uiMgr.showDropReward(rewards, () => {
      this.checkShare();
      then?.();
      User.Instance.checkNeedPopBag(this.settings.refetch);
    });
  }

  destroy(): void {
    Network.Instance.removePushListener(Actions.ShareCard);
  }

  private checkShare(): void {
    const { shareData, settings } = this;
    this.shareData = undefined;
    if (shareData) queue(...settings.shareDialog, shareData);
    else if (settings.asksForReview) askForReview();
  }
}
