import { skillOf } from '../../../../content/catalogue/skills';
import { BattleLine } from '../../../../src/names/match/BattleConst';
import { ShotCode } from '../../../../src/names/match/battle';
import type { Athlete } from '../game/Athlete';
import type { Attack, Phase } from '../game/Attack';
import { amountsOf } from '../game/amounts';
import { fireFirst } from '../skills/fire';
import { longBalls } from '../skills/turnovers';
import { setMarked } from './marking';
import { announce, lineUp, playerOf, startInMidfield } from './opening';

/** The side that has defended attacks at once. */
function breakAway(attack: Attack): void {
  attack.sequels++;
  attack.turnOver();
  lineUp(attack);
  attack.game.show('counter');
}

/** One long ball at a goal that the keeper has left. */
function lob(attack: Attack, shooter: Athlete, chance: number): Phase {
  const { game } = attack;
  attack.carrier = shooter;
  announce(attack);
  attack.write(game.update());
  const scores = game.happens(chance);
  attack.frame.shoot = { result: scores ? ShotCode.openGoal : ShotCode.wide, shootDam: 0 };
  if (scores) attack.score(shooter);
  return 'over';
}

export function counter(attack: Attack): Phase {
  const longBall = fireFirst(attack, longBalls);
  breakAway(attack);
  if (longBall) return lob(attack, longBall.holder, longBall.amounts.kicke);
  startInMidfield(attack);
  announce(attack);
  return 'midfield';
}

/** A full-back runs up the wing and crosses. */
export function overlap(attack: Attack): Phase {
  const back = attack.fired.get('BWCS')!;
  breakAway(attack);
  attack.carrier = back;
  announce(attack);
  attack.write(attack.game.update());
  attack.passTo(playerOf(attack, BattleLine.foward), true);
  attack.receive();
  attack.shot.power += amountsOf(skillOf('BWCS'), back.maxHp).resist;
  return 'decision';
}

/** A forward runs through backs who have been turned to stone. */
export function stormCounter(attack: Attack): Phase {
  breakAway(attack);
  attack.carrier = playerOf(attack, BattleLine.foward);
  setMarked(attack, attack.carrier, BattleLine.back, true);
  announce(attack);
  attack.write(attack.game.update());
  attack.shot.isFree = true;
  return 'decision';
}
