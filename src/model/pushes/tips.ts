import { core } from '../../core/core';
import { guarded } from '../../engine/errors';
import { Events } from '../../names/Events';
import type { Tips } from '../records/Tips';
import type { User } from '../User';
import { STORED_TIPS, tipSteps } from './tipSteps';

/** Lets the listeners of single tips run before the screens work out their red dots. */
const DOTS_DELAY = 0.02;

/** Takes in "push@tips": red dots, and what has happened on the server that the player is to see. */
export function takeTips(user: User, tips?: Tips | null): void {
  // One key of a known red dot is enough: then the others are kept, too.
  if (tips && STORED_TIPS.some(key => tips[key])) user.updateTipsMap(tips);
  // A broken tip costs nobody else's.
  for (const [key, step] of tipSteps) if (tips?.[key]) guarded(`tip ${key}`, () => step(user, tips[key], tips));
  core.scheduler.delayTask(() => core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit), DOTS_DELAY);
}
