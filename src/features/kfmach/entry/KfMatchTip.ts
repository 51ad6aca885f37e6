import { leagueScreen, type Notice, noticeOf, Step } from '../../../common/hud/notices/competitions';
import { Announcement } from '../../../common/tournament/entry/Announcement';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { registerComponent } from '../../../engine/scene/registry';
import { GameModule } from '../../../names/GameModule';

/** Announces the club league. */
export class KfMatchTip extends Announcement {
  protected fetch(done: (notice?: Notice | null) => void): void {
    done(noticeOf('clubLeague'));
  }

  protected override signUpText(cd: number): string {
    return getText('text18553') + Tool.ms2DH(cd);
  }

  protected override isRunning({ step }: Notice): boolean {
    return step === Step.running;
  }

  protected enter(notice: Notice): void {
    void gcore.uiMgr.openPanel(leagueScreen(notice), GameModule.KF_Match_Enter);
  }
}

registerComponent('KfMatchTip', KfMatchTip);
