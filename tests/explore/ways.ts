import { TipManager } from '../../src/common/tips/TipManager';
import { User } from '../../src/model/User';
import { pageHook } from '../../src/start/pageHook';
import type { Game } from '../play/harness/Game';
import { enterPlaza, openScene, visitBuilding } from '../play/harness/plaza';
import { answerYes } from '../play/harness/windows';

/** How a screen is reached that can't be opened by its name. */
export interface Way {
  enter(game: Game): Promise<void>;
  isThere(): boolean;
}

/** The weather may cut a walk short. */
const TRIES = 4;

function intoScene(steps: (game: Game) => Promise<void>): Way {
  async function enter(game: Game, triesLeft = TRIES): Promise<void> {
    try {
      // A question from before would lie over the way.
      TipManager.Instance.closeWindow();
      await enterPlaza(game);
      await steps(game);
      await game.waitFor(openScene);
    } catch (error) {
      if (triesLeft === 1) throw error;
      pageHook.closeAll();
      await enter(game, triesLeft - 1);
    }
  }
  return { enter, isThere: () => !!openScene() };
}

/** By what follows `--from`. */
export const ways: Readonly<Partial<Record<string, Way>>> = {
  'scene-coffee:guest': intoScene(game => visitBuilding(game, 'coffee')),
  'scene-coffee:maker': intoScene(async game => {
    pageHook.gm('coffee');
    await game.advance(1);
    // Who has an order to make gets no invitation, and goes back in by the door.
    if (!User.Instance.coffeeBubble) return visitBuilding(game, 'coffee');
    await game.tap('prefab_toparound/mid_bot/top/coffeeBubble/btn');
    await answerYes(game);
  }),
  'scene-laolunsi:show': intoScene(game => {
    pageHook.gm('show');
    return visitBuilding(game, 'stage');
  }),
};
