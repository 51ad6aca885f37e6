import 'pixi.js/unsafe-eval';
import { announceReady } from '../src/engine/boot/announceReady';
import { startEngine } from '../src/engine/boot/startEngine';
import { setPlatform } from '../src/engine/platform/current';
import { PagePlatform } from '../src/engine/platform/PagePlatform';
import { PrefabList } from './PrefabList';
import { showFault } from './showFault';
import { showPrefab } from './showPrefab';
import { startServices } from './startServices';

const { searchParams } = new URL(location.href);
const module = searchParams.get('module') ?? 'gallery';
const path = searchParams.get('path') ?? 'kit';

const element = (id: string) => document.getElementById(id)!;
const list = new PrefabList(element('list'), `${module}/${path}`);

/** No `await` at the top: features are loaded meanwhile, and they wait for the file that this one is built into. */
async function start(): Promise<void> {
  setPlatform(new PagePlatform());
  const isListed = list.open();
  await startEngine({
    parent: element('screen'),
    fontUrls: ['/content/latin.woff2', '/content/font.woff2'],
    background: 0x14532d,
  });
  await startServices();
  await showPrefab(module, path);
  await isListed;
  if (!searchParams.has('path')) openList();
  await announceReady();
}

/** On a narrow page it lies over the screen. */
function openList(): void {
  location.replace('#list');
  list.focus();
}

start().catch(error => {
  showFault('This page could not be shown', error);
  throw error;
});
