/*
 * Runs real tweens through the director's clock to check the numbering, dropping and stopping in a
 * TweenContainer.
 */
import { expect, it, vi } from 'vitest';
import { Tween } from '../../engine/motion/tween/Tween';
import { director } from '../../engine/scene/Director';
import { Logger } from '../log/Logger';
import { TweenContainer } from './TweenContainer';

vi.spyOn(Logger, 'info').mockImplementation(() => {});

it('stops tweens by their number, or all of them', () => {
  const container = new TweenContainer('test');
  const add = (seconds: number) => {
    const tween = new Tween({ x: 0 }).to(seconds, { x: 1 }).start();
    return { tween, number: container.addTween(tween) };
  };
  const [short, long] = [add(0.1), add(1)];
  // Three steps of 0.1 outlast the short tween, so the next addition drops it; its number 1 is not
  // given again.
  for (let i = 0; i < 3; i++) director.step(0.1);
  const next = add(1);
  expect([short.number, long.number, next.number]).toEqual([1, 2, 3]);
  // Numbers 0 and 9 belong to no tween and are passed over.
  container.stopTween(0);
  container.stopTween(9);
  container.stopTween(2);
  expect([short, long, next].map(({ tween }) => tween.running)).toEqual([false, false, true]);
  container.stopAllTween();
  expect(next.tween.running).toBe(false);
  expect(add(1).number).toBe(1);
});
