import { pageHook } from '../src/start/pageHook';
import { Explorer } from '../tests/explore/Explorer';
import { Game } from '../tests/play/harness/Game';

/** After so many, he has been nearly everywhere that he ever gets. */
const MOVES = 6000;
const TOURS = 3;

/** What a tour of the whole game leaves behind, in client and server. The first ones load code and fill the caches. */
export async function run() {
  const game = new Game();
  if (!(await game.start())) throw new Error('the game did not start');
  const heaps: number[] = [];
  await new Explorer(game, 'veteran').enter(['activity all']);
  for (let tour = 0; tour < TOURS; tour++) {
    const explorer = new Explorer(game, 'veteran');
    await explorer.explore({ moves: MOVES });
    if (explorer.findings.moves < MOVES) throw new Error(`the tour ended early: ${explorer.findings.faults[0]?.fault}`);
    pageHook.closeAll();
    await game.advance(10);
    globalThis.gc!();
    heaps.push(process.memoryUsage().heapUsed);
  }
  game.stop();
  return [
    {
      name: 'memory after a further tour of the game, against before',
      ratio: heaps.at(-1)! / heaps.at(-2)!,
      limit: 1.05,
    },
  ];
}
