import { EntryPanel } from '../../../common/tournament/entry/EntryPanel';
import { withDeadline } from '../../../common/tournament/KickoffClock';
import { hasTips } from '../../../common/tournament/live';
import { datesText } from '../../../common/tournament/times';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel } from '../../../core/view/widgets';
import { LeagueStep } from '../../../names/competitions/cup';
import { GameModule } from '../../../names/GameModule';
import { ServerType } from '../../../names/ServerType';
import { Network } from '../../../net/Network';
import { generations } from '../generations';
import type { LeagueMatch, LeagueSeason } from '../records';

/** The way into the club league. */
export abstract class LeagueEntry extends EntryPanel<LeagueSeason> {
  protected readonly notice = 'clubLeague';
  protected readonly rest = LeagueStep.rest;

  private get league() {
    return generations[this.generation];
  }

  protected get signUp() {
    return this.league.signUp;
  }

  /** What stands above the panel of the step. */
  protected abstract updateStage(): void;

  protected override onOpen(): void {
    this.onClickNode('mid/enter/btn_enter', this.clickEnter);
    super.onOpen();
  }

  protected fetch(done: (data: LeagueSeason) => void): void {
    Network.Instance.send(this.league.info, ({ data }) => done(data));
  }

  protected cornerButtons(): Record<string, () => void> {
    const { suffix } = this.league;
    const open = (path: string, module: string) => () => gcore.uiMgr.openUI(path, module, null, this.data);
    return {
      btn_reward: open(`prefab_matchReward${suffix}`, GameModule.KF_Match_Dialog_MatchReward),
      btn_result: open(`prefab_matchResult${suffix}`, GameModule.KF_Match_Dialog_MatchResult),
      ...(this.generation === 1 && {
        btn_champion: open('prefab_champion', GameModule.KF_Match_Dialog_Champion),
      }),
    };
  }

  protected updateView(): void {
    const { step } = this.data;
    this.setShown('mid/sign', step === LeagueStep.signUp);
    this.setShown('mid/enter', step === LeagueStep.running || step === LeagueStep.rest);
    this.setShown('mid/enter/btn_enter', step === LeagueStep.running);
    this.setShown('mid/enter/btn_enter/sprite_tip', hasTips('clubLeagueGuwu') || hasTips('clubLeagueFormation'));
    if (step === LeagueStep.signUp) this.updateStep1();
    if (step === LeagueStep.running) this.updateStep2();
    if (step === LeagueStep.rest) setLabel(this.getNode('mid/enter/label_time'), this.nextRoundText, '#F5E534');
    this.updateStage();
  }

  private updateStep1(): void {
    const { canSignUp, hasSignUp } = this.data;
    this.updateSignUp();
    if (this.generation !== 1) return;
    this.setShown('mid/sign/btn_sign', !!canSignUp);
    this.setShown('mid/label_member', !canSignUp);
    this.setLabel('mid/label_member', getText(hasSignUp ? 'text00766' : 'text00767'));
  }

  private updateStep2(): void {
    setLabel(this.getNode('mid/enter/label_time'), datesText('text00769', this.data), '#77FE3C');
    Network.Instance.connMgr.setServerInfo(ServerType.KFMatchServer, this.data.matchServerInfo);
  }

  private clickEnter(): void {
    const { data: season, league } = this;
    const open = this.whileOpen(
      (match: LeagueMatch) =>
        void gcore.uiMgr.openPanel(
          `prefab_kfmatch_match${league.suffix}`,
          GameModule.KF_Match_Match,
          withDeadline(match),
          season.clubId,
          season,
        ),
    );
    Network.Instance.send(league.matchInfo, ({ data }) => open(data), season.clubId, season.matchId);
  }
}
