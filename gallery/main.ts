import 'pixi.js/unsafe-eval';
import { announceReady } from '../src/engine/boot/announceReady';
import { startEngine } from '../src/engine/boot/startEngine';
import { setPlatform } from '../src/engine/platform/current';
import { PagePlatform } from '../src/engine/platform/PagePlatform';
import { showList } from './showList';
import { showPrefab } from './showPrefab';

const { searchParams } = new URL(location.href);
const module = searchParams.get('module');
const path = searchParams.get('path');

setPlatform(new PagePlatform());
if (module && path) {
  await startEngine({ fontUrl: '/content/font.woff2', background: 0x14532d });
  await showPrefab(module, path);
} else {
  await showList(document.body);
}
await announceReady();
