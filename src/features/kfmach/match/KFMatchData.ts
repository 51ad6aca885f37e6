import { gcore } from '../../../core/gcore';
import { isUser } from '../../../model/isUser';
import type { Generation } from '../../../model/records/zone';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { generations } from '../generations';
import type { LeagueMatch, LeagueSeason, LeagueTeam } from '../records';

/** The user's match in the club league, with its season. The match page hands it to its room. */
export class KFMatchData {
  data!: LeagueMatch;
  /** The user's side. A match between others leaves it as it was. */
  ownTeam?: LeagueTeam;

  constructor(
    readonly generation: Generation,
    match: LeagueMatch,
    readonly enterData: LeagueSeason,
  ) {
    this.refreshData(match);
  }

  get league() {
    return generations[this.generation];
  }

  /** Who plays for the user's side: in the second generation always he. */
  get coachPlayerId(): string {
    return this.generation === 1 ? String(this.ownTeam?.coachPlayerId ?? '') : User.Instance.playerId;
  }

  /** The user's squad is one of the two that play. */
  get isEditor(): boolean {
    const { attTeam, defTeam } = this.data;
    return [attTeam, defTeam].some(({ coachPlayerId }) => isUser(coachPlayerId));
  }

  refreshData(match: LeagueMatch): void {
    this.data = match;
    this.ownTeam = [match.defTeam, match.attTeam].find(({ isSelf }) => isSelf) ?? this.ownTeam;
  }

  openSchedule(): void {
    const { clubId, matchId, season } = this.enterData;
    void gcore.uiMgr.openUI(
      `prefab_saicheng${this.league.suffix}`,
      GameModule.KF_Match_Dialog_MatchInfo,
      null,
      clubId,
      matchId,
      this.data.matchRound,
      season,
    );
  }
}
