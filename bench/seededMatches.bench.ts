import { fork } from 'node:child_process';
import { Game } from '../tests/play/harness/Game';
import { playSeeded } from '../tests/play/harness/seededMatch';

const MATCHES = 1000;
/** A process holds one client, so several share the seeds. Each is told its share by this variable. */
const SHARES = 4;
const SHARE = 'SEEDED_MATCHES_SHARE';

/** Answers how many of its matches were sound. After one that was not, its client is of no more use. */
async function playShare(share: number): Promise<number> {
  const { error } = console;
  const faults: unknown[] = [];
  console.error = (...texts) => faults.push(texts.join(' '));
  const game = new Game();
  await game.start();
  await game.enter();
  let sound = 0;
  for (let seed = share; seed < MATCHES; seed += SHARES) {
    try {
      const { counted, settled } = await playSeeded(game, seed);
      if (`${counted}` !== `${settled}`) faults.push(`The client has counted ${counted}, the server ${settled}.`);
    } catch (thrown) {
      faults.push(thrown);
    }
    if (faults.length) {
      error(`Seed ${seed}:`, ...faults);
      break;
    }
    sound++;
  }
  return sound;
}

/** Runs this bench once more, for one share. */
const inProcess = (share: number) =>
  new Promise<number>(done => {
    const child = fork(process.argv[1], process.argv.slice(2), { env: { ...process.env, [SHARE]: `${share}` } });
    child.on('message', sound => done(Number(sound)));
    child.on('close', () => done(0));
  });

/** Seeded matches through the real client, with random choices: each must reach the server's score with nothing logged. */
export async function run() {
  const share = process.env[SHARE];
  if (share !== undefined) return playShare(Number(share));
  const counts = await Promise.all(Array.from({ length: SHARES }, (_, each) => inProcess(each)));
  const sound = counts.reduce((sum, count) => sum + count, 0);
  return [{ name: `matches of ${MATCHES} that were not played to a sound end`, ratio: MATCHES - sound, limit: 0 }];
}
