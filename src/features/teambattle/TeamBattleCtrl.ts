import { BattleManager } from '../../common/battle/BattleManager';
import { TipManager } from '../../common/tips/TipManager';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { MatchResult } from '../../model/records/match/MatchResult';
import { User } from '../../model/User';
import { SwapAnswer, TeamEvent, TeamState } from '../../names/competitions/teamBattle';
import { Events } from '../../names/Events';
import { ServerType } from '../../names/ServerType';
import { ChatType, ShareType } from '../../names/society/chat';
import type { ServerInfo } from '../../net/connection/ServerInfo';
import { Actions, Network } from '../../net/Network';
import type { Army, ListedTeam, TeamNews } from './records';
import type { TeamBattle } from './TeamBattle';

/** Seconds in which the line-up editor closes before the match opens. */
const EDITOR_CLOSES = 0.2;

const closeEditor = () => core.message.dispatchEvent(Events.Event_Formation_TeamBattle_Refresh, { close: true });

/** For requests that the next push answers. */
export const unread = (): void => {};

/** Leads the user from the list of teams through the room and the line-up into the match, as the server's news come. */
export class TeamBattleCtrl {
  /** 'inFormation' lasts from the line-up to the end of the match. */
  private state: 'outside' | 'inTeam' | 'inFormation' = 'outside';
  /** The last match. A second time it leads nobody back: its screen may be what is broken. */
  private hasBrokenOff = false;

  constructor(private readonly panel: TeamBattle) {
    Network.Instance.addPushListener(Actions.TeamBattlePush, ({ data: { event } }) => event && this.handlePush(event));
    core.message.on(Events.Event_TeamBattle_End, (_event, result) => this.battleEnd(result), panel);
    // A match that is left without its result ends like a stage.
    core.message.on(Events.Event_Battle_End, () => this.battleEnd(), panel);
    core.message.on(Events.Event_Reconnect, () => this.catchUp(), panel);
  }

  openTeamList(army: Army): void {
    const { data, view } = this.panel;
    const open = this.panel.whileOpen(() => view.open('join'));
    data.getTeamListData(army, () => Network.Instance.send(Actions.TeamBattleJoinGroup, open, army.armyId));
  }

  leaveGroup(): void {
    Network.Instance.send(Actions.TeamBattleLeaveGroup, unread, this.armyId);
  }

  createTeam(auto: boolean, battlePoint: number): void {
    Network.Instance.send(Actions.TeamBattleCreateTeam, () => this.enterTeam(), this.armyId, battlePoint, Number(auto));
  }

  joinTeam({ teamId, matchKey }: ListedTeam): void {
    Network.Instance.send(Actions.TeamBattleJoinTeam, () => this.enterTeam(), teamId, this.armyId, matchKey ?? '');
  }

  enterTeam(): void {
    this.panel.data.getTeamData(({ state, matchServerInfo }) => {
      // Asked before a cut and after it, the first answer has led into the match.
      if (this.state === 'inFormation' && BattleManager.Instance.isBusy) return;
      this.openRoom();
      if (state === TeamState.lineup) this.enterFormation();
      if (state === TeamState.playing) this.reenterBattle(matchServerInfo);
    });
  }

  refreshTeam(): void {
    if (this.state !== 'outside') this.panel.data.getTeamData(() => this.panel.view.refresh('team'));
  }

  quitTeam(): void {
    Network.Instance.send(
      Actions.TeamBattleQuit,
      this.panel.whileOpen(() => this.leaveRoom()),
    );
  }

  share(): void {
    const param = `0,${User.Instance.playerId}`;
    Network.Instance.send(Actions.ShareShare, () => toast('text00725'), ChatType.local, ShareType.team, param);
  }

  /** The line-up editor can't be left by itself, and would wait for news that nobody hears any more. */
  destroy(): void {
    closeEditor();
    Network.Instance.removePushListener(Actions.TeamBattlePush);
  }

  private get armyId(): number {
    return this.panel.data.currArmyData?.armyId ?? 0;
  }

  private handlePush({ eventType, state, matchServerInfo }: TeamNews): void {
    switch (eventType) {
      case TeamEvent.changed:
        return this.state === 'inFormation' ? this.updateFormation() : this.refreshLists();
      case TeamEvent.dissolved:
        return this.breakUp();
      case TeamEvent.stateChanged:
        // A line-up that is broken off leads back into the room.
        if (state === TeamState.forming) this.state === 'inFormation' ? this.enterTeam() : this.refreshTeam();
        if (state === TeamState.lineup) this.enterFormation();
        return;
      case TeamEvent.lineupChanged:
        return core.message.dispatchEvent(Events.Event_Formation_Refresh);
      case TeamEvent.kickoff:
        core.scheduler.delayTask(() => matchServerInfo && this.reenterBattle(matchServerInfo), EDITOR_CLOSES);
        return closeEditor();
      case TeamEvent.removed:
        toast('text01074');
        return this.leaveRoom();
      case TeamEvent.swapAsked:
        return askForSwap();
      case TeamEvent.swapRefused:
        return toast('text01075');
    }
  }

  /** News that came while the connection was down are lost. A match that is open looks after itself. */
  private catchUp(): void {
    const { data, view } = this.panel;
    if (BattleManager.Instance.isBusy) return;
    data.getMissionData(() => data.getCurrMissionData(() => view.mission.refresh()));
    data.hasTeam(isInTeam => {
      // The request for the match has outlasted the cut.
      if (BattleManager.Instance.isBusy) return;
      closeEditor();
      if (isInTeam) return this.enterTeam();
      if (this.state !== 'outside') this.breakUp();
      else if (view.isOpen('join') && data.currArmyData) this.openTeamList(data.currArmyData);
    });
  }

  private breakUp(): void {
    if (this.state !== 'inFormation') toast('text01073');
    this.leaveRoom();
  }

  private refreshLists(): void {
    const { data, view } = this.panel;
    if (view.isOpen('join') && data.currArmyData) data.getTeamListData(data.currArmyData, () => view.refresh('join'));
    this.refreshTeam();
    view.close('invite');
  }

  private openRoom(): void {
    const { view } = this.panel;
    this.state = 'inTeam';
    closeEditor();
    view.close('create');
    view.close('join');
    view.open('team');
  }

  /** The line-up editor has no back button of its own here. */
  private leaveRoom(): void {
    this.state = 'outside';
    closeEditor();
    this.panel.view.close('invite');
    this.panel.view.close('team');
    this.refreshMission();
  }

  private enterFormation(): void {
    this.panel.data.getTeamData(team => {
      if (team.state !== TeamState.lineup) return;
      this.leaveForPitch();
      BattleManager.Instance.createTeamBattleInFormation(team, this.panel);
    });
  }

  private updateFormation(): void {
    this.panel.data.getTeamData(team => core.message.dispatchEvent(Events.Event_Formation_TeamBattle_Refresh, team));
  }

  private reenterBattle(server: ServerInfo): void {
    this.leaveForPitch();
    Network.Instance.connMgr.setServerInfo(ServerType.KFTeamBattle, server);
    BattleManager.Instance.reenterTeamBattle();
  }

  private leaveForPitch(): void {
    this.state = 'inFormation';
    this.panel.view.close('invite');
    this.panel.view.close('team');
  }

  private battleEnd(result?: MatchResult): void {
    // It may have been on its way as the match began.
    closeEditor();
    gcore.uiMgr.showDropReward(result?.reward);
    // A match that has broken off is still running, and its team can't be left before the end.
    const leadsBack = !result && !this.hasBrokenOff;
    this.hasBrokenOff = !result;
    if (this.state !== 'outside' && leadsBack) this.enterTeam();
    else if (this.state !== 'outside') this.panel.data.getTeamData(() => this.openRoom());
    this.refreshMission();
  }

  private refreshMission(): void {
    const { data, view } = this.panel;
    data.getMissionData(() => data.getCurrMissionData(() => view.mission.refresh()));
  }
}

function askForSwap(): void {
  const answer = (flag: SwapAnswer) => () => Network.Instance.send(Actions.TeamBattleHandleApplySwap, unread, flag);
  const [question, yes, no] = ['text01557', 'text01237', 'text01238'].map(key => getText(key));
  TipManager.Instance.showWindow(question, yes, no, answer(SwapAnswer.yes), answer(SwapAnswer.no));
}
