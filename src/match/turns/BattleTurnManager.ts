import { Logger } from '../../core/log/Logger';
import { BattleType, isFullMatch, MatchForm } from '../../names/match/battle';
import type { BattleEngine } from '../BattleEngine';
import { type AttackCount, BattleTurn } from './BattleTurn';

/** Runs a match as a row of rounds, and stages what lies between two of them. */
export class BattleTurnManager {
  /** Absent from the end of one round until the screen is dark for the next. */
  currTurn?: BattleTurn;
  /** From 1. Counter-attacks and throw-ins keep the number of the round before them. */
  currTurnNum = 1;
  /** Seconds on the match's own clock. */
  time = 0;

  constructor(private readonly battle: BattleEngine) {}

  private get isFull(): boolean {
    return isFullMatch(this.battle.data.attType);
  }

  /** Prepares the first round: for who comes late, the one that the match has reached. */
  init(): void {
    const { data, blackBoard } = this.battle;
    if (data.reenter) this.currTurnNum = data.currTurn ?? 1;
    this.currTurn = new BattleTurn(this.battle, this.currTurnNum);
    if (!blackBoard.dianqiuDazhan) this.currTurn.init();
  }

  startNewTurn(onStart: () => void): void {
    const turn = this.currTurn!;
    const begin = () => {
      onStart();
      if (this.battle.blackBoard.dianqiuDazhan) turn.startDianqiuDazhan();
      else turn.start();
    };
    if (this.isFull && !this.battle.blackBoard.dianqiuDazhan) this.battle.view.showZhanshu(begin);
    else begin();
  }

  /** For skills and panels; a flow ends the attack that it belongs to by its own `endAttack`. */
  endAttack(count: AttackCount): void {
    this.currTurn?.endAttack(count);
  }

  /** A round is over: the match ends, goes to penalties, or has another one. */
  changeTurn(): void {
    const { blackBoard, view } = this.battle;
    this.currTurn = undefined;
    if (!blackBoard.ksfj_round && !blackBoard.jwq_round) {
      this.currTurnNum++;
      if (this.needsShootout()) return this.enterDianqiuDazhanTurn();
      if (this.isDecided()) return this.battle.end();
    }
    view.camera.pause();
    blackBoard.currRound = this.currTurnNum;
    view.turnChange.show_dark(() => this.openRound());
  }

  /** The round that waits for the second half takes its side and time from the new list. */
  middleRest(): void {
    this.currTurn?.init();
  }

  private isPastLastRound(): boolean {
    const { data, blackBoard } = this.battle;
    const isUnlisted = data.attType !== MatchForm.untilGoal && this.currTurnNum > blackBoard.turns.length;
    return isUnlisted || this.currTurnNum > blackBoard.maxRound;
  }

  private needsShootout(): boolean {
    const { data, blackBoard } = this.battle;
    return this.isPastLastRound() && data.needShootout === 1 && blackBoard.scoreLeft === blackBoard.scoreRight;
  }

  private isDecided(): boolean {
    const { data, blackBoard } = this.battle;
    if (this.isPastLastRound()) return true;
    if (data.attType === MatchForm.untilGoal) return blackBoard.scoreLeft !== 0;
    const endsWithFirstConceded = data.attType === MatchForm.attacks && data.matchType === BattleType.tiaozhan;
    return endsWithFirstConceded && blackBoard.scoreRight !== 0;
  }

  private openRound(): void {
    const { blackBoard, view } = this.battle;
    const goesOn = blackBoard.ksfj_round || blackBoard.jwq_round;
    const turn = new BattleTurn(this.battle, this.currTurnNum);
    this.currTurn = turn;
    turn.init();
    // Cleared before the round starts, which may set it again at once when its frames are at hand.
    blackBoard.ksfj_round = false;
    this.battle.changeRound();

    const begin = () => {
      turn.start();
      view.turnChange.show_light(() => {}, this.isFull && goesOn);
    };
    if (!this.isFull || goesOn) return begin();
    blackBoard.redCard = false;
    view.showZhanshu(begin);
  }

  private enterDianqiuDazhanTurn(): void {
    const { blackBoard, view, pushHandler } = this.battle;
    Logger.info('[Battle] 进入点球大战');
    pushHandler.pushLog('点球大战合开始');
    blackBoard.initDianqiuDazhan();
    view.turnChange.show_dark(() =>
      view.showZhanshu(() => {
        this.currTurn = new BattleTurn(this.battle, this.currTurnNum);
        this.battle.changeRound();
        this.currTurn.startDianqiuDazhan();
      }),
    );
  }
}
