/*
 * Joins the Bilibili host to the quick-game base and registers the adapter for its platform.
 * Start-up hands one entry check to later shows and also runs it at once on the launch options, so
 * a cold start and a return are judged by the same scene numbers. What it finds goes to the shared
 * SdkManager, and for the desktop also out as an event.
 */
import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import { Events } from '../../../names/Events';
import type { AdType } from '../../../names/hosts/AdType';
import { adapters } from '../../sdk/adapters';
import { SdkManager } from '../../sdk/SdkManager';
import type { Result } from '../page/pageSdk';
import { type Entry, hostApi } from './HostApi';
import { BACK_FLOW_DAYS } from './MiniGameSdk';
import { QuickGameSdk } from './QuickGameSdk';
import { cameFromSidebar, checkSidebar, logged, openSidebar } from './sidebar';

const LOADED_SCENE = 7;
/** The host writes its scenes as numbers or as texts, some with a leading zero. */
const FROM_DESK = 10002;
const FROM_SIDEBAR = 21036;

/** Has a sidebar and a shortcut on the desktop, and tells which of them the player came by. */
export class BiliSDK extends QuickGameSdk {
  private readonly bl = hostApi('bl');
  protected override readonly txSDK = { appid: this.appId, backFlowDay: BACK_FLOW_DAYS };
  protected override readonly packageName = '';

  protected override initPlatformFun(): void {
    this.bl.launchSuccess?.();
    checkSidebar(this.bl);
    this.bl.onShow?.(noteEntry);
    noteEntry(this.bl.getLaunchOptionsSync?.());
  }

  override getAdId(adType: AdType): string | undefined {
    // An id set for this advert type wins, then the first of the extended ids, and last the choice
    // of the base class.
    return this.adIds[adType] ?? this.extendIds[0] ?? super.getAdId(adType);
  }

  override reportLoadingCompleted(): void {
    this.bl.reportScene?.({ sceneId: LOADED_SCENE, ...logged('[bilibili]reportScene') });
  }

  override navigateToSidebar(): void {
    openSidebar(this.bl);
  }

  override addShortcut(_options: object, onResult?: Result<{ state: number }>): void {
    // Waits for the answer, unlike the quick-game base, which reports 1 at once. An answer without
    // a state counts as 0, and so does the code -1 given when the publisher's object is absent.
    this.sdk.call('addShortcut', {}, ({ state = 0 }) => onResult?.({ state }));
  }
}

function noteEntry(entry?: Entry): void {
  // Both '010002' and 10002 become 10002. Without an entry this is NaN, which equals neither
  // scene, so nothing is noted.
  const scene = Number(entry?.scene);
  if (scene === FROM_SIDEBAR) cameFromSidebar();
  if (scene !== FROM_DESK) return;
  SdkManager.Instance.isBackGameFromDesk = true;
  core.message.dispatchEvent(Events.Event_MiniGameBackFromDesk);
}

adapters[Platform.BiliBili] = () => new BiliSDK();
