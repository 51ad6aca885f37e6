import type { PointData } from '../pixi';
import { screen } from '../scene/Screen';
import { openDomTextField } from './domTextField';
import { touches } from './TouchHub';
import { provideTextFields } from './textField';

/** Brings the first finger, or the mouse, on the canvas to the engine, and gives edit boxes their input elements. Gives back the way to stop. */
export function startInput(canvas: HTMLCanvasElement): () => void {
  const ending = new AbortController();
  const options = { signal: ending.signal };
  let finger: number | null = null;

  const toScreen = (event: PointerEvent): PointData => {
    const area = canvas.getBoundingClientRect();
    return {
      x: ((event.clientX - area.left) / area.width) * screen.width,
      y: (1 - (event.clientY - area.top) / area.height) * screen.height,
    };
  };
  const cancel = () => {
    if (finger !== null) touches.cancel();
    finger = null;
  };

  canvas.style.touchAction = 'none';
  canvas.addEventListener(
    'pointerdown',
    event => {
      if (finger !== null || event.button !== 0) return;
      finger = event.pointerId;
      // The end of a touch arrives also when the finger has left the canvas.
      canvas.setPointerCapture(finger);
      touches.press(toScreen(event));
    },
    options,
  );
  canvas.addEventListener(
    'pointermove',
    event => {
      if (event.pointerId === finger) touches.move(toScreen(event));
    },
    options,
  );
  canvas.addEventListener(
    'pointerup',
    event => {
      if (event.pointerId !== finger) return;
      finger = null;
      touches.release(toScreen(event));
      // At once: some browsers open keyboards, pages and the clipboard only within the event itself.
      touches.step();
    },
    options,
  );
  canvas.addEventListener(
    'pointercancel',
    event => {
      if (event.pointerId === finger) cancel();
    },
    options,
  );
  window.addEventListener('blur', cancel, options);
  provideTextFields(request => openDomTextField(canvas, request));
  return () => {
    ending.abort();
    provideTextFields(null);
  };
}
