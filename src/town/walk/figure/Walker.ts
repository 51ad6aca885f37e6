import { CommonCheerTeam } from '../../../common/avatar/CommonCheerTeam';
import { Title } from '../../../common/avatar/Title';
import { core } from '../../../core/core';
import { SmoothUtil } from '../../../core/scheduler/SmoothUtil';
import type { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { Box } from '../../../engine/physics/Box';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import { AvatarConst } from '../../../model/const/figure/AvatarConst';
import { parseRole } from '../../../model/records/roleString';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { StateMachine } from '../states/StateMachine';
import { type WalkerState, WalkState } from '../states/WalkerState';
import type { WalkField } from '../WalkField';
import { BlackBoard } from './BlackBoard';
import { type BubbleSettings, SpeechBubble } from './SpeechBubble';
import { WalkerLook } from './WalkerLook';

const TITLE_SCALE = 0.75;

/** Hears what a figure walks into and out of. */
export interface ContactHandler {
  handleIn(other: Box): void;
  handleOut(other: Box): void;
}

/** A figure of a field. Each kind of field has a subclass that loads its prefab, dresses it and names its states. */
export abstract class Walker {
  /** These are there from `build` on. */
  node!: Node;
  /** Its `scaleX` is the facing: 1 to the right, -1 to the left. */
  body!: Node;
  collider!: Box;
  look!: WalkerLook;
  dialog!: SpeechBubble;

  readonly fsm = new StateMachine();
  readonly blackBoard = new BlackBoard();
  readonly cheerTeam = new CommonCheerTeam();
  isDestroyed = false;
  private title?: Title;
  private role = '';

  constructor(readonly field: WalkField) {}

  protected abstract createState(id: number): WalkerState;

  get spine(): Skeleton {
    return this.look.spine;
  }

  update(dt: number): void {
    this.fsm.update(dt);
    this.cheerTeam.update(dt);
  }

  lateUpdate(dt: number): void {
    this.fsm.lateUpdate(dt);
    this.dialog?.update();
    this.cheerTeam.lateUpdate(dt);
  }

  /** Nothing happens in that state already. */
  changeState(id: number): void {
    if (id !== this.fsm.getCurrStateName()) this.restartState(id);
  }

  /** Enters a state anew, so that it reads the blackboard again. */
  restartState(id: number): void {
    if (!this.isDestroyed) this.fsm.changeState(this.createState(id), id);
  }

  /** Stands anew, with the idle animation that is set now. */
  idle(): void {
    this.restartState(WalkState.idle);
  }

  /** From the joystick. Letting go of it does not break off what a script has the figure do. */
  handleMove(_distance: number, direction: PointData | null): void {
    this.blackBoard.move_dir = direction;
    if (direction && !this.fsm.currState?.isSteered) this.changeState(WalkState.move);
  }

  /** Walks where the joystick points, at `factor` times the plain speed. */
  steer(factor: number): void {
    const { move_dir, move_speed_x, move_speed_y } = this.blackBoard;
    if (!move_dir) return this.halt();
    const scale = factor * SmoothUtil.getPhysicsSpeedScale();
    this.face(move_dir.x >= 0);
    this.collider.velocity.x = move_dir.x * move_speed_x * scale;
    this.collider.velocity.y = move_dir.y * move_speed_y * scale;
  }

  halt(): void {
    this.collider.velocity.x = 0;
    this.collider.velocity.y = 0;
  }

  face(isRight: boolean): void {
    this.body.scaleX = isRight ? 1 : -1;
    this.look.setCarShadow();
  }

  setScale({ x, y }: PointData): void {
    this.body.setScale(x, y);
    this.look.setCarShadow();
  }

  setPos({ x, y }: PointData): void {
    this.halt();
    this.node.setPosition(x, y);
  }

  playAnim(name: string, loop = false): void {
    this.spine.play(name, loop);
  }

  /** Plays the clips of its ride, or this one on foot. */
  playMove(animOnFoot: string): void {
    const { look } = this;
    if (look.ride) look.playAnimRide(AvatarConst.getRideMoveEffect(look.ride), true);
    this.playAnim(look.ride ? AvatarConst.getRideMoveAnim(look.ride) : animOnFoot, true);
  }

  /** Both count from the next time that the state is entered. */
  setIdleAnim(name: string): void {
    this.blackBoard.idle_anim = name;
  }

  setMoveAnim(name: string): void {
    this.blackBoard.move_anim = name;
  }

  talk(text: string, onShown?: (() => void) | null, offset?: PointData | null, parent?: Node | null): void {
    core.audioMgr.playEffect(MusicRes.StoryText, GameModule.Music);
    this.dialog.show(text, onShown, offset, parent);
  }

  endTalk(): void {
    this.dialog.close();
  }

  resetDialogParent(): void {
    this.dialog.resetParent();
  }

  /** Shows the title of a role string above the figure. */
  showTitle(role: string): void {
    this.role = role;
    const show = () => {
      const { title, titleStar } = parseRole(this.role);
      this.title?.updateTitle(title, titleStar || 0);
      this.title?.ui?.setScale(TITLE_SCALE);
    };
    if (this.title) return show();
    this.title = new Title();
    this.title.init('', this.node.find('top'), 0, show);
  }

  hasCheerTeam(): boolean {
    return this.cheerTeam.hasActor();
  }

  openCollider(): void {
    this.collider.enabled = true;
  }

  closeCollider(): void {
    this.collider.enabled = false;
  }

  show(): void {
    this.node.active = true;
  }

  hide(): void {
    this.node.active = false;
  }

  destroy(): void {
    if (this.isDestroyed) return;
    this.isDestroyed = true;
    this.fsm.destroy();
    this.cheerTeam.destroy();
    this.title?.destroy();
    this.dialog?.destroy();
    this.look?.destroy();
    this.node?.destroy();
    core.message.offOwner(this);
  }

  /** Takes an instance of a figure's prefab: a root with a `Box`, "body/spine", and whatever else `WalkerLook` knows. */
  protected build(node: Node, bubble: BubbleSettings): void {
    this.node = node;
    this.body = node.find('body')!;
    this.collider = node.get(Box)!;
    this.look = new WalkerLook(node, this.field.resLoader);
    this.dialog = new SpeechBubble(this.field, node, bubble);
  }

  protected listenToContacts(handler: ContactHandler): void {
    this.collider.events.on('contactBegin', other => this.isDestroyed || handler.handleIn(other));
    this.collider.events.on('contactEnd', other => this.isDestroyed || handler.handleOut(other));
  }
}
