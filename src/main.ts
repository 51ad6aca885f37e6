import 'pixi.js/unsafe-eval';
import { slots } from './core/slots';
import { HttpBundleSource } from './engine/assets/HttpBundleSource';
import { PagePictureMaker } from './engine/assets/PagePictureMaker';
import { announceReady } from './engine/boot/announceReady';
import { startEngine } from './engine/boot/startEngine';
import { platform, setPlatform } from './engine/platform/current';
import { PagePlatform } from './engine/platform/PagePlatform';
import { ZipLoader } from './platform/update/ZipLoader';
import { pageHook } from './start/pageHook';
import { startClient } from './start/startClient';

/** No `await` at the top: features are loaded meanwhile, and they wait for the file that this one is built into. */
async function start(): Promise<void> {
  // The package of a mini game or an app puts what it is, and its ways to the host, into the page before the game.
  const { packaging, ...ways } = Reflect.get(globalThis, 'gameHost') ?? {};
  setPlatform(new PagePlatform(packaging));
  const engine = await startEngine({ fontUrls: ['/content/latin.woff2', '/content/font.woff2'], background: 0x14532d });
  const source = new ZipLoader('/content/remote', new HttpBundleSource('/content'));
  if (platform().system.kind !== 'native') slots.loadPackedBundles = () => source.init();
  Object.assign(slots, ways);
  await startClient({
    source,
    pictures: new PagePictureMaker(),
    page: window,
    setFrameRate: fps => {
      engine.frameRate = fps;
    },
  });
  document.querySelector('#late')?.remove();
  // The page counts here how often it has loaded anew because this code was lost.
  history.replaceState(null, '');
  await announceReady(pageHook);
}

void start();
