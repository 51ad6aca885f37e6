import { BattleLine } from '../../../../src/names/match/BattleConst';
import { pick } from '../../chance';
import type { Athlete } from '../game/Athlete';
import type { Attack, Phase } from '../game/Attack';
import { edgeOf } from '../game/odds';
import type { Incident } from '../Play';
import { passCoaching } from '../skills/coaching';
import { fireAll, fireFirst } from '../skills/fire';
import { crossCuts, escorts, passCuts, passGear, passSkills, soloRuns } from '../skills/passes';
import { throwIns } from '../skills/turnovers';

/** How often the ball is played high: to a forward who heads, and to others. */
const LOFTED = { toHeader: 0.6, toOthers: 0.3 };
const HEADER = 2;
const INTERCEPTION = 0.07;

/** A defender of the line may cut out the pass that is on its way. */
function intercept(attack: Attack, line: BattleLine, incident: Incident): Phase | undefined {
  const { game, carrier, move } = attack;
  const able = attack.def.inLine(line).filter(defender => defender !== attack.pinned && defender.hp > 0);
  if (attack.script.direct || able.length === 0) return undefined;
  const defender = pick(game.random, able);
  if (!game.happens(INTERCEPTION * edgeOf(defender.attr('intercept'), carrier.attr('pass')) ** 2)) return undefined;
  move.intercept = defender.id;
  move.succ = false;
  game.show(incident);
  return fireFirst(attack, throwIns)?.next ?? 'over';
}

/** The pass from the midfield to a forward. */
export function delivery(attack: Attack): Phase {
  const solo = fireFirst(attack, soloRuns);
  if (solo?.next) return solo.next;
  const { receiver, game, script } = attack;
  const lofted = script.lofted ?? game.happens(receiver.member.attType === HEADER ? LOFTED.toHeader : LOFTED.toOthers);
  attack.passTo(receiver, lofted);
  const stop = fireFirst(attack, passCuts)?.next ?? intercept(attack, BattleLine.def_midfield, 'midfieldInterception');
  if (stop) return stop;
  fireAll(attack, passCoaching);
  fireFirst(attack, escorts);
  fireFirst(attack, passSkills);
  fireFirst(attack, passGear);
  attack.receive();
  return lofted ? 'decision' : 'dribble';
}

function sendThrough(attack: Attack, runner: Athlete): Phase {
  attack.passTo(runner, false);
  attack.receive();
  attack.shot.isFree = true;
  return 'decision';
}

/** After the ball has been chipped over the midfield, the forward is sent through alone. */
export function chip(attack: Attack): Phase {
  attack.carrier.heal(attack.frame.skills.find(({ action }) => action === 'CHGR')?.recoverHP ?? 0);
  return sendThrough(attack, attack.receiver);
}

/** A midfielder plays the ball past the defence, and is the first to get there. */
export const sprint = (attack: Attack): Phase => sendThrough(attack, attack.carrier);

/** The pass that is on its way from one forward to another. Answers how the attack goes on when it does not arrive. */
export function playAcross(attack: Attack): Phase | undefined {
  const stop = fireFirst(attack, crossCuts)?.next ?? intercept(attack, BattleLine.back, 'forwardInterception');
  if (stop) return stop;
  fireFirst(attack, escorts);
  attack.receive();
  return undefined;
}

/** A high ball across the goal, in the place of a shot. */
export const cross = (attack: Attack): Phase => playAcross(attack) ?? 'decision';
