import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { BaseDialog } from '../../core/view/BaseDialog';
import { Tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import type { ChatPartner } from '../../model/records/society/FriendEntry';
import type { MailRecord } from '../../model/records/society/MailRecord';
import type { Social } from '../../model/social/Social';
import type { SocialPlayer } from '../../model/social/SocialPlayer';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { SocializeSystem } from './chat/SocializeSystem';
import { SocializeTeam } from './chat/SocializeTeam';
import { SocializeUnionTeam } from './chat/SocializeUnionTeam';
import { SocializeWorldMsg } from './chat/SocializeWorldMsg';
import { SocializeConfirm } from './friends/SocializeConfirm';
import { SocializeFriend } from './friends/SocializeFriend';
import { SocializeSearch } from './friends/SocializeSearch';
import { SocializeUnfriend } from './friends/SocializeUnfriend';
import { SocializeMail } from './mail/SocializeMail';
import { SocializeMailDetail } from './mail/SocializeMailDetail';
import { SocializeCtrl } from './SocializeCtrl';
import { SocializeModel } from './SocializeModel';
import type { SocializeHost } from './SocializePage';

/** The tabs, each with the word in the names of its button and its pictures. */
const WORDS = {
  dialog: 'world',
  friend: 'friend',
  unfriend: 'unfriend',
  mail: 'mail',
  system: 'system',
  team: 'team',
  unionteam: 'unionteam',
};
type Tag = keyof typeof WORDS;
const TAGS = Object.keys(WORDS) as Tag[];

const buttonOf = (tag: Tag) => `window/tabs/btn_${WORDS[tag]}`;

const SLIDE_TIME = 0.3;
/** So much of the panel stays below the screen, for the slide to overshoot with. */
const HIDDEN_FOOT = 150;

/** Chats, friends and mail. It opens on a tab, or on the conversation with a player. */
export class SocializeView extends BaseDialog implements SocializeHost {
  declare args: [start?: string | { enter?: string; dialog?: boolean; playerData?: ChatPartner } | null];
  readonly model = new SocializeModel();
  readonly ctrl = new SocializeCtrl();
  social!: Social;
  private currTag?: Tag;
  private currWindow?: { close(): void };
  private readonly worldMsg = new SocializeWorldMsg();
  private readonly friend = new SocializeFriend();
  private readonly unfriend = new SocializeUnfriend();
  private readonly mail = new SocializeMail();
  private readonly system = new SocializeSystem();
  private readonly team = new SocializeTeam();
  private readonly union = new SocializeUnionTeam();
  private readonly mailDetail = new SocializeMailDetail();
  private readonly search = new SocializeSearch();
  private readonly confirm = new SocializeConfirm();
  private readonly openers: Record<Tag, () => void> = {
    dialog: () => this.openDialog(),
    friend: () => this.openFriend(),
    unfriend: () => this.openUnfriend(),
    mail: () => this.openMail(),
    system: () => this.openSystem(),
    team: () => this.openTeam(),
    unionteam: () => this.openUnionTeam(),
  };

  override onCreate(): void {
    const user = User.Instance;
    gcore.uiMgr.showDialog(this);
    if (this.markClose) return;
    if (!user.social) return this.turnAway();
    this.social = user.social;
    this.ctrl.setView(this);
    user.systeamDialogTip = false;
    core.message.dispatchEvent(Events.Event_UpdateDialogTips);
    core.message.on(Events.Event_Friend, this.ctrl.handleFriendData, this.ctrl);
    core.message.on(Events.Event_UpdateDialogTips, this.updateTips, this);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateMailTip, this);
    this.social.refreshFriendData();
    this.updateTips();
    this.openFirstTab();
    this.slideIn();
  }

  override onClose(): void {
    const { worldMsg, union, friend, unfriend, mail, mailDetail, system, team, confirm, search, ctrl } = this;
    for (const part of [worldMsg, union, friend, unfriend, mail, mailDetail, system, team, confirm, search, ctrl])
      part.destroy();
    core.message.offOwner(ctrl);
    core.message.offOwner(this);
  }

  openDialog(): void {
    this.choose('dialog', this.worldMsg).openIn(this);
  }

  openFriend(isChat?: boolean, player?: ChatPartner): void {
    this.choose('friend', this.friend).openIn(this, isChat, player);
  }

  openUnfriend(isChat?: boolean, player?: ChatPartner): void {
    this.choose('unfriend', this.unfriend).openIn(this, isChat, player);
  }

  openMail(): void {
    if (this.currTag === 'mail' && this.mail.hasInit) return;
    const mail = this.choose('mail', this.mail);
    if (mail.hasInit) mail.open();
    else this.ctrl.getMailData(() => this.currTag === 'mail' && mail.openIn(this));
  }

  openSystem(): void {
    if (this.currTag !== 'system') this.choose('system', this.system).openIn(this);
  }

  openTeam(): void {
    this.setDot('team', false);
    if (this.currTag !== 'team') this.choose('team', this.team).openIn(this);
  }

  openUnionTeam(): void {
    if (this.currTag !== 'unionteam') this.choose('unionteam', this.union).openIn(this);
  }

  openConfirm(player: SocialPlayer, onConfirm: () => void): void {
    this.confirm.openIn(this, player, onConfirm);
  }

  openSearch(): void {
    this.search.openIn(this);
  }

  closeSearch(): void {
    this.search.close();
  }

  openMailDetail(mail: MailRecord): void {
    this.mailDetail.openIn(this, mail);
  }

  refreshMail(fetched?: () => void): void {
    this.ctrl.getMailData(() => {
      fetched?.();
      this.mail.updateView();
    });
  }

  refreshFriend(): void {
    this.ctrl.getFriendData(() => this.openFriend());
  }

  clickClose(): void {
    gcore.uiMgr.closeDialog(this);
  }

  addChild(path: string | undefined, node: Node): void {
    node.parent = (path && this.getNode(path)) || this.node;
  }

  private updateTips(): void {
    const { social } = this;
    this.setDot('friend', User.Instance.newFriendData.length > 0 || social.hasNewFriendMsg());
    this.setDot('unfriend', social.hasNewStrangerMsg());
    this.setDot('team', social.hasNewTeamMsg);
    this.updateMailTip();
  }

  private updateMailTip(): void {
    this.setDot('mail', !!User.Instance.TipsMap.mail?.hasTips);
  }

  private setDot(tag: Tag, isShown: boolean): void {
    this.setShown(`${buttonOf(tag)}/sprite_tip`, isShown);
  }

  /** A player's card can lead here before chatting has opened. */
  private turnAway(): void {
    const reason = User.Instance.getFuncData(FuncId.Socail)?.openIntro;
    if (reason) gcore.uiMgr.toast(reason);
    this.clickClose();
  }

  private openFirstTab(): void {
    const start = this.args[0] ?? 'mail';
    const { enter, dialog, playerData } = typeof start === 'string' ? { enter: start } : start;
    if (dialog && playerData) {
      if (this.social.getFriend(playerData.playerId)) this.openFriend(true, playerData);
      else this.openUnfriend(true, playerData);
      return;
    }
    const tag = TAGS.find(known => known === (enter ?? 'mail'));
    // Measuring the world's messages would make the slide stutter.
    if (tag === 'dialog') this.choose(tag, this.worldMsg).preload(this);
    else if (tag) this.openers[tag]();
  }

  private slideIn(): void {
    this.setShown(buttonOf('unionteam'), User.Instance.isFuncOpen(FuncId.UnionTeam));
    this.setShown(buttonOf('team'), User.Instance.isFuncOpen(FuncId.TeamBattle));
    const edges = this.findComponent('window', PinnedEdges)!;
    edges.bottom = -edges.node.height;
    const slide = new Tween(edges).to(SLIDE_TIME, { bottom: -HIDDEN_FOOT }, { easing: 'backOut' });
    this.addTween(slide.call(() => this.onSlidIn()).start());
  }

  private onSlidIn(): void {
    if (this.currTag === 'dialog') this.openDialog();
    const close = () => this.clickClose();
    for (const path of ['sprite_mask', 'window/btn_close']) this.onClickNode(path, close);
    for (const tag of TAGS) this.onClickNode(buttonOf(tag), this.openers[tag]);
  }

  private choose<Page extends { close(): void }>(tag: Tag, page: Page): Page {
    this.currWindow?.close();
    this.currTag = tag;
    this.currWindow = page;
    for (const other of TAGS) {
      const picture = `textures/sprite_tag_${WORDS[other]}_${other === tag ? 'light' : 'dark'}/spriteFrame`;
      this.setSpriteNode(buttonOf(other), picture, GameModule.Socialize, false);
    }
    return page;
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'socialize:socialize': SocializeView['args'];
  }
}
registerComponent('SocializeView', SocializeView);
