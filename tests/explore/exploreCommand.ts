import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { screen } from '../../src/engine/scene/Screen';
import { Game } from '../play/harness/Game';
import { type Entrance, Explorer } from './Explorer';
import { listViews } from './listViews';
import { UNANSWERED, Weather } from './Weather';
import { ways } from './ways';

const USAGE = `A player without a screen tries whatever he can reach, and tells what went wrong and how he got there.

  npm run explore -- [--user NAME] [--from MODULE:VIEW]... [--gm COMMAND]... [--moves COUNT | --minutes COUNT]
                     [--seed NUMBER] [--weather] [--hasty] [--height UNITS]

  --user   "veteran" when left out; "new" or any new name begins the game
  --from   keeps him within a feature: he opens this view whenever he is back at home. Its arguments follow as a JSON list,
           as in 'common:Dialog [null, null, "提示", "你好"]'. Several are explored one after the other.
           The plaza's scenes are walked into: ${Object.keys(ways).join(', ')}
  --gm     a command of the developer console, before he begins: 'clock 3d', or 'street brazil' for the second town
  --moves  how many he makes: 1000 in the whole game, 150 for each --from
  --seed   the same one gives the same moves
  --minutes  how long he plays by the game's clock, in place of --moves
  --height  of the screen, which is 750 wide: 1334 when left out
  --weather  at random moments the connection lags, is cut or dies without a word, and the server is restarted
  --hasty  the line is slow, and he presses on while his last tap is still being answered

At the end, what the client knows of the player must be what the server has.`;

/** Milliseconds for each way. */
const SLOW_LINE = 300;

const { values } = parseArgs({
  options: {
    user: { type: 'string', default: 'veteran' },
    from: { type: 'string', multiple: true, default: [] },
    gm: { type: 'string', multiple: true, default: [] },
    moves: { type: 'string' },
    minutes: { type: 'string' },
    height: { type: 'string', default: '1334' },
    weather: { type: 'boolean' },
    hasty: { type: 'boolean' },
    seed: { type: 'string', default: '1' },
    help: { type: 'boolean' },
  },
});

function readEntrance(text: string): Entrance {
  const [, module, path, args] = /^([^:]+):(\S+)\s*(.*)$/s.exec(text) ?? [];
  if (!path) throw new Error(`--from wants MODULE:VIEW, not "${text}".`);
  return { module, path, args: JSON.parse(args || '[]'), way: ways[text] };
}

function readCount(text: string): number {
  if (!/^\d+$/.test(text)) throw new Error(`"${text}" is no number.`);
  return Number(text);
}

async function explore(dataDir?: string): Promise<boolean> {
  const entrances = values.from.map(readEntrance);
  const moves = readCount(values.moves ?? (entrances.length ? '150' : '1000'));
  const length = values.minutes ? { minutes: readCount(values.minutes) } : { moves };
  const game = new Game({ seed: readCount(values.seed), dataDir });
  screen.setWindow(screen.design.width, readCount(values.height));
  if (!(await game.start())) return false;
  if (values.hasty) game.network.delay = SLOW_LINE;
  const explorer = new Explorer(game, values.user, values.weather ? UNANSWERED : undefined, values.hasty);
  await explorer.enter(values.gm);
  const weather = new Weather(game, what => explorer.findings.happen(`(${what})`));
  if (values.weather) weather.start();
  for (const entrance of entrances.length ? entrances : [undefined]) await explorer.explore(length, entrance);
  weather.calm();
  await explorer.compare();

  const { faults, reached } = explorer.findings;
  for (const { fault, way } of faults)
    console.log([`\n✗ ${fault}`, ...way.map(move => `    ← ${move}`).reverse()].join('\n'));
  const isMeant = (view: string) =>
    !entrances.length || entrances.some(({ module }) => view.startsWith(`${module.toLowerCase()}:`));
  const missed = (await listViews()).filter(view => isMeant(view) && !reached.has(view));
  if (missed.length) console.log(`\nNever reached: ${missed.join(' ')}`);
  if (values.weather) console.log(`\n${weather.troubles} troubles with the connection.`);
  console.log(`\n${explorer.findings.moves} moves, ${reached.size} views, ${faults.length} faults.`);
  return faults.length === 0;
}

/** Answers whether all was well. */
export async function exploreCommand(): Promise<boolean> {
  if (values.help) {
    console.log(USAGE);
    return true;
  }
  if (!values.weather) return explore();
  const dataDir = mkdtempSync(join(tmpdir(), 'explore-'));
  // Windows removes no file that is open: there it stays, as any temporary one.
  return explore(dataDir).finally(() => rm(dataDir, { recursive: true }).catch(() => {}));
}
