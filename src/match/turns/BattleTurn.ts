import { AttSide, BattleStep, RoundType } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';
import type { BaseStep } from '../steps/BaseStep';
import { choiceStep, stepClasses, successorOf } from '../steps/order';

/** What an attack that ends early still has to count: its round with a frame, the frame alone, or nothing. */
export type AttackCount = 'round' | 'frame' | 'nothing';

/** One attack, played as a chain of steps. Once it has reached its last step, nothing leads anywhere else. */
export class BattleTurn {
  step?: BaseStep;
  private phase: 'playing' | 'ending' | 'over' = 'playing';

  constructor(
    private readonly battle: BattleEngine,
    readonly turn: number,
  ) {}

  /** Nothing has ended the attack yet. */
  get isPlaying(): boolean {
    return this.phase === 'playing';
  }

  /** Sets the side that attacks, and the clock. */
  init(): void {
    const { blackBoard, turnManager } = this.battle;
    if (blackBoard.ksfj_round) {
      blackBoard.attSide = blackBoard.attSide === AttSide.left ? AttSide.right : AttSide.left;
      return;
    }
    const entry = blackBoard.turns[this.turn - 1];
    if (blackBoard.jwq_round || !entry) return;
    if (entry.time) turnManager.time = entry.time;
    blackBoard.attSide = entry.attSide;
  }

  start(): void {
    this.battle.pushHandler.pushLog(`第${this.turn}回合开始`);
    this.changeStep(BattleStep.init);
  }

  startDianqiuDazhan(): void {
    this.battle.pushHandler.pushLog(`点球大战第${this.turn}回合开始`);
    this.changeStep(BattleStep.dianqiu_dazhan);
  }

  /** Finishes the running step and starts the one that follows it. */
  nextStep(): void {
    if (!this.step || this.phase === 'over') return;
    if (this.phase === 'ending') {
      this.phase = 'over';
      return this.battle.turnManager.changeTurn();
    }
    this.step.destroy();
    const next = successorOf(this.step.step, this.battle);
    if (next !== undefined) this.changeStep(next);
  }

  /** Jumps to a step. The running one is dropped unfinished: whoever jumps counts the frames. */
  changeStep(step: BattleStep): void {
    if (this.phase !== 'playing' || step === BattleStep.zhanshu) return;
    if (step === BattleStep.turn_end) this.phase = 'ending';
    this.step = new stepClasses[step](step, this.battle, this);
    this.step.excute();
  }

  /** Jumps to the user's choice before the shot, as attacker or as defender. */
  toChoice(): void {
    this.changeStep(choiceStep(this.battle));
  }

  /** Ends an attack that can't be played on. What it had prepared for the next round is dropped with it. */
  abandon(): void {
    const { blackBoard, schedule, resume } = this.battle;
    if (this.phase === 'over') return;
    Object.assign(blackBoard, { ksfj_round: false, jwq_round: false, bwcs_round: false, round_type: RoundType.none });
    schedule.clear();
    resume();
    if (this.phase === 'ending') this.nextStep();
    else this.endAttack('round');
  }

  /** Ends the attack early. Of several that try, the first one counts. */
  endAttack(count: AttackCount): void {
    if (this.phase !== 'playing') return;
    if (count === 'round') this.battle.blackBoard.addRound();
    if (count === 'frame') this.battle.blackBoard.addFrameNum();
    this.changeStep(BattleStep.turn_end);
  }
}
