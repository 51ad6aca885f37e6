import { FullPanel } from '../../../common/screen/FullPanel';
import { deadlineOf, KickoffClock, type KickoffPhase, withDeadline } from '../../../common/tournament/KickoffClock';
import { enterBattle, hasTips, joinMatch } from '../../../common/tournament/live';
import { isPlayedOut, showFixture, showStandings } from '../../../common/tournament/standings';
import { countdownText } from '../../../common/tournament/times';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { LEAGUE_ROUNDS } from '../../../names/competitions/cup';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { TopUILayout } from '../../../names/screens/topBar';
import { ClubConst } from '../../../names/society/club';
import { Network } from '../../../net/Network';
import { roundLine } from '../generations';
import type { LeagueMatch, LeagueSeason } from '../records';
import { KFMatchData } from './KFMatchData';

const layout = TopUILayout.kfmatch_match;

/** The user's next match in the club league, and the table of his level. The line-up is set in the match's room. */
abstract class LeaguePage extends FullPanel {
  declare args: [match: LeagueMatch, clubId: string, season: LeagueSeason];

  protected abstract readonly generation: Generation;
  protected data!: KFMatchData;
  private readonly clock = new KickoffClock({
    onPhase: (phase, before) => this.updateCD(phase, before),
    onTick: left => this.setLabel('fixture/top/label_countdown', countdownText(left)),
  });

  protected onOpen(): void {
    const [match, , season] = this.args;
    this.data = new KFMatchData(this.generation, match, season);
    this.onClickNode('fixture/btn_matchinfo', () => this.data.openSchedule());
    this.onClickNode('fixture/top/btn_enter', this.clickEnterMatch);
    this.onClickNode('bot/btn_rank', this.clickScore);
    this.updateView();
    core.message.on(Events.Event_KFMatchBattle_End, this.refresh, this);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateTips, this);
  }

  protected override onLeave(): void {
    this.clock.cancelTask();
  }

  protected updateView(): void {
    const { data: match, enterData } = this.data;
    const isOver = isPlayedOut(match, LEAGUE_ROUNDS);
    this.setLabel('fixture/top/label_round', roundLine(this.generation, match, enterData.season));
    showFixture(this.getNode('fixture')!, match, isOver);
    this.setShown('fixture/top/btn_format', false);
    this.setLabel('fixture/top/label_tip_editor', isOver ? getText('text00777') : '');
    showStandings(this.getNode('fixture/mid/teams/view/content'), match.teamRankList);
    this.updateTips();
    if (isOver) this.clock.cancelTask();
    else this.clock.start(deadlineOf(match));
  }

  protected refresh(): void {
    const { league, enterData } = this.data;
    const redraw = this.whileOpen((match: LeagueMatch) => {
      this.data.refreshData(withDeadline(match));
      this.updateView();
    });
    Network.Instance.ask(league.matchInfo, ({ data }) => redraw(data), undefined, enterData.clubId, enterData.matchId);
  }

  private updateCD(phase: KickoffPhase, before?: KickoffPhase): void {
    const hasBegun = phase === 'kickoff';
    this.setLabel('fixture/top/btn_enter/label_btn', getText(hasBegun ? 'text00779' : 'text00778'));
    this.setLabel('fixture/top/label_countdown', hasBegun ? getText('text00780') : '');
    // Until now, an officer may have named another coach player, by whose id the match tells which side is the club's.
    if (this.generation === 1 && before === 'waiting') this.refresh();
  }

  private updateTips(): void {
    this.setShown('fixture/top/btn_enter/sprite_tip', this.generation === 1 && hasTips('clubLeagueGuwu'));
  }

  private clickEnterMatch(): void {
    const { league, data: match, coachPlayerId } = this.data;
    if (this.clock.phase === 'kickoff') joinMatch(league.live, match.id, () => enterBattle(league.live, coachPlayerId));
    else
      void gcore.uiMgr.openUI(
        `prefab_kfmatch_prepare${league.suffix}`,
        GameModule.KF_Match_Dialog_Prepare,
        null,
        this.data,
      );
  }

  private clickScore(): void {
    const { league, enterData, data: match } = this.data;
    void gcore.uiMgr.openUI(
      `prefab_score${league.suffix}`,
      GameModule.KF_Match_Dialog_Score,
      null,
      enterData.clubId,
      enterData.matchId,
      match.leagueLv,
    );
  }
}

/** A club plays with the squad of its coach player, whom its officers choose. */
export class KFMatch extends LeaguePage {
  protected readonly settings = { name: 'KFMatch', layout };
  protected readonly generation = 1;

  protected override updateView(): void {
    const { data: match, enterData, ownTeam } = this.data;
    const isOfficer = enterData.clubPosition === ClubConst.cap || enterData.clubPosition === ClubConst.vice;
    super.updateView();
    this.setLabel('fixture/top/label_editor_name', getText('text00781', ownTeam?.coachPlayerName ?? ''));
    this.setShown('fixture/top/btn_coach', isOfficer || isPlayedOut(match, LEAGUE_ROUNDS));
    this.onClickNode('fixture/top/btn_coach', this.clickCoach);
  }

  private clickCoach(): void {
    void gcore.uiMgr.openUI(
      'prefab_kfmatch_setcoach',
      GameModule.KF_Match_Dialog_SetCoach,
      null,
      () => this.refresh(),
      this.data.data,
    );
  }
}

export class KFMatch2 extends LeaguePage {
  protected readonly settings = { name: 'KFMatch2', layout };
  protected readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'kfmach-match:prefab_kfmatch_match': KFMatch['args'];
    'kfmach-match:prefab_kfmatch_match2': KFMatch2['args'];
  }
}
registerComponent('KFMatch', KFMatch);
registerComponent('KFMatch2', KFMatch2);
