/*
 * Checks how UIResize fits the design size to upright and wide windows.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Node } from '../../engine/scene/Node';
import { screen } from '../../engine/scene/Screen';
import { Logger } from '../log/Logger';
import { UIResize } from './UIResize';

vi.spyOn(Logger, 'info').mockImplementation(() => {});

// The screen is shared, so each test hands it back as 750 by 1334.
afterEach(() => {
  screen.setDesign(750, 1334, 'fixedWidth');
  screen.setWindow(750, 1334);
});

// Upright keeps the width: 750 × 2400 / 1080 = 1666.67 high. Wide keeps the height: 1334 × 2400 /
// 1080 = 2964.44 wide.
it.each([
  [750, 1334, 750, 1334, true],
  [1080, 2400, 750, 1666.67, true],
  [2400, 1080, 2964.44, 1334, false],
])('fits the design to a window of %d by %d', (windowWidth, windowHeight, width, height, portrait) => {
  screen.setWindow(windowWidth, windowHeight);
  const resize = new Node().add(UIResize);
  resize.init();
  expect(resize.portrait).toBe(portrait);
  expect(resize.node.width).toBeCloseTo(width, 2);
  expect(screen.design.height).toBeCloseTo(height, 2);
});
