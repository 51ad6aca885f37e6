import 'pixi.js/unsafe-eval';
import { gcore } from '../src/core/gcore';
import { announceReady } from '../src/engine/boot/announceReady';
import { startEngine } from '../src/engine/boot/startEngine';
import { onClick } from '../src/engine/input/clicks';
import { setPlatform } from '../src/engine/platform/current';
import { PagePlatform } from '../src/engine/platform/PagePlatform';
import { PrefabList } from './PrefabList';
import { showFault } from './showFault';
import { showPrefab } from './showPrefab';
import { startServices } from './startServices';

const { searchParams } = new URL(location.href);
const module = searchParams.get('module');
const path = searchParams.get('path');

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
  if (module && path) await showPrefab(module, path);
  else await showClub();
  await isListed;
  await announceReady();
}

/** The first screen, with its way to the list. */
async function showClub(): Promise<void> {
  const club = await gcore.uiMgr.changePrefabScene('Gallery', 'gallery', 'club');
  if (!club) throw new Error('The first screen does not come. Does the server still run?');
  onClick(club.find('btn_list')!, () => {
    location.hash = 'list';
    list.focus();
  });
}

start().catch(error => {
  showFault('This page could not be shown', error);
  throw error;
});
