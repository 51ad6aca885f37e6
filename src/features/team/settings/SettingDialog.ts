import { WindowDialog } from '../../../common/screen/WindowDialog';
import { toast } from '../../../common/tips/toast';
import { Config } from '../../../core/config/Config';
import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { EditBox } from '../../../engine/widgets/EditBox';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { sendable } from '../../../net/frame/argumentText';
import { Actions, Network } from '../../../net/Network';
import { hostApi } from '../../../platform/hosts/mini/HostApi';
import { showDataList } from '../../../platform/sdk/publisherKit';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import { clickChangeAccount, clickDeleteAccount } from './account';
import { type Agreement, openAgreement } from './agreements';
import { buttonsOn, WITH_OWN_DOCUMENTS } from './hostButtons';
import { ServerListSet } from './ServerListSet';
import { updateSubscribe } from './subscriptions';

const SWITCHES = [
  { name: 'music', field: 'musicOpen', flip: 'changeMusic' },
  { name: 'audioeffect', field: 'audioEffectOpen', flip: 'changeAuidoEffect' },
  { name: 'frame', field: 'highFrameOpen', flip: 'changeFrame' },
] as const;

const KNOB_X = 41;
const DOUYIN_CHAT = 3;

/** Sound and frame rate, the account, gift codes, and the documents that the host asks for. */
export class SettingDialog extends WindowDialog {
  protected override readonly settings = { closers: ['mask', 'bg/topInfo/btn_close'] };
  private clickGMNum = 0;
  private serverListSet?: ServerListSet;

  protected onOpen(): void {
    this.setBtn();
    this.updateView();
    if (Config.Instance.platform === Platform.Wechat) updateSubscribe(this, this.getNode('bg/subscribe')!);
  }

  private setBtn(): void {
    const taps: Record<string, () => void> = {
      'bg/btnGroup/btn_changeServer': this.clickChangeServer,
      'bg/btnGroup/btn_changeId': clickChangeAccount,
      'bg/btnGroup/btn_deleteId': clickDeleteAccount,
      'bg/btnGroup/btn_userAgreement': () => showDocument('terms'),
      'bg/btnGroup/btn_userPrivate': () => showDocument('privacy'),
      'bg/btnGroup/btn_gift': () => this.setShown('gift', true),
      'bg/btnGroup/btn_douyinIMService': () => hostApi('tt').openCustomerServiceConversation?.({ type: DOUYIN_CHAT }),
      'bg/bottom/btn_listUserInfo': () => showDataList('collected'),
      'bg/bottom/btn_list3rdInfo': () => showDataList('shared'),
      'bg/topInfo/btn_gm': this.clickGM,
      'gift/bg/btn_ok': this.commitGiftCode,
      'gift/bg/btn_close': this.closeGift,
      'gift/mask': this.closeGift,
    };
    for (const [path, tap] of Object.entries(taps)) this.onClickNode(path, tap);
    for (const [path, isShown] of Object.entries(buttonsOn(Config.Instance.platform)))
      this.setShown(`bg/${path}`, isShown);
    this.setLabel('bg/btnGroup/btn_userAgreement/txt', getText('text01060'));
    for (const { name, flip } of SWITCHES)
      this.onClickNode(`bg/baseSet/${name}/trigger`, () => {
        User.Instance[flip]();
        this.updateView();
      });
  }

  private updateView(): void {
    for (const { name, field } of SWITCHES) {
      const trigger = this.getNode(`bg/baseSet/${name}/trigger`)!;
      const isOn = User.Instance[field] === '1';
      for (const label of ['label_open_light', 'label_close_dark']) this.setShown(trigger.find(label), isOn);
      for (const label of ['label_close_light', 'label_open_dark']) this.setShown(trigger.find(label), !isOn);
      trigger.find('sprite_choose_bg')!.x = isOn ? KNOB_X : -KNOB_X;
    }
  }

  private clickChangeServer(): void {
    this.serverListSet ??= new ServerListSet(this);
    this.serverListSet.open();
  }

  private commitGiftCode(): void {
    const box = this.findComponent('gift/bg/EditBox', EditBox)!;
    if (!box.text) return toast('text01061');
    const redeemed = () => {
      toast('text01062');
      box.text = '';
    };
    Network.Instance.send(Actions.GiftGet, redeemed, sendable(box.text));
  }

  private closeGift(): void {
    this.setShown('gift', false);
  }

  private clickGM(): void {
    if (++this.clickGMNum >= gcore.config.consoleTaps) core.message.dispatchEvent(Events.Event_GM);
  }
}

/** Without a host, nobody else could show it. */
function showDocument(document: Agreement): void {
  if ([...WITH_OWN_DOCUMENTS, Platform.Editor].includes(Config.Instance.platform)) openAgreement(document);
  else SdkManager.Instance.showUserAgreementDialog();
}

registerComponent('SettingDialog', SettingDialog);
