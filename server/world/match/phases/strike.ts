import { Choice, ShotCode } from '../../../../src/names/match/battle';
import type { Attack, Phase } from '../game/Attack';
import { isOnTarget, shotDamage, shotOdds } from '../game/odds';
import type { Incident } from '../Play';
import {
  celebrations,
  consolations,
  luckyBounces,
  reprieves,
  saveSequels,
  transformedSave,
} from '../skills/afterShots';
import { guards } from '../skills/aroundShots';
import { goalAppeals } from '../skills/coaching';
import { fireAll, fireFirst } from '../skills/fire';

/** Of the shots that miss, and of those that the keeper stops. */
const MISSES = { post: 0.2, corner: 0.15 };
const PARRIED = 0.15;
const DEFLECTED_IN = 0.35;

const INCIDENTS: Partial<Record<ShotCode, Incident>> = {
  [ShotCode.saved]: 'save',
  [ShotCode.wide]: 'wide',
  [ShotCode.post]: 'post',
  [ShotCode.ownGoal]: 'ownGoal',
  [ShotCode.parried]: 'parry',
};

function miss({ game, shot, mayGoOn }: Attack): ShotCode {
  if (game.happens(MISSES.post)) return ShotCode.post;
  const mayLeave = mayGoOn && (shot.style === 'plain' || shot.style === 'sudden');
  return mayLeave && game.happens(MISSES.corner) ? ShotCode.corner : ShotCode.wide;
}

/** A shot on target goes in when it takes all of the keeper's stamina. */
function draw(attack: Attack): ShotCode {
  const { game, shot, carrier, script } = attack;
  const odds = shotOdds(attack);
  shot.dam = shotDamage(attack, odds);
  if (shot.deflects && carrier.markers.length > 0 && game.happens(DEFLECTED_IN)) return ShotCode.ownGoal;
  if (script.onTarget === false) return ShotCode.wide;
  if (!script.onTarget && !isOnTarget(attack, odds)) return miss(attack);
  if (shot.isUnopposed) return ShotCode.openGoal;
  if (shot.dam >= attack.def.keeper.hp) return ShotCode.goal;
  const mayLeave = attack.mayGoOn && !script.onTarget && shot.style !== 'distant';
  return mayLeave && game.happens(PARRIED) ? ShotCode.parried : ShotCode.saved;
}

/** The keeper's damage as it suits the result, whatever has decided that. */
function damageOf({ shot, def }: Attack): number {
  if (shot.result === ShotCode.goal) return Math.max(shot.dam, def.keeper.hp);
  const isStopped = shot.result === ShotCode.saved || shot.result === ShotCode.parried;
  return isStopped ? Math.min(shot.dam, Math.max(0, def.keeper.hp - 1)) : 0;
}

function sequelOf(attack: Attack, result: ShotCode): Phase {
  if (result === ShotCode.goal || result === ShotCode.openGoal || result === ShotCode.ownGoal) return 'goal';
  fireAll(attack, consolations);
  if (result === ShotCode.corner || result === ShotCode.parried) return 'corner';
  if (result === ShotCode.post) return fireFirst(attack, luckyBounces)?.next ?? 'over';
  if (result === ShotCode.saved) return transformedSave(attack) ?? fireFirst(attack, saveSequels)?.next ?? 'over';
  return 'over';
}

/** The shot itself. */
export function strike(attack: Attack): Phase {
  const { shot, script, frame, game } = attack;
  fireAll(attack, guards);
  const drawn = draw(attack);
  shot.result = script.shot ?? drawn;
  if (shot.result === ShotCode.goal && !script.shot) fireFirst(attack, reprieves);
  const { result } = shot;
  const shootDam = damageOf(attack);
  attack.def.keeper.hurt(shootDam);
  attack.move.shoot = { result, shootDam, attOptEffect: shot.option };
  frame.attOpt ??= Choice.right;
  const incident = INCIDENTS[result];
  if (incident) game.show(incident);
  return sequelOf(attack, result);
}

/** The ball is in the net, unless the other bench can have it taken back. */
export function goal(attack: Attack): Phase {
  attack.shot.onGoal?.();
  fireAll(attack, celebrations);
  const isAnnulled = fireFirst(attack, goalAppeals)?.entry.shensuResult === 1;
  if (isAnnulled) attack.game.show('goalAnnulled');
  else attack.score(attack.shot.result === ShotCode.ownGoal ? undefined : attack.carrier);
  return 'over';
}
