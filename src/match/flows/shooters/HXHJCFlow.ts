import { Anim } from '../../../names/match/Anim';
import { FSMState, PlayerState } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { notePass } from '../../turns/duels';
import { directionOf } from '../../turns/sides';
import { HeldEffect } from '../shared/HeldEffect';
import { beside } from '../shared/places';
import { ShooterFlow } from './ShooterFlow';

const SET_UP = 0.25;
const TRAIL_SIZE = 1.5;

/** A forward crosses in the place of his shot, and flies off the pitch with his marker. The cross has a flow of its own. */
export class HXHJCFlow extends ShooterFlow {
  protected readonly code = Skill.hxhjc;

  protected playSkill(): void {
    const { holder: passer, board, ball, frame } = this;
    board.ballOwner = passer;
    board.passEvent = frame;
    board.line4InterceptTime = 0.3;
    notePass(this.battle, frame.pass);
    ball.resetParent2();
    const ahead = beside(passer, 50 * passer.forward, 0);
    ball.ballMoveWorldPos({ to: ahead, seconds: SET_UP, dir: directionOf(passer), arc: [0.01, 80, SET_UP, 20] });
    this.workflow.playLine4GaoKongHorizontalPassFlow();
    this.wait(SET_UP, () => this.afterKick());
  }

  /** Another order would call off the kick that he has begun. */
  private afterKick(): void {
    const { holder: passer, ball } = this;
    const isWindingUp =
      passer.fsm?.getCurrStateName() === FSMState.shoot && ball.fsm?.getCurrStateName() !== FSMState.shootted;
    if (isWindingUp) return void this.wait(0, () => this.afterKick());
    const scale = { x: TRAIL_SIZE * passer.forward, y: TRAIL_SIZE };
    ball.hide();
    ball.playEffect(Effect.ball_hxhjc, { scale });
    const marker = this.battle.field.getActor(this.skillData.defId);
    if (marker) this.flyingKick(marker);
  }

  private flyingKick(marker: PlayerActor): void {
    const { holder: passer } = this;
    for (const other of passer.resists)
      other.moveBack(0.3, { seconds: 0.7, anim: Anim.fall_down1, keepsFacing: true }, () => other.idle());
    marker.setPlayerState(PlayerState.controlled);
    passer.moveDetailPos(marker.node, { seconds: 0.3, anim: Anim.skill_hxhjc, keepsFacing: true });
    HeldEffect.take(this, Effect.skill_hxhjc, 'idle', true, wings => {
      wings.node.parent = passer.body;
      passer.bodyFly(60, 0.3, undefined, () => {
        marker.idle(Anim.hxhjc_fly);
        this.flyOff(marker, () => marker.letGo());
        this.flyOff(passer, () => wings.release());
      });
    });
  }

  private flyOff(player: PlayerActor, onGone: () => void): void {
    player.hidShadow();
    player.bodyFly(1000, 1, 'quartIn', () => {
      onGone();
      player.outScreen();
      player.resetBody();
    });
  }
}
