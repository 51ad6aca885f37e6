import { expect, it, vi } from 'vitest';
import { buildSettings } from '../../../src/core/config/buildSettings';
import { core } from '../../../src/core/core';
import { touches } from '../../../src/engine/input/TouchHub';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { playGame } from '../harness/playGame';

const game = playGame();
const PANEL = 'Console/bg';
const CORNERS: Record<string, { x: number; y: number }> = { A: { x: 20, y: 20 }, B: { x: 740, y: 1320 } };

const run = async (line: string): Promise<string> => {
  await game.type(`${PANEL}/input`, 'clear');
  await game.tap(`${PANEL}/btn_send`);
  await game.type(`${PANEL}/input`, line);
  await game.tap(`${PANEL}/btn_send`);
  await game.advance(0.2);
  return game.textOf(`${PANEL}/main/view/content`)!;
};

it('opens at the taps that only developers know, unless they come slowly', async () => {
  const clicks = vi.fn();
  core.message.on(Events.Event_ClickBtn, clicks);
  const tapCorners = async (pause: number) => {
    for (const corner of `BA${buildSettings.consoleTaps}`) {
      touches.press(CORNERS[corner]);
      touches.release(CORNERS[corner]);
      await game.advance(pause);
    }
  };
  await tapCorners(1.5);
  expect(game.textOf(PANEL)).toBeUndefined();
  await game.advance(10);
  await tapCorners(0.3);
  expect(game.textOf(PANEL)).toContain('getServersListForClient?gameId=');
  expect(clicks).toHaveBeenCalledTimes(24);
  await game.tap(`${PANEL}/btn_close`);
});

it('does what its words say', async () => {
  await game.enter();
  core.message.dispatchEvent(Events.Event_GM);
  const { gold } = User.Instance;
  expect(await run('gm gold 500')).toBe('输入GM指令:gm gold 500\n发送成功');
  expect(User.Instance.gold).toBe(gold + 500);
  expect(await run('gm gold')).toBe('输入GM指令:gm gold\n错误的GM指令');
  expect(await run('hello')).toBe('未知指令:hello');
  expect(await run('guide')).toBe('guide 步骤');
});
