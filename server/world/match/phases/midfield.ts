import { BattleLine } from '../../../../src/names/match/BattleConst';
import { pick } from '../../chance';
import type { Attack, Phase } from '../game/Attack';
import { midfieldCoaching } from '../skills/coaching';
import { breakthroughs, closingDown, midfieldDefence } from '../skills/duels';
import { fireAll, fireFirst } from '../skills/fire';
import { squarePassSkills } from '../skills/passes';
import { surprises, tricks } from '../skills/tricks';
import { injuries, midfieldTurnovers } from '../skills/turnovers';
import { type Contest, duel } from './duel';

const CONTEST: Contest = { carrier: ['att', 'pass'], marker: ['def', 'def'] };
const SQUARE_PASS = 0.2;

/** A marked midfielder may hand the ball to a neighbour first. */
function passSquare(attack: Attack): boolean {
  const { carrier, game, script, fired } = attack;
  if (script.direct || fired.size > 0 || carrier.markers.length === 0 || !game.happens(SQUARE_PASS)) return false;
  const neighbours = attack.att.inLine(BattleLine.att_midfield).filter(other => other !== carrier);
  if (neighbours.length === 0) return false;
  const forward = attack.receiver;
  attack.passTo(pick(game.random, neighbours), false);
  game.show('midfieldSquarePass');
  fireAll(attack, squarePassSkills);
  attack.receive();
  attack.receiver = forward;
  return true;
}

/** The first duel of an attack. At most one player's skill shapes it. */
export function midfield(attack: Attack): Phase {
  attack.write(attack.game.update());
  if (!passSquare(attack)) fireFirst(attack, closingDown);
  fireAll(attack, midfieldCoaching);
  const skill = fireFirst(attack, tricks) ?? fireFirst(attack, midfieldDefence);
  if (duel(attack, CONTEST, attack.script.midfield)) {
    if (skill?.next) return skill.next;
    fireAll(attack, breakthroughs);
    return fireFirst(attack, surprises)?.next ?? 'delivery';
  }
  attack.game.show('lostDuel');
  if (skill?.next === 'over') return 'over';
  fireAll(attack, injuries);
  return fireFirst(attack, midfieldTurnovers)?.next ?? 'over';
}
