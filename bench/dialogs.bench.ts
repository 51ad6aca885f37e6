import { gcore } from '../src/core/gcore';
import { Document, openDocument } from '../src/platform/entry/AgreementPrompt';
import { Game } from '../tests/play/harness/Game';

const TIMES = 500;
/** Until caches are full and code is compiled. */
const WARM_UP = 3;

async function openAndClose(game: Game): Promise<void> {
  for (let i = 0; i < TIMES; i++) {
    openDocument(Document.ageRating);
    await game.waitFor('prefab_useragreement/window');
    gcore.uiMgr.closeAllDialog();
    await game.advance(0.1);
  }
}

function bytesInUse(): number {
  globalThis.gc!();
  return process.memoryUsage().heapUsed;
}

/** What 500 dialogs leave in memory. */
export async function run(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const game = new Game();
  if (!(await game.start())) throw new Error('the game did not start');
  for (let round = 0; round < WARM_UP; round++) await openAndClose(game);
  const before = bytesInUse();
  await openAndClose(game);
  const ratio = bytesInUse() / before;
  game.stop();
  return [{ name: 'memory after 500 more dialogs, against before', ratio, limit: 1.01 }];
}
