import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { mainGuide } from '../../model/guides';
import { LAST_SCRIPTED_STAGE } from '../../model/PlayerState';
import type { MatchRecord, PipeiRecord } from '../../model/records/match/MatchRecord';
import type { FormationRecord } from '../../model/records/squad/FormationRecord';
import type { PairRecord } from '../../model/records/squad/lineupReplies';
import { User } from '../../model/User';
import { BattleType } from '../../names/match/battle';
import { ServerType } from '../../names/ServerType';
import type { ArgumentValue } from '../../net/frame/argumentText';
import { Actions, Network } from '../../net/Network';
import type { ActionAnswering } from '../../net/Replies';
import { type LineupRequest, openLineup } from '../goto/openLineup';
import { MatchScreen } from './MatchScreen';

/** Where the line-up for a match comes from: the command with its value, and what the editor is told besides. */
interface Lineup {
  action: ActionAnswering<FormationRecord>;
  values?: ArgumentValue[];
  marks?: Pick<FormationRecord, 'battleType' | 'armyId' | 'arenaId'>;
}

/** What goes to the server of the live match that was joined last. */
const REALTIME_ACTIONS = [
  Actions.KFMatchBattleStartRound,
  Actions.KFMatchBattleDoUpdate,
  Actions.KFMatchBattleDoWaitUpdate,
  Actions.KFMatchBattleGetCD,
  Actions.KFMatchBattleGetHalfCD,
  Actions.KFMatchBattleGetHalfTimeInfo,
  Actions.KFMatchBattleHalfReady,
  Actions.KFMatchBattleReenter,
  Actions.KFMatchBattlePing,
  Actions.KFMatchBattleChat,
  Actions.KFMatchBattleGetResult,
];

/** Seconds in which a second tap on a stage starts nothing. */
const CREATE_GUARD = 2;

const isPastScriptedStages = () => User.Instance.armyId > LAST_SCRIPTED_STAGE;

const arenaLineup = (arenaId: number): Lineup => ({
  action: Actions.BattleGetArenaFormation,
  values: [arenaId],
  marks: { battleType: BattleType.Arena, arenaId },
});

/** The one way into a match. A feature calls the operation of its kind, and hears of the end by that kind's event. */
export class BattleManager extends MatchScreen {
  private static instance?: BattleManager;

  createingBattle = false;

  readonly createKFMatch = this.joining(ServerType.KFMatchServer);
  readonly createKFMatch2 = this.joining(ServerType.KFMatchServer);
  readonly createSPCupMatch = this.joining(ServerType.KFSPCup);
  readonly createSPCupMatch2 = this.joining(ServerType.KFSPCup);
  readonly createWorldCupMatch = this.joining(ServerType.WorldCup);

  static get Instance(): BattleManager {
    BattleManager.instance ??= new BattleManager();
    return BattleManager.instance;
  }

  /** A stage of the campaign; 0 is the one that comes next. Those of the tutorial begin without the editor. */
  createBattle(armyId = 0): void {
    if (this.isBusy || this.createingBattle) return;
    this.createingBattle = true;
    core.scheduler.delayTask(() => {
      this.createingBattle = false;
    }, CREATE_GUARD);
    const lineup = {
      action: Actions.BattleGetFormation,
      values: [armyId],
      marks: { battleType: BattleType.Fuben, armyId },
    };
    const create = (adapt: (record: MatchRecord) => void) =>
      this.create(Actions.MatchCreatePowerMatch, [armyId], adapt);
    if (isPastScriptedStages())
      this.edit(lineup, { onStart: () => create(record => Object.assign(record, { armyId })) });
    else if (armyId) this.fetch(lineup, () => create(() => mainGuide.stopCheckInBug()));
    else this.createLesson();
  }

  /** The tutorial asks only once and waits behind its mask, so these requests outlast a lost connection. */
  private createLesson(): void {
    const network = Network.Instance;
    const open = ({ data }: { data: MatchRecord }) => {
      mainGuide.stopCheckInBug();
      this.initBattle(data);
    };
    network.safeSend(Actions.BattleGetFormation, () => network.safeSend(Actions.MatchCreatePowerMatch, open, 0), 0);
  }

  createWeekBattle(armyId = 0): void {
    if (this.isBusy) return;
    const marks = { battleType: BattleType.TiaoZhan, armyId };
    const lineup = { action: Actions.GetPWFormationInfo, values: [armyId], marks };
    const onStart = () => this.create(Actions.CreatePowerWeekMatch, [armyId]);
    if (isPastScriptedStages()) this.edit(lineup, { onStart });
    else this.fetch(lineup, onStart);
  }

  createLeagueBattle(): void {
    const lineup = { action: Actions.LeagueGetFormation, marks: { battleType: BattleType.Match } };
    if (!this.isBusy) this.edit(lineup, { onStart: () => this.startBattle() });
  }

  /** The league match, for who has been through the editor. */
  startBattle(): void {
    // The town below is not back yet: its news wait until the match is over.
    this.create(Actions.LeagueCreateMatch, [], undefined, () => gcore.uiMgr.clearPanelStackAndCloseCurrPanel());
  }

  createArenaBattle(arenaId: number): void {
    const onStart = () => this.create(Actions.MatchCreateArenaMatch, [arenaId]);
    if (!this.isBusy) this.edit(arenaLineup(arenaId), { onStart });
  }

  createTanheBattle(targetId: string): void {
    const marks = { battleType: BattleType.Tanhe };
    const onStart = () => this.create(Actions.ClubCreateImpeachMatch, [targetId]);
    if (!this.isBusy)
      this.edit({ action: Actions.ClubGetImpeachFormationInfo, values: [targetId], marks }, { onStart });
  }

  enterHotBattle({ id }: { id: number }): void {
    const lineup = { action: Actions.HotGetFormation, values: [id], marks: { battleType: BattleType.Hot } };
    if (!this.isBusy) this.edit(lineup, { onStart: () => this.create(Actions.HotCreateMatch, [id]) });
  }

  createTeamBattleInFormation(teamInfo: PairRecord, panel: BaseView): void {
    const lineup = { action: Actions.TeamBattleGetFormationInfo, marks: { battleType: BattleType.Team } };
    const onStart = () => this.create(Actions.TeamBattleCreateMatch, []);
    if (!this.isBusy) this.edit(lineup, { onStart, extra: teamInfo }, panel);
  }

  /** The partner has started the match. */
  createTeamBattleNoFormation(record: MatchRecord): void {
    this.initBattle(record);
  }

  /** The editor alone, with no match after it. */
  enterFormation(): void {
    this.edit({ action: Actions.BattleGetFormation, values: [''] }, { editOnly: true });
  }

  enterArenaFormation(arenaId: number): void {
    if (!this.isBusy) this.edit(arenaLineup(arenaId), { editOnly: true });
  }

  reenterTeamBattle(): void {
    this.join(ServerType.KFTeamBattle, {});
  }

  createPipeiMatch(pipeiData: PipeiRecord, onJoined?: () => void): void {
    // After a cut, the server also calls those who have found back by themselves.
    if (this.record && 'pipeiData' in this.record) return;
    Network.Instance.connMgr.setServerInfo(ServerType.Pipei, pipeiData.match);
    this.join(ServerType.Pipei, { pipeiData }, onJoined);
  }

  /** Holds until the next live match is joined. */
  changeBattleActionServerType(serverType: ServerType): void {
    for (const action of REALTIME_ACTIONS) Network.Instance.changeServerType(action, serverType);
  }

  override initBattle(...record: Parameters<MatchScreen['initBattle']>): void {
    this.createingBattle = false;
    super.initBattle(...record);
  }

  private fetch({ action, values = [], marks }: Lineup, done: (formation: FormationRecord) => void): void {
    Network.Instance.send(action, ({ data }) => done({ ...data, ...marks }), ...values);
  }

  /** Not once the view has closed that leads on from the editor. */
  private edit(lineup: Lineup, request: Partial<LineupRequest>, leader?: BaseView): void {
    const refetch: LineupRequest['refetch'] = done => this.fetch(lineup, done);
    const open = (formation: FormationRecord) => void openLineup({ ...request, formation, refetch });
    refetch(leader?.whileOpen(open) ?? open);
  }

  private create(
    action: ActionAnswering<MatchRecord>,
    values: ArgumentValue[],
    before?: (record: MatchRecord) => void,
    after?: () => void,
  ) {
    const open = ({ data }: { data: MatchRecord }) => {
      before?.(data);
      this.initBattle(data);
      after?.();
    };
    Network.Instance.send(action, open, ...values);
  }

  /** `onJoined` comes as soon as the screen has been asked for. */
  private joining(serverType: ServerType) {
    return (coachPlayerId: string, onJoined?: () => void): void => this.join(serverType, { coachPlayerId }, onJoined);
  }

  private join(serverType: ServerType, marks: Partial<MatchRecord>, onJoined?: () => void): void {
    this.changeBattleActionServerType(serverType);
    Network.Instance.safeSend(Actions.KFMatchBattleReenter, ({ data: { formationInfo, ...standing } }) => {
      this.initBattle({ ...standing, ...formationInfo, reenter: true, ...marks });
      onJoined?.();
    });
  }
}
