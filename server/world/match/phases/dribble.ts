import { BattleLine } from '../../../../src/names/match/BattleConst';
import { pick } from '../../chance';
import type { Attack, Phase } from '../game/Attack';
import { boxSkills, breakthroughs, lastResorts, rallies } from '../skills/duels';
import { fireAll, fireFirst } from '../skills/fire';
import { tightMarking } from '../skills/passes';
import { dribbleTurnovers, injuries } from '../skills/turnovers';
import { playAcross } from './delivery';
import { type Contest, duel } from './duel';

const CONTEST: Contest = { carrier: ['att', 'att'], marker: ['def', 'intercept'] };
const SQUARE_PASS = 0.25;

/** A marked forward may hand the ball to another. Answers how the attack goes on when that fails. */
function passSquare(attack: Attack): Phase | undefined {
  const { game, carrier } = attack;
  if (attack.script.direct || !game.happens(SQUARE_PASS)) return undefined;
  const others = attack.att.inLine(BattleLine.foward).filter(other => other !== carrier);
  if (others.length === 0) return undefined;
  attack.passTo(pick(game.random, others), false);
  game.show('forwardSquarePass');
  fireFirst(attack, tightMarking);
  return playAcross(attack);
}

/** A forward with the ball at his feet has to get past his markers. */
export function dribble(attack: Attack): Phase {
  if (attack.carrier.markers.length === 0) {
    attack.game.show('freeRun');
    return 'decision';
  }
  const stop = passSquare(attack);
  if (stop) return stop;
  fireAll(attack, rallies);
  const skill = fireFirst(attack, boxSkills);
  if (skill?.next) {
    attack.move.attDead = true;
    return skill.next;
  }
  if (duel(attack, CONTEST, attack.script.dribble)) {
    fireAll(attack, breakthroughs);
    fireFirst(attack, lastResorts);
    return 'decision';
  }
  attack.game.show('lostDribble');
  fireAll(attack, injuries);
  return fireFirst(attack, dribbleTurnovers)?.next ?? 'over';
}
