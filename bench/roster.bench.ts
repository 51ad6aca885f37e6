import { players } from '../content/catalogue/players';
import { addCard, cardsOf } from '../server/world/squad/roster';
import { gcore } from '../src/core/gcore';
import { ScrollView } from '../src/engine/widgets/ScrollView';
import { GameModule } from '../src/names/GameModule';
import { Game } from '../tests/play/harness/Game';

const ROUNDS = 12;
const FRAMES = 60;
/** Units a frame: the shorter list lasts for all frames. */
const SPEED = 80;

/** The least milliseconds that the list of so many cards takes to open, and to scroll. */
async function measure(game: Game, cards: number): Promise<{ open: number; scroll: number }> {
  const account = game.server.world.accountNamed('veteran')!;
  game.server.world.run(() => {
    for (let n = 0; cardsOf(account).length < cards; n++)
      addCard(account, players[n % players.length]!.memberId, 1, 2 + Math.floor(n / players.length));
  });
  const least = { open: Number.POSITIVE_INFINITY, scroll: Number.POSITIVE_INFINITY };
  for (let round = 0; round < ROUNDS; round++) {
    const start = performance.now();
    const list = await game.open('prefab_role', GameModule.Role);
    await game.advance(0.5);
    const opened = performance.now();
    for (let frame = 0; frame < FRAMES; frame++) {
      list
        .find('table_view')!
        .get(ScrollView)!
        .scrollToOffset(0, SPEED * frame);
      await game.advance(1 / 30);
    }
    least.open = Math.min(least.open, opened - start);
    least.scroll = Math.min(least.scroll, performance.now() - opened);
    gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  }
  return least;
}

/** The player list of a collector, against that of a usual squad. Opening includes the server's work and its whole reply. */
export async function run(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const game = new Game();
  if (!(await game.start())) throw new Error('the game did not start');
  await game.enter();
  await measure(game, 50);
  const [few, many] = [await measure(game, 50), await measure(game, 500)];
  game.stop();
  return [
    { name: 'opening the list of 500 players, against that of a usual squad', ratio: many.open / few.open, limit: 2 },
    { name: 'scrolling it, against the same', ratio: many.scroll / few.scroll, limit: 1.3 },
  ];
}
