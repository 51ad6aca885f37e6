import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { installPackages } from './run.mjs';

const USAGE = `Works the game in Chromium, step by step, and writes pictures of it.

  npm run screenshot -- --out FILE.png [--url ADDRESS] STEP...
  npm run screenshot -- --out shots/bag.png --gm 'item box_gold 5' --open bag:prefab_bag --shot --tap 使用 --open 'common:Toast ["你好"]'

Steps may be given any number of times, and are done in order. The game is entered as "veteran" unless --user or --path
comes first. A picture is taken before each --open, --prefab, --path and --size, and at the end. Of several pictures,
FILE.png is the contact sheet, and each lies beside it in full size as FILE-1.png, FILE-2.png ...

  --open MODULE:VIEW [ARGUMENTS]  closes what is open and opens a view, whatever leads to it; arguments are a JSON list
  --prefab MODULE:PATH            a prefab by itself, in the gallery
  --path ADDRESS                  any page below the server; "" is the login screen
  --user NAME                     enters as "new", "veteran" or under a new name
  --tap NODE                      taps a node once it is there. NODE is the end of its path, or the text of a label
  --type 'NODE TEXT'              writes into a field
  --drag=DX,DY,SECONDS[,X,Y]      draws a finger from the screen's middle, or from X,Y, and holds it; y grows upwards
  --gm 'COMMAND ...'              as in the developer console: 'diam 100', 'clock 3d'
  --close                         closes all panels and dialogs
  --see NODE                      waits until a node shows
  --play SECONDS                  plays on as fast as the machine can; the server's clock does not hurry
  --wait MS                       lets real time pass
  --shot                          a picture, now
  --strip COUNTxSECONDS           so many pictures, so far apart in game time: 8x0.5
  --size HEIGHT | WIDTHxHEIGHT    another screen; 750x1334 at first, the highest phones are 1670

  --url  takes a server that runs already, in place of building and starting one`;

const WITH_VALUE = 'open prefab path user tap type drag gm see play wait strip size'.split(' ');
const steps = {
  ...Object.fromEntries(WITH_VALUE.map(name => [name, { type: 'string', multiple: true }])),
  close: { type: 'boolean', multiple: true },
  shot: { type: 'boolean', multiple: true },
};
const { values, tokens } = parseArgs({
  options: { ...steps, out: { type: 'string' }, url: { type: 'string' }, help: { type: 'boolean' } },
  tokens: true,
});
if (values.help || !values.out) {
  console.log(USAGE);
  process.exit(values.help ? 0 : 1);
}

await installPackages();
const { launchChromium } = await import('./chromium.mjs');
const { contactSheet } = await import('./screenshot/contactSheet.mjs');
const { Shooting } = await import('./screenshot/Shooting.mjs');

async function startServer() {
  const { buildForRun } = await import('./builds.mjs');
  const { serveForRun } = await import('./serve.mjs');
  const showsGallery = values.prefab || values.path?.some(path => path.startsWith('gallery'));
  const out = await buildForRun(false, ['client', 'server', ...(showsGallery ? ['gallery'] : [])]);
  return (await serveForRun(out)).address;
}

async function write(browser, pictures) {
  mkdirSync(dirname(values.out), { recursive: true });
  writeFileSync(values.out, pictures.length === 1 ? pictures[0].png : await contactSheet(browser, pictures));
  console.log(`Wrote ${values.out}`);
  if (pictures.length === 1) return;
  for (const [i, { png }] of pictures.entries()) writeFileSync(values.out.replace(/(\.png)?$/, `-${i + 1}.png`), png);
  console.log(`and beside it: ${pictures.map(({ name }) => name).join(', ')}`);
}

const [address, browser] = await Promise.all([values.url ?? startServer(), launchChromium()]);
const shooting = new Shooting(browser, address);
try {
  await shooting.run(tokens.filter(({ name }) => name in steps).map(({ name, value }) => [name, value]));
} catch (error) {
  shooting.faults.push(error.message);
}
if (shooting.pictures.length) await write(browser, shooting.pictures);
await browser.close();
for (const fault of shooting.faults) console.error(fault);
process.exit(shooting.faults.length ? 1 : 0);
