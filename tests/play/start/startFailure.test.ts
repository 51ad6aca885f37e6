import { expect, it, vi } from 'vitest';
import { contentSource } from '../../../content';
import { gcore } from '../../../src/core/gcore';
import { GameModule } from '../../../src/names/GameModule';
import { GameScene } from '../../../src/names/GameScene';
import { Game } from '../harness/Game';

it('tells the player when the game can not be loaded, and starts anew at a tap', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const index = async (bundle: string) => {
    if (bundle === 'module-login-prefab') throw new Error('The network is gone.');
    return contentSource.index(bundle);
  };
  const game = new Game({ content: { ...contentSource, index } });
  expect(await game.start()).toBe(false);
  expect(game.textOf('Root/RootCanvas/Login/StartFailure')).toContain('游戏加载失败');
  expect(error).toHaveBeenCalled();
  await game.tap('Root/RootCanvas/Login/StartFailure');
  expect(game.platform.done.restarts).toBe(1);
  game.stop();
});

it('finds nothing wrong when another scene has taken the place of the first', async () => {
  const index = async (bundle: string) => {
    const answer = await contentSource.index(bundle);
    if (bundle === 'module-login-prefab') void gcore.uiMgr.changePrefabScene('Main');
    return answer;
  };
  const game = new Game({ content: { ...contentSource, index } });
  expect(await game.start()).toBe(true);
  expect(game.textOf('Root/RootCanvas/Login/StartFailure')).toBeUndefined();
  game.stop();
});

it('still has words for the player when nothing can be loaded any more', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  let isGone = false;
  const unlessGone =
    <T extends unknown[], R>(ask: (...request: T) => Promise<R>) =>
    async (...request: T): Promise<R> => {
      if (isGone) throw new Error('The network is gone.');
      return ask(...request);
    };
  const game = new Game({ content: { index: unlessGone(contentSource.index), read: unlessGone(contentSource.read) } });
  await game.start();
  await game.advance(1);
  isGone = true;
  game.network.cut();
  await game.tap('login/btn_login');
  expect(game.textOf('Toast')).toContain('无法连接服务器');
  void gcore.uiMgr.changePrefabScene(GameScene.Main, GameModule.Main);
  await game.waitFor('Root/RootCanvas/Main/StartFailure');
  expect(error).toHaveBeenCalled();
  game.stop();
});
