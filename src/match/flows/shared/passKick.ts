import { Anim } from '../../../names/match/Anim';
import { BallEffectType } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { AnyFlow, FiredSkill } from '../BaseFlow';
import { Kick } from './kicks';

/** The trail that a passer's skill gives the ball, for as long as the skill lasts. */
export function playSkillBallEffect(flow: AnyFlow, fired: FiredSkill | undefined): void {
  if (!fired?.look?.ballEffect) return;
  const { ball } = flow;
  const { ballEffect, ballEffectLoop = false, ballEffectType = BallEffectType.front, ballEffectAnimName } = fired.look;
  if (fired.look.hideBall) ball.hide();
  ball.playEffect(ballEffect, { anim: ballEffectAnimName ?? 'player', loop: ballEffectLoop, type: ballEffectType });
  flow.wait(fired.look.endTime ?? 0, () => {
    ball.show();
    ball.endEffect(ballEffectType);
  });
}

/** The kick of a pass that will not arrive. A skill of the passer shows in it, and does nothing more. */
export function passKick(flow: AnyFlow, passer: PlayerActor, anim: Anim, onKick: () => void): void {
  const fired = flow.firedSkill(passer, flow.board.passEvent?.skills);
  passer.shoot(fired?.look?.anim ?? anim, Kick.normal, () => {
    passer.idle(Anim.idle);
    playSkillBallEffect(flow, fired);
    onKick();
  });
}
