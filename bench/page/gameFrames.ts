// Each of these is sent into the page of a running game by itself, and can use nothing else of this file.

declare const window: Window & {
  __game: { play(seconds: number): Promise<void>; draw(): void };
  __graphics: { drawCalls: number; textures: number };
};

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

/** Answers the draw calls of each frame, and marks its begin and end for `busyTimes`. Still frames are only drawn. */
export async function playFrames({ count, isStill }: { count: number; isStill: boolean }): Promise<number[]> {
  const drawCalls: number[] = [];
  const gl = document.querySelector('canvas')!.getContext('webgl2')!;
  for (let i = 0; i < count; i++) {
    window.__graphics.drawCalls = 0;
    performance.mark('begin');
    const loadsHadTheirTurn = isStill ? window.__game.draw() : window.__game.play(1 / 60);
    performance.mark('end');
    drawCalls.push(window.__graphics.drawCalls);
    // Else the graphics fall behind, and some later frame pays for catching up.
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
    await (loadsHadTheirTurn ?? new Promise(done => setTimeout(done)));
  }
  performance.clearMarks();
  return drawCalls;
}
