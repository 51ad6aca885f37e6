/*
 * Joins the Kuaishou host to the quick-game base, with adverts played through the host's own
 * object. Start-up asks whether the sidebar is available and watches for players who come from it,
 * both at launch and at each return. The answers are kept as flags on the shared SdkManager, where
 * the rest of the game finds them.
 */
import { Platform } from '../../../core/config/Platform';
import type { AdType } from '../../../names/hosts/AdType';
import { adapters } from '../../sdk/adapters';
import { SdkManager } from '../../sdk/SdkManager';
import { hostAdvert } from './adverts';
import { hostApi } from './HostApi';
import { QuickGameSdk } from './QuickGameSdk';
import { cameFromSidebar, logged, openSidebar } from './sidebar';

const LOADED_SCENE = 7001;

/** Has a sidebar, and plays its adverts by itself. */
export class KuaishouSDK extends QuickGameSdk {
  /**
   * Has to stay above playAdvert: fields are set in written order, and the advert player is built
   * from this object.
   */
  private readonly ks = hostApi('ks');
  protected override readonly txSDK = {};
  protected override readonly packageName = '';
  protected override readonly playAdvert = hostAdvert(this.ks);

  protected override initPlatformFun(): void {
    const manager = SdkManager.Instance;
    const success = ({ available }: { available: boolean }) => {
      // The flag is only ever raised here; an unavailable sidebar or a failed request leaves it as
      // it was.
      if (available) manager.minGameSidebarCanShow = true;
    };
    this.ks.checkSliderBarIsAvailable?.({ ...logged('checkSliderBarIsAvailable'), success });
    this.ks.onShow?.(({ from }) => from === 'sidebar' && cameFromSidebar());
    // The launch is read separately, as it may have happened before the show listener was set.
    // This host names the entry by a text in from, not by a scene number.
    if (this.ks.getLaunchOptionsSync?.()?.from === 'sidebar') manager.isBackGameFromSidebar = true;
  }

  override getAdId(adType: AdType): string | undefined {
    // Falls back from the type's own id to the first extended id, then to the base class.
    return this.adIds[adType] ?? this.extendIds[0] ?? super.getAdId(adType);
  }

  override reportLoadingCompleted(): void {
    this.ks.reportScene?.({ sceneId: LOADED_SCENE, ...logged('[kuaishou]reportScene') });
  }

  override navigateToSidebar(): void {
    openSidebar(this.ks);
  }
}

adapters[Platform.Kuaishou] = () => new KuaishouSDK();
