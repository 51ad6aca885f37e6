import { expect, it } from 'vitest';
import { contentSource } from '../../content';
import { core } from '../../src/core/core';
import { gcore } from '../../src/core/gcore';
import { MemoryBundles } from '../../src/core/testing/memoryBundles';
import { BaseView } from '../../src/core/view/BaseView';
import { LayerName } from '../../src/core/view/Layer';
import { registerComponent } from '../../src/engine/scene/registry';
import { playGame } from './harness/playGame';

class PlainView extends BaseView {
  override onCreate(): void {
    this.showToLayer(LayerName.UI);
  }
}
registerComponent('PlainView', PlainView);

/** The game's content, with plain views in place of the first screens. */
const plain = (name: string) => ({
  [`prefab:${name}`]: { root: { name, width: 99, height: 99, components: [{ type: 'PlainView' }] } },
});
const views = new MemoryBundles({
  'module-login-prefab': { files: plain('login') },
  'module-common-prefab': { files: { ...plain('Modal'), ...plain('LoadModal'), ...plain('Console') } },
});
const content: typeof contentSource = {
  index: contentSource.index,
  read: (...file) => views.read(...file).catch(() => contentSource.read(...file)),
};

const game = playGame({ content });

it('opens the login first, with texts and configuration at hand', async () => {
  await game.waitFor('Root/RootCanvas/Login/ui/login');
  expect(gcore.uiMgr.sceneName).toBe('Login');
  expect(gcore.config.serverUrl).toBe('/%s');
  expect(core.uiMgr).toBe(gcore.uiMgr);
});

it('rests while the player looks elsewhere', async () => {
  const heard: string[] = [];
  for (const event of ['GAME_ENTER', 'GAME_EXIT']) core.message.on(event, name => heard.push(name));
  let steps = 0;
  core.scheduler.frameTask(() => steps++);
  await game.advance(1);
  const before = steps;
  await game.leave(60);
  await game.leave(60);
  expect(heard).toEqual(['GAME_EXIT', 'GAME_ENTER', 'GAME_EXIT', 'GAME_ENTER']);
  expect([before, steps - before]).toEqual([30, 2]);
});
