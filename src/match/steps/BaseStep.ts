import { Logger } from '../../core/log/Logger';
import type { Frame } from '../../model/records/match/Frame';
import { BattleStep } from '../../names/match/BattleConst';
import { Choice } from '../../names/match/battle';
import type { BattleBlackBoard } from '../BattleBlackBoard';
import type { BattleEngine } from '../BattleEngine';
import type { OnFrame } from '../feed/FrameRequests';
import { SkillLookups } from '../skills/SkillLookups';
import type { BattleTurn } from '../turns/BattleTurn';

/** One piece of a round: it gets its frame, has it played by a flow or a panel, and hands over. */
export abstract class BaseStep extends SkillLookups {
  protected readonly board: BattleBlackBoard;

  constructor(
    readonly step: BattleStep,
    battle: BattleEngine,
    protected readonly turn: BattleTurn,
  ) {
    super();
    this.battle = battle;
    this.board = battle.blackBoard;
  }

  excute(): void {
    Logger.info('[battle] 战斗执行步骤:{}', BattleStep[this.step]);
    this.battle.pushHandler.report(`step:${this.step}执行`);
    this.onExcute();
  }

  /** It has finished. A step that is left by a jump never hears of it. */
  destroy(): void {}

  protected abstract onExcute(): void;

  /** A callback that does nothing once the round has left this step: no step hands over twice. */
  protected whileCurrent(act: () => void): () => void {
    return () => {
      if (this.turn.step === this) act();
    };
  }

  /** Hands over to the step that follows. */
  protected readonly next = this.whileCurrent(() => this.turn.nextStep());

  /** Whether the tutorial takes over here; it then moves the round on itself. */
  protected isGuided(): boolean {
    return this.battle.guide.handleStep(this.step);
  }

  /** Asks for the next frame, which becomes the current one. */
  protected fetch(onFrame: OnFrame, choice = ''): void {
    this.battle.pushHandler.getFrameData(choice, this.board.frameNum, frame => {
      this.board.currEvent = frame;
      onFrame(frame);
    });
  }

  /** Sends what the user has chosen; the answer is the shot. */
  protected fetchShot(onFrame: OnFrame): void {
    const take = (frame: Frame) => {
      this.battle.view.qteSkill.chooseEnd();
      this.board.shootResult = frame;
      this.board.reviseTurns(frame);
      onFrame(frame);
    };
    this.fetch(take, `${this.board.chooseOpt ?? Choice.left}`);
  }

  /** Asks for the frame that opens a round, a set piece or a kick of the shoot-out. */
  protected fetchOpening(onFrame: OnFrame): void {
    const { pushHandler, view } = this.battle;
    const { currRound, frameNum } = this.board;
    pushHandler.pushLog(`第${currRound}回合开始获取数据`);
    pushHandler.getNewRoundData(currRound, frameNum, frame => {
      this.board.startRoundEvent = frame;
      view.changeRound();
      pushHandler.pushLog(`第${currRound}回合收到数据`);
      onFrame(frame);
    });
  }
}
