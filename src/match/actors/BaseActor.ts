import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import type { MemberRecord } from '../../model/records/match/MemberRecord';
import { Anim } from '../../names/match/Anim';
import type { BattleComponent, BattleTeam, FSMState } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';
import type { BaseComponent } from './components/BaseComponent';
import type { Order } from './orders';
import type { BaseState } from './states/BaseState';
import { FSM } from './states/FSM';

type ComponentClass<A> = new (actor: A, name: BattleComponent, onReady: () => void) => BaseComponent;

/** Where those wait who take no part. */
export const OFF_SCREEN: PointData = { x: 9999, y: 9999 };

/** What stands on the pitch and runs a state machine. It can be used from the moment that `init` reports it ready. */
export abstract class BaseActor {
  battle!: BattleEngine;
  team!: BattleTeam;
  isGuest = false;
  node!: Node;
  /** Absent until all components are ready. */
  fsm?: FSM;
  /** Added to its y for the order of drawing: below 0 brings it to the front. */
  offsetY = 0;
  /** It goes on while the match is paused. */
  cantPause = false;

  private readonly components = new Map<BattleComponent, BaseComponent>();
  private readonly needInitComponents: ((onReady: () => void) => void)[] = [];
  private initComponentNum = 0;
  private initFinishAction?: () => void;

  /** Makes or loads the node. */
  protected abstract getNode(onNode: () => void, loadNow: boolean): void;
  /** Registers the components. */
  protected abstract onInit(): void;
  protected abstract onInitAllComponentFinish(): void;
  abstract changeTimeScale(): void;
  abstract changeRound(): void;
  abstract outScreen(): void;
  abstract idle(anim?: string): void;
  abstract destroy(): void;

  init(
    record: MemberRecord | null,
    battle: BattleEngine,
    team: BattleTeam,
    isGuest: boolean,
    onReady: (actor: this) => void,
    loadNow = false,
  ): void {
    this.battle = battle;
    this.team = team;
    this.isGuest = isGuest;
    this.initFinishAction = () => onReady(this);
    if (record) this.initData(record);
    this.getNode(() => this.startInitComponent(), loadNow);
  }

  /** One step of the match's logic. `dt` is 0 while the match is paused, `dtUnpaused` is not. */
  update(dt: number, dtUnpaused: number): void {
    const seconds = this.cantPause ? dtUnpaused : dt;
    this.fsm?.update(seconds);
    for (const component of this.components.values()) component.update(seconds);
  }

  /** One drawn frame. */
  lateUpdate(dt: number, dtUnpaused: number): void {
    const seconds = this.cantPause ? dtUnpaused : dt;
    this.fsm?.lateUpdate(seconds);
    for (const component of this.components.values()) component.lateUpdate(seconds);
  }

  /** The order that was under way is called off, and its callback never comes. */
  changeState(id: FSMState, state: BaseState): Order {
    this.fsm?.changeState(state, id);
    return state;
  }

  setPosition(position: PointData): void {
    this.node.position = position;
  }

  /** Lifts the child "ball". */
  setHigh(height: number): void {
    this.node.find('ball')?.setPosition(0, height);
  }

  getY(): number {
    return this.node.y + this.offsetY;
  }

  setOffsetY(offset: number): void {
    this.offsetY = offset;
  }

  setSiblingIndex(index: number): void {
    this.node.siblingIndex = index;
  }

  breakPause(): void {
    this.cantPause = true;
  }

  resumeBreakPause(): void {
    this.cantPause = false;
  }

  getBattleComponent<T extends BaseComponent>(kind: BattleComponent): T | undefined {
    return this.components.get(kind) as T | undefined;
  }

  addBattleComponent(kind: BattleComponent, type: ComponentClass<this>, onReady: () => void): void {
    const component = new type(this, kind, onReady);
    this.components.set(kind, component);
    component.init();
  }

  /** Takes in the member's record, before there is a node. */
  protected initData(_record: MemberRecord): void {}

  protected addInitComponent(kind: BattleComponent, type: ComponentClass<this>): void {
    this.needInitComponents.push(onReady => this.addBattleComponent(kind, type, onReady));
  }

  private startInitComponent(): void {
    this.onInit();
    for (const start of this.needInitComponents) start(() => this.initSingleComponentFinish());
  }

  private initSingleComponentFinish(): void {
    if (++this.initComponentNum < this.needInitComponents.length) return;
    this.fsm = new FSM();
    this.onInitAllComponentFinish();
    this.idle(Anim.idle);
    this.initFinishAction?.();
  }
}
