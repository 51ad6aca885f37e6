/*
 * One engine step on a headless platform shows the scheduler's three phases around a component's
 * update, and the way of a thrown error from the engine through the log to an error callback.
 */
import { expect, it, vi } from 'vitest';
import { setPlatform } from '../engine/platform/current';
import { HeadlessPlatform } from '../engine/platform/HeadlessPlatform';
import { Component } from '../engine/scene/Component';
import { director } from '../engine/scene/Director';
import { Node } from '../engine/scene/Node';
import { core } from './core';
import { fillCore } from './fillCore';
import { TaskScheduler } from './scheduler/TaskScheduler';

for (const kind of ['log', 'error'] as const) vi.spyOn(console, kind).mockImplementation(() => {});

it('runs tasks before components, and brings stray errors into the log', () => {
  setPlatform(new HeadlessPlatform());
  fillCore();
  const order: string[] = [];
  class Other extends Component {
    override update(): void {
      order.push('component');
      throw new Error('stray');
    }
  }
  const node = new Node('PersistRootNode');
  // Joins the node ahead of the scheduler, yet updates after it: the scheduler's `updateOrder` of
  // -1000 decides, not the order of adding.
  node.add(Other);
  core.scheduler = node.add(TaskScheduler);
  node.setParent(director.scene);
  core.scheduler.renderUpdateTask(() => order.push('render'));
  core.scheduler.frameTask(() => order.push('logic'));
  core.scheduler.lateUpdateTask(() => order.push('late'));
  const failed = vi.fn();
  core.log.addErrorLogCallback(failed);
  // 0.04 s covers one logic step of 1/30 s and leaves about 0.007 s over, so 'logic' appears once.
  director.step(0.04);
  expect(order).toEqual(['render', 'logic', 'component', 'late']);
  expect(failed).toHaveBeenCalledWith(expect.any(String), expect.stringContaining('stray'));
});
