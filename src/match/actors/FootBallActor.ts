import { setShown } from '../../core/view/widgets';
import { tweens } from '../../engine/motion/tween/tweens';
import type { PointData } from '../../engine/pixi';
import { GameModule } from '../../names/GameModule';
import { BattleComponent, type Directional, FSMState } from '../../names/match/BattleConst';
import { BallEffects } from './BallEffects';
import { BallOrders } from './BallOrders';
import { BaseActor, OFF_SCREEN } from './BaseActor';
import { BallAnimComponent } from './components/BallAnimComponent';
import { BallFlyComponent } from './components/BallFlyComponent';
import type { PlayerActor } from './PlayerActor';
import { NoneState } from './states/NoneState';

/** Where a kick starts, from the kicker's feet. */
const FOOT = { ahead: 30, up: 5 };

/** The ball. Its node is its place on the ground, where its shadow lies; the child "ball" is lifted from there. */
export class FootBallActor extends BaseActor {
  /** Who has taken it last. */
  owner?: PlayerActor;
  anim!: BallAnimComponent;
  flyCom!: BallFlyComponent;

  private readonly orders = new BallOrders(this);
  readonly shootted = this.orders.shootted;
  readonly shootPass = this.orders.shootPass;
  readonly shootForward = this.orders.shootForward;
  readonly bezierMove = this.orders.bezierMove;
  readonly ballMove = this.orders.ballMove;
  readonly ballMoveWorldPos = this.orders.ballMoveWorldPos;
  readonly curve = this.orders.curve;
  readonly throw = this.orders.throw;

  private readonly effects = new BallEffects(this);
  readonly playEffect = this.effects.playEffect;
  readonly endEffect = this.effects.endEffect;

  /** It stays where it is; its spin and its arc run to their own ends. */
  idle(): void {
    this.changeState(FSMState.idle, new NoneState(this));
  }

  stopMove(): void {
    this.idle();
  }

  playRotate(power: number, attenuation: boolean, duration: number, dir: Directional): void {
    this.anim.play(power, attenuation, duration, dir);
  }

  changeTimeScale(): void {
    this.effects.changeTimeScale();
    this.fsm?.event();
  }

  changeRound(): void {
    // A rebound that is still under way would take it from the feet of its next owner.
    this.idle();
    tweens.stopByTarget(this.node);
    this.effects.changeRound();
    this.node.active = true;
    this.anim.reset();
    this.show();
    this.backField();
    this.resetHight();
    this.flyCom.pause();
  }

  destroy(): void {
    this.node?.destroy();
  }

  // --- Whose it is ---

  /** For the player, who has hung its node below his own. */
  setOwner(player: PlayerActor): void {
    this.owner = player;
    this.node.setPosition(0, 0);
  }

  isAtFeetOf(player: BaseActor): boolean {
    return this.node.isBelow(player.node);
  }

  /** Takes it from its owner, and leaves it where it is seen. */
  resetParent2(): void {
    this.node.setParent(this.battle.root.find('actors')!, { keepWorld: true });
  }

  /** Takes it from its owner; the caller places it. */
  backField(): void {
    this.battle.addChildByPath(this.node, 'actors');
  }

  /** Lays it before the foot of the one who is on the ball, on the side of a kick to the right (1) or to the left (-1). */
  placeForKick(side: number): void {
    this.resetParent2();
    const kicker = this.battle.blackBoard.ballOwner?.node;
    if (kicker) this.node.setPosition(kicker.x + FOOT.ahead * side, kicker.y + FOOT.up);
  }

  // --- Looks ---

  /** With its effects. */
  hide(): void {
    this.hide2();
    this.effects.endBoth();
  }

  /** Its effects stay. */
  hide2(): void {
    this.hideShadow();
    setShown(this.node.find('ball/mask'), false);
  }

  show(): void {
    this.showShadow();
    setShown(this.node.find('ball/mask'), true);
  }

  hideShadow(): void {
    setShown(this.node.find('sprite_football_shadow'), false);
  }

  showShadow(): void {
    setShown(this.node.find('sprite_football_shadow'), true);
  }

  /** Places the ball itself, away from its shadow. */
  setBallPos({ x, y }: PointData): void {
    this.node.find('ball')!.x = x;
    this.flyCom.setBallPos(y);
  }

  resetHight(): void {
    this.setOffsetY(0);
    this.setBallPos({ x: 0, y: 0 });
  }

  outScreen(): void {
    this.setPosition(OFF_SCREEN);
  }

  protected getNode(onNode: () => void): void {
    this.battle.resLoader.loadPrefab('prefab_battle_football', GameModule.Battle, prefab => {
      this.node = prefab.instantiate();
      this.backField();
      onNode();
    });
  }

  protected onInit(): void {
    this.addInitComponent(BattleComponent.animation, BallAnimComponent);
    this.addInitComponent(BattleComponent.fly, BallFlyComponent);
  }

  protected onInitAllComponentFinish(): void {
    this.anim = this.getBattleComponent(BattleComponent.animation)!;
    this.flyCom = this.getBattleComponent(BattleComponent.fly)!;
  }
}
