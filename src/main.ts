import 'pixi.js/unsafe-eval';
import { HttpBundleSource } from './engine/assets/HttpBundleSource';
import { PagePictureMaker } from './engine/assets/PagePictureMaker';
import { announceReady } from './engine/boot/announceReady';
import { startEngine } from './engine/boot/startEngine';
import { setPlatform } from './engine/platform/current';
import { PagePlatform } from './engine/platform/PagePlatform';
import { pageHook } from './start/pageHook';
import { startClient } from './start/startClient';

/** No `await` at the top: features are loaded meanwhile, and they wait for the file that this one is built into. */
async function start(): Promise<void> {
  setPlatform(new PagePlatform());
  const engine = await startEngine({ fontUrls: ['/content/latin.woff2', '/content/font.woff2'], background: 0x14532d });
  await startClient({
    source: new HttpBundleSource('/content'),
    pictures: new PagePictureMaker(),
    page: window,
    setFrameRate: fps => {
      engine.frameRate = fps;
    },
  });
  await announceReady(pageHook);
}

void start();
