import { expect, it } from 'vitest';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { director } from '../../../src/engine/scene/Director';
import { screen } from '../../../src/engine/scene/Screen';
import { playGame } from '../harness/playGame';

const game = playGame();

it('opens the login first, with texts and configuration at hand', async () => {
  await game.waitFor('Root/RootCanvas/Login/ui/login');
  expect(director.scene.find('Root/RootCanvas')!.children.map(node => node.name)).toEqual(['UICamera', 'Login']);
  expect(gcore.uiMgr.sceneName).toBe('Login');
  expect(gcore.config.serverUrl).toBe('/%s');
});

it('rests while the player looks elsewhere', async () => {
  const heard: string[] = [];
  for (const event of ['GAME_ENTER', 'GAME_EXIT'] as const) core.message.on(event, name => heard.push(name));
  let steps = 0;
  core.scheduler.frameTask(() => steps++);
  await game.advance(1);
  const before = steps;
  await game.leave(60);
  await game.leave(60);
  expect(heard).toEqual(['GAME_EXIT', 'GAME_ENTER', 'GAME_EXIT', 'GAME_ENTER']);
  expect([before, steps - before]).toEqual([30, 2]);
});

it('keeps whole screens in sight when the window changes its shape', () => {
  screen.setWindow(375, 603);
  expect(screen.height).toBe(1334);
  screen.setWindow(360, 744);
  expect(screen.width).toBe(750);
});
