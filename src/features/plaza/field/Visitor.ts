import { Logger } from '../../../core/log/Logger';
import { setLabel } from '../../../core/view/widgets';
import type { PointData } from '../../../engine/pixi';
import type { Prefab } from '../../../engine/prefab/Prefab';
import { isUser } from '../../../model/isUser';
import type { BubbleSettings } from '../../../town/walk/figure/SpeechBubble';
import { type ContactHandler, Walker } from '../../../town/walk/figure/Walker';
import { IdleState } from '../../../town/walk/states/IdleState';
import { WalkerState, WalkState } from '../../../town/walk/states/WalkerState';
import type { WalkField } from '../../../town/walk/WalkField';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import type { VisitorRecord } from '../records';
import { type Errand, WalkToState } from './WalkToState';

/** The states of a figure in a shared field. */
export const VisitorState = { ...WalkState, auto_move: 2, npc_move: 3, drink: 5 } as const;

/** What the server has told another player's figure to do. */
export interface Instruction {
  target: PointData;
  /** Set for the walk with which he leaves. */
  onGone?: () => void;
}

const OWN_NAME = '#5cff7f';

/** A figure of the plaza or of a scene: the user, another player, or somebody whom a script leads. */
export abstract class Visitor extends Walker {
  /** It is dressed, and has a state. */
  initFinish = false;
  private instructionList: Instruction[] = [];
  private errand: Errand = { target: { x: 0, y: 0 } };
  /** The instruction that is being carried out. */
  private running?: Instruction;

  constructor(
    field: WalkField,
    readonly data: VisitorRecord,
    prefab: Prefab,
    bubble: BubbleSettings,
  ) {
    super(field);
    this.build(field.place(prefab, WalkLayer.mid_mid, data), bubble);
    this.node.name = `player_${data.playerId}`;
    setLabel(this.node.find('hud/label_name'), data.playerName, this.isUser ? OWN_NAME : undefined);
  }

  protected abstract createMoveState(): WalkerState;

  get isUser(): boolean {
    return isUser(this.data.playerId);
  }

  get hasInstruction(): boolean {
    return this.instructionList.length > 0;
  }

  /** Puts on the avatar of its record, pets included. */
  loadSkin(onReady?: () => void): void {
    this.cheerTeam.init(this.node, this.data.avatar);
    this.look.wearAvatar(this.data.avatar, () => this.finishInit(onReady));
  }

  /** Dresses as one of the story's cast. */
  loadCast(skin: string, onReady?: () => void): void {
    this.look.wearCloth(skin, () => this.finishInit(onReady));
  }

  /** Walks there through whatever is in the way, and then stands. A second call takes the place of the first. */
  autoMove(target: PointData, onArrive?: () => void): void {
    this.errand = { target, onArrive };
    this.restartState(VisitorState.auto_move);
  }

  /** As `autoMove`, for scripts. It never ends when the walk is broken off. */
  walkTo(target: PointData): Promise<void> {
    return new Promise(arrived => this.autoMove(target, arrived));
  }

  addInstruction(instruction: Instruction): void {
    this.instructionList.push(instruction);
    if (this.fsm.getCurrStateName() === VisitorState.idle) this.excuteInstruction();
  }

  /** He has come back before his figure had gone. */
  cancelLeave(): void {
    for (const instruction of [this.running, ...this.instructionList]) if (instruction) instruction.onGone = undefined;
  }

  /** Carries out the oldest instruction; without one, it stands. */
  excuteInstruction(): void {
    const next = this.instructionList.shift();
    const deed = next ? `执行${next.onGone ? 'leave' : 'move'}指令` : '没有待执行指令切换成idle状态';
    this.running = next;
    Logger.info(`[Union][excuteInstruction]{}${deed}`, this.data.playerName);
    if (!next) return this.changeState(VisitorState.idle);
    this.errand = { target: next.target, onArrive: () => next.onGone?.() };
    const { currState } = this.fsm;
    if (currState instanceof WalkToState) currState.retarget(this.errand);
    else this.changeState(VisitorState.npc_move);
  }

  playWalk(): void {
    this.look.setShadowMode();
    this.playMove(this.blackBoard.move_anim);
  }

  lookAt(other: Walker): void {
    this.face(this.node.x < other.node.x);
  }

  /** From now on the figure sets off what it walks into, unless a script leads it there. */
  setCollider(handler: ContactHandler): void {
    this.openCollider();
    this.listenToContacts({
      handleIn: other => this.fsm.getCurrStateName() === VisitorState.auto_move || handler.handleIn(other),
      handleOut: other => handler.handleOut(other),
    });
  }

  protected createState(id: number): WalkerState {
    if (id === VisitorState.idle) return new IdleState(this);
    if (id === VisitorState.drink) return new WalkerState(this);
    return id === VisitorState.move ? this.createMoveState() : new WalkToState(this, this.errand);
  }

  private finishInit(onReady?: () => void): void {
    if (this.isDestroyed) return;
    this.initFinish = true;
    this.excuteInstruction();
    onReady?.();
  }
}
