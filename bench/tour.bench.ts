import { pageHook } from '../src/start/pageHook';
import { Explorer } from '../tests/explore/Explorer';
import { Game } from '../tests/play/harness/Game';
import { BESIDE } from '../tests/play/harness/windows';
import { Tour } from './Tour';

/** After so many, he has been nearly everywhere that he ever gets. */
const MOVES = 8000;
/** Fewer screens are no tour of the game. */
const FEWEST_STOPS = 150;
/** The first walks fill the caches, and the compiler learns from them. */
const WALKS = { first: 3, further: 5 };

async function heapAtRest(game: Game): Promise<number> {
  pageHook.closeAll();
  await game.advance(10);
  // What a weak reference has given out stays until the turn ends.
  await new Promise(done => setTimeout(done));
  globalThis.gc!();
  return process.memoryUsage().heapUsed;
}

async function explore(game: Game): Promise<void> {
  const explorer = new Explorer(game, 'veteran');
  await explorer.explore({ moves: MOVES });
  if (explorer.findings.moves < MOVES)
    throw new Error(`the explorer ended early: ${explorer.findings.faults[0]?.fault}`);
  pageHook.closeAll();
}

/**
 * What play leaves behind, in client and server. The explorer finds the screens and taps all over them. As he always meets
 * something new, which rightly fills caches, the heap is measured over walks through the same screens.
 */
export async function run() {
  const game = new Game();
  if (!(await game.start())) throw new Error('the game did not start');
  await new Explorer(game, 'veteran').enter(['activity all']);
  const tour = new Tour(game);
  await explore(game);
  const heapAfter = async (walks: number) => {
    for (let walk = 0; walk < walks; walk++) await tour.walk();
    return heapAtRest(game);
  };
  const before = await heapAfter(WALKS.first);
  const after = await heapAfter(WALKS.further);
  const stops = tour.length;
  if (stops < FEWEST_STOPS) throw new Error(`the tour has only ${stops} screens`);
  tour.forget();
  // What was tapped last is kept until something else is.
  game.finger.tap(BESIDE);
  await heapAtRest(game);
  // One of a kind may stay: the window for questions, for one, keeps the last who asked.
  const piled = tour.heldViews().filter((view, i, held) => held.indexOf(view) < i);
  if (piled.length) console.log('Piling up:', [...new Set(piled)].join(', '));
  game.stop();
  return [
    { name: `memory after ${WALKS.further} more tours of ${stops} screens`, ratio: after / before, limit: 1.05 },
    { name: 'ended views that pile up in memory', ratio: piled.length, limit: 0 },
  ];
}
