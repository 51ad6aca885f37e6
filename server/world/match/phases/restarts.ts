import { BattleLine } from '../../../../src/names/match/BattleConst';
import type { Attack, Phase } from '../game/Attack';
import { assignMarkers, setMarked } from './marking';
import { announce, lineUp, playerOf, startInMidfield } from './opening';

/** A set piece opens with a frame of its own, though nobody has rested. */
export function openSetPiece(attack: Attack): void {
  attack.silenced = undefined;
  attack.fired.clear();
  attack.newShot();
  attack.write(attack.game.open());
  announce(attack);
  attack.write(attack.game.update());
}

/** The best passer of the midfield plays it high to a forward. */
export function corner(attack: Attack): Phase {
  const { att, game } = attack;
  attack.sequels++;
  const forward = playerOf(attack, BattleLine.foward);
  attack.carrier = att.inLine(BattleLine.att_midfield).reduce((a, b) => (b.attr('pass') > a.attr('pass') ? b : a));
  assignMarkers(attack);
  setMarked(attack, forward, BattleLine.back, true);
  openSetPiece(attack);
  game.show('corner');
  attack.frame.cornerKickId = attack.carrier.id;
  attack.passTo(forward, true);
  attack.receive();
  return 'decision';
}

/** The ball comes back to whoever lost it: a midfielder begins anew, a forward takes it out of the air. */
export function throwIn(attack: Attack): Phase {
  const { carrier, game } = attack;
  attack.sequels++;
  lineUp(attack);
  if (carrier.line === BattleLine.att_midfield) {
    game.show('throwIn');
    startInMidfield(attack, carrier);
    announce(attack);
    return 'midfield';
  }
  game.show('forwardThrowIn');
  announce(attack);
  attack.write(game.update());
  attack.lofted = true;
  return 'decision';
}
