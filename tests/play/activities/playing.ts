import { activityIds, forceActivity } from '../../../server/world/activities/registry';
import { avatars } from '../../../server/world/looks/wardrobe';
import { playerOf } from '../../../server/world/player';
import { cardsOf } from '../../../server/world/squad/roster';
import { bagContent } from '../../../server/world/things/items';
import { DAY } from '../../../server/world/time/periods';
import { gcore } from '../../../src/core/gcore';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import type { Game } from '../harness/Game';

/** On a day on which nothing is counted yet, begins these activities and ends all others. */
export async function startAlone(game: Game, ...ids: ActivityId[]): Promise<void> {
  game.change(account => {
    for (const id of activityIds()) forceActivity(account, id, 'stop');
  });
  game.server.world.moveClock(DAY);
  await game.advance(1);
  gcore.uiMgr.closeAllDialog();
  game.change(account => {
    for (const id of ids) forceActivity(account, id, 'start');
  });
}

/** What the veteran owns, to compare before and after. */
export const holdings = (game: Game): string =>
  game.change(account =>
    JSON.stringify([
      { ...playerOf(account), energyTime: 0 },
      bagContent(account),
      cardsOf(account),
      avatars.looks.filter(look => avatars.has(account, look)).length,
    ]),
  );
