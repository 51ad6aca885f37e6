import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { BattleStep } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';

/** Real seconds. No play waits as long by itself; the offer to leave the match comes later still. */
const PATIENCE = 10;

/** Ends an attack that nothing would end any more. That is always a fault of a flow, and is logged as one. */
export class LastGuard {
  /** Somebody outside the match has paused it. */
  isHeld = false;
  private idle = 0;
  private seenStep?: object;
  private seenFlow?: object;
  private seenWaits = 0;

  constructor(private readonly battle: BattleEngine) {}

  update(dt: number): void {
    const { turnManager, task, workflow } = this.battle;
    const turn = turnManager.currTurn;
    const hasNewPlay = turn?.step !== this.seenStep || workflow.currFlow !== this.seenFlow;
    const hasMoved = hasNewPlay || task.waitsDone !== this.seenWaits;
    this.seenStep = turn?.step;
    this.seenFlow = workflow.currFlow;
    this.seenWaits = task.waitsDone;
    this.idle = hasMoved || this.mayWait() ? 0 : this.idle + dt;
    if (!turn?.step || this.idle < PATIENCE) return;

    this.idle = 0;
    const { step } = turn.step;
    Logger.error('[battle] round {} stands still in {}, flow {}', turn.turn, BattleStep[step], workflow.currFlowName);
    turn.abandon();
  }

  /** The user, the tutorial, the server and a slow line may take their time; a shoot-out has no attack that could be ended. */
  private mayWait(): boolean {
    const { qteOpenFinish, inGuide, redCardEmbattle, jump, end, dianqiuDazhan } = this.battle.blackBoard;
    const isUsersTurn = this.isHeld || qteOpenFinish || inGuide || redCardEmbattle;
    const isWaiting = this.battle.pushHandler.isWaiting || core.loader.isLoading;
    return isUsersTurn || jump || end || dianqiuDazhan || isWaiting;
  }
}
