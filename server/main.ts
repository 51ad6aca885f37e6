import { mkdirSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { contentSource } from '../content';
import { fontFiles } from '../content/font';
import { listPrefabs } from '../content/prefabList';
import { guardLog } from './guardLog';
import { addressesOf } from './http/addresses';
import { HttpPort } from './http/HttpPort';
import { LocalServer } from './LocalServer';
import { realClock } from './world/realClock';
import { lockFolder } from './world/save/lockFolder';

const USUAL_PORT = 8080;
const PORTS_TO_TRY = 20;
const ONLY_THIS_MACHINE = /^(localhost|127(\.\d+){3}|::1)$/;

interface Options {
  host: string;
  port?: string;
  data: string;
  /** Names that the server is reached by, beyond the machine's own. */
  name: string[];
  /** Opens the developer console's commands to players on other machines. */
  gm: boolean;
  /** The folder of updates for installed apps. */
  updates?: string;
}

function readOptions(): Options {
  const { values } = parseArgs({
    options: {
      port: { type: 'string' },
      host: { type: 'string', default: '127.0.0.1' },
      data: { type: 'string', default: '.data' },
      name: { type: 'string', multiple: true, default: [] },
      updates: { type: 'string' },
      gm: { type: 'boolean', default: false },
    },
  });
  return values;
}

function makeServer(dataDir: string, { host, gm, updates }: Options): LocalServer {
  const built = dirname(dirname(fileURLToPath(import.meta.url)));
  mkdirSync(dataDir, { recursive: true });
  lockFolder(dataDir);
  return new LocalServer({
    dataDir,
    clock: realClock,
    updates: updates && resolve(updates),
    allowsCommands: gm || ONLY_THIS_MACHINE.test(host),
    content: contentSource,
    files: {
      ...fontFiles,
      '/content/prefabs.json': async () => JSON.stringify(await listPrefabs()),
    },
    pages: { '/gallery/': join(built, 'gallery'), '/': join(built, 'client') },
  });
}

/** A port that was asked for has to be free; the usual one gives way to the next that is. */
async function openPort(http: HttpPort, { host, port }: Options): Promise<number> {
  const wanted = port === undefined ? undefined : Number(port);
  if (wanted !== undefined && !(Number.isInteger(wanted) && wanted >= 0 && wanted < 65536))
    throw new Error(`${port} is no port.`);
  const first = wanted ?? USUAL_PORT;
  const last = wanted ?? USUAL_PORT + PORTS_TO_TRY - 1;
  for (let next = first; next <= last; next++) {
    try {
      return await http.open(next, host);
    } catch (error) {
      const { code } = error as NodeJS.ErrnoException;
      // Windows keeps whole ranges of ports to itself.
      if (code === 'EACCES' && wanted === undefined) return http.open(0, host);
      if (code !== 'EADDRINUSE') throw error;
      if (next < last) console.log(`Port ${next} is taken.`);
    }
  }
  throw new Error(`port ${last} is taken. Choose another one with: npm start -- --port NUMBER`);
}

async function start(): Promise<void> {
  const options = readOptions();
  const dataDir = resolve(options.data);
  const server = makeServer(dataDir, options);
  const http = new HttpPort(server, [options.host, ...options.name]);
  const stop = () => {
    http.close();
    server.stop();
  };
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  try {
    const port = await openPort(http, options);
    const [address, ...others] = addressesOf(options.host, port);
    console.log(`The game is at ${address} and the gallery at ${address}gallery/`);
    if (others.length > 0) console.log(`Other machines reach it at ${others.join(' or ')}`);
    console.log(`Accounts are kept in ${dataDir}`);
  } catch (error) {
    stop();
    throw error;
  }
}

guardLog();
start().catch((error: Error) => {
  console.error(`The server could not start: ${error.message}`);
  process.exitCode = 1;
});
