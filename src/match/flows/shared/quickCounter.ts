import { Anim } from '../../../names/Anim';
import { MusicRes } from '../../../names/MusicRes';
import { LinkSkill, NumberSkill } from '../../../names/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BattleUtils } from '../../rules/BattleUtils';
import type { AnyFlow } from '../BaseFlow';
import { Kick, Spin } from './kicks';

/** Columns that a won ball is cleared by. */
export const CLEARANCE = 10;

/** A defender kicks the ball that he has won upfield. */
export function clearBall(flow: AnyFlow, defender: PlayerActor, onLand: () => void): void {
  defender.idle(Anim.idle);
  defender.shoot(Anim.shoot, Kick.normal, () => {
    defender.idle(Anim.idle);
    flow.ball.shootForward(defender, Spin.kicked, 0.6, CLEARANCE, onLand);
  });
}

/** Whether a marker wins the ball for a counter-attack. After a partner's tackle, that one's flow starts it. */
export function startsCounter(flow: AnyFlow, marker: PlayerActor): boolean {
  const { passEvent, currEvent } = flow.board;
  const has = (code: LinkSkill) =>
    !!BattleUtils.checkPlayerExcuteLinkSkill(marker.data.id, code, currEvent, flow.battle);
  if (flow.isPlayNumberSkill(marker, passEvent?.numSkills, NumberSkill.ksfj)) return true;
  return has(LinkSkill.dzsy) && !has(LinkSkill.txfc);
}

/** A marker takes the ball off his man and starts a counter-attack, by himself or with his partner. It ends the attack. */
export function quickCounter(flow: AnyFlow, defender: PlayerActor, attacker: PlayerActor, slot: number, columns = 2) {
  const { battle, board, workflow, ball } = flow;
  const { camera } = battle.view;
  const hasLongBall = !!BattleUtils.hasLinkSkill(LinkSkill.fjlx, board.currEvent, battle);

  const longBall = () => {
    defender.mirror();
    camera.resume();
    board.fjlx_passer = defender;
    workflow.playLinkSkillFlow(LinkSkill.fjlx);
  };
  const counter = () => {
    if (BattleUtils.checkPlayerExcuteLinkSkill(defender.data.id, LinkSkill.dzsy, board.currEvent, battle))
      workflow.playLinkSkillFlow(LinkSkill.dzsy);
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
    defender.moveForward(1, 0.5, anim, false, counter);
  };
  defender.moveKuaisufanji(attacker, slot, columns, 0.75, Anim.move1, true, tackle);
}
