import 'pixi.js/unsafe-eval';
import { announceReady } from './engine/boot/announceReady';
import { startEngine } from './engine/boot/startEngine';
import { setPlatform } from './engine/platform/current';
import { PagePlatform } from './engine/platform/PagePlatform';

setPlatform(new PagePlatform());
await startEngine({ fontUrl: '/content/font.woff2', background: 0x14532d });
await announceReady();
