import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import { platform } from '../../../engine/platform/current';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import type { ChatPartner } from '../../../model/records/society/FriendEntry';
import type { SocialPlayer } from '../../../model/social/SocialPlayer';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { PeoplePage } from './PeoplePage';

const isOnline = ({ state }: SocialPlayer) => state === 1;

/** Unread messages first, then who is there, then who was there last. */
const byInterest = (a: SocialPlayer, b: SocialPlayer) =>
  Number(b.hasNewMessage) - Number(a.hasNewMessage) ||
  Number(isOnline(b)) - Number(isOnline(a)) ||
  b.lastLoginTime - a.lastLoginTime;

/** The player's friends, and the way to more. */
export class SocializeFriend extends PeoplePage {
  protected readonly prefabs = [
    'prefab_socialize_friend',
    'prefab_socialize_friend_node',
    'prefab_socialize_dialog_node',
  ];
  private showDel = false;
  /** Seconds, by the device's clock. */
  private currTime = 0;

  protected override build(rowTemplate: Prefab, template: Prefab): void {
    super.build(rowTemplate, template);
    this.onTap('list/btn_del', this.clickDel);
    this.onTap('list/btn_add', this.clickAdd);
    this.updateTips();
    core.message.on(Events.Event_UpdateDialogTips, this.updateTips, this);
  }

  protected override updateView(): void {
    this.currTime = Math.floor(platform().clock.now() / DateUtil.SEC_MS);
    this.people.sort(byInterest);
    super.updateView();
  }

  protected get people(): SocialPlayer[] {
    return this.host.social.friendList;
  }

  protected recordOf({ playerId }: ChatPartner): SocialPlayer | undefined {
    return this.host.social.getFriend(playerId);
  }

  protected fillRow(row: Node, friend: SocialPlayer): void {
    setShown(row.find('label_status'), isOnline(friend));
    setShown(row.find('sprite_status'), isOnline(friend));
    setShown(row.find('label_logintime'), !isOnline(friend));
    setLabel(row.find('label_logintime'), Tool.ms2DHM((this.currTime - friend.lastLoginTime) * DateUtil.SEC_MS));
    setShown(row.find('btn_del'), this.showDel);
    this.host.onClickNode(row.find('btn_del'), () => this.host.ctrl.delFriend(friend));
  }

  private clickDel(): void {
    this.showDel = !this.showDel;
    setLabel(this.part('list/btn_del/label_send'), getText(this.showDel ? 'text00957' : 'text00958'));
    this.table.refresh_all();
  }

  private clickAdd(): void {
    this.host.ctrl.getFriendApplyData(() => this.host.openSearch());
  }

  private updateTips(): void {
    this.setShown('list/btn_add/sprite_tip', User.Instance.newFriendData.length > 0);
  }
}
