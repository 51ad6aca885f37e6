import { Anim } from '../../../names/match/Anim';
import { BallEffectType, Buff, Directional, RoundType } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import type { PlayerActor } from '../../actors/PlayerActor';
import { notePanel } from '../../turns/duels';
import { BaseFlow } from '../BaseFlow';

/** In pixels, for an attack on the right goal. */
const BALL_START = { x: -100, y: 0 };
const MEETING = { x: 600, y: -20 };
const STRIKE = { x: 100, y: -100, scale: 2 };
const RUN_TIME = 1.5;

/** A forward runs with the keeper's burning ball, through markers who turn to stone. The choice follows. */
export class XJTTFJCounterFlow extends BaseFlow {
  protected onPlay(): void {
    const { ball, board } = this;
    const runner = board.ballOwner!;
    const meeting = { x: MEETING.x * runner.forward, y: MEETING.y };
    notePanel(this.battle, board.passEvent!);
    ball.playEffect(Effect.skill_xjttfj_lf2);
    ball.resetParent2();
    ball.setPosition(BALL_START);
    ball.ballMoveWorldPos({ to: meeting, seconds: RUN_TIME, dir: Directional.left });
    runner.moveDetailPos(meeting, { seconds: RUN_TIME, anim: Anim.break_through }, () =>
      this.wait(0.1, () => this.arrive(runner)),
    );
    this.wait(0.3, () => this.shihua(runner));
  }

  private shihua({ forward, resists }: PlayerActor): void {
    const { x, y, scale } = STRIKE;
    this.playEffect(Effect.skill_xjttfj_nd, 3, {
      at: { x: x * forward, y },
      anim: 'idle',
      scale: { x: scale * forward, y: scale },
    });
    this.wait(0.7, () => {
      for (const marker of resists) marker.addBuff(Buff.shihua);
    });
  }

  private arrive(runner: PlayerActor): void {
    const { ball, board } = this;
    ball.stopMove();
    runner.getBall(ball);
    ball.endEffect(BallEffectType.front);
    board.round_type = RoundType.none;
    this.toChoice();
  }
}
