import { VedioSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import type { AnyFlow } from '../BaseFlow';

/**
 * Lets each marker of a player go at him, once. A marker who first calls a double of himself is waited for, so that the
 * double tackles, too.
 */
export function startTackles(
  flow: AnyFlow,
  attacker: PlayerActor,
  tackle: (marker: PlayerActor, slot: number) => void,
) {
  let hasStarted = false;
  const start = () => {
    if (hasStarted) return;
    hasStarted = true;
    for (const [slot, marker] of [...attacker.resists].entries()) tackle(marker, slot);
  };
  const videos = flow.board.passEvent?.videoSkills;
  const doubles = [...attacker.resists].filter(({ data }) =>
    flow.playVideoSkill(data.id, VedioSkill.jyfss, videos, start),
  );
  if (!doubles.length) start();
}
