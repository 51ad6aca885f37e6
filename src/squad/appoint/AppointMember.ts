/*
 * Shows the seats of one post above the cards that could fill them, and turns taps on the cards
 * into requests to seat or remove a player. onGrown fetches the seats first and the roster after
 * them, so hasRoom is known before there is a card to tap. Once a change is answered, the card
 * held by the list gets its new post, the rows are redrawn, the seats are fetched again and the
 * AppointView passed in the arguments refreshes itself.
 */
import { RecordList } from '../../common/screen/RecordList';
import { seenFirst } from '../../common/screen/secondTap';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { askThen } from '../../common/tips/askThen';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { AppointTypeDetail } from '../../model/const/display/AppointTypeDetail';
import { triggerStep } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import type { CardRecord, Roster } from '../../model/records/squad/CardRecord';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { CAN_APPOINT } from '../../names/guide/tutorial';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { fullPortrait } from '../../widgets/cards/playerPictures';
import type { AppointView } from './AppointView';
import { showBonusSign } from './postHead';
import type { AppointInfo, PostRecord, SeatedPlayer } from './records';
import { bandOf, bonusFor, candidatesFor, holderOf, seatAccess } from './rules';

const BUILT_AFTER = 0.08;
const CLOSED_AFTER = 0.1;
const NOWHERE = 0;

/** One post: its seats, and the players who could take them. */
export class AppointMember extends WindowDialog {
  declare args: [post: number, list: AppointView];
  protected override readonly settings = { grows: true };
  private list!: RecordList<CardRecord>;
  /**
   * True when the last reply had at least one open seat without a holder. move reads it to decide
   * whether a player may give up his other post first.
   */
  private hasRoom = false;

  protected onOpen(): void {
    this.list = new RecordList(this, 'window/memberList', 'prefab_memberNode', (cell, card, index) => {
      cell.name = `${index}`;
      this.fill(cell, card);
    });
    // Holds while none of the listed cards sits in this post, and also while the list is empty. It
    // reads the records at the time of the call, and onLeave removes it because it refers to this
    // window.
    branchGuide.addGuideFunc(CAN_APPOINT, () => this.list.records.every(card => card.appointType !== this.args[0]));
  }

  protected override onGrown(): void {
    const show = this.whileOpen(({ data }: { data: Roster }) => {
      this.list.show(candidatesFor(data.memberList, this.args[0]));
      // The step waits a moment after the list is filled, so that the guide finds the rows in
      // place.
      this.delayTask(() => triggerStep(Events.Event_Guide_Trigger_EnterAppointMember), BUILT_AFTER);
    });
    this.fetchSeats(() => Network.Instance.send(Actions.MemberInfo, show));
  }

  protected override onLeave(): void {
    branchGuide.removeGuideFunc(CAN_APPOINT);
    // Goes to the global scheduler and not to this.delayTask, because the window is already
    // closing when the step comes due.
    core.scheduler.delayTask(() => triggerStep(Events.Event_Guide_Trigger_CloseAppointMember), CLOSED_AFTER);
  }

  private fetchSeats(done: () => void): void {
    const show = ({ data }: { data: AppointInfo }) => {
      // Relies on the reply holding the post this window was opened for; without it the next line
      // throws.
      const post = data.appointInfo.find(({ type }) => type === this.args[0])!;
      this.setLabel('window/label_title', post.name);
      this.hasRoom = false;
      // Goes by the seat nodes of the scene, not by the reply. Where indexInfo is shorter,
      // holderOf gets undefined and the seat counts as empty.
      for (const [seat, grid] of this.getNode('window/grids')!.children.entries()) {
        const { isOpen } = seatAccess(post, data.playerLv, seat);
        const holder = holderOf(post.indexInfo[seat]);
        // One free seat is enough, and a later full one must not undo it. That is why the flag is
        // set back to false before the loop and not inside it.
        this.hasRoom ||= isOpen && !holder;
        this.setShown(grid.find('lock'), !isOpen);
        this.showSeat(grid, post, holder);
      }
      core.message.dispatchEvent(Events.Event_UpdateAppointMember);
      done();
    };
    Network.Instance.send(Actions.GetAppointInfo, this.whileOpen(show));
  }

  private showSeat(grid: Node, { pic, intro, type }: PostRecord, player?: SeatedPlayer): void {
    for (const part of ['player', 'skill']) this.setShown(grid.find(part), !!player);
    // Both parts of an empty seat are hidden by now, so what an earlier player left in them can
    // stay.
    if (!player) return;
    const band = bandOf(player.effectLv);
    const value = getText(
      'text00344',
      AppointTypeDetail.getAppointMap(type).attr,
      ColorAuto.Green,
      player.attributeValue,
    );
    this.setSpriteNode(grid.find('player'), `textures/sprite_gridBg_${player.quality}`, GameModule.Appoint, false);
    this.setSpriteNode(grid.find('player/roleMask/sprite_role'), ...fullPortrait(player.pic));
    this.setLabel(grid.find('player/label_name'), player.name);
    this.setRichText(grid.find('player/rich_attr'), value);
    showBonusSign(this, grid.find('skill')!, `sprite_skillBg_${band}`, pic);
    this.setLabel(grid.find('skill/txt'), getText('text00013', player.effect));
    this.onClickNode(
      grid.find('skill'),
      () =>
        void gcore.uiMgr.openUI('prefab_appointSkill', GameModule.Appoint, null, band, pic, intro, player.effect, type),
    );
  }

  private fill(cell: Node, card: CardRecord): void {
    const [post] = this.args;
    const { appointType } = card;
    // For post 2, a card with appointType 0 is free and shows no mark, one with 2 shows the mask
    // and the tick, and one with 5 shows the mask and the intro of post 5.
    const isElsewhere = appointType !== NOWHERE && appointType !== post;
    CardFactory.Instance.setCommonRoleCard(cell.find('card')!, card, true, true);
    this.setLabel(cell.find('bonus/txt'), getText('text00013', bonusFor(card, post)));
    this.setShown(cell.find('card/mask'), appointType !== NOWHERE);
    this.setShown(cell.find('tick'), appointType === post);
    this.setShown(cell.find('post'), isElsewhere);
    if (isElsewhere) this.setLabel(cell.find('post/txt'), AppointTypeDetail.getAppointMap(appointType).intro);
    // The handler keeps the appointType read at this filling. A change to the card therefore has
    // to be followed by a redraw, as in seated, or the tap would still act on the old post.
    this.onClickNode(cell, () => {
      if (isElsewhere) askThen(getText('text01231'), () => this.move(card));
      else if (appointType === post) this.dismiss(card);
      else this.appoint(card);
    });
  }

  /** Where there is no room for him he keeps his post, and the server says why. */
  private move(card: CardRecord): void {
    // The appointment is sent from the callback of the dismissal, so the old post is given up
    // before the new one is asked for.
    if (this.hasRoom) this.dismiss(card, () => this.appoint(card));
    else this.appoint(card);
  }

  private appoint(card: CardRecord): void {
    const [post] = this.args;
    Network.Instance.send(Actions.AppointToMember, this.seated(card, post), post, card.playerMemberId);
  }

  /** Takes him out of the post that he has. */
  private dismiss(card: CardRecord, then?: () => void): void {
    // Only the reply sets the card's post to NOWHERE, so the request below still reads the post he
    // is leaving.
    const done = this.seated(card, NOWHERE, then);
    Network.Instance.send(Actions.OffAppointMember, done, card.appointType, card.playerMemberId);
  }

  /**
   * Builds the reply handler for both requests. It writes the post into the card object that the
   * list already holds, which saves fetching the roster again. `then` runs last, when the new
   * seats have been asked for but need not have arrived.
   */
  private seated(card: CardRecord, post: number, then?: () => void): () => void {
    const [, posts] = this.args;
    const show = () => {
      card.appointType = post;
      this.list.show(this.list.records);
      // The guide step comes at the end of the chain, after the seats here and the lines of the
      // AppointView have both been redrawn.
      this.fetchSeats(() => posts.updateInfo(() => triggerStep(Events.Event_Guide_Trigger_AppointMemberUpdate)));
      then?.();
    };
    // Another tap on his row undoes it.
    return this.whileOpen(seenFirst(show));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'appoint:prefab_appointMember': AppointMember['args'];
  }
}
registerComponent('AppointMember', AppointMember);
