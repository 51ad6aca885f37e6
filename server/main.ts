import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { contentSource } from '../content';
import { readFont } from '../content/font';
import { listPrefabs } from '../content/prefabList';
import { HttpPort } from './http/HttpPort';
import { LocalServer } from './LocalServer';
import { realClock } from './world/realClock';

const { values } = parseArgs({
  options: {
    port: { type: 'string' },
    host: { type: 'string', default: 'localhost' },
    data: { type: 'string', default: '.data' },
  },
});

const USUAL_PORT = 8080;
const PORTS_TO_TRY = 20;

const built = dirname(dirname(fileURLToPath(import.meta.url)));
const server = new LocalServer({
  dataDir: resolve(values.data),
  clock: realClock,
  content: contentSource,
  files: {
    '/content/font.woff2': readFont,
    '/content/prefabs.json': async () => JSON.stringify(await listPrefabs()),
  },
  pages: { '/gallery/': join(built, 'gallery'), '/': join(built, 'client') },
});
const http = new HttpPort(server);

/** A port that was asked for is taken or refused; the usual one gives way to the next that is free. */
async function openPort(): Promise<number> {
  const wanted = values.port === undefined ? undefined : Number(values.port);
  if (wanted !== undefined && !(Number.isInteger(wanted) && wanted >= 0 && wanted < 65536))
    throw new Error(`${values.port} is no port.`);
  const first = wanted ?? USUAL_PORT;
  const last = wanted ?? USUAL_PORT + PORTS_TO_TRY - 1;
  for (let port = first; port <= last; port++) {
    try {
      return await http.open(port, values.host);
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
      console.log(`Port ${port} is taken.`);
    }
  }
  throw new Error('Choose another port with: npm start -- --port NUMBER');
}

function stop(): void {
  http.close();
  server.stop();
}

process.on('SIGINT', stop);
process.on('SIGTERM', stop);

try {
  const port = await openPort();
  console.log(
    `The game is at http://${values.host}:${port}/ and the gallery at http://${values.host}:${port}/gallery/`,
  );
  console.log(`Accounts are kept in ${resolve(values.data)}`);
} catch (error) {
  console.error(`The server could not start: ${(error as Error).message}`);
  stop();
  process.exitCode = 1;
}
