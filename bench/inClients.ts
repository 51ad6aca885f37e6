import { fork } from 'node:child_process';
import { Game } from '../tests/play/harness/Game';

/** A process holds one client, so several share the matches. Each is told its share by this variable. */
const CLIENTS = 4;
const SHARE = 'MATCHES_OF_THIS_CLIENT';

interface Played {
  /** The goals that the client has counted, and the server's. */
  counted: number[];
  settled: number[];
}

/** Matches that are played through the real client. */
export interface Matches<Match> {
  list(): Match[];
  play(game: Game, match: Match): Promise<Played>;
  /** The line that plays one again. */
  line(match: Match): string;
}

/** Answers how many were sound before one was not: its client is of no more use. */
async function playShare<Match>(share: Match[], { play, line }: Matches<Match>): Promise<number> {
  const { error } = console;
  const faults: unknown[] = [];
  console.error = (...texts) => faults.push(texts.join(' '));
  const game = new Game();
  await game.start();
  await game.enter();
  for (const [index, match] of share.entries()) {
    try {
      const { counted, settled } = await play(game, match);
      if (`${counted}` !== `${settled}`) faults.push(`The client has counted ${counted}, the server ${settled}.`);
    } catch (thrown) {
      faults.push(thrown);
    }
    if (!faults.length) continue;
    error(`${line(match)}:`, ...faults);
    return index;
  }
  return share.length;
}

/** Runs this bench once more, for one share. */
const inProcess = (share: unknown[]) =>
  new Promise<number>(done => {
    const env = { ...process.env, [SHARE]: JSON.stringify(share) };
    const child = fork(process.argv[1], process.argv.slice(2), { env });
    child.on('message', sound => done(Number(sound)));
    child.on('close', () => done(0));
  });

async function countUnsound(share: unknown[]): Promise<number> {
  if (share.length === 0) return 0;
  const sound = await inProcess(share);
  return sound === share.length ? 0 : 1 + (await countUnsound(share.slice(sound + 1)));
}

/** Plays them all: each must reach the server's score with nothing logged. */
export async function playInClients<Match>(what: string, matches: Matches<Match>) {
  const own = process.env[SHARE];
  if (own !== undefined) return playShare<Match>(JSON.parse(own), matches);
  const list = matches.list();
  const shares = Array.from({ length: CLIENTS }, (_, each) => list.filter((_match, i) => i % CLIENTS === each));
  const unsound = await Promise.all(shares.map(countUnsound));
  const ratio = unsound.reduce((sum, count) => sum + count, 0);
  return [{ name: `${what} of ${list.length} without a sound end`, ratio, limit: 0 }];
}
