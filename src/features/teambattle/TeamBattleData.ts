import type { BaseView } from '../../core/view/BaseView';
import { InviteType } from '../../names/competitions/teamBattle';
import type { Reply } from '../../net/connection/Reply';
import { Actions, Network } from '../../net/Network';
import type { Army, Candidate, ListedTeam, MissionRecord, Power, PowerDetail, TeamRecord } from './records';

const WEEK = 7;

/** What the server has told the open panel. Each read calls back with its reply, and never after a refusal. */
export class TeamBattleData {
  missionData!: MissionRecord;
  /** The weekday that is shown, from 1, and its armies. */
  currDay = 1;
  currChooseMissionData!: PowerDetail;
  /** The army whose teams were looked at last. */
  currArmyData?: Army;
  teamList: ListedTeam[] = [];
  teamData!: TeamRecord;
  inviteType = InviteType.club;
  candidates: Candidate[] = [];

  constructor(private readonly panel: BaseView) {}

  /** The power of the day so many days from the shown one, round the week. */
  powerAt(offset: number): Power {
    return this.missionData.powerList[(this.currDay - 1 + offset + WEEK) % WEEK];
  }

  getMissionData(done: (mission: MissionRecord) => void): void {
    const keep = (data: MissionRecord) => {
      this.missionData = data;
      this.currDay = data.dayWeek;
      done(data);
    };
    Network.Instance.send(Actions.TeamBattleGetInfo, this.taking(keep));
  }

  /** The day changes with the reply. */
  getCurrMissionData(done: () => void, { open, powerId } = this.powerAt(0)): void {
    const keep = (data: PowerDetail) => {
      this.currDay = open;
      this.currChooseMissionData = data;
      done();
    };
    Network.Instance.send(Actions.TeamBattleGetPowerInfo, this.taking(keep), powerId);
  }

  getTeamListData(army: Army, done: () => void): void {
    const keep = ({ teamList }: { teamList: ListedTeam[] }) => {
      this.currArmyData = army;
      this.teamList = teamList;
      done();
    };
    Network.Instance.send(Actions.TeamBattleGetTeamList, this.taking(keep), army.armyId);
  }

  getTeamData(done: (team: TeamRecord) => void): void {
    const keep = (data: TeamRecord) => {
      this.teamData = data;
      done(data);
    };
    Network.Instance.send(Actions.TeamBattleGetTeamInfo, this.taking(keep));
  }

  /** Whether the user is in a team. Of none, servers tell nothing or refuse to, which nobody needs to read. */
  hasTeam(done: (isInTeam: boolean) => void): void {
    const answer = this.panel.whileOpen(({ state, data }: Reply) => done(state === 1 && !!data?.players));
    Network.Instance.sendWithDirectCallback(Actions.TeamBattleGetTeamInfo, answer);
  }

  getInviteData(type: InviteType, done: () => void): void {
    const keep = ({ recommendList }: { recommendList: Candidate[] }) => {
      this.inviteType = type;
      this.candidates = recommendList;
      done();
    };
    Network.Instance.send(Actions.TeamBattleGetRecommend, this.taking(keep), type);
  }

  private taking<Data>(keep: (data: Data) => void) {
    return this.panel.whileOpen(({ data }: { data: Data }) => keep(data));
  }
}
