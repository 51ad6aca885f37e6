import 'pixi.js/unsafe-eval';
import { Application } from 'pixi.js';

const application = new Application();
await application.init({ resizeTo: window, background: '#14532d' });
document.body.append(application.canvas);
(window as unknown as { __ready: boolean }).__ready = true;
