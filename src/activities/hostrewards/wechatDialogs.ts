import { fillSlots } from '../../common/claim/fillSlots';
import { GuideHand } from '../../common/guide/GuideHand';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { Platform } from '../../core/config/Platform';
import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { TaskState } from '../../names/TaskState';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';

const HAND = { at: { x: 0, y: -355 }, scale: 0.8 };

/** Leads to the settings, in which the host's messages are switched on. It is shown once on a device. */
export class Wechat_Subscribe extends WindowDialog {
  protected override readonly settings = { closers: ['window/btn_close'] };
  private pointHand?: GuideHand;

  protected onOpen(): void {
    this.pointHand = new GuideHand();
    this.pointHand.show(HAND.at, this.node, null, HAND.scale);
    this.onClickNode('window/btn_subscribe', () => {
      this.handleClose();
      void gcore.uiMgr.openUI('prefab_setting', GameModule.Team);
    });
    Network.Instance.send(
      Actions.scribe_getInfo,
      ({ data }) =>
        this.markClose ||
        fillSlots(this.getNode('window/rewards'), data.reward, data.rewardState === TaskState.claimed),
      Platform.Wechat,
    );
    SdkManager.Instance.subcribeData.hasSubscribeViewPos = true;
  }

  protected override onLeave(): void {
    this.pointHand?.destroy();
  }
}

/** Leads to the publisher's assistant. */
export class Wechat_xiaozhushou extends WindowDialog {
  protected onOpen(): void {
    this.onClickNode('window/btn_follow', () => SdkManager.Instance.sdk.gotoWechat_xiaozhushou());
  }
}

/** Leads to the association's chat group. It comes through the popup queue. */
export class WxGroup extends WindowDialog {
  declare args: [url: string];
  protected override readonly settings = { isPopup: true };

  protected onOpen(): void {
    this.onClickNode('window/btn_add', () => SdkManager.Instance.sdk.gotoWechat_unionqun(undefined, this.args[0]));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-wxgroup:prefab_wxgroup': WxGroup['args'];
  }
}
registerComponent('Wechat_Subscribe', Wechat_Subscribe);
registerComponent('Wechat_xiaozhushou', Wechat_xiaozhushou);
registerComponent('WxGroup', WxGroup);
