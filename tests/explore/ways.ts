import { gcore } from '../../src/core/gcore';
import { findShown } from '../../src/engine/testing/findShown';
import { User } from '../../src/model/User';
import { TopNavModule } from '../../src/names/TopNavModule';
import { pageHook } from '../../src/start/pageHook';
import type { Game } from '../play/harness/Game';
import { enterPlaza, openScene, visitBuilding } from '../play/harness/plaza';
import { answerYes } from '../play/harness/windows';

/** How a screen is reached that can't be opened by its name: where he starts, and his last steps from there. */
export interface Way {
  approach(game: Game): Promise<unknown>;
  enter(game: Game): Promise<unknown>;
  isThere(): boolean;
}

const intoScene = (steps: (game: Game) => Promise<void>): Way => ({
  approach(game) {
    // The plaza may have been closed with its tab still chosen.
    gcore.uiMgr.topNav?.updateUI(TopNavModule.Shequ);
    return enterPlaza(game);
  },
  isThere: () => !!openScene(),
  async enter(game) {
    // Who has left the plaza in a doorway walks in as he comes back.
    if (!openScene()) await steps(game);
    await game.waitFor(openScene);
  },
});

/** By what follows `--from`. */
export const ways: Readonly<Partial<Record<string, Way>>> = {
  'scene-coffee:guest': intoScene(game => visitBuilding(game, 'coffee')),
  'scene-coffee:maker': intoScene(async game => {
    pageHook.gm('coffee');
    await game.advance(1);
    // Who has an order to make gets no invitation, and goes back in by the door.
    if (!User.Instance.coffeeBubble) return visitBuilding(game, 'coffee');
    game.finger.tap(await game.waitFor(() => findShown('coffeeBubble/btn')));
    await answerYes(game);
  }),
  'scene-laolunsi:show': intoScene(game => {
    pageHook.gm('show');
    return visitBuilding(game, 'stage');
  }),
};
