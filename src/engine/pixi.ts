import './navigator';
// Hosts refuse `eval`; this makes the library do without it.
import 'pixi.js/unsafe-eval';

export * from 'pixi.js';
