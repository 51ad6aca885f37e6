import { ButtonLong } from '../../../common/ui/ButtonLong';
import { getText } from '../../../core/text/LanguageMgr';
import { tween } from '../../../engine/motion/tween/Tween';
import type { TeamBuff } from '../../../model/records/match/Frame';
import { isFullMatch } from '../../../names/match/battle';
import { BuffData } from '../../rules/BuffData';
import { percent, type Side } from '../figures';
import { MatchPanel, type PanelSettings } from '../MatchPanel';

/** The clock's text, by whether minutes and seconds need a leading zero. */
function clockText(time: number): string {
  const [minutes, seconds] = [Math.floor(time / 60), Math.floor(time % 60)];
  const [short, long] = minutes < 10 ? ['text00375', 'text00376'] : ['text00377', 'text00363'];
  return getText(seconds < 10 ? short : long, minutes, seconds);
}

/** The bar at the top: names, score, the clock or the count of attacks, and what helps each team. */
export class BattleInfoView extends MatchPanel {
  protected readonly settings: PanelSettings = {
    prefab: 'prefab_battle_info',
    layer: 'layer1',
    shown: true,
    edge: 'top',
    readyLog: '[Battle][BattleInfoView] battle info init finish',
  };
  private updateTimeTaskId?: number;
  private score?: string;

  changeRound(): void {
    this.updateView();
  }

  updateView(): void {
    const { nodes } = this;
    const { data, blackBoard, isGuest } = this.battle;
    const hasClock = isFullMatch(data.attType);
    nodes.setShown('round', !hasClock && !blackBoard.dianqiuDazhan);
    nodes.setShown('time', hasClock && !blackBoard.dianqiuDazhan);
    if (hasClock) this.restartClock();
    else nodes.setText('round/label_round', getText('text01269', this.shownRound(), blackBoard.maxRound));
    this.showScore(`${blackBoard.scoreLeft} : ${blackBoard.scoreRight}`);
    nodes.get('score/sprite_bg').scaleX = isGuest ? 1 : -1;
  }

  updateBuff(): void {
    const opening = this.battle.blackBoard.startRoundEvent;
    this.showBuff('left', opening?.hostBuffList);
    this.showBuff('right', opening?.guestBuffList);
  }

  hideTime(): void {
    this.nodes.hide('time', 'round');
  }

  protected override build(done: () => void): void {
    const { attTeam, defTeam } = this.battle.data;
    this.nodes.setText('score/label_name_left', attTeam.name);
    this.nodes.setText('score/label_name_right', defTeam.name);
    this.updateView();
    done();
  }

  /** A new score springs out of the bar. */
  private showScore(score: string): void {
    const isNew = this.score !== undefined && this.score !== score;
    this.score = score;
    this.nodes.setText('score/label_score', score);
    if (!isNew) return;
    const label = this.nodes.get('score/label_score');
    this.animate(tween(label).to(0.2, { scale: 2.2 }, { easing: 'backOut' }).delay(0.5).to(0.4, { scale: 1 }));
  }

  /** A goal in the last attack is drawn when the count has gone on already. */
  private shownRound(): number {
    const { currRound, maxRound } = this.battle.blackBoard;
    return Math.min(currRound, maxRound);
  }

  private restartClock(): void {
    const { task, turnManager } = this.battle;
    if (this.updateTimeTaskId !== undefined) task.cancelTask(this.updateTimeTaskId);
    this.updateTimeTaskId = task.intervalTask(() => {
      turnManager.time += 1;
      this.nodes.setText('time/label_time', clockText(turnManager.time));
    }, 1);
  }

  private showBuff(side: Side, buffs: TeamBuff[] | undefined): void {
    const buff = buffs?.[0];
    this.nodes.setShown(`buff/${side}`, !!buff);
    if (!buff) return;
    const slot = this.nodes.part(`buff/${side}/buff1`);
    slot.setPicture('sprite_buff', `buff/sprite_${buff.pic}`);
    slot.root.get(ButtonLong)?.onLongPress(
      () => this.describe(buff),
      () => this.nodes.hide('buff/detail'),
    );
  }

  private describe({ pic, ratio }: TeamBuff): void {
    const texts = BuffData.map.get(pic);
    this.nodes.show('buff/detail');
    this.nodes.setText('buff/detail/label_name', texts ? getText(texts.name) : '');
    this.nodes.setText('buff/detail/label_intro', texts ? `${getText(texts.intro)}${percent(ratio)}%` : '');
  }
}
