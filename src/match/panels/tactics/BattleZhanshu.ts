import { Logger } from '../../../core/log/Logger';
import { RandomUtil } from '../../../core/util/RandomUtil';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import { tweens } from '../../../engine/motion/tween/tweens';
import { tweenTags } from '../../../model/const/guide/tweenTags';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { AttSide, BattleStep } from '../../../names/match/BattleConst';
import { BattleType, HALF_TIME } from '../../../names/match/battle';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { Side } from '../figures';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { playSound } from '../media';
import { AttackArrows } from './AttackArrows';
import { HalfTimeRest } from './HalfTimeRest';
import { skipMatch } from './skipMatch';
import { TacticsBoard } from './TacticsBoard';
import { arrowCount, offersSkip, pulses } from './tacticsRules';

const TAG = tweenTags.tween_tag_battlezhanshu;
/** Seconds of real time. */
const TIP_TIME = 1.2;
const CLOCK_TIME_PER_ARROW = 0.5;

/**
 * The tactics panel of a full match. Between two rounds it runs the clock on to the next attack; it also announces the
 * kick-off, half time, the shoot-out and the end. It stays over the pitch until the round closes it.
 */
export class BattleZhanshu extends MatchPanel {
  protected readonly settings: PanelSettings = {
    prefab: 'prefab_battle_zhanshu',
    layer: 'layer2',
    readyLog: '[Battle][BattleZhanshu] battle zhanshu init finish',
  };
  private board!: TacticsBoard;
  private arrows!: AttackArrows;
  private rest?: HalfTimeRest;
  private showEndFunction?: () => void;
  /** What the clock shows, in whole seconds. */
  private time = 0;
  /** Counts the runs: what an earlier one still waits for comes to nothing. */
  private run = 0;

  show(onEnd: () => void): void {
    const { blackBoard, view } = this.battle;
    if (blackBoard.dianqiuDazhanEnd) return onEnd();
    this.log('回合战术面板启动');
    view.viewer?.showZhanshu();
    this.ui.active = true;
    this.showEndFunction = onEnd;
    this.updateView();
  }

  /** A shirt number's skill lets the rest of the match go by. */
  show_wczs(onEnd: () => void, player: PlayerActor): void {
    const { battle } = this;
    const runOut = () => {
      this.time = battle.turnManager.time;
      this.nodes.later(0, () => battle.guide.trigger.handleNumber2());
      this.animate(this.runClock(this.fullTime).call(() => this.announce('end', MusicRes.MatchOver, onEnd)));
    };
    this.halt();
    this.ui.active = true;
    this.nodes.hide('bot/btn_jump');
    battle.view.showNumberSkill(player, () => this.showTip('hart', runOut));
  }

  /** Runs the clock and the arrows to whatever comes next. */
  startAnim(): void {
    const { blackBoard } = this.battle;
    const isOver = blackBoard.dianqiuDazhan || blackBoard.end;
    const coming = blackBoard.turns[blackBoard.currRound - 1];
    const targetTime = isOver ? this.fullTime : this.rest?.midRest ? HALF_TIME : coming?.time || this.time;
    const attacksRight = isOver ? RandomUtil.nextBoolean() : coming?.attSide === AttSide.right;
    const side = attacksRight ? 'right' : 'left';
    const arrowAnimList = pulses(arrowCount(this.time, targetTime), side);
    this.animate(this.runClock(targetTime).tag(TAG));
    this.arrows.startArrowAnim(arrowAnimList, () => this.arrive(side));
  }

  updateSandBox(): void {
    this.board?.updateSandBox();
  }

  showJump(): void {
    this.nodes.show('bot/btn_jump');
  }

  /** The substitutions have been shown. */
  middleRestEnd(): void {
    this.rest?.end();
    this.updateView();
  }

  close(): void {
    this.battle.view.viewer?.hideZhanshu();
    this.hide();
  }

  override destroy(): void {
    this.rest?.stopMidRestCountDown();
    super.destroy();
  }

  protected override build(done: () => void): void {
    const { battle, nodes } = this;
    if (battle.data.reenter) this.time = battle.turnManager.time;
    this.arrows = new AttackArrows(nodes, (seconds, action) => nodes.wait(seconds, this.inRun(action)));
    this.rest = new HalfTimeRest(nodes);
    nodes.onClick('bot/btn_jump', () => this.jump());
    battle.resLoader.loadPrefab('prefab_battle_zhanshu_node', GameModule.Battle, roleNode => {
      if (!this.ui.isValid) return;
      const ground = User.Instance.battleBg || battle.data.bg || 1;
      this.board = new TacticsBoard(nodes, roleNode);
      nodes.setPicture('sprite_mask', `zhanshu/bg/sprite_battle_zhanshu_bg${ground}`, done);
    });
  }

  private get fullTime(): number {
    return 60 * this.battle.data.totalTime;
  }

  private updateView(): void {
    const { currRound, dianqiuDazhan, end, redCard } = this.battle.blackBoard;
    const rest = this.rest!;
    this.halt();
    this.board.updateView();
    this.board.updateTime(this.time);
    rest.check();
    if (currRound === 1 && !end) this.showStart();
    else if (dianqiuDazhan || end || rest.midRest || rest.midRestFinish || !redCard) this.startAnim();
    this.updateJump();
  }

  private updateJump(): void {
    this.nodes.setShown('bot/btn_jump', offersSkip(this.battle, this.rest!.midRest));
  }

  private jump(): void {
    skipMatch(this.nodes, () => {
      this.halt();
      this.showEndFunction = undefined;
    });
  }

  private showStart(): void {
    this.announce('start', this.isLeague ? MusicRes.MatchLeagueStart : MusicRes.MatchStart, () => {
      this.nodes.hide('mid/tip');
      if (!this.battle.guide.handleStep(BattleStep.zhanshu)) this.startAnim();
    });
  }

  /** The last arrow has grown. */
  private arrive(attacking: Side): void {
    const { dianqiuDazhan, end } = this.battle.blackBoard;
    if (dianqiuDazhan) this.showDianqiuDazhan();
    else if (end) this.showEnd();
    else if (this.rest?.midRest) this.showMidRest();
    else this.arrows.endAnim(attacking, () => this.excuteShowEndFunction('回合战术面板结束'));
  }

  private showDianqiuDazhan(): void {
    Logger.info('[battle][战术面板] 显示点球大战');
    this.announce('dqdz', undefined, () => this.excuteShowEndFunction('回合战术面板结束，开始点球大战'));
  }

  private showEnd(): void {
    const whistle = this.isLeague ? MusicRes.MatchLeagueOver : MusicRes.MatchOver;
    this.announce('end', whistle, () => this.excuteShowEndFunction('回合战术面板结束，整场战斗结束'));
  }

  private showMidRest(): void {
    Logger.info('[battle][战术面板] 显示中场换人');
    const rest = () => {
      this.showTip('midrest', () => this.arrows.hide());
      this.rest?.showMidRest();
    };
    this.nodes.wait(0.5, this.inRun(rest));
  }

  private runClock(targetTime: number): Tween {
    const from = this.time;
    Logger.info('[battle][战术面板] 现在时间:{} 目标时间:{} 耗时:{}', from, targetTime, (targetTime - from) / 150);
    const onUpdate = (ratio: number) => {
      this.time = Math.floor(from + (targetTime - from) * ratio);
      this.board.updateTime(this.time);
    };
    return tween(this.ui).to(CLOCK_TIME_PER_ARROW * arrowCount(from, targetTime), {}, { onUpdate });
  }

  private announce(tip: string, sound: string | undefined, next: () => void): void {
    if (sound) playSound(sound);
    this.showTip(tip, () => this.nodes.later(TIP_TIME, this.inRun(next)));
  }

  private showTip(tip: string, shown: () => void): void {
    this.nodes.show('mid/tip');
    this.nodes.setPicture('mid/tip/sprite_tip', `zhanshu/sprite_battle_zhanshu_${tip}`, this.inRun(shown));
  }

  private excuteShowEndFunction(logLine: string): void {
    const { showEndFunction } = this;
    this.log(logLine);
    this.showEndFunction = undefined;
    showEndFunction?.();
  }

  /** Ends the run that is under way. */
  private halt(): void {
    this.run++;
    tweens.stopByTag(TAG);
    this.arrows.hide();
    this.nodes.hide('mid/tip');
  }

  private inRun(action: () => void): () => void {
    const { run } = this;
    return () => run === this.run && action();
  }

  private get isLeague(): boolean {
    return this.battle.battleType === BattleType.league;
  }

  private log(line: string): void {
    this.battle.pushHandler.pushLog(`第${this.battle.blackBoard.currRound}${line}`);
  }
}
