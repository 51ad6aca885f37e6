import { Logger } from '../../core/log/Logger';
import { setShown } from '../../core/view/widgets';
import type { EasingName } from '../../engine/motion/tween/easing';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { Anim } from '../../names/match/Anim';
import { BattleTeam, FSMState } from '../../names/match/BattleConst';
import { BattleUtils } from '../rules/BattleUtils';
import type { BaseSkill } from '../skills/BaseSkill';
import type { Action, Maybe } from './ActorBlackBoard';
import type { ActorData } from './ActorData';
import { BaseActor } from './BaseActor';
import type { AnimComponent } from './components/AnimComponent';
import type { Order } from './states/BaseState';

const NO_TASK = -1;

/** What a run takes beside its target: `turn` lets the figure face the way it goes. */
type Run = [seconds: number, anim?: Maybe<string>, loop?: Maybe<boolean>, onArrive?: Action, turn?: boolean];

/** The body of a player: what it plays, where it looks and where it runs. */
export abstract class PlayerFigure extends BaseActor {
  data!: ActorData;
  /** Faces right while its x scale is 1. */
  body!: Node;
  anim!: AnimComponent;
  /** What he has put off until later. */
  private task_id = NO_TASK;

  /** 1 for the left team, which attacks towards growing x; -1 for the right one. */
  get forward(): 1 | -1 {
    return this.team === BattleTeam.right ? -1 : 1;
  }

  getLogicX(): number {
    return BattleUtils.converWorldPosX2LogicX(this.node);
  }

  getLogicY(): number {
    return BattleUtils.converWorldPosY2LogicY(this.node);
  }

  // --- Orders: each takes the place of the one before, and of what he has put off ---

  override changeState(id: FSMState): Order {
    this.checkTaskId();
    return super.changeState(id);
  }

  move(logicX: number, logicY: number, ...run: Run): Order {
    this.blackBoard.moveTargetX = logicX;
    this.blackBoard.moveTargetY = logicY;
    return this.startRun(undefined, ...run);
  }

  moveDetailPos({ x, y }: PointData, ...run: Run): Order {
    return this.startRun({ x, y }, ...run);
  }

  /** He stays where he is, and plays on what he plays. */
  stopMove(): void {
    this.changeState(FSMState.none);
  }

  idle(anim: string = Anim.idle): void {
    this.blackBoard.idleAnim = anim;
    this.changeState(FSMState.idle);
  }

  /** `onKick` comes at the step "shoot" of the sequence. */
  shoot(anim: string, sequence: string, onKick: Action, loop = false): Order {
    const { blackBoard } = this;
    blackBoard.shootAnim = anim;
    blackBoard.shootSequence = sequence;
    blackBoard.shootAction = onKick;
    blackBoard.shootLoop = loop;
    return this.changeState(FSMState.shoot);
  }

  /** The skill acts at the step "effect" of the sequence. */
  skill(
    anim: Maybe<string>,
    loop: Maybe<boolean>,
    skill: Maybe<BaseSkill>,
    sequence: string,
    onEnd?: Action,
    endAnim?: Maybe<string>,
  ): void {
    const { blackBoard } = this;
    blackBoard.skillAnim = anim;
    blackBoard.skillAnimLoop = loop;
    blackBoard.skill = skill;
    blackBoard.skillSequence = sequence;
    blackBoard.skillEndAction = onEnd;
    blackBoard.skillEndAnim = endAnim;
    this.changeState(FSMState.skill);
  }

  playWinOrLose(anim: string): void {
    this.idle(anim);
  }

  /** Puts something off for seconds of match time. The next order calls it off, or the next thing that he puts off. */
  later(seconds: number, act: () => void): void {
    this.checkTaskId();
    this.task_id = this.battle.task.delayTask(act, seconds);
  }

  /** Calls off what he has put off. Only who plays an animation on him without an order has to. */
  checkTaskId(): void {
    Logger.info('[battle] checkTaskId {}', this.data.name);
    if (this.task_id !== NO_TASK) this.battle.task.cancelTask(this.task_id);
    this.task_id = NO_TASK;
  }

  // --- Looks ---

  /** Leaves the order that is under way alone. */
  playAnim(anim: string, loop = false): void {
    this.anim.play(anim, loop);
  }

  lookAt(other: PlayerFigure): void {
    this.lookAtPos(other.node);
  }

  lookAtPos({ x }: PointData): void {
    this.body.scaleX = x > this.node.x ? 1 : -1;
  }

  lookAtForward(): void {
    this.body.scaleX = this.forward;
  }

  mirror(): void {
    this.body.scaleX *= -1;
  }

  show(): void {
    this.node.active = true;
  }

  hideBody(): void {
    this.body.active = false;
  }

  showBody(): void {
    this.body.active = true;
  }

  hidShadow(): void {
    setShown(this.node.find('shadow'), false);
  }

  showShadow(): void {
    setShown(this.node.find('shadow'), true);
  }

  /** Lifts the body off its shadow. */
  bodyFly(height: number, seconds: number, easing?: EasingName, onEnd?: Action): void {
    const flight = tween(this.body).to(seconds, { x: 0, y: height }, { easing });
    this.battle.addTween(flight.call(() => onEnd?.()).start());
  }

  resetBody(): void {
    this.body.setPosition(0, 0);
  }

  pause(): void {
    this.anim.pause();
    this.fsm?.pause();
  }

  resume(): void {
    this.anim.resume();
    this.fsm?.resume();
  }

  private startRun(target: PointData | undefined, ...[seconds, anim, loop, onArrive, turn = true]: Run): Order {
    const { blackBoard } = this;
    blackBoard.moveDetailPos = target;
    blackBoard.moveDuration = seconds;
    blackBoard.moveAnim = anim;
    blackBoard.moveLoop = loop;
    blackBoard.moveEndActon = onArrive;
    blackBoard.moveChangeScale = turn;
    return this.changeState(FSMState.move);
  }
}
