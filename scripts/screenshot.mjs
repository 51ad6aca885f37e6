import { parseArgs } from 'node:util';
import { installPackages } from './run.mjs';

const USAGE = `Opens a page of the running build in Chromium and writes a picture of it.

  npm run screenshot -- --out FILE.png [--path PATH | --user NAME [--open MODULE:VIEW]] [--tap NODE]... [--wait MS]
                        [--size 750x1334] [--url ADDRESS]

  --path   address below the server: "" is the game, "gallery/?module=common&path=Toast" a page of the gallery
  --user   enters the game as "new" or as "veteran", who has every function open
  --open   enters, too, and opens a view, whatever leads to it: MODULE:VIEW, its arguments behind it as JSON, as in
           'common:Toast ["你好"]'
  --tap    path of a node to tap once it is there; may be given several times, done in order
  --wait   how long to wait after the page is ready and after each tap; 500 when left out
  --url    takes a server that runs already, in place of building and starting one`;

const { values } = parseArgs({
  options: {
    path: { type: 'string', default: '' },
    out: { type: 'string' },
    user: { type: 'string' },
    open: { type: 'string' },
    tap: { type: 'string', multiple: true, default: [] },
    wait: { type: 'string', default: '500' },
    size: { type: 'string', default: '750x1334' },
    url: { type: 'string' },
    help: { type: 'boolean' },
  },
});
if (values.help || !values.out) {
  console.log(USAGE);
  process.exit(values.help ? 0 : 1);
}

await installPackages();
const { launchChromium } = await import('./chromium.mjs');
const { openGame } = await import('./GamePage.mjs');

async function startServer() {
  const { buildForRun } = await import('./builds.mjs');
  const { serveForRun } = await import('./serve.mjs');
  return (await serveForRun(await buildForRun(false))).address;
}

async function openView(page, text) {
  const [, module, path, args] = /^([^:]+):(\S+)\s*(.*)$/s.exec(text) ?? [];
  if (!path) throw new Error(`--open wants MODULE:VIEW, not "${text}".`);
  await page.open(path, module, ...JSON.parse(args || '[]'));
  await page.wait(Number(values.wait));
}

const user = values.user ?? (values.open && 'veteran');
const address = values.url ?? (await startServer());
const browser = await launchChromium();
try {
  const [width, height] = values.size.split('x').map(Number);
  const page = await openGame(browser, `${address.replace(/\/$/, '')}/${values.path}`, { width, height });
  if (user) await page.enter(user, user);
  await page.wait(Number(values.wait));
  if (values.open) await openView(page, values.open);
  for (const node of values.tap) {
    await page.tap(node);
    await page.wait(Number(values.wait));
  }
  await page.screenshot(values.out);
  for (const error of page.errors) console.error(`In the page: ${error}`);
  console.log(`Wrote ${values.out}`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  await browser.close();
}
process.exit();
