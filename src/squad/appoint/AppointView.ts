/*
 * Draws a line for each post, with seats that are locked, free or taken, and holds the tab with
 * the posts for friends. The list is redrawn through updateInfo, which stores playerLv before it
 * shows the records, because fillSeat judges the seats by it. A tap on an open seat opens the
 * member window and passes this view along, so that window can call updateInfo after a change.
 * Nothing is requested until onGrown selects the first tab.
 */
import { RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { ArgsOf } from '../../core/view/Views';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { triggerStep } from '../../model/guideEvents';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { PlatformAppoint } from './PlatformAppoint';
import { showPostHead } from './postHead';
import type { AppointInfo, PostRecord } from './records';
import { holderOf, LOWEST_BAND, percentOf, SEATS, seatAccess } from './rules';

/** The post at which the tutorial points. */
const GUIDED_POST = 'jianshen';
const BUILT_AFTER = 0.08;

/** The posts of the club's structures with their seats, and on some hosts those for friends. */
export class AppointView extends WindowDialog {
  protected override readonly settings = { grows: true };
  private list!: RecordList<PostRecord>;
  /**
   * Stays 0 until the first reply, which enterPosts takes as the sign of a first visit.
   */
  private playerLv = 0;

  /** Fetches and redraws. */
  updateInfo(done?: () => void): void {
    const show = ({ data }: { data: AppointInfo }) => {
      this.playerLv = data.playerLv;
      this.list.show(data.appointInfo);
      done?.();
    };
    Network.Instance.send(Actions.GetAppointInfo, this.whileOpen(show));
  }

  protected onOpen(): void {
    // The arrow drops the reply that send passes to its callback; given to updateInfo directly,
    // the reply would be taken for `done` and called.
    const refresh = () => this.updateInfo();
    this.setShown('window/tabs', SdkManager.Instance.canShowPlatformAppoint());
    this.setShown('window/tabs/PlatformAppoint/redTip', !!User.Instance.TipsMap.appoint?.hasInviteTips);
    this.list = new RecordList(this, 'window/appoint/ItemList', 'prefab_appoint_lineNode', (line, post) =>
      this.fill(line, post),
    );
    this.onClickNode('window/appoint/btn_auto', () => Network.Instance.send(Actions.AutoAppoint, refresh));
    this.onClickNode('window/appoint/btn_remove', () => Network.Instance.send(Actions.AutoRemoveAppoint, refresh));
  }

  protected override onGrown(): void {
    const invitations = new PlatformAppoint(this);
    const announce = () => core.message.dispatchEvent(Events.Event_EenterAppointView);
    // The event goes out after the first load only. Coming back to the tab later finds playerLv
    // set and just redraws.
    const enterPosts = () => this.updateInfo(this.playerLv ? undefined : () => this.delayTask(announce, BUILT_AFTER));
    const enterInvitations = () => {
      // The tip has to go from the user's data as well as from the tab; otherwise onOpen would
      // show the dot again the next time.
      User.Instance.removeTipsChildKey('appoint', 'hasInviteTips');
      tabs.setDot('PlatformAppoint', false);
      invitations.show();
    };
    const tabs: TabHost<'Appoint' | 'PlatformAppoint'> = new TabHost(this, 'window/tabs', {
      Appoint: { page: 'window/appoint', onEnter: enterPosts },
      PlatformAppoint: { page: 'window/platformAppoint', onEnter: enterInvitations },
    });
    tabs.select('Appoint');
  }

  protected override onLeave(): void {
    triggerStep(Events.Event_Guide_Trigger_CloseAppoint);
  }

  private fill(line: Node, post: PostRecord): void {
    const { pic, intro, type } = post;
    line.name = pic;
    // Rounded up to a whole percent: an allEffect of 0.1234 is 12.34 from percentOf and 13 here.
    // At 0, showPostHead hides the label.
    showPostHead(this, line, post, Math.ceil(percentOf(post.allEffect)));
    // Opened for the post itself, so the bonus is 0 and the last argument hides it together with
    // the table's button.
    this.onClickNode(line.find('icon'), () => this.open('prefab_appointSkill', LOWEST_BAND, pic, intro, 0, type, true));
    // Seats count from 0 and the nodes from 1: seat 0 is card1.
    for (const seat of SEATS) this.fillSeat(line.find(`card${seat + 1}`)!, post, seat);
    if (pic === GUIDED_POST) triggerStep(Events.Event_Guide_Trigger_EnterAppoint);
  }

  private fillSeat(card: Node, post: PostRecord, seat: number): void {
    const { isOpen, why } = seatAccess(post, this.playerLv, seat);
    // A locked seat has no player here, whatever the reply holds. So exactly one of lock, add and
    // taken is shown.
    const player = isOpen ? holderOf(post.indexInfo[seat]) : undefined;
    this.setShown(card.find('lock'), !isOpen);
    this.setShown(card.find('add'), isOpen && !player);
    this.setShown(card.find('taken'), !!player);
    if (player) {
      CardFactory.Instance.setCard(card.find('taken/head')!, { pic: player.pic, quality: player.quality }, null, false);
      this.setLabel(card.find('taken/txt'), getText('text00013', player.effect));
    }
    // A locked seat without a reason ignores the tap. With unlock '10,2,3', team level 10 and
    // structure level 1, the second seat says what it needs, and the third stays silent until the
    // structure reaches level 2.
    this.onClickNode(card, () => {
      if (isOpen) this.open('prefab_appointMember', post.type, this);
      else if (why) toast(...why);
    });
  }

  /**
   * ArgsOf ties the arguments to the path, using what the window files declare in Views, so a
   * wrong list of arguments does not compile.
   */
  private open<Path extends string>(path: Path, ...args: ArgsOf<typeof GameModule.Appoint, Path>): void {
    void gcore.uiMgr.openUI(path, GameModule.Appoint, null, ...args);
  }
}

registerComponent('AppointView', AppointView);
