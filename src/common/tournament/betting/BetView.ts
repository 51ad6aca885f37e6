import { core } from '../../../core/core';
import { Logger } from '../../../core/log/Logger';
import { DateUtil } from '../../../core/util/DateUtil';
import { setPressable } from '../../../core/view/widgets';
import { isUser } from '../../../model/isUser';
import type { GuessRecord } from '../../../model/records/competitions/tournament';
import { User } from '../../../model/User';
import { GuessReward, GuessStep, RoomEvent, Side } from '../../../names/competitions/tournament';
import { Events } from '../../../names/Events';
import { Actions, Network } from '../../../net/Network';
import { claim, showGranted } from '../../claim/claim';
import { openLineup } from '../../goto/openLineup';
import { padEdges } from '../../screen/padEdges';
import { toast } from '../../tips/toast';
import type { CupHost } from '../CupHost';
import { deadlineIn, KickoffClock } from '../KickoffClock';
import { dressLineup, enterBattle, joinMatch, listenToRoom } from '../live';
import { SubView } from '../SubView';
import { countdownText } from '../times';
import { BetChat } from './BetChat';
import { updatePeilv, updateTop } from './guessTop';
import { StakeWindow } from './StakeWindow';

/** Seconds between two looks at the shares, and between a push and the look that it calls for. */
const POLL = 5;
const AFTER_PUSH = 0.2;

/** The one match of a cup that can be bet on, watched and talked about. */
export class BetView extends SubView<CupHost> {
  private data!: GuessRecord;
  private readonly bets = this.root.cup.bets;
  private readonly support = new StakeWindow(this.root, `${this.root.cup.prefab}_jingcai_window`);
  private dialog?: BetChat;
  private taskRefresh?: number;
  /** There while the tab is shown. */
  private stopListening?: () => void;
  private isInGroup = false;
  private readonly clock = new KickoffClock({
    onPhase: (phase, before) => phase === 'kickoff' && before && this.refresh(),
    onTick: left => this.setLabel('top/label_countdown', countdownText(left)),
  });

  constructor(root: CupHost) {
    super(root, `${root.cup.prefab}_jingcai`);
  }

  fetch(ready: (show: () => void) => void): void {
    Network.Instance.send(this.bets.fetch, ({ data }) => ready(() => this.open(data)), ...this.bets.values);
  }

  override hide(): void {
    super.hide();
    if (!this.stopListening) return;
    this.stopListening();
    this.stopListening = undefined;
    for (const push of [this.bets.push, Actions.SPCupGetGuessPoint]) Network.Instance.removePushListener(push);
    this.clock.cancelTask();
    core.scheduler.removeTask(this.taskRefresh);
    Network.Instance.sendWithoutModal(this.root.cup.live.leave);
  }

  override destroy(): void {
    if (this.dialog) Network.Instance.sendWithoutModal(this.bets.leave, null, ...this.bets.values);
    this.support.destroy();
    this.dialog?.destroy();
    super.destroy();
  }

  protected build(): void {
    this.ui.parent = this.root.getNode('jingcai')!;
    padEdges(this.ui);
    this.onClick('top/btn_format', () => this.clickFormat());
    this.onClick('top/btn_enter', () => this.clickEnterBattle());
    this.onClick('top/btn_ticket', () => this.clickTip());
    this.onClick('mid/top/btn_support_left', () => this.clickSupport(Side.host));
    this.onClick('mid/top/btn_support_right', () => this.clickSupport(Side.guest));
    this.onClick('mid/top/btn_record', this.bets.openRecords);
    this.onClick('tip/sprite_btn', () => this.setShown('tip', false));
    this.onClick('mid/dialog/btn_send', () => this.clickSend());
    core.message.on(this.bets.ticketEvent, (_event, tickets) => this.refreshTicket(tickets), this);
    core.message.on(this.root.cup.bracket.endEvent, this.refresh, this);
    core.message.on(Events.Event_Reconnect, this.rejoin, this);
  }

  private get isShown(): boolean {
    return !!this.stopListening;
  }

  private get isBeforeKickoff(): boolean {
    return [GuessStep.announced, GuessStep.open].includes(this.data.guessInfo.step);
  }

  private get hasReward(): boolean {
    return this.isBeforeKickoff && this.data.guessInfo.rewardState === GuessReward.waiting;
  }

  private open(data: GuessRecord): void {
    const pushRefresh = () => this.root.delayTask(() => this.refresh(), AFTER_PUSH);
    this.stopListening ??= listenToRoom(({ eventType }) => eventType === RoomEvent.kickoff && pushRefresh());
    Network.Instance.addPushListener(this.bets.push, pushRefresh);
    Network.Instance.addPushListener(Actions.SPCupGetGuessPoint, ({ data }) => showGranted(data.event.reward));
    this.isInGroup = false;
    this.ui.active = true;
    this.updateView(data);
  }

  private refresh(): void {
    const { fetch, values } = this.bets;
    if (this.isShown)
      Network.Instance.sendWithoutModal(fetch, ({ data }) => this.isShown && this.updateView(data), ...values);
  }

  private rejoin(): void {
    this.isInGroup = false;
    this.refresh();
  }

  private updateView(data: GuessRecord): void {
    const { step, cd, guessSide } = data.guessInfo;
    this.data = data;
    updateTop(this.ui.find('top')!, data, this.root.cup.title);
    updatePeilv(this.ui.find('mid/top')!, data.guessInfo);
    for (const side of ['left', 'right'])
      setPressable(this.ui.find(`mid/top/btn_support_${side}`), step === GuessStep.open && guessSide === Side.none);
    this.updateTicketNum();
    core.scheduler.removeTask(this.taskRefresh);
    if (step === GuessStep.open) this.taskRefresh = core.scheduler.intervalTask(() => this.poll(), POLL);
    if (data.matchInfo && !this.isInGroup) this.joinGroup();
    this.clock.cancelTask();
    if (!this.isBeforeKickoff) return;
    Logger.info('[竞猜] cd:{}秒', cd / DateUtil.SEC_MS);
    this.clock.start(deadlineIn(cd));
  }

  private joinGroup(): void {
    const joined = this.root.whileOpen(() => {
      this.isInGroup = true;
      this.dialog ??= new BetChat(this.root, this.ui.find('mid/dialog')!);
      this.dialog.refresh();
    });
    Network.Instance.sendWithoutModal(this.bets.join, joined, ...this.bets.values);
  }

  private poll(): void {
    const { poll, values } = this.bets;
    const panel = this.ui.find('mid/top')!;
    Network.Instance.sendWithoutModal(
      poll,
      ({ data }) => this.isShown && updatePeilv(panel, data.guessInfo),
      ...values,
    );
  }

  private refreshTicket(ticketNum: number): void {
    this.bets.purse.guessPoint = ticketNum;
    if (this.isShown) this.updateTicketNum();
  }

  private updateTicketNum(): void {
    this.setLabel('top/res/label_num', this.bets.purse.guessPoint);
    this.setShown('top/btn_ticket/sprite_tip', this.hasReward);
  }

  private clickTip(): void {
    const { matchInfo, guessInfo } = this.data;
    const { rewardTip, hasReward } = this.bets;
    if (!this.hasReward || !matchInfo) return this.setShown('tip', true);
    const refetch = this.root.whileOpen(() => {
      guessInfo.rewardState = GuessReward.claimed;
      // The record may tell of the other cup's tickets.
      if (hasReward(User.Instance.TipsMap[rewardTip] ?? {})) User.Instance.removeTipsMap(rewardTip);
      this.updateTicketNum();
    });
    claim(this.bets.claim, [...this.bets.gameValues, matchInfo.id], { refetch });
  }

  private clickSupport(side: Side): void {
    const { stake, gameValues, purse } = this.bets;
    const { matchInfo } = this.data;
    if (!matchInfo) return;
    const send = (coinNum: number, done: () => void) => {
      const staked = () => {
        this.refresh();
        done();
      };
      Network.Instance.send(stake, staked, ...gameValues, matchInfo.id, side, coinNum);
    };
    const team = side === Side.host ? matchInfo.attTeam : matchInfo.defTeam;
    this.support.open({ team, ticketNum: purse.guessPoint, send });
  }

  private clickFormat(): void {
    const { formation: action, values, formationKind: battleType } = this.bets;
    const { id, attTeam, defTeam } = this.data.matchInfo!;
    const look = { battleType, flags: [attTeam.countryPic, defTeam.countryPic] as [string?, string?] };
    Network.Instance.send(
      action,
      ({ data }) => openLineup({ formation: dressLineup(data, look), editOnly: true }),
      ...values,
      id,
    );
  }

  /** Who does not play himself watches from the host's side. */
  private clickEnterBattle(): void {
    const { live } = this.root.cup;
    const { id, attTeam, defTeam } = this.data.matchInfo!;
    const viewer = isUser(defTeam.playerId) ? defTeam : attTeam;
    joinMatch(live, id, () => enterBattle(live, viewer.playerId));
  }

  private clickSend(): void {
    if (this.data.matchInfo) this.dialog?.clickSend();
    else toast('text00987');
  }
}
