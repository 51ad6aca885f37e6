import type { Frame } from '../../../model/records/match/Frame';
import { BattleTeam, ShootResult } from '../../../names/match/BattleConst';
import { KICKS_A_SERIES, ShootoutPhase } from '../../BattleBlackBoard';
import { shootResultOf } from '../../turns/shotResults';
import { BaseStep } from '../BaseStep';

/** Both sides shoot at the right goal. */
const SPOT = { x: 520, y: -22 };
const GOAL_LINE = { x: 720, y: -22 };
const BALL_AHEAD = 30;
const CAMERA_X = 600;

/** The shoot-out, kick by kick, to the end of the match. */
export class DianqiuDazhanStep extends BaseStep {
  protected onExcute(): void {
    this.openKick();
  }

  private openKick(): void {
    const { field, view } = this.battle;
    view.battleInfo.hideTime();
    for (const actor of [...field.left.values(), ...field.right.values(), field.ball]) actor.outScreen();
    this.fetchOpening(frame => {
      this.arrange(frame);
      view.showDianqiuDazhan();
      view.camera.focusPos(CAMERA_X, 1, -1);
      view.closeZhanshu();
      view.turnChange.show_light(() => view.qteSkill.showDianqiu(() => this.getDianqiuData()));
    });
  }

  private arrange(frame: Frame): void {
    const { board } = this;
    const taker = this.actorOf({ id: frame.ballOwner! });
    board.attSide = frame.attSide ?? board.attSide;
    taker.dianqiuDazhan({ x: 1, y: 1 }, SPOT);
    taker.getBall2(this.battle.field.ball, BALL_AHEAD);
    board.doorKeeper = this.actorOf({ id: frame.keeper! });
    board.doorKeeper.dianqiuDazhan({ x: -1, y: 1 }, GOAL_LINE);
  }

  private getDianqiuData(): void {
    this.board.addFrameNum(2);
    this.fetchShot(frame => {
      this.board.shoot_result = shootResultOf(frame.shoot?.result);
      this.book(this.board.shoot_result === ShootResult.win);
      this.battle.resume();
      this.battle.workflow.playDianqiuDazhan(() => this.nextTurn(frame));
    });
  }

  private book(isGoal: boolean): void {
    const { board } = this;
    const side = board.ballOwner?.team === BattleTeam.left ? 'Host' : 'Guess';
    board[`dianqiuDazhan${side}ScoreHistroy`].push(isGoal);
    if (isGoal) board[`dianqiuDazhan${side}Score`]++;
  }

  private nextTurn(frame: Frame): void {
    const { board, battle } = this;
    if (this.checkStep(frame)) return this.end();
    board.addRound();
    battle.view.showInterlude(() => {
      battle.changeRound();
      this.openKick();
    });
  }

  /** Whether it is decided. When both have had five kicks and it is not, the next series begins. */
  private checkStep({ spotOver }: Frame): boolean {
    const { board } = this;
    const histories = [board.dianqiuDazhanHostScoreHistroy, board.dianqiuDazhanGuessScoreHistroy];
    if (histories.some(kicks => kicks.length < KICKS_A_SERIES)) return spotOver === 1;
    const isFirstSeries = board.dianqiuDazhanType === ShootoutPhase.firstFive;
    if (isFirstSeries ? board.dianqiuDazhanHostScore !== board.dianqiuDazhanGuessScore : spotOver === 1) return true;
    board.dianqiuDazhanType = ShootoutPhase.suddenDeath;
    board.addDianqiuDazhanRound();
    return false;
  }

  private end(): void {
    const { board } = this;
    board.dianqiuDazhanEnd = true;
    board.scoreLeft += board.dianqiuDazhanHostScore;
    board.scoreRight += board.dianqiuDazhanGuessScore;
    this.battle.pushHandler.pushLog('点球大战 结束');
    this.battle.end();
  }
}
