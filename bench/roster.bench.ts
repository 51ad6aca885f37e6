import { players } from '../content/catalogue/players';
import { Connection } from '../server/net/Connection';
import { addCard, cardsOf, consume } from '../server/world/squad/roster';
import { gcore } from '../src/core/gcore';
import { ScrollView } from '../src/engine/widgets/ScrollView';
import { GameModule } from '../src/names/GameModule';
import { Game } from '../tests/play/harness/Game';

/** The two lists take turns, so that a slow spell of the machine meets both. */
const TURNS = 20;
const ROUNDS = 6;
const FRAMES = 60;
/** Units a frame: the shorter list lasts for all frames. */
const SPEED = 80;

/** The least milliseconds that a list has taken to open, in the client and with the server's work, and to scroll. */
interface Least {
  client: number;
  whole: number;
  scroll: number;
}

/** Milliseconds that the server has spent on requests. */
let served = 0;

function timeServer(): void {
  const { receive } = Connection.prototype;
  Connection.prototype.receive = function (this: Connection, message) {
    const start = performance.now();
    receive.call(this, message);
    served += performance.now() - start;
  };
}

/** Gives the veteran untrained cards until he has so many. Answers their ids. */
function fillRoster({ veteran, server }: Game, cards: number): number[] {
  return server.world.run(() =>
    Array.from(
      { length: cards - cardsOf(veteran).length },
      (_, n) => addCard(veteran, players[n % players.length]!.memberId, 1, 2 + Math.floor(n / players.length)).id,
    ),
  );
}

async function measure(game: Game, least: Least): Promise<void> {
  for (let round = 0; round < ROUNDS; round++) {
    served = 0;
    const start = performance.now();
    const list = await game.open('prefab_role', GameModule.Role);
    await game.advance(0.5);
    const opened = performance.now();
    least.client = Math.min(least.client, opened - start - served);
    least.whole = Math.min(least.whole, opened - start);
    for (let frame = 0; frame < FRAMES; frame++) {
      list
        .find('table_view')!
        .get(ScrollView)!
        .scrollToOffset(0, SPEED * frame);
      await game.advance(1 / 30);
    }
    least.scroll = Math.min(least.scroll, performance.now() - opened);
    gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  }
}

/** The player list of a collector, against that of a usual squad. What grows is the reply, which has to carry every card. */
export async function run(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const game = new Game();
  if (!(await game.start())) throw new Error('the game did not start');
  timeServer();
  await game.enter();
  fillRoster(game, 50);
  const few = { client: Infinity, whole: Infinity, scroll: Infinity };
  const many = { ...few };
  for (let turn = 0; turn < TURNS; turn++) {
    await measure(game, few);
    const added = fillRoster(game, 500);
    await measure(game, many);
    game.server.world.run(() => consume(game.veteran, added));
  }
  game.stop();
  return [
    { name: 'opening the list of 500 players, against 50', ratio: many.client / few.client, limit: 2 },
    { name: "the same with the local server's work", ratio: many.whole / few.whole, limit: 2.5 },
    { name: 'scrolling it, against the same', ratio: many.scroll / few.scroll, limit: 1.3 },
  ];
}
