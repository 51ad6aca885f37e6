import { Logger } from '../../core/log/Logger';
import { setShown } from '../../core/view/widgets';
import type { EasingName } from '../../engine/motion/tween/easing';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { Anim } from '../../names/match/Anim';
import { BattleTeam, FSMState } from '../../names/match/BattleConst';
import { BattleUtils } from '../rules/BattleUtils';
import type { ActorData } from './ActorData';
import { BaseActor } from './BaseActor';
import type { AnimComponent } from './components/AnimComponent';
import type { FootBallActor } from './FootBallActor';
import type { Action, Order, Run, SkillShow } from './orders';
import type { BaseState } from './states/BaseState';
import { IdleState } from './states/IdleState';
import { MoveState } from './states/MoveState';
import { NoneState } from './states/NoneState';
import { ShootState } from './states/ShootState';
import { SkillState } from './states/SkillState';

const NO_TASK = -1;

/** The body of a player: what it plays, where it looks and where it runs. */
export abstract class PlayerFigure extends BaseActor {
  data!: ActorData;
  /** Faces right while its x scale is 1. */
  body!: Node;
  anim!: AnimComponent;
  /** Set once he has taken it; he may have played it since. */
  ball?: FootBallActor;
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

  override changeState(id: FSMState, state: BaseState): Order {
    this.checkTaskId();
    return super.changeState(id, state);
  }

  /** To a cell. */
  move(column: number, row: number, run: Run, onArrive?: Action): Order {
    return this.moveDetailPos(BattleUtils.converLogicPos2WorldPos(row, column), run, onArrive);
  }

  /** To a point in pixels. */
  moveDetailPos({ x, y }: PointData, run: Run, onArrive?: Action): Order {
    return this.changeState(FSMState.move, new MoveState(this, { x, y }, run, onArrive));
  }

  /** He stays where he is, and plays on what he plays. */
  stopMove(): void {
    this.changeState(FSMState.none, new NoneState(this));
  }

  idle(anim: string = Anim.idle): void {
    this.changeState(FSMState.idle, new IdleState(this, anim));
  }

  /** `onKick` comes at the step "shoot" of the script. */
  shoot(anim: string, script: string, onKick: Action, isLooped = false): Order {
    return this.changeState(FSMState.shoot, new ShootState(this, anim, isLooped, script, onKick));
  }

  skill(show: SkillShow, onEnd?: Action): Order {
    return this.changeState(FSMState.skill, new SkillState(this, show, onEnd));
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
}
