import { photos } from '../draw/photos';
import { SceneRenderer } from '../draw/SceneRenderer';
import { font } from '../draw/text/Font';
import { startInput } from '../input/domInput';
import { WebGLRenderer } from '../pixi';
import { director } from '../scene/Director';
import { screen } from '../scene/Screen';
import { app } from './app';
import { FrameLoop } from './FrameLoop';

export interface EngineOptions {
  /** The element that the game fills; the page's body when absent. */
  parent?: HTMLElement;
  /** An existing canvas; otherwise one is made in `parent`. */
  canvas?: HTMLCanvasElement;
  /** Addresses of the font files. They are there before the first text is drawn. */
  fontUrls?: string[];
  /** 0xrrggbb behind everything. */
  background?: number;
}

export interface Engine {
  readonly canvas: HTMLCanvasElement;
  /** Frames a second at most. */
  frameRate: number;
  /** Ends the frames and gives the canvas's resources back. The scene stays. */
  stop(): void;
}

/** More pixels than these cost time that nobody sees. */
const HIGHEST_PIXEL_RATIO = 2;

/** Starts drawing and moving the scene in a page. */
export async function startEngine(options: EngineOptions = {}): Promise<Engine> {
  const parent = options.parent ?? options.canvas?.parentElement ?? document.body;
  const canvas = options.canvas ?? parent.appendChild(document.createElement('canvas'));
  screen.pixelRatio = Math.min(window.devicePixelRatio || 1, HIGHEST_PIXEL_RATIO);
  const renderer = new WebGLRenderer();
  const fontReady = font.load(options.fontUrls);
  await renderer.init({
    canvas,
    width: parent.clientWidth || window.innerWidth,
    height: parent.clientHeight || window.innerHeight,
    resolution: screen.pixelRatio,
    autoDensity: true,
    antialias: true,
    background: options.background ?? 0,
    // Without this the library would load its own input, accessibility and DOM parts.
    manageImports: false,
  });
  await fontReady;

  const resize = (): void => {
    const { clientWidth: width, clientHeight: height } = parent;
    if (!width || !height) return;
    renderer.resize(width, height);
    screen.setWindow(width, height);
  };
  resize();
  const sizes = new ResizeObserver(resize);
  sizes.observe(parent);
  const seen = (): void => app.emit(document.hidden ? 'hide' : 'show');
  document.addEventListener('visibilitychange', seen);
  const pressed = ({ key }: KeyboardEvent): void => app.emit('keyDown', key);
  document.addEventListener('keydown', pressed);

  const scene = new SceneRenderer(renderer);
  photos.take = (view, area) => scene.photograph(view, area);
  const leaveDraw = director.onPhase('draw', () => scene.draw());
  const loop = new FrameLoop(seconds => director.step(seconds));
  loop.start();
  const stopInput = startInput(canvas);
  return {
    canvas,
    get frameRate() {
      return loop.frameRate;
    },
    set frameRate(value: number) {
      loop.frameRate = value;
    },
    stop() {
      loop.stop();
      stopInput();
      leaveDraw();
      photos.take = undefined;
      sizes.disconnect();
      document.removeEventListener('visibilitychange', seen);
      document.removeEventListener('keydown', pressed);
      renderer.destroy();
    },
  };
}
