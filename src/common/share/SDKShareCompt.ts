import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { setClick, setShown } from '../../core/view/widgets';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { ShareInfo } from '../../model/records/society/ShareInfo';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { SDKShareType, shareCards } from './shareCards';

export { SDKShareType };

/** Seconds in which the player comes back from the host's own screen. */
const REWARD_DELAY = 3;

/** The button that tells friends of a success. The first shares of a day earn what its bubble shows. */
export class SDKShareCompt extends Component {
  /** Both are set by prefabs. */
  btn_share?: Node = undefined;
  rewardsNode?: Node = undefined;
  type = SDKShareType.SuperMember;
  data?: ShareInfo;

  /** Offers the share when the occasion deserves it and the host has shares. */
  checkShow(type: SDKShareType, isWorthIt: boolean): void {
    if (!this.isValid) return;
    if (!isWorthIt || !SdkConfig.isCN || !SdkManager.Instance.sdk.isSupportShare()) return this.hide();
    this.type = type;
    Network.Instance.send(Actions.player_getShareInfo, ({ data }) => this.show(data));
  }

  private show(info: ShareInfo): void {
    this.data = info;
    if (!this.isValid) return;
    setShown(this.btn_share, true);
    setClick(this.btn_share, () => this.share());
    setShown(this.node.find('bubble'), info.shareNum < info.maxShareNum);
    for (const [i, slot] of this.rewardsNode?.children.entries() ?? []) {
      const reward = info.reward?.[i];
      slot.active = !!reward;
      if (reward) CardFactory.Instance.setCard(slot.find('item')!, reward, null, true, true);
    }
  }

  private hide(): void {
    setShown(this.btn_share, false);
    setShown(this.node.find('bubble'), false);
  }

  private share(): void {
    const { picture, title, summary } = shareCards[this.type];
    if (Config.Instance.platform === Platform.Editor) this.claim();
    else SdkManager.Instance.share(picture, title, () => this.claim(), summary);
  }

  private claim(): void {
    Network.Instance.send(Actions.player_getShareReward, ({ data }) => {
      if (data.reward?.length) core.scheduler.delayTask(() => gcore.uiMgr.showDropReward(data.reward), REWARD_DELAY);
      this.hide();
    });
  }
}

/** `checkShow` of the share button somewhere below a view's node, if it has one. */
export function offerShare(view: Node, type: SDKShareType, isWorthIt = true): void {
  view.getAllBelow(SDKShareCompt)[0]?.checkShow(type, isWorthIt);
}

registerComponent('SDKShareCompt', SDKShareCompt);
