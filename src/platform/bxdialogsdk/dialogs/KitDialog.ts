import { BaseView } from '../../../core/view/BaseView';
import type { Picture } from '../../../engine/assets/Picture';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import { PinnedEdges } from '../../../engine/widgets/PinnedEdges';
import { BXSafeAreaUtils, type SafeArea } from '../BXSafeAreaUtils';
import type { CpParams } from './BXAbnormalReportDialog';

export type OnFail = (reason: string) => void;

/** What the entry hands to a dialog; each reads its own. */
export interface KitOptions {
  closeCallback?: () => void;
  failCallback?: OnFail;
  bxSafeAreaInfo?: SafeArea;
  btnId?: number | string;
  poptime?: number | string;
  type?: 'privacyAgreement' | 'userAgreement';
  cpParams?: CpParams;
  onReported?: () => void;
}

/** One of the publisher's dialogs. It does not go to a layer by itself: whoever has asked for it places it. */
export abstract class KitDialog extends BaseView {
  declare args: [options?: KitOptions];

  protected get options(): KitOptions {
    return this.args[0] ?? {};
  }

  closeDialog(): void {
    this.close();
    this.options.closeCallback?.();
  }

  /** Until the picture has come, and when it can't be had, the node shows what it did. */
  showRemote(
    node: Node | undefined,
    url?: string | null,
    onFail?: () => void,
    onShown?: (picture: Picture) => void,
  ): void {
    if (!url) return;
    const show = (picture: Picture) => {
      if (!node?.isValid) return;
      node.get(Sprite)?.configure({ picture, mode: 'simple' });
      onShown?.(picture);
    };
    this.resLoader.loadRemoteImage(url, this.whileOpen(show), onFail && this.whileOpen(onFail));
  }

  /** Keeps a page's child "Safe" clear of notches and bars. */
  protected keepInSafeArea(): void {
    const area = this.options.bxSafeAreaInfo ?? BXSafeAreaUtils.getInstance().getSafeArea();
    this.findComponent('Safe', PinnedEdges)?.configure(area);
  }
}
