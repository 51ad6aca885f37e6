import type { Frame } from '../../../model/records/match/Frame';
import { LinkSkill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { keeperFacing } from '../../turns/sides';
import type { AnyFlow } from '../BaseFlow';

const PARTNER_DELAY = 0.85;

/** A forward is past his markers: plays the skill that follows, holds the picture for the choice, and finishes the flow. */
export function closeWonBreak(flow: AnyFlow, breaker: PlayerActor, frame: Frame): void {
  const { workflow } = flow;
  // Who ends the attack in its stead must not be held.
  if (!flow.endFunction) return;
  const freeze = () => {
    for (const actor of [keeperFacing(breaker), breaker, ...breaker.resists]) actor.pause();
    flow.finish();
  };
  flow.breakFinish(breaker, frame);
  const lastResort = flow.skillAt('afterBreak', frame.skills);
  if (lastResort) workflow.playSkillFlow(lastResort, freeze);
  else if (flow.findLink(LinkSkill.qsbf))
    flow.wait(PARTNER_DELAY, () => workflow.playLinkSkillFlow(LinkSkill.qsbf, freeze));
  else freeze();
}
