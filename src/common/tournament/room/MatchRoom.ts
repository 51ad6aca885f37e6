import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { Tool } from '../../../core/util/Tool';
import type { RoomUpdate, TournamentMatch } from '../../../model/records/competitions/tournament';
import { RoomEvent } from '../../../names/competitions/tournament';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import type { BattleType } from '../../../names/match/battle';
import { Network } from '../../../net/Network';
import { padEdges } from '../../screen/padEdges';
import { WindowDialog } from '../../screen/WindowDialog';
import { deadlineOf, KickoffClock, type KickoffPhase } from '../KickoffClock';
import { closeEditor, editLineup, enterBattle, hasTips, joinMatch, listenToRoom } from '../live';
import type { LiveSettings } from '../settings';
import { serverText, updateTeam } from '../teams';
import { countdownText, updateMatchBtn } from '../times';

/** What a room waits for. */
export interface RoomSettings<Match extends TournamentMatch = TournamentMatch> {
  live: LiveSettings;
  match: Match;
  /** Whose side the match is seen from. */
  coachPlayerId: string;
  /** The kind that the result dialog is told. */
  resultKind: BattleType;
  /** The field of a team that names its server. */
  server: 'serverId' | 'serverName';
  /** Seconds between the kickoff and the opening of the match. */
  kickoffDelay: number;
  /** Paths of what gives way to the last seconds. */
  lastHidden: string[];
}

const LAST_SECONDS = 5;

/** The wait for a kickoff: it counts down, joins the match in its last five minutes, and hands over to it. */
export abstract class MatchRoom<Match extends TournamentMatch = TournamentMatch> extends WindowDialog {
  protected override readonly settings = { closers: ['btn_back'] };
  protected room!: RoomSettings<Match>;
  protected readonly clock = new KickoffClock({
    onPhase: phase => this.updateCD(phase),
    onTick: left => this.intervalTask(left),
  });
  private join = false;
  private stopListening?: () => void;

  /** From the arguments. */
  protected abstract describe(): RoomSettings<Match>;

  /** Draws the heading and what lies between the teams and the buttons, and binds the latter. */
  protected abstract updateView(): void;

  protected abstract clickMatchInfo(): void;

  protected onOpen(): void {
    this.room = this.describe();
    const { match, live, server } = this.room;
    padEdges(this.node);
    this.onClickNode('mid/btn_format', () => editLineup(live, this.lineupLook()));
    this.onClickNode('btn_matchinfo', this.clickMatchInfo);
    this.stopListening = listenToRoom(update => this.handlePush(update));
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateTips, this);
    core.message.on(Events.Event_Reconnect, this.joinAgain, this);
    updateTeam(this.getNode('mid/team/left'), match.attTeam, serverText(match.attTeam[server]));
    updateTeam(this.getNode('mid/team/right'), match.defTeam, serverText(match.defTeam[server]));
    this.setLabel('mid/starttime/label_time', getText('text00755', Tool.ms2HM1(match.matchTime)));
    updateMatchBtn(this.node, match.matchTime);
    this.updateView();
    this.updateTips();
    this.clock.start(deadlineOf(match));
  }

  /** The user leaves; a room that gives way to its match stays joined. */
  override handleClose(): void {
    if (this.markClose) return;
    Network.Instance.send(this.room.live.leave);
    super.handleClose();
  }

  protected override onLeave(): void {
    this.stopListening?.();
    this.clock.cancelTask();
    closeEditor(this.room.live);
  }

  protected lineupLook() {
    const { attTeam, defTeam } = this.room.match;
    const [own, other] = attTeam.isSelf ? [attTeam, defTeam] : [defTeam, attTeam];
    const flags: [string?, string?] = [own.countryPic, other.countryPic];
    return { battleType: this.room.live.matchType, parent: this.node.parent ?? undefined, flags };
  }

  protected updateTips(): void {
    this.setShown('mid/btn_format/sprite_tip', hasTips(this.room.live.formationTip));
  }

  protected updateCD(phase: KickoffPhase): void {
    if (phase === 'kickoff') this.updateTime(0);
  }

  protected handlePush({ eventType, result }: RoomUpdate): void {
    if (eventType === RoomEvent.kickoff) this.delayTask(this.enterBattle, this.room.kickoffDelay);
    if (eventType === RoomEvent.finished) this.showResult(result);
  }

  private intervalTask(left: number): void {
    this.updateTime(left);
    if (this.join) return;
    joinMatch(this.room.live, this.room.match.id, () => {
      this.join = true;
    });
  }

  private updateTime(left: number): void {
    const seconds = left / DateUtil.SEC_MS;
    this.setLabel('mid/label_countdown', countdownText(left));
    if (seconds > LAST_SECONDS) return;
    closeEditor(this.room.live);
    for (const path of this.room.lastHidden) this.setShown(path, false);
    this.setShown('mid/sprite_countdown', true);
    this.setSpriteNode('mid/sprite_countdown', `sprite_time_${seconds}/spriteFrame`, this.module, false);
  }

  /** The match's server may have given him up while the connection was down. */
  private joinAgain(): void {
    this.join = false;
  }

  private enterBattle(): void {
    // The club may have named another coach player since the room was opened.
    const { live, coachPlayerId } = this.describe();
    enterBattle(live, coachPlayerId, () => gcore.uiMgr.closeDialog(this));
  }

  private showResult(result = ''): void {
    const { match, resultKind } = this.room;
    const record = { battleType: resultKind, result, matchData: match, endFunction: () => this.handleClose() };
    void gcore.uiMgr.openUI('prefab_common_battleresult', GameModule.BattleResult, null, record);
  }
}
