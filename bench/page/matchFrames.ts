// Each of these is sent into the page of a running game by itself, and can use nothing else of this file.

declare const window: Window & {
  __game: { play(seconds: number): Promise<void> };
  __graphics: { drawCalls: number; textures: number };
};

/** Of each frame: its milliseconds and its draw calls. */
export interface Frames {
  times: number[];
  drawCalls: number[];
}

/** Before the page loads. */
export function countGraphics(): void {
  const counts = { drawCalls: 0, textures: 0 };
  window.__graphics = counts;
  const count = (name: string, what: keyof typeof counts, by: number) => {
    const original = Reflect.get(WebGL2RenderingContext.prototype, name);
    Reflect.set(WebGL2RenderingContext.prototype, name, function (this: unknown, ...args: unknown[]) {
      counts[what] += by;
      return original.apply(this, args);
    });
  };
  for (const name of ['drawElements', 'drawArrays', 'drawElementsInstanced']) count(name, 'drawCalls', 1);
  count('createTexture', 'textures', 1);
  count('deleteTexture', 'textures', -1);
}

export const texturesHeld = (): number => window.__graphics.textures;

/** From now on only `playFrames` moves the game. */
export function takeOverFrames(): void {
  window.requestAnimationFrame = () => 0;
}

/** Also marks where each frame begins and ends, for `busyTimes`. */
export async function playFrames(count: number): Promise<Frames> {
  const frames: Frames = { times: [], drawCalls: [] };
  for (let i = 0; i < count; i++) {
    window.__graphics.drawCalls = 0;
    performance.mark('begin');
    const start = performance.now();
    const loadsHadTheirTurn = window.__game.play(1 / 60);
    frames.times.push(performance.now() - start);
    performance.mark('end');
    frames.drawCalls.push(window.__graphics.drawCalls);
    await loadsHadTheirTurn;
  }
  performance.clearMarks();
  return frames;
}
