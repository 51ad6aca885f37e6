import { triggerGuide } from '../../../model/guideEvents';
import type { MatchResult } from '../../../model/records/match/MatchResult';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { MusicRes } from '../../../names/MusicRes';
import { BattleType, Outcome } from '../../../names/match/battle';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { playSound } from '../media';
import { updateDlsl } from './fansPanel';
import { updateRank } from './ladderPanel';
import { updateKFMatch, updatePipei } from './liveLayouts';
import { showOutcome, showScores, showSides, showStars } from './scoreBlock';
import { updateCondition, updateHot, updateXunlian } from './stagePanels';

/** The tutorial's match that ends level whatever happens in it. */
const DRAWN_STAGE = 4;
const ALTERNATIVE_GUIDE = 1;
/** Servers have a second number for a draw. */
const DRAWS = [Outcome.draw, 3];

/** The screen at the end of a match: its outcome and what it has changed. A tap leaves the match. */
export class BattleResult extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_result', layer: 'layer3', shown: true };
  private isEnd = false;

  /** Leaves the match, once. `gotoStr` tells the feature where the user wants to go. */
  override hide(gotoStr?: string): void {
    if (this.isEnd) return;
    this.isEnd = true;
    super.hide();
    this.battle.quit(gotoStr);
  }

  protected override build(done: () => void): void {
    const { traits, blackBoard, pushHandler } = this.battle;
    pushHandler.removeReportTask('战斗结算界面弹出');
    this.armBackdrop(traits.ranked ? 2 : traits.live ? 1 : 0);
    if (blackBoard.result) this.updateView(blackBoard.result);
    done();
  }

  /** A tap that was meant for the match must not close what has yet to be read. */
  private armBackdrop(seconds: number): void {
    const arm = () => {
      this.nodes.show('label_close');
      this.nodes.onClick('sprite_mask', () => this.hide());
    };
    if (!seconds) return arm();
    this.nodes.hide('label_close');
    this.nodes.later(seconds, arm);
  }

  private updateView(record: MatchResult): void {
    const { nodes } = this;
    const { battleType, traits } = this.battle;
    if (battleType === BattleType.pipei) return updatePipei(nodes, record);
    if (traits.live) return updateKFMatch(nodes, record);
    const outcome = this.settleOutcome(record);
    this.updateScores(record);
    showSides(nodes);
    showOutcome(nodes, outcome);
    showStars(nodes, record.star ?? 0);
    updateCondition(nodes, record);
    if (battleType === BattleType.instance) updateXunlian(nodes, record, gotoStr => this.hide(gotoStr));
    if (battleType === BattleType.league) updateDlsl(nodes, record, gotoStr => this.hide(gotoStr));
    if (battleType === BattleType.rank) updateRank(nodes, record);
    if (battleType === BattleType.hot) updateHot(nodes, record);
    if (battleType === BattleType.instance && outcome === Outcome.lost)
      triggerGuide(Events.Event_Guide_Trigger_BattleLose);
    this.playMusic(Number(record.result));
  }

  private updateScores({ hostSpotScore = 0, guestSpotScore = 0 }: MatchResult): void {
    const { scoreLeft, scoreRight } = this.battle.blackBoard;
    const hadShootout = scoreLeft === scoreRight && hostSpotScore + guestSpotScore > 0;
    const side = (total: number, spot: number) => (hadShootout ? { total, spot } : { total });
    this.nodes.setShown('label_dianqiudazhan', hadShootout);
    showScores(this.nodes, side(scoreLeft, hostSpotScore), side(scoreRight, guestSpotScore));
  }

  /** The drawn match of the tutorial counts as passed here; the alternative tutorial counts it when the match is left. */
  private settleOutcome({ result }: MatchResult): number {
    const user = User.Instance;
    if (user.armyId !== DRAWN_STAGE) return Number(result);
    if (user.guideType !== ALTERNATIVE_GUIDE) user.armyId += 1;
    return Outcome.draw;
  }

  /** A defeat is silent. */
  private playMusic(result: number): void {
    const isStage = this.battle.battleType === BattleType.instance;
    if (result === Outcome.won) playSound(isStage ? MusicRes.ArmyFinishWin : MusicRes.LeagueWin);
    else if (DRAWS.includes(result)) playSound(isStage ? MusicRes.ArmyFinish : MusicRes.LeagueLose);
  }
}
