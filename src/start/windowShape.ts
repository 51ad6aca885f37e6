import { Logger } from '../core/log/Logger';
import { DESIGN, screen } from '../engine/scene/Screen';

/** Windows up to this height for one of width show the whole height of a screen, and room beside it. */
const WIDE = 1.67;

const ratio = (): number => screen.window.height / screen.window.width;

/** Once, at the start. Higher windows keep the project's default. */
export function fitWindow(): void {
  if (ratio() <= WIDE) screen.setDesign(DESIGN.width, DESIGN.height, 'fixedHeight');
}

/** A window is pulled into another shape, and a phone is turned. */
export function followWindow(): void {
  let last = screen.window;
  screen.on('resized', () => {
    // Setting the design tells of a change, too.
    if (screen.window === last) return;
    last = screen.window;
    screen.setDesign(DESIGN.width, DESIGN.height, ratio() <= WIDE ? 'fixedHeight' : 'fixedWidth');
    Logger.info('screenWidth: {}, screenHeight: {}, scale: {}', last.width, last.height, ratio());
  });
}
