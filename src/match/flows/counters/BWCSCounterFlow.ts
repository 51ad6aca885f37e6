import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BaseFlow } from '../BaseFlow';
import { BLUR } from '../shared/kicks';
import { wingOf } from './wings';

const SLIDE_TIME = 0.35;

/** The full-back runs up his wing, and crosses as he slides. */
export class BWCSCounterFlow extends BaseFlow {
  protected onPlay(): void {
    const back = this.actorOf({ id: this.board.bwcs_playerId! });
    back.moveDetailPos(wingOf(back).cross, { seconds: 2, anim: Anim.skill_bwcs }, () => this.slide(back));
  }

  private slide(back: PlayerActor): void {
    const { board, ball } = this;
    const { cross, slide } = wingOf(back);
    const lieDown = () => {
      back.hidShadow();
      back.playAnim(Anim.fall_down4, false);
    };
    board.bwcs_round = false;
    board.bwcs_playerId = undefined;
    back.mirror();
    ball.resetParent2();
    ball.node.y -= 2;
    this.battle.tween.doVec3(cross, slide, SLIDE_TIME, place => back.setPosition(place), 0, lieDown);
    this.wait(0.25, () => {
      ball.playEffect(Effect.ball_bwcs, { timeScale: BLUR });
      ball.hide2();
    });
    this.finish();
  }
}
