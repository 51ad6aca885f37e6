import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import { LinkSkill, NumberSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { AnyFlow } from '../BaseFlow';
import { Kick } from './kicks';
import { beside } from './places';
import { sendToBall } from './sendToBall';

/** Columns that a won ball is cleared by. */
const CLEARANCE = 10;
/** Pixels behind a loose ball from which he kicks it. */
const RUN_UP = 40;

/** A defender kicks the ball that he has won upfield. */
function clearBall(flow: AnyFlow, defender: PlayerActor, onLand: () => void): void {
  defender.idle(Anim.idle);
  const kick = () => {
    defender.idle(Anim.idle);
    const pass = { seconds: 0.6, ahead: CLEARANCE, fromHere: !flow.ball.isAtFeetOf(defender) };
    flow.endsWith(flow.ball.shootForward(defender, pass, onLand));
  };
  flow.endsWith(defender.shoot(Anim.shoot, Kick.normal, kick));
}

/** He runs onto a loose ball, and clears it. It ends the attack. */
export function clearLooseBall(flow: AnyFlow, defender: PlayerActor): void {
  const { ball } = flow;
  flow.battle.view.camera.pause();
  ball.resetParent2();
  sendToBall(flow, defender, beside(ball, -RUN_UP * defender.forward, 0), 0.5, () => {
    defender.lookAtForward();
    clearBall(flow, defender, () => flow.wait(0.5, () => flow.endAttack()));
  });
}

/** Who has won the ball sends it long, to a partner. That one's flow takes over. */
export function playLongBall(flow: AnyFlow, passer: PlayerActor): void {
  flow.board.fjlx_passer = passer;
  flow.workflow.playLinkSkillFlow(LinkSkill.fjlx);
}

/** Whether a marker wins the ball for a counter-attack. After a partner's tackle, that one's flow starts it. */
export function startsCounter(flow: AnyFlow, marker: PlayerActor): boolean {
  if (flow.isPlayNumberSkill(marker, flow.board.passEvent?.numSkills, NumberSkill.ksfj)) return true;
  return !!flow.findLink(LinkSkill.dzsy, marker) && !flow.findLink(LinkSkill.txfc, marker);
}

/** A marker takes the ball off his man and starts a counter-attack, by himself or with his partner. It ends the attack. */
export function quickCounter(flow: AnyFlow, defender: PlayerActor, attacker: PlayerActor, slot: number, columns = 2) {
  const { battle, board, workflow, ball } = flow;
  const { camera } = battle.view;
  const hasLongBall = !!flow.findLink(LinkSkill.fjlx);

  const longBall = () => {
    defender.mirror();
    camera.resume();
    playLongBall(flow, defender);
  };
  const counter = () => {
    if (flow.findLink(LinkSkill.dzsy, defender)) workflow.playLinkSkillFlow(LinkSkill.dzsy);
    else if (hasLongBall) flow.wait(0.3, longBall);
    else clearBall(flow, defender, () => flow.endAttack());
  };
  const tackle = () => {
    defender.showDam(board.passer_att_dam);
    flow.sound(MusicRes.MatchBreak);
    if (hasLongBall) ball.resetParent2();
    else {
      camera.pause();
      defender.getBall(ball);
    }
    const anim = flow.firedSkill(defender, board.passEvent?.skills)?.look?.anim ?? Anim.sliding_tackle;
    flow.endsWith(defender.moveForward(1, { seconds: 0.5, anim, once: true }, counter));
  };
  flow.endsWith(defender.moveKuaisufanji(attacker, slot, columns, { seconds: 0.75, anim: Anim.move1 }, tackle));
}
