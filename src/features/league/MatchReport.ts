import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { numberFormat } from '../../core/util/texts/numberFormat';
import { registerComponent } from '../../engine/scene/registry';
import { LeagueConst } from '../../model/const/display/LeagueConst';
import { User } from '../../model/User';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { Actions, Network } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import type { MatchView } from './MatchView';
import type { LeagueRecord } from './records';

const SHEET = 'bg/sprite_report_contentBG';
const ANTHEM_SECONDS = 30;
/** Relegated, kept, promoted. */
const VERDICTS = ['text00833', 'text00834', 'text00832'];

/** How the season has gone. Its button begins the next one. */
export class MatchReport extends WindowDialog {
  declare args: [league: MatchView];
  protected override readonly settings = { closers: [], isForced: () => true };

  protected onOpen(): void {
    this.onClickNode(`${SHEET}/btn_enter`, () => {
      void gcore.uiMgr.openUI('prefab_matchBegin', GameModule.Match, null, ...this.args);
      this.handleClose();
    });
    Network.Instance.send(
      Actions.LeagueInfo,
      this.whileOpen(({ data }) => this.showReport(data)),
    );
  }

  private showReport({ season, lv, myTeam, bestPlayer }: LeagueRecord): void {
    if (!myTeam || !bestPlayer) return;
    const { pic, lvChange } = myTeam;
    const texts = {
      'team/label_name': myTeam.name,
      'txtNode/label_index': season,
      label_rank: myTeam.rank,
      label_reward: numberFormat(myTeam.rankReward[0].num),
      label_goal: bestPlayer.goals,
      label_appear: bestPlayer.rounds,
      label_average: Math.round(10 * bestPlayer.goalPerRound) / 10,
      'prefab_card_node/label_name': bestPlayer.name,
    };
    const card = this.getNode(`${SHEET}/prefab_card_node`)!;
    Factory.Instance.setCardNode(card, { ...bestPlayer, dropType: DropTypes.Member }, null, false);
    for (const [path, text] of Object.entries(texts)) this.setLabel(`${SHEET}/${path}`, text);
    this.setSpriteNode(`${SHEET}/team/sprite_team`, `texture/team/${pic || 'sprite_badge_6'}`, GameModule.Common);
    this.setSpriteNode(`${SHEET}/sprite_lv`, `textures/sprite_report_lv_${lv}`, GameModule.Match);
    const { simpleName } = LeagueConst.getLeague(lv + lvChange);
    this.setRichText(`${SHEET}/richText_tip`, getText(VERDICTS[Math.sign(lvChange) + 1], simpleName));
    if (lvChange > 0) playAnthem();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'match:prefab_matchReport': MatchReport['args'];
  }
}
registerComponent('LeagueMatchReportView', MatchReport);

/** A match that has begun meanwhile keeps its own music. */
function playAnthem(): void {
  core.audioMgr.playMusicLoop(MusicRes.LeagueReport, GameModule.Music);
  core.scheduler.delayTask(() => {
    if (!User.Instance.inBattle) core.audioMgr.playMusicLoop(MusicRes.MainBgm, GameModule.Music);
  }, ANTHEM_SECONDS);
}
